/*
 * Draws a dot as a picture over a glow, both driven by its state. Dots are reused between paths:
 * Setup gives one its new ends, position and state, and ShowGlow lights it later with a pop. Sizes
 * and sprites come from GUITheme, which must exist before a dot is made.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>One dot of a path, or a larger one at a junction: dull, or lit and glowing.</summary>
public sealed class MapConnector : Node
{
    private const float GLOW_SIZE = 4;

    public readonly bool isJunction;
    public string sourceUID = "";
    public string targetUID = "";
    public int ordinal;

    private readonly Picture imagePoint = new();
    private readonly Drawing imageGlow = new("path glow", PaintGlow);

    public MapConnector(bool isJunction)
    {
        // Must come first, since diameter depends on it.
        this.isJunction = isJunction;
        imageGlow.Place = Place.Centre(diameter * GLOW_SIZE, diameter * GLOW_SIZE);
        Children = [imageGlow, imagePoint];
    }

    /// <summary>1 once explored, else 0.</summary>
    public int state
    {
        get;
        // Each assignment restyles the dot, even with an unchanged value. The initial -1 goes
        // straight to the backing field without running this, so a new dot has no sprite until
        // Setup.
        set
        {
            (field, imageGlow.IsActive) = (value, value == 1);
            imagePoint.Place = Place.Fill(value == 1 ? 0 : diameter / 6);
            imagePoint.Colour = SKColors.White.Fade(value == 1 ? 1 : .6f);
            imagePoint.Sprite = value == 1 ? GUITheme.instance.pathDiscovered : GUITheme.instance.pathUndiscovered;
        }
    } = -1;

    public float diameter =>
        (isJunction ? GUITheme.instance.pathJunctionTemplate : GUITheme.instance.pathDotTemplate).size;
    public WorldLocation? sourceLocation => WorldDatabase.GetWorldLocationByUID(sourceUID);

    public void Setup(string sourceId, string targetId, int startingState, int placeOnPath)
    {
        // A reused dot may still have a delayed glow pending, which would light it on its new
        // path.
        CancelCalls();
        sourceUID = sourceId;
        targetUID = targetId;
        ordinal = placeOnPath;
        state = startingState;
    }

    public void ShowGlow()
    {
        state = 1;
        this.Pop(2.2f, .4f);
    }

    public void ShowGlowDelayed(float seconds) => CallLater(ShowGlow, seconds);

    private static void PaintGlow(Painter painter, SKRect box) =>
        painter.Glow(box.MidX, box.MidY, box.Width / 2, Tone.Lamplight.Fade(.7f));
}
