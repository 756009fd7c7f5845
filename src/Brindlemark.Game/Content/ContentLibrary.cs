/*
 * Turns content files into records that the game finds by type, name or uid. Load sorts and parses
 * the files, lets ContentReader read them into a new library, sets up each record through
 * HandleLoaded and logs the errors. Check is a separate, later step that runs the content checks
 * and adds to the same Report.
 */
using System.Collections;
using System.Reflection;

namespace Brindlemark.Game.Content;

/// <summary>All authored records of a run, in the order of their files.</summary>
public sealed class ContentLibrary
{
    // The game reads its files once and lets them go; tests read them again and again.
    [KeptAcrossRuns]
    private static readonly WeakReference<List<SourceFile>?> Packaged = new(null);

    private readonly List<Asset> assets = [];
    /// <summary>
    /// Several records may share a key, and Find takes the first one that fits the type asked for.
    /// </summary>
    private readonly Dictionary<string, List<Asset>> byNameOrUid = [];
    private readonly Dictionary<Type, IEnumerable> byType = [];

    public static ContentLibrary Current { get; private set; } = new();

    public ContentReport Report { get; } = new();

    /// <summary>Reads the game's own content. Mistakes are logged and skipped, so the game still starts.</summary>
    public static ContentLibrary Load()
    {
        // The parsed files are used again as long as the garbage collector has not taken them, and
        // are parsed afresh after that.
        if (!Packaged.TryGetTarget(out var files))
            Packaged.SetTarget(files = Parse(ContentFile.Packaged()));
        return Load(files);
    }

    public static ContentLibrary Load(IEnumerable<ContentFile> files) => Load(Parse(files));

    public IReadOnlyList<T> All<T>() where T : Asset
    {
        // The list for a type is built at the first request and kept. Add does not renew it, so a
        // request made before the last record is added would leave later records out of that list.
        // The lock guards the dictionary against requests from several threads.
        lock (byType)
        {
            if (!byType.TryGetValue(typeof(T), out var found))
                byType[typeof(T)] = found = assets.OfType<T>().ToList();
            return (List<T>)found;
        }
    }

    public T? Find<T>(string nameOrUid) where T : Asset => (T?)Find(typeof(T), nameOrUid);

    /// <summary>Runs every <see cref="IContentCheck"/>; the catalogues must be set up.</summary>
    public ContentReport Check()
    {
        foreach (var type in ContentSchema.KindsOf(typeof(IContentCheck)))
        {
            // A check that throws becomes an error in the report, and the checks after it still
            // run.
            try
            {
                ((IContentCheck)Activator.CreateInstance(type, nonPublic: true)!).Check(this, Report);
            }
            catch (Exception failure)
            {
                Report.Error(null, $"{type.Name} could not finish: {failure}");
            }
        }
        return Report;
    }

    /// <summary>
    /// Ordinal order by path makes the order of records the same on every machine, whatever order
    /// the files arrive in.
    /// </summary>
    internal static List<SourceFile> Parse(IEnumerable<ContentFile> files) =>
        [.. files.OrderBy(file => file.Path, StringComparer.Ordinal).Select(file => new SourceFile(file))];

    internal static ContentLibrary Load(List<SourceFile> files)
    {
        // Current is set before anything is read, so code that runs during reading or in
        // HandleLoaded already finds this library there.
        var library = Current = new ContentLibrary();
        var inline = new ContentReader(library).Read(files);
        // False sorts before true and OrderBy is stable, so catalogues are set up last, after the
        // other records, and each group keeps its order.
        foreach (var asset in inline.Concat(library.assets).OrderBy(IsCatalogue))
            library.Announce(asset);
        foreach (var problem in library.Report.Errors)
            Log.Error(problem.ToString());
        return library;
    }

    internal Asset? Find(Type type, string nameOrUid) =>
        byNameOrUid.GetValueOrDefault(nameOrUid)?.Find(type.IsInstanceOfType);

    internal IEnumerable<string> NamesOf(Type type) => assets.Where(type.IsInstanceOfType).Select(asset => asset.name);

    internal void Add(Asset asset, IEnumerable<string> keys)
    {
        assets.Add(asset);
        foreach (var key in keys)
        {
            if (!byNameOrUid.TryGetValue(key, out var holders))
                byNameOrUid[key] = holders = [];
            holders.Add(asset);
        }
    }

    /// <summary>
    /// A catalogue is known by a public static field named instance that its own class declares.
    /// Without FlattenHierarchy an inherited one is not found, and a property does not count.
    /// </summary>
    private static bool IsCatalogue(Asset asset) =>
        asset.GetType().GetField("instance", BindingFlags.Static | BindingFlags.Public) is not null;

    private void Announce(Asset asset)
    {
        // A record whose setup fails is reported but stays in the library, and the remaining
        // records are still set up.
        try
        {
            asset.HandleLoaded();
        }
        catch (Exception failure)
        {
            Report.Error(asset, $"could not be set up: {failure}");
        }
    }
}
