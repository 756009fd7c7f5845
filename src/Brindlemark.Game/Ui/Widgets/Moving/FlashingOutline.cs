/*
 * Runs a cycle of pause, swelling and fading on the outline of its node. Enabling enters through
 * StopFlashCycle, so a pause comes before the first flash. StartFlashCycle then sets isFlashing,
 * and Advance moves yardStick from 0 to 1 and back before stopping again. At a speed of 2 that is
 * half a second each way.
 */
namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Lets the outline of the picture or text it is attached to swell and fade, with pauses between.</summary>
public sealed class FlashingOutline : MovingBehaviour
{
    public SKColor flashEndColor = SKColors.White;
    public SKColor flashStartColor = SKColors.Black;
    public float flashSpeed = 2;
    public Vector2 outlineFlashDistance = new(3, 3);
    public float pauseBetweenFlashing = 5;
    public Vector2 startFlashEffectDistance;
    public float yardStick;
    public bool outBound;

    public bool isFlashing { get; private set; }

    protected override bool IsMoving => isFlashing;

    private Graphic Outlined => (Graphic)Node;

    public void StartFlashCycle()
    {
        (outBound, yardStick, isFlashing) = (true, 0, true);
        Show(0);
    }

    public void StopFlashCycle()
    {
        isFlashing = false;
        Show(0);
        // Calls still waiting are dropped first, so that only one start is pending when the
        // behaviour is enabled again during a pause.
        CancelCalls();
        CallLater(StartFlashCycle, pauseBetweenFlashing);
    }

    protected override void HandleCreated()
    {
        // An outline the graphic already has lends its colour to the start of the flash; otherwise
        // the field's own value stays.
        Outlined.AssignShadowAndOutline(out _, out var outline);
        flashStartColor = outline?.Colour ?? flashStartColor;
    }

    protected override void HandleEnabled() => StopFlashCycle();

    protected override void Advance(float seconds)
    {
        Show(yardStick);
        // Tested after drawing and before moving on, so the flash ends only once the faded state
        // has been shown.
        if (yardStick <= 0 && !outBound)
            StopFlashCycle();
        yardStick = Maths.Clamp01(yardStick + seconds * flashSpeed * (outBound ? 1 : -1));
        // Turns false on reaching 1 and stays so until the next StartFlashCycle.
        outBound &= yardStick < 1;
    }

    private void Show(float way)
    {
        // Whole units only: a picture keeps an image for each width of outline.
        var distance = Vector2.Round(Vector2.Lerp(startFlashEffectDistance, outlineFlashDistance, way));
        var outline = Edges.Outline(Tone.Mix(flashStartColor, flashEndColor, way), distance);
        // Replaces only the outline and keeps the graphic's other effects.
        Outlined.Effects = [.. Outlined.Effects.Where(effect => !effect.IsOutline),
            .. outline.IsOutline ? [outline] : Array.Empty<EdgeEffect>()];
    }
}
