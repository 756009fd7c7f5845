/*
 * Each enabling chooses the duration and sets the node to its start; frames then raise opacity and
 * stretch together until full opacity ends the motion.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Fades and grows its node in at each showing; on a slow machine it takes twice as long.</summary>
public sealed class FadeInCanvasGroup : MovingBehaviour
{
    private const float SLOW_FRAME = .03f;

    public float fadeTime = 1;
    public Vector2 startScale;
    public float adjustedFadeTime = 1;
    public float fadeElapsed;
    public bool autoReset;

    /// <summary>
    /// Opacity doubles as the progress flag, so Reset alone sets the node moving again.
    /// </summary>
    protected override bool IsMoving => Node.Opacity < 1;

    public void Reset() => Show(0);

    /// <summary>
    /// A current frame of .03 seconds or more counts as slow, so a fadeTime of 1 becomes 2.
    /// </summary>
    protected override void HandleEnabled()
    {
        (adjustedFadeTime, fadeElapsed) = (Clock.FrameTime < SLOW_FRAME ? fadeTime : 2 * fadeTime, 0);
        Reset();
    }

    protected override void HandleDisabled()
    {
        if (autoReset)
            Reset();
    }

    protected override void Advance(float seconds) => Show(Maths.Clamp01((fadeElapsed += seconds) / adjustedFadeTime));

    private void Show(float way) => (Node.Opacity, Node.Stretch) = (way, Vector2.Lerp(startScale, Vector2.One, way));
}
