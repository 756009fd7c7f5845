namespace Brindlemark.Game.Model.Trading;

/// <summary>
/// One rule of a trading profile: an item by its name, or any item of a type, within a window of levels.
/// </summary>
public sealed class NPCItemListItem
{
    /// <summary>Empty for a rule by type.</summary>
    public string itemTemplateName = "";
    public ItemType itemType = ItemType.NoType;
    public ItemSubtype itemSubType = ItemSubtype.NoSubtype;

    /// <summary>
    /// Whether the window of a rule by name moves with the customer's level; that of a rule by type always does.
    /// </summary>
    public bool inceaseItemListLevelWithNPCLevel;
    public int minLevel = 1;
    public int maxLevel = 999;
    public int minQuality;
    public int quantity;
    public int minPrice;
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
