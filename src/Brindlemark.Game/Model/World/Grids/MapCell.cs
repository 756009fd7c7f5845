namespace Brindlemark.Game.Model.World;

/// <summary>One cell of a grid map.</summary>
public sealed class MapCell
{
    public int baseTileIndex;
}
