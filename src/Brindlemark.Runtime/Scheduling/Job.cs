namespace Brindlemark.Runtime;

/// <summary>A delayed call or a routine that the main loop has yet to finish.</summary>
public sealed class Job
{
    private readonly IEnumerator<Wait> steps;
    private Wait wait;
    private double due;
    private long notBeforePass;

    internal Job(string name, IEnumerable<Wait> routine)
    {
        Name = name;
        steps = routine.GetEnumerator();
    }

    public string Name { get; }

    public bool IsRunning { get; private set; } = true;

    public void Stop() => IsRunning = false;

    internal void StepIfDue(bool isEndOfFrame)
    {
        if (IsRunning && wait.IsEndOfFrame == isEndOfFrame && MainLoop.Pass >= notBeforePass && Clock.GameTime >= due)
            Step();
    }

    internal void Step()
    {
        try
        {
            if (!steps.MoveNext())
            {
                Stop();
                return;
            }
            wait = steps.Current;
            // Frame times are single reals: without the slack, ten frames of 0.1 s would fall short of one second.
            due = Clock.GameTime + wait.Duration - 1e-5;
            notBeforePass = wait.IsEndOfFrame ? MainLoop.Pass + 1 : MainLoop.FirstPassOfNextFrame;
        }
        catch (Exception exception)
        {
            Stop();
            Log.Fault($"Job({Name})", exception);
        }
    }
}
