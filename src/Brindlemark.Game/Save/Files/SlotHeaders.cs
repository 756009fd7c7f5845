using System.Collections.Concurrent;

namespace Brindlemark.Game.Save;

/// <summary>The slot files' headers as last read or written; deciphering a long game for one costs frames.</summary>
internal static class SlotHeaders
{
    private static readonly ConcurrentDictionary<string, (Stamp? Stamp, SaveGame? Header)> Known = [];

    /// <summary>Null when it is not known, or the file has changed since.</summary>
    public static SaveGame? Find(string path) =>
        Known.TryGetValue(path, out var known) && known.Stamp is not null && known.Stamp == StampOf(path)
            ? known.Header
            : null;

    public static void Keep(string path, SaveGame? header) => Known[path] = (StampOf(path), header);

    private static Stamp? StampOf(string path)
    {
        try
        {
            return new(DataFolder.Current.LastWriteUtc(path), DataFolder.Current.Length(path));
        }
        catch (IOException)
        {
            return null;
        }
    }

    private sealed record Stamp(DateTime Written, long Length);
}
