/*
 * Holds the path and raw bytes of a content file and can tell the line and column of a byte.
 * Packaged takes the files from the assembly's resources and In takes them from a directory, and
 * both give paths that begin with "content/" and use forward slashes, on which Folder relies.
 */
namespace Brindlemark.Game.Content;

/// <summary>One authored file; its path is like "content/goods/items/bows.json".</summary>
public sealed record ContentFile(string Path, byte[] Bytes)
{
    private const string ROOT = "content/";

    /// <summary>
    /// The example path above gives "goods/items". For a file directly under the root the last
    /// slash lies before the start of the range, and Math.Max makes the result empty where the
    /// range would otherwise be invalid.
    /// </summary>
    public string Folder => Path[ROOT.Length..Math.Max(ROOT.Length, Path.LastIndexOf('/'))];

    /// <summary>The files built into the game.</summary>
    public static List<ContentFile> Packaged()
    {
        var assembly = typeof(ContentFile).Assembly;
        var files = new List<ContentFile>();
        foreach (var name in assembly.GetManifestResourceNames())
        {
            if (!name.StartsWith(ROOT, StringComparison.Ordinal))
                continue;
            using var stream = assembly.GetManifestResourceStream(name)!;
            var bytes = new byte[stream.Length];
            stream.ReadExactly(bytes);
            files.Add(new(name.Replace('\\', '/'), bytes));
        }
        return files;
    }

    public static List<ContentFile> In(string directory) =>
    [
        .. Directory.EnumerateFiles(directory, "*.json", SearchOption.AllDirectories).Select(path => new ContentFile(
            ROOT + System.IO.Path.GetRelativePath(directory, path).Replace('\\', '/'), File.ReadAllBytes(path))),
    ];

    /// <summary>Line and column of a byte, both from 1.</summary>
    internal (int Line, int Column) PlaceOf(int offset)
    {
        // An offset past the end counts as the end. On the first line LastIndexOf gives -1, so
        // offset 0 becomes column 1. Columns count bytes and not characters, so a letter of two
        // bytes moves the column by two.
        var before = Bytes.AsSpan(0, Math.Min(offset, Bytes.Length));
        return (before.Count((byte)'\n') + 1, before.Length - before.LastIndexOf((byte)'\n'));
    }
}
