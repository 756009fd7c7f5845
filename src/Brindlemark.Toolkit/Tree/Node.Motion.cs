namespace Brindlemark.Toolkit;

public partial class Node
{
    private Dictionary<string, (Job Job, Action<float> Apply)>? tweens;

    /// <summary>
    /// Calls <paramref name="apply"/> with an eased share from 0 to 1 each frame, in place of any tween of that name.
    /// A node hidden on the way jumps to the end without <paramref name="done"/>; one hidden already does both at once.
    /// </summary>
    public void Tween(string name, float seconds, Ease ease, Action<float> apply, Action? done = null)
    {
        StopTween(name);
        if (!IsShown || seconds <= 0)
        {
            apply(1);
            done?.Invoke();
            return;
        }
        var job = StartRoutine(Run());
        (tweens ??= [])[name] = (job, apply);

        IEnumerable<Wait> Run()
        {
            for (float passed = 0; passed < seconds; passed += Clock.FrameTime)
            {
                apply(ease.At(passed / seconds));
                yield return Wait.Frame;
            }
            tweens?.Remove(name);
            apply(1);
            done?.Invoke();
        }
    }

    public bool IsTweening(string name) => tweens?.TryGetValue(name, out var tween) == true && tween.Job.IsRunning;

    /// <summary>Stops it where it is, or at its end; its callback does not run.</summary>
    public void StopTween(string name, bool jumpToEnd = false)
    {
        if (tweens is null || !tweens.Remove(name, out var tween))
            return;
        tween.Job.Stop();
        if (jumpToEnd)
            tween.Apply(1);
    }

    private void FinishTweens()
    {
        if (tweens is not { Count: > 0 })
            return;
        foreach (var name in tweens.Keys.ToArray())
            StopTween(name, jumpToEnd: true);
    }
}
