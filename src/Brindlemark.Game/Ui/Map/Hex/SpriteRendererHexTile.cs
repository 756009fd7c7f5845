namespace Brindlemark.Game.Ui.Map;

/// <summary>A tile that reddens under the pointer and takes no presses.</summary>
public sealed class SpriteRendererHexTile : HexTile
{
    public override string tileInfo => $"{tileIndex} ({x},{y})";

    public override bool isMouseOver { get; set => Colour = (field = value) ? SKColors.Red : SKColors.White; }
}
