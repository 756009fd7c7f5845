using System.Text;

namespace Brindlemark.Runtime;

/// <summary>The application's private files, by name. Failures surface as <see cref="IOException"/>.</summary>
public abstract class DataFolder
{
    /// <summary>How often to try a file that another program may be holding for a moment.</summary>
    public const int ATTEMPTS = 4;

    private const string TEMPORARY_SUFFIX = ".tmp";

    public static DataFolder Current { get; set; } = new MemoryFolder();

    /// <summary>Where the files lie, for messages.</summary>
    public abstract string Location { get; }

    /// <summary>Of the files that lie directly in it, in order.</summary>
    public abstract IEnumerable<string> Names { get; }

    public abstract bool Exists(string name);

    /// <summary>In bytes.</summary>
    public abstract long Length(string name);

    public abstract byte[] ReadBytes(string name);

    /// <summary>Writes in place, so a crash can tear the file; see <see cref="WriteSafely(string, byte[])"/>.</summary>
    public abstract void Write(string name, byte[] bytes);

    public abstract void Append(string name, string text);

    /// <summary>Renames in one step, replacing the target.</summary>
    public abstract void Move(string from, string to);

    /// <summary>Does nothing when there is no such file.</summary>
    public abstract void Delete(string name);

    public abstract DateTime LastWriteUtc(string name);

    public virtual void WaitBeforeNextAttempt()
    {
    }

    public string ReadText(string name) => Encoding.UTF8.GetString(ReadBytes(name)).TrimStart('\uFEFF');

    public void WriteSafely(string name, string text) => WriteSafely(name, Encoding.UTF8.GetBytes(text));

    /// <summary>Whenever the program dies, the file holds either all of the old or all of the new.</summary>
    public void WriteSafely(string name, byte[] bytes)
    {
        Write(name + TEMPORARY_SUFFIX, bytes);
        Move(name + TEMPORARY_SUFFIX, name);
    }

    public void Copy(string from, string to) => WriteSafely(to, ReadBytes(from));
}
