using System.Runtime.InteropServices;

namespace Brindlemark.Desktop;

/// <summary>Gives back to the system what loading, saving, music and forgotten images have left behind.</summary>
internal sealed class Memory
{
    private const long MOST_GROWTH = 10 << 20;
    private const long MOST_TURNOVER = 48 << 20;
    private const int MMAP_THRESHOLD_OPTION = -3;
    private const int LARGE_BLOCK = 1 << 20;

    private static readonly bool HasGnuHeap = OperatingSystem.IsLinux()
        && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out _);

    private long heldWhenTidied;
    private long allocatedWhenTidied;

    public Memory()
    {
        // By default this heap keeps whole screens of freed pixels for each thread that has painted.
        if (HasGnuHeap)
            _ = SetHeapOption(MMAP_THRESHOLD_OPTION, LARGE_BLOCK);
    }

    /// <summary>Holds the loop for some hundredths of a second, so call it only when a pause cannot be seen.</summary>
    public void TidyIfWorthIt()
    {
        if (GC.GetTotalMemory(false) - heldWhenTidied < MOST_GROWTH
            && GC.GetTotalAllocatedBytes() - allocatedWhenTidied < MOST_TURNOVER)
            return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        (heldWhenTidied, allocatedWhenTidied) = (GC.GetTotalMemory(false), GC.GetTotalAllocatedBytes());
        if (HasGnuHeap)
            Task.Run(() => TrimHeap(0));
    }

    [DllImport("libc", EntryPoint = "mallopt")]
    private static extern int SetHeapOption(int option, int value);

    [DllImport("libc", EntryPoint = "malloc_trim")]
    private static extern int TrimHeap(nuint padding);
}
