namespace Brindlemark.Game.Ui.Frame;

/// <summary>Shakes its node around its place of rest. A request that comes while it shakes is dropped.</summary>
public sealed class CameraShaker : Behaviour
{
    /// <summary>A magnitude of 1 moves the screen by a twentieth of its height.</summary>
    private const float UNITS_OF_MAGNITUDE = 128;

    /// <summary>The shake lasts the duration divided by the damping speed.</summary>
    public delegate void ShakeRequest(float shakeDuration, float shakeMagnitude, float shakeDampingSpeed);

    public static ShakeRequest? DoShake;

    private bool shaking;

    protected override void HandleCreated() => DoShake += StartShake;

    private void StartShake(float shakeDuration, float shakeMagnitude, float shakeDampingSpeed)
    {
        if (!shaking && shakeDampingSpeed > 0)
            StartRoutine(ShakeScreen(shakeDuration, shakeMagnitude * UNITS_OF_MAGNITUDE, shakeDampingSpeed));
    }

    private IEnumerable<Wait> ShakeScreen(float shakeDuration, float reach, float shakeDampingSpeed)
    {
        shaking = true;
        for (var left = shakeDuration; left > 0; left -= Clock.FrameTime * shakeDampingSpeed)
        {
            var point = Chance.InsideUnitSphere() * reach;
            Node.Shift = new(point.X, point.Y);
            yield return Wait.Frame;
        }
        Node.Shift = default;
        shaking = false;
    }
}
