namespace Brindlemark.Game.Model.World;

/// <summary>The tiles that draw a grid map, in the order of their numbers.</summary>
[ContentFolder("world/hex-tiles")]
public sealed class GridGameTileSet : Asset
{
    public List<GridGameTileMapping> tileMapping = [];

    private Dictionary<int, GridGameTileMapping>? tileDictionary;

    public GridGameTileMapping? GetTileMap(int tileIndex) =>
        (tileDictionary ??= tileMapping.DistinctBy(tile => tile.tileIndex).ToDictionary(tile => tile.tileIndex))
        .GetValueOrDefault(tileIndex);
}
