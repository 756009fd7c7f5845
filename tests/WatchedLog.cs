using System.Reflection;
using Xunit.Sdk;

namespace Brindlemark.Tests;

/// <summary>An error in the log fails its test, as an exception does, unless the test expects it.</summary>
[WatchedLog]
public sealed class WatchedLog : BeforeAfterTestAttribute
{
    private static readonly Lock Gate = new();
    private static readonly List<string> Errors = [];
    private static readonly List<string> Expected = [];
    private static bool isWatching;

    static WatchedLog() => Runtime.Log.OnLine += (level, message) =>
    {
        lock (Gate)
            if (level == Runtime.LogLevel.Error)
                Errors.Add(message);
    };

    /// <summary>The test fails unless such errors are logged, before this call or after it.</summary>
    /// <param name="part">Of the line; empty for the rows of a table in which all goes well.</param>
    public static void ExpectError(string part)
    {
        Assert.True(isWatching, "The runner does not know of this watch: see tests/Directory.Build.props");
        if (part != "")
            Expected.Add(part);
    }

    public override void Before(MethodInfo methodUnderTest) => isWatching = true;

    public override void After(MethodInfo methodUnderTest)
    {
        lock (Gate)
        {
            string[] complaints =
            [
                .. Errors.Where(error => !Expected.Exists(error.Contains)).Distinct().Select(error => $"Logged: {error}"),
                .. Expected.Where(part => !Errors.Exists(error => error.Contains(part)))
                    .Select(part => $"Expected in the log, but never there: {part}"),
            ];
            Errors.Clear();
            Expected.Clear();
            if (complaints.Length > 0)
                throw new XunitException(string.Join('\n', complaints));
        }
    }
}
