using System.Runtime.CompilerServices;

namespace Brindlemark.Game.Tests;

/// <summary>Notes how the game's statics are before any test has touched them.</summary>
internal static class FirstStatics
{
#pragma warning disable CA2255 // The test runner has no earlier hook.
    [ModuleInitializer]
    internal static void Remember() => GameStatics.Reset();
#pragma warning restore CA2255
}
