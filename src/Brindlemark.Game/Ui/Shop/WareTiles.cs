namespace Brindlemark.Game.Ui.Shop;

/// <summary>Puts wares on tiles.</summary>
public static class WareTiles
{
    /// <summary>A count of 0 shows no tag.</summary>
    public static void ShowItem(this Tile tile, ItemInstance item, int count) =>
        (tile.Icon, tile.Quality, tile.Count) = (item.sprite, QualitySystem.GetBandIndex(item.itemQualityInt), count > 0 ? $"x{count}" : "");
}
