namespace Brindlemark.Game.Model.Items;

/// <summary>A type, subtype and size to match, each of which can be left open.</summary>
public sealed class ItemTypeSelection
{
    public ItemType itemType = ItemType.NoType;
    public bool anyItemType;
    public ItemSubtype itemSubType = ItemSubtype.NoSubtype;
    public bool anyItemSubtype;
    public ItemSize itemSize;
    public bool anyItemSize;

    public bool IsMatch(ItemInstance item) => item.itemTemplate is { } kind && IsMatch(kind);

    public bool IsMatch(ItemTemplate template) =>
        (anyItemType || itemType == template.itemType) && (anyItemSubtype || itemSubType == template.itemSubtype)
        && (anyItemSize || itemSize == template.itemSize);
}
