namespace Brindlemark.Game.Model.Trading;

/// <summary>
/// One rule of a trading profile: an item by its name, or any item of a type, within a window of levels.
/// </summary>
public sealed class NPCItemListItem
{
    /// <summary>Empty for a rule by type.</summary>
    public string itemTemplateName = "";

    /// <summary>"NoType" is any.</summary>
    public ItemType itemType = ItemType.NoType;

    /// <summary>"NoSubtype" is any.</summary>
    public ItemSubtype itemSubType = ItemSubtype.NoSubtype;

    /// <summary>
    /// Whether the window of a rule by name moves with the customer's level; that of a rule by type always does.
    /// </summary>
    public bool inceaseItemListLevelWithNPCLevel;

    /// <summary>
    /// The item's level, up to the next field's. By type it counts from the customer's own level, so -3 to 2 is usual.
    /// </summary>
    public int minLevel = 1;
    public int maxLevel = 999;

    /// <summary>Has no effect.</summary>
    public int minQuality;

    /// <summary>Has no effect.</summary>
    public int quantity;

    /// <summary>Has no effect.</summary>
    public int minPrice;

    /// <summary>Has no effect.</summary>
    public int maxPrice = 999999999;

    private bool IsByName => itemTemplateName.Length > 0;

    public NPCItemListItem Clone() => (NPCItemListItem)MemberwiseClone();

    public bool IsMatchingTemplate(ItemTemplate template, NPC? npc) => IsMatchingTemplate(template, npc?.level ?? 0);

    public bool IsMatchingTemplate(ItemTemplate template, int npcLevel)
    {
        if (IsByName)
            return itemTemplateName == template.itemName && IsInWindow(inceaseItemListLevelWithNPCLevel ? npcLevel : 0);
        return (itemType == ItemType.NoType || itemType == template.itemType)
            && (itemSubType == ItemSubtype.NoSubtype || itemSubType == template.itemSubtype)
            && (npcLevel == 0 || IsInWindow(npcLevel));

        bool IsInWindow(int offset) =>
            template.itemLevel >= minLevel + offset && template.itemLevel <= maxLevel + offset;
    }

    public override string ToString() =>
        (IsByName ? $"Template: {itemTemplateName}" : $"Types: {itemType}-{itemSubType}")
        + $" IncLevel:{inceaseItemListLevelWithNPCLevel} Level:{minLevel}-{maxLevel}"
        + $" Qty:{quantity} MinQual:{minQuality}";
}
