namespace Brindlemark.Game.Model.Items;

/// <summary>What lists, tiles and cards ask of anything shown as an item, be it a kind or one owned piece.</summary>
public interface IDisplayableItem
{
    string displayName { get; }
    Sprite? sprite { get; }
    SKColor spriteColor { get; }
    Vector2 minOffset { get; }
    Vector2 maxOffset { get; }
    Vector3 spriteScale { get; }
    Vector2 outlineEffectDistance { get; }
    SKColor outlineEffectColor { get; }
    string shortDescription { get; }
    string description { get; }
    string displayDescription { get; }
    int qualityInt { get; }
    int price { get; }
    int craftingCost { get; }
    int craftPointsNeeded { get; }

    /// <summary>
    /// Shows the item in whichever of the parts are given; the tile's frame and seal tell the quality.
    /// </summary>
    void DisplayItem(Tile? targetImage, Label? textItemName = null, Label? textItemQuality = null);
}
