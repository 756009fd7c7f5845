namespace Brindlemark.Toolkit;

/// <summary>Keeps the second half of a double click from whatever the first half brought under the pointer.</summary>
internal sealed class DoubleClickGuard
{
    private const float SECONDS = .4f;
    private const float REACH = 24;

    private Node? first;
    private Vector2 place;
    private double releaseTime;
    private bool hasSceneChanged;

    /// <summary>False for a press that is to be ignored; any other is noted as a first half.</summary>
    public bool Admits(Node? target, Vector2 point)
    {
        var isSecondHalf = first is not null
            && Clock.RealTime - releaseTime < SECONDS && Vector2.Distance(place, point) < REACH;
        if (isSecondHalf && (target != first || (hasSceneChanged && target!.Handlers?.TakesDoubleClicks != true)))
            return false;
        (first, place, hasSceneChanged) = (target, point, false);
        return true;
    }

    public void NoteRelease() => releaseTime = Clock.RealTime;

    public void NoteNewScene() => hasSceneChanged = true;

    public void Forget() => first = null;
}
