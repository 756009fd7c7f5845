using Xunit.Abstractions;
using Xunit.Sdk;

namespace Brindlemark.Tests;

/// <summary>
/// How the tests of this assembly run. The clock, the generator and the game's single instances are static, so they
/// must not overlap; and the log is watched in each.
/// </summary>
public sealed class OneAfterTheOther(ITestAssembly tests) : IXunitTestCollectionFactory
{
    public string DisplayName => "one after the other";

    // The runner takes what goes round every test from the attributes of the class named here.
    public ITestCollection Get(ITypeInfo testClass) =>
        new TestCollection(tests, Reflector.Wrap(typeof(WatchedLog)), testClass.Name);
}
