namespace Brindlemark.Game.Model.Items;

/// <summary>An item that a rule asks for, named by its kind's name or uid.</summary>
public sealed class ItemTemplateRequirement
{
    /// <summary>This or the uid names the kind.</summary>
    public string itemTemplateName = "";
    public string templateUID = "";

    /// <summary>One worn piece counts as 1.</summary>
    public int minQuantity;
    public int minQuality;

    /// <summary>For rules such as "one from each group".</summary>
    public int groupId;

    public bool MeetsRequirement(ItemInstance item) => IsMetBy(item, 1);

    public bool MeetsRequirement(ItemQuantity? slot) => slot?.itemDetails is { } item && IsMetBy(item, slot.quantity);

    public override string ToString() => $"{templateUID}-{itemTemplateName} MinQual:{minQuality} MinQty:{minQuantity}";

    private bool IsMetBy(ItemInstance item, int quantity) =>
        item.itemTemplate is { } kind && (kind.itemName == itemTemplateName || kind.uid == templateUID)
        && quantity >= minQuantity && item.itemQualityInt >= minQuality;
}
