/*
 * Compares the watched node's shift with the last one seen in each frame, starts the sound at the
 * first change and stops it once the pointer is no longer held.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Rustles like paper while a node is being moved, until the hand lets go.</summary>
public sealed class PaperSlideEffect : Behaviour
{
    public bool isPlaying;
    public required Node monitorTransform;
    public Vector2 lastPosition;

    public void PlaySound()
    {
        if (!isPlaying)
            SoundManager.instance?.DoPaperSlide();
        isPlaying = true;
    }

    protected override void HandleEnabled() => isPlaying = false;

    protected override void HandleFrame()
    {
        if (monitorTransform.Shift != lastPosition)
        {
            lastPosition = monitorTransform.Shift;
            PlaySound();
        }
        // Effects are stopped only after a start from here, and once for each start.
        if (!isPlaying || Input.IsPointerHeld)
            return;
        SoundManager.instance?.StopEffects();
        isPlaying = false;
    }
}
