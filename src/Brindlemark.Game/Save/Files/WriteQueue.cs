using System.Collections.Concurrent;

namespace Brindlemark.Game.Save;

/// <summary>
/// Runs writes beside the main loop, one after the other, and hands what follows from them back to it.
/// </summary>
internal static class WriteQueue
{
    private static readonly ConcurrentQueue<Action> Outcomes = new();
    private static Task? last;

    /// <param name="write">Gives what the main loop is to do afterwards.</param>
    public static void Add(Func<Action> write)
    {
        // Only a disk is slow enough to be worth a thread; everywhere else a save is over when the call returns.
        if (DataFolder.Current is not DiskFolder)
        {
            write()();
            return;
        }
        last = (last ?? Task.CompletedTask).ContinueWith(_ =>
        {
            Outcomes.Enqueue(write());
            MainLoop.Post(DeliverOutcomes);
        }, TaskScheduler.Default);
    }

    public static void Finish()
    {
        last?.Wait();
        DeliverOutcomes();
    }

    private static void DeliverOutcomes()
    {
        while (Outcomes.TryDequeue(out var outcome))
            outcome();
    }
}
