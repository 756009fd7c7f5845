namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// A window onto a map of hexagons. Its tiles are made once; a step gives them their neighbours' cells.
/// </summary>
public sealed partial class UIHexMap(GridGameMap gridGameMap) : Node
{
    public readonly List<IHexTile> drawnTiles = [];

    public bool bUseSpriteRenderers = true;

    // The cell in the middle, and how many are drawn to each side of it.
    public int xPosition = 20;
    public int yPosition = 20;
    public int viewportWidth = 4;
    public int viewportHeight = 7;

    // Canvas units between two tiles of a row, and between two rows.
    public float CellWidth = 256;
    public float CellHeight = 192;

    public int baseTileIndex => gridGameMap.GetTileIndexAt(xPosition, yPosition);

    /// <summary>The step to the neighbouring cell, which depends on whether the row is a shifted one.</summary>
    public static (int X, int Y) GetRefreshVectorForCoords(HexDirection direction, int yPos) => direction switch
    {
        HexDirection.W => (-1, 0),
        HexDirection.E => (1, 0),
        HexDirection.NW => ((yPos & 1) - 1, -1),
        HexDirection.NE => (yPos & 1, -1),
        HexDirection.SW => ((yPos & 1) - 1, 1),
        HexDirection.SE => (yPos & 1, 1),
        _ => (0, 0),
    };

    /// <summary>
    /// An author's aid: the colours of a map's picture in the order first met, each to be given a tile.
    /// </summary>
    public static List<ColorToHexMapping> CreateMapping(SKBitmap mapPicture) =>
        [.. mapPicture.Pixels.Distinct().Select(colour => new ColorToHexMapping { imageColor = colour })];

    /// <summary>From the map's origin, with y upward.</summary>
    public Vector2 GetPositionForTile(int xPos, int yPos) =>
        new(CellWidth * (xPos + (yPos & 1) / 2f), -64 - CellHeight * yPos);

    public void DrawMap(int xPos, int yPos, int xSize, int ySize, Vector2 centreOffset)
    {
        (xPosition, yPosition, viewportWidth, viewportHeight) = (xPos, yPos, xSize, ySize);
        DestroyChildren();
        drawnTiles.Clear();
        for (var y = yPos - ySize; y <= yPos + ySize; y++)
        {
            for (var x = xPos - xSize; x <= xPos + xSize; x++)
            {
                HexTile tile = bUseSpriteRenderers ? new SpriteRendererHexTile() : new ImageHexTile();
                var middle = GetPositionForTile(x, y) - centreOffset;
                tile.Place = Place.Anchored(Anchor.Centre, middle.X, -middle.Y, CellWidth, 2 * CellHeight);
                ShowCell(tile, x, y);
                drawnTiles.Add(Add(tile));
            }
        }
    }

    /// <summary>One step, at once and wherever it leads.</summary>
    public void Refresh(HexDirection moveDirection)
    {
        Log.Info($"Refreshing ({xPosition},{yPosition}) to {moveDirection})");
        foreach (var tile in drawnTiles)
        {
            var step = GetRefreshVectorForCoords(moveDirection, tile.y);
            ShowCell(tile, tile.x + step.X, tile.y + step.Y);
        }

        var (right, down) = GetRefreshVectorForCoords(moveDirection, yPosition);
        (xPosition, yPosition) = (xPosition + right, yPosition + down);
    }

    protected override void HandleStarted() =>
        DrawMap(xPosition, yPosition, viewportWidth, viewportHeight, GetPositionForTile(xPosition, yPosition));

    private void ShowCell(IHexTile tile, int x, int y) =>
        tile.SetData(x, y, gridGameMap.GetTileIndexAt(x, y), gridGameMap.GetSpriteAt(x, y));
}
