namespace Brindlemark.Game.Model.Effects;

/// <summary>One row of a table of created items. Ranges include both ends.</summary>
public sealed class ItemCreationChance
{
    /// <summary>Covers every draw from 0 to this.</summary>
    public int percentChance;

    /// <summary>Gives as many as the effect's amount, in place of a drawn quantity.</summary>
    public bool matchEffectAmount;
    public int minQuantity;
    public int maxQuantity;

    /// <summary>Gives them the effect's duration as their quality, in place of a drawn one.</summary>
    public bool matchEffectQuality;
    public int minQuality;
    public int maxQuality;
    public ItemTemplate itemTemplate = null!;
}
