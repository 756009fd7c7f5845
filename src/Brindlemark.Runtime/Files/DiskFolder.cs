/*
 * Carries out the DataFolder operations on real files below one folder. A name given by a caller
 * passes through PathOf, which refuses one that leads outside, and writing goes on through
 * PrepareFor, which makes missing directories. Guarded turns a refusal of access into an
 * IOException, the one kind that callers such as Preferences catch.
 */
namespace Brindlemark.Runtime;

#pragma warning disable RS0030 // The one place that may call these.

/// <summary>A folder on the disk; it is made when the first file is written.</summary>
public sealed class DiskFolder(string path) : DataFolder
{
    /// <summary>
    /// Made absolute once, so a later change of the working directory does not move the folder.
    /// </summary>
    public override string Location { get; } = Path.TrimEndingDirectorySeparator(Path.GetFullPath(path));

    /// <summary>For a folder that somebody else provides: it is never made, and its absence is a failure.</summary>
    public bool MustExist { get; init; }

    /// <summary>
    /// A folder not yet made lists as empty, but with MustExist the listing is tried anyway and
    /// throws.
    /// </summary>
    public override IEnumerable<string> Names => Guarded<string[]>(() => MustExist || Path.Exists(Location)
        ? [.. Directory.GetFiles(Location).Select(file => Path.GetFileName(file)).Order()]
        : []);

    public override bool Exists(string name) => File.Exists(PathOf(name));

    /// <summary>Of a link, the length of what reading it would give.</summary>
    public override long Length(string name) => Guarded(() =>
        new FileInfo(File.ResolveLinkTarget(PathOf(name), returnFinalTarget: true)?.FullName ?? PathOf(name)).Length);

    public override byte[] ReadBytes(string name) => Guarded(() => File.ReadAllBytes(PathOf(name)));

    public override void Write(string name, byte[] bytes) => Guarded(() =>
    {
        using var file = File.Create(PrepareFor(name));
        file.Write(bytes);
        // The bytes must be on the disk before WriteSafely renames the file, or a power cut could
        // leave a torn file under the final name.
        file.Flush(flushToDisk: true);
    });

    public override void Append(string name, string text) => Guarded(() => File.AppendAllText(PrepareFor(name), text));

    public override void Move(string from, string to) =>
        Guarded(() => File.Move(PathOf(from), PrepareFor(to), overwrite: true));

    public override void Delete(string name)
    {
        // File.Delete ignores a missing file but throws for a missing directory, so this check
        // covers both.
        if (Exists(name))
            Guarded(() => File.Delete(PathOf(name)));
    }

    public override DateTime LastWriteUtc(string name) => Guarded(() => File.GetLastWriteTimeUtc(PathOf(name)));

    public override void WaitBeforeNextAttempt() => Thread.Sleep(200);

    private string PathOf(string name)
    {
        var full = Path.GetFullPath(name, Location);
        var relative = Path.GetRelativePath(Location, full);
        // "../a" is refused, while "b/../a" and "..a" pass; a path still rooted here lies on
        // another drive.
        return Path.IsPathRooted(relative) || relative.Split(Path.DirectorySeparatorChar)[0] == ".."
            ? throw new IOException($"'{name}' lies outside the data folder.")
            : full;
    }

    private string PrepareFor(string name)
    {
        var full = PathOf(name);
        if (!MustExist)
            Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        return full;
    }

    /// <summary>
    /// The dummy result lets actions share the translation of exceptions below.
    /// </summary>
    private static void Guarded(Action work) => Guarded(() =>
    {
        work();
        return true;
    });

    private static T Guarded<T>(Func<T> work)
    {
        try
        {
            return work();
        }
        catch (UnauthorizedAccessException refusal)
        {
            throw new IOException(refusal.Message, refusal);
        }
    }
}
