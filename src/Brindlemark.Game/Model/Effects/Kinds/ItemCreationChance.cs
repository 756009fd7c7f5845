namespace Brindlemark.Game.Model.Effects;

/// <summary>One row of a table of created items. Ranges include both ends.</summary>
public sealed class ItemCreationChance
{
    public int percentChance;
    public bool matchEffectAmount; // the quantity is the effect's amount
    public int minQuantity;
    public int maxQuantity;
    public bool matchEffectQuality; // the quality is the effect's duration
    public int minQuality;
    public int maxQuality;
    public ItemTemplate itemTemplate = null!;
}
