namespace Brindlemark.Game.Model.World;

/// <summary>A map of hexagons, in rows from the top; odd rows stand half a cell further right.</summary>
[ContentFolder("world/hex-maps")]
public class GridGameMap : Asset
{
    public GridGameTileSet? gridGameTileSet;
    public List<MapRow> mapData = [];

    /// <summary>Receives a copy of the cells when this map is loaded.</summary>
    public GridGameMap? mapCopyTarget;

    public int xSize => mapData.FirstOrDefault()?.mapCells.Count ?? 0;
    public int ySize => mapData.Count;

    /// <summary>-1 outside the map.</summary>
    public int GetTileIndexAt(int xPos, int yPos) =>
        xPos < xSize && mapData.ElementAtOrDefault(yPos)?.mapCells.ElementAtOrDefault(xPos) is { } cell
            ? cell.baseTileIndex
            : -1;

    public virtual Sprite? GetSpriteAt(int xPos, int yPos) =>
        gridGameTileSet?.GetTileMap(GetTileIndexAt(xPos, yPos))?.mapSprite;

    protected internal override void HandleLoaded()
    {
        foreach (var index in mapData.SelectMany(row => row.mapCells).Select(cell => cell.baseTileIndex).Distinct())
        {
            if (gridGameTileSet?.tileMapping.ElementAtOrDefault(index) is { } tile && tile.tileIndex != index)
                Log.Error($"Invalid mapping of gridGameTileSet for tileIndex={index}");
        }

        mapCopyTarget?.mapData = mapData.ConvertAll(row => MapRow.Of(row.mapCells.Select(cell => cell.baseTileIndex)));
    }
}
