/*
 * Keeps each file's bytes and write time in a dictionary by name, with Write as the way in for new
 * content, also for Append. Reads go through Get, which throws FileNotFoundException for an
 * unknown name; that is an IOException, as DataFolder promises.
 */
using System.Collections.Concurrent;
using System.Text;

namespace Brindlemark.Runtime;

/// <summary>Files that never reach a disk, for tests and tools.</summary>
public class MemoryFolder : DataFolder
{
    private readonly ConcurrentDictionary<string, (byte[] Bytes, DateTime Written)> files = new();
    private long writes;

    public override string Location => "(memory)";

    public override IEnumerable<string> Names => files.Keys.Order();

    public override bool Exists(string name) => files.ContainsKey(name);

    public override long Length(string name) => Get(name).Bytes.Length;

    /// <summary>
    /// This is the stored array itself, not a copy, so a caller that changes it changes the file.
    /// </summary>
    public override byte[] ReadBytes(string name) => Get(name).Bytes;

    // The extra ticks keep the order of writes while a manual clock stands still.
    public override void Write(string name, byte[] bytes) =>
        files[name] = (bytes, Clock.UtcNow.AddTicks(Interlocked.Increment(ref writes)));

    public override void Append(string name, string text) =>
        Write(name, [.. Exists(name) ? ReadBytes(name) : [], .. Encoding.UTF8.GetBytes(text)]);

    /// <summary>
    /// Get comes first, so a missing source throws before the target is touched; the write time
    /// moves along with the bytes.
    /// </summary>
    public override void Move(string from, string to)
    {
        files[to] = Get(from);
        files.TryRemove(from, out _);
    }

    public override void Delete(string name) => files.TryRemove(name, out _);

    public override DateTime LastWriteUtc(string name) => Get(name).Written;

    private (byte[] Bytes, DateTime Written) Get(string name) =>
        files.TryGetValue(name, out var file) ? file : throw new FileNotFoundException($"No file '{name}'.", name);
}
