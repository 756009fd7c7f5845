namespace Brindlemark.Runtime;

/// <summary>The delayed calls and routines of one owner. A call is known by the name of its method.</summary>
public class Scheduler
{
    private List<Job>? calls;
    private List<Job>? routines;

    /// <summary>Calls once after so many seconds, and in the next frame at the earliest.</summary>
    public void CallLater(Action method, float seconds)
    {
        Job? job = null;
        job = Keep(ref calls, MainLoop.Start(method.Method.Name, Once()));

        IEnumerable<Wait> Once()
        {
            yield return Wait.Seconds(seconds);
            job!.Stop(); // no longer pending, so the method can ask and schedule itself anew
            method();
        }
    }

    public void CallRepeating(Action method, float firstAfter, float interval)
    {
        Keep(ref calls, MainLoop.Start(method.Method.Name, Repeat()));

        IEnumerable<Wait> Repeat()
        {
            for (var due = Clock.GameTime + firstAfter; ; due = Math.Max(due + interval, Clock.GameTime))
            {
                yield return Wait.Seconds((float)(due - Clock.GameTime));
                MainLoop.Guard(method);
            }
        }
    }

    public bool IsCallPending(string methodName) =>
        calls?.Exists(job => job.IsRunning && job.Name == methodName) ?? false;

    public void CancelCall(string methodName) =>
        calls?.FindAll(job => job.Name == methodName).ForEach(job => job.Stop());

    public void CancelCalls() => calls?.ForEach(job => job.Stop());

    /// <summary>Runs the routine up to its first wait at once. An exception ends it and is reported.</summary>
    public Job StartRoutine(IEnumerable<Wait> routine)
    {
        // Kept before its first step, which may already end the owner's routines.
        var job = Keep(ref routines, new Job(GetType().Name, routine));
        MainLoop.Run(job);
        return job;
    }

    public void StopRoutines() => routines?.ForEach(job => job.Stop());

    private static Job Keep(ref List<Job>? jobs, Job job)
    {
        jobs ??= [];
        jobs.RemoveAll(other => !other.IsRunning);
        jobs.Add(job);
        return job;
    }
}
