/*
 * Reads a file embedded in the test assembly as text, unpacking it first if its name ends in
 * ".gz".
 */
using System.IO.Compression;

namespace Brindlemark.Game.Tests;

/// <summary>The files in Games/.</summary>
public static class SavedGames
{
    public static string Text(string name)
    {
        var file = typeof(SavedGames).Assembly.GetManifestResourceStream(name)!;
        using var reader =
            new StreamReader(name.EndsWith(".gz") ? new GZipStream(file, CompressionMode.Decompress) : file);
        return reader.ReadToEnd();
    }
}
