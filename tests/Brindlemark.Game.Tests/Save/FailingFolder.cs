namespace Brindlemark.Game.Tests;

/// <summary>A disk that fails at a chosen write or move, and stays that way until it is mended.</summary>
public sealed class FailingFolder : MemoryFolder
{
    private int stepsLeft = int.MaxValue;
    private Failure failure;

    public enum Failure
    {
        /// <summary>
        /// The program dies between two operations: nothing more reaches the disk, and nobody is told.
        /// </summary>
        Killed,

        /// <summary>It dies in the middle of one, leaving half a file.</summary>
        KilledWhileWriting,

        /// <summary>Writes leave half a file and throw; renaming still works.</summary>
        DiskFull,
    }

    public bool HasFailed => stepsLeft < 0;

    /// <summary>Every name that a file was moved to since the failure was planned.</summary>
    public List<string> Committed { get; } = [];

    public void FailAfter(int steps, Failure how)
    {
        (stepsLeft, failure) = (steps, how);
        Committed.Clear();
    }

    /// <summary>Files that another program holds: they can be neither read nor replaced.</summary>
    public HashSet<string> Held { get; } = [];

    public override byte[] ReadBytes(string name) =>
        Held.Contains(name) ? throw new IOException("The file is in use") : base.ReadBytes(name);

    public void Mend() => stepsLeft = int.MaxValue;

    public override void Write(string name, byte[] bytes)
    {
        if (stepsLeft-- > 0)
            base.Write(name, bytes);
        else if (failure == Failure.DiskFull || (failure == Failure.KilledWhileWriting && stepsLeft == -1))
            base.Write(name, bytes[..(bytes.Length / 2)]);
        if (HasFailed && failure == Failure.DiskFull)
            throw new IOException("No space left on device");
    }

    public override void Move(string from, string to)
    {
        if (Held.Contains(to))
            throw new IOException("The file is in use");
        if (stepsLeft-- <= 0 && failure != Failure.DiskFull)
            return;
        base.Move(from, to);
        Committed.Add(to);
    }

    public override void Delete(string name)
    {
        if (!HasFailed || failure == Failure.DiskFull)
            base.Delete(name);
    }
}
