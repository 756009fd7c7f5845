namespace Brindlemark.Game.Ui.Map;

/// <summary>Grows or shrinks its node each time that it is shown.</summary>
public sealed class MapAnimator : MovingBehaviour
{
    private const float speed = .8f;   // of the whole way, a second

    public float startScale;
    public float endScale = 1;
    public bool destroyWhenDone;

    private float timeShown;

    protected override bool IsMoving => timeShown < 1;

    protected override void HandleEnabled() => (timeShown, Node.Scale) = (0, startScale);

    protected override void Advance(float seconds)
    {
        Node.Scale = Maths.Lerp(startScale, endScale, timeShown += seconds * speed);
        if (!IsMoving && destroyWhenDone)
            Node.IsActive = IsEnabled = false;
    }
}
