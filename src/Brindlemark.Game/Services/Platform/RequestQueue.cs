namespace Brindlemark.Game.Services;

/// <summary>Works through requests in their order, and answers each on the main loop in a later frame.</summary>
/// <param name="worksBesideLoop">Only a disk is slow enough to be worth a thread.</param>
internal sealed class RequestQueue(bool worksBesideLoop)
{
    // A folder on a network may never answer, and the player must still be able to quit.
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    private readonly Queue<Task<Action>> open = [];
    private Task last = Task.CompletedTask;

    /// <summary>The request that was waited for in vain. Until it ends nobody waits for those behind it.</summary>
    private Task givenUp = Task.CompletedTask;

    /// <param name="work">Gives the answer, which the main loop runs.</param>
    public void Add(Func<Action> work)
    {
        var request = worksBesideLoop
            ? last.ContinueWith(_ => work(), TaskScheduler.Default)
            : Task.FromResult(work());
        open.Enqueue(request);
        last = request.ContinueWith(_ => MainLoop.Post(() => AnswerUpTo(request)),
            CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    /// <summary>False when nothing was open, or the wait was given up.</summary>
    public bool AnswerAll()
    {
        if (open.LastOrDefault() is not { } newest || !givenUp.IsCompleted)
            return false;
        if (Task.WaitAny([newest], Patience) < 0)
        {
            givenUp = open.FirstOrDefault(request => !request.IsCompleted, newest);
            Log.Warning($"RequestQueue(AnswerAll): {open.Count} requests of the game services are still unanswered.");
            return false;
        }
        AnswerUpTo(newest);
        return true;
    }

    private void AnswerUpTo(Task<Action> request)
    {
        while (open.Contains(request))
        {
            var oldest = open.Dequeue();
            MainLoop.Guard(() => oldest.Result());
        }
    }
}
