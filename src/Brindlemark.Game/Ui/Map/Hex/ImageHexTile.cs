/*
 * Reports presses and releases on its collider to UIHexMapController, and labels its cell if
 * bShowHexCoords is set.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>A tile that can be swiped, and can show its coordinates.</summary>
public sealed class ImageHexTile : HexTile
{
    public static bool bShowHexCoords;

    private readonly ThemedText textTileCoords = ThemedText.Centred(TextStyle.Label, outline: 4);

    public ImageHexTile()
    {
        Add(textTileCoords);
        GetCollider2D().Pointer.OnPress = _ =>
        {
            Trace($"ImageHexTile(OnMouseDown):Tile-{tileInfo}");
            UIHexMapController.MouseDownOnTile(this);
        };
        GetCollider2D().Pointer.OnRelease = _ =>
        {
            // A swipe may give this tile a new cell at once, in which case the trace below names
            // the new one.
            UIHexMapController.MouseUpOnTile(this);
            Trace($"ImageHexTile(OnMouseUp):Tile-{tileInfo}");
        };
    }

    public override string tileInfo => $"({x},{y}){tileIndex}";

    public override void SetData(int x, int y, int mapTileIndex, Sprite? sprite)
    {
        // The base must go first, since tileInfo reads the cell it stores.
        base.SetData(x, y, mapTileIndex, sprite);
        textTileCoords.Text = bShowHexCoords ? tileInfo : "";
    }
}
