using System.Collections.Concurrent;

namespace Brindlemark.Runtime;

/// <summary>One frame: the clock, posted work, the per-frame steps, due calls and routines, the frame's end.</summary>
public static class MainLoop
{
    private static readonly List<Job> Jobs = [];
    private static readonly ConcurrentQueue<Action> Posted = new();

    /// <summary>Counts the two walks over the jobs that each frame has: odd for the frame, even for its end.</summary>
    internal static long Pass { get; private set; }

    internal static long FirstPassOfNextFrame => Clock.FrameCount * 2L + 1;

    /// <summary>Hands work from any thread to the start of the next frame.</summary>
    public static void Post(Action work) => Posted.Enqueue(work);

    public static void RunFrame(float seconds, Action? steps = null)
    {
        Pass = FirstPassOfNextFrame;
        Clock.BeginFrame(seconds);
        Audio.Advance(seconds);
        for (var count = Posted.Count; count > 0 && Posted.TryDequeue(out var work); count--)
            Guard(work);
        steps?.Invoke();
        StepJobs(isEndOfFrame: false);
        Pass++;
        StepJobs(isEndOfFrame: true);
        Jobs.RemoveAll(job => !job.IsRunning);
        Preferences.FlushAtFrameEnd();
    }

    /// <summary>Runs work whose fault must not end the program.</summary>
    public static void Guard(Action work)
    {
        try
        {
            work();
        }
        catch (Exception exception)
        {
            Log.Fault(work.Method.Name, exception);
        }
    }

    /// <summary>Forgets all jobs and starts the clock afresh.</summary>
    public static void Reset(ITimeSource time)
    {
        Jobs.ForEach(job => job.Stop());
        Jobs.Clear();
        Posted.Clear();
        Pass = 0;
        Clock.Use(time);
    }

    internal static Job Start(string name, IEnumerable<Wait> routine) => Run(new Job(name, routine));

    internal static Job Run(Job job)
    {
        Jobs.Add(job);
        job.Step();
        return job;
    }

    private static void StepJobs(bool isEndOfFrame)
    {
        for (var i = 0; i < Jobs.Count; i++)
            Jobs[i].StepIfDue(isEndOfFrame);
    }
}
