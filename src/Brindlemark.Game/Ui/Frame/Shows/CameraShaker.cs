namespace Brindlemark.Game.Ui.Frame;

/// <summary>Shakes its node around its place of rest. A request that comes while it shakes is dropped.</summary>
public sealed class CameraShaker : Behaviour
{
    /// <summary>Magnitudes are given in paces, of which the screen is some twenty high.</summary>
    private const float UNITS_PER_PACE = 128;

    /// <summary>The shake lasts the duration divided by the damping speed.</summary>
    public delegate void ShakeRequest(float duration, float magnitude, float dampingSpeed);

    public static ShakeRequest? DoShake;

    private bool shaking;

    protected override void HandleCreated() => DoShake += StartShake;

    private void StartShake(float duration, float magnitude, float dampingSpeed)
    {
        if (!shaking && dampingSpeed > 0)
            StartRoutine(ShakeScreen(duration, magnitude * UNITS_PER_PACE, dampingSpeed));
    }

    private IEnumerable<Wait> ShakeScreen(float duration, float reach, float dampingSpeed)
    {
        shaking = true;
        for (var left = duration; left > 0; left -= Clock.FrameTime * dampingSpeed)
        {
            var point = Chance.InsideUnitSphere() * reach;
            Node.Shift = new(point.X, point.Y);
            yield return Wait.Frame;
        }
        Node.Shift = default;
        shaking = false;
    }
}
