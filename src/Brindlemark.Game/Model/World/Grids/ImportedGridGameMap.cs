namespace Brindlemark.Game.Model.World;

/// <summary>
/// An author's aid: a map made from a bare grid of tile numbers, with a tile to be named for each number.
/// </summary>
public sealed class ImportedGridGameMap : GridGameMap
{
    /// <summary>By number; a number that the grid does not use has an empty place.</summary>
    [NotSaved] public List<GridGameTileMapping?> importedTileMappings = [];

    public bool mappingComplete { get; private set; }

    /// <param name="importedMapData">Rows by columns. The tiles are listed only the first time.</param>
    public void DoMapping(int[,] importedMapData)
    {
        if (!mappingComplete)
            ListTiles(importedMapData.Cast<int>().CountBy(number => number).ToDictionary());
        for (var y = 0; y < importedMapData.GetLength(0); y++)
        {
            if (y == mapData.Count)
                mapData.Add(new MapRow());
            var cells = mapData[y].mapCells;
            for (var x = 0; x < importedMapData.GetLength(1); x++)
            {
                if (x == cells.Count)
                    cells.Add(new MapCell());
                cells[x].baseTileIndex = importedMapData[y, x];
            }
        }
    }

    public override Sprite? GetSpriteAt(int xPos, int yPos) =>
        importedTileMappings.ElementAtOrDefault(GetTileIndexAt(xPos, yPos))?.mapSprite;

    private void ListTiles(Dictionary<int, int> uses)
    {
        mappingComplete = true;
        var numbers = Enumerable.Range(0, uses.Keys.Append(-1).Max() + 1);
        importedTileMappings =
        [
            .. numbers.Select(number => uses.TryGetValue(number, out var count)
                ? new GridGameTileMapping { tileIndex = number, tileName = $"Unknown={number}", usageCount = count }
                : null),
        ];
    }
}
