/*
 * Measures the pointer's way between press and release on the tiles and turns it into one step of
 * targetUIHexMap. Tiles call the static methods, which reach the map through instance.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>Turns a swipe over the tiles into a move against the finger.</summary>
public sealed class UIHexMapController : Behaviour
{
    public static UIHexMapController? instance;
    public static ImageHexTile? startedTile;

    private static Vector2 downPosition;

    public UIHexMap? targetUIHexMap;
    public float moveThreshold = 50;   // pixels of the screen

    public static void MouseDownOnTile(ImageHexTile tile) =>
        (startedTile, downPosition) = (tile, Input.PointerPosition);

    public static void MouseUpOnTile(ImageHexTile tile) =>
        instance?.Swipe((Input.PointerPosition - downPosition) * tile.Stage!.PixelsPerUnit);

    protected override void HandleCreated()
    {
        // The first controller created stays the one that receives swipes.
        instance ??= this;
        targetUIHexMap ??= Node as UIHexMap;
    }

    /// <param name="way">In pixels, with y downward.</param>
    private void Swipe(Vector2 way)
    {
        // The sideways part decides: a swipe straight up or down does nothing.
        if (targetUIHexMap is not { } map || Math.Abs(way.X) < moveThreshold)
            return;
        // Right 80 and down 60 gives (true, 1), so MoveNW; right 80 and down 20 counts as level,
        // so MoveLeft.
        Action move = (way.X > 0, Math.Abs(way.Y) < moveThreshold ? 0 : Math.Sign(way.Y)) switch
        {
            (true, -1) => map.MoveSW,
            (true, 1) => map.MoveNW,
            (true, _) => map.MoveLeft,
            (false, -1) => map.MoveSE,
            (false, 1) => map.MoveNE,
            (false, _) => map.MoveRight,
        };
        move();
    }
}
