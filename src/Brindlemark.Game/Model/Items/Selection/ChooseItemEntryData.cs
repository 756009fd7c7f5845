namespace Brindlemark.Game.Model.Items;

/// <summary>One row of an item choice list, as its caller describes it.</summary>
public sealed class ChooseItemEntryData
{
    /// <summary>The caller's own number for the entry; sorting leaves it alone.</summary>
    public int listIndex;
    public string uniqueItemInstanceId = "";
    public string itemName = "";
    public string itemTemplateName = "";
    public string itemTemplateUID = "";

    /// <summary>The row's second line: why it cannot be chosen, or whatever else the caller has to say.</summary>
    public string itemNotAvailableReason = "";
    public int quality;
    public int quantity;
    public string vanillaDescription = "";
    public int playerInventoryIndex;
    public bool hasEffects;
    public int price;
    public int level;

    public ChooseItemEntryData()
    {
    }

    /// <summary>A row with the name, kind, quality, price and level of an item.</summary>
    public ChooseItemEntryData(ItemInstance item)
    {
        uniqueItemInstanceId = item.uniqueItemInstanceId;
        itemName = item.itemName;
        itemTemplateName = item.itemTemplateName;
        itemTemplateUID = item.templateUID;
        quality = item.itemQualityInt;
        price = item.itemPrice;
        level = item.itemLevel;
    }

    public override string ToString() =>
        $"ChooseItemEntryData ListIndex:{listIndex} UID:{uniqueItemInstanceId} ItemTemplateUID:{itemTemplateUID} "
        + $"TemplateName:{itemTemplateName} ItemName:{itemName} Quality:{quality} "
        + $"InventoryIndex:{playerInventoryIndex}";
}
