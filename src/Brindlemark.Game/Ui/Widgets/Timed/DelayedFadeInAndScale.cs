/*
 * Each enabling rewinds the time and schedules BeginFadeIn, which plays the sound and sets
 * isWorking. From then on Advance blends opacity and stretch from start to end, and clears the
 * flag when timeToFade has passed.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Lets its node appear, with a sound, a moment after each showing.</summary>
public sealed class DelayedFadeInAndScale : MovingBehaviour
{
    public float delay = .5f;
    public SoundClip? soundToPlay;
    public float startAlpha;
    public float endAlpha = 1;
    public Vector2 startScale;
    public Vector2 endScale;
    public float timeToFade = .15f;
    public bool isWorking;
    public float timePassed;

    protected override bool IsMoving => isWorking;

    public void BeginFadeIn()
    {
        SoundManager.instance?.PlaySoundEffect(soundToPlay, soundToPlay is null ? 1 : Chance.Range(.9f, 1.1f));
        isWorking = true;
    }

    /// <summary>
    /// The start values are set here and at each hiding, so the node does not flash its end state
    /// when it is next shown.
    /// </summary>
    protected override void HandleCreated() => Show(0);

    protected override void HandleEnabled()
    {
        (timePassed, isWorking) = (0, false);
        CallLater(BeginFadeIn, delay);
    }

    protected override void HandleDisabled() => Show(0);

    protected override void Advance(float seconds)
    {
        timePassed += seconds;
        // Clamping lets a late frame land on the end values: .2 of .15 seconds gives 1.
        Show(Maths.Clamp01(timePassed / timeToFade));
        isWorking = timePassed < timeToFade;
    }

    private void Show(float way) =>
        (Node.Opacity, Node.Stretch) = (float.Lerp(startAlpha, endAlpha, way), Vector2.Lerp(startScale, endScale, way));
}
