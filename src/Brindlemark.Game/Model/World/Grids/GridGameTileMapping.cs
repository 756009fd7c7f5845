namespace Brindlemark.Game.Model.World;

/// <summary>What one number on a grid map stands for.</summary>
public sealed class GridGameTileMapping
{
    public int tileIndex;
    public Sprite? mapSprite;
    public string tileName = "";
    public int usageCount;
}
