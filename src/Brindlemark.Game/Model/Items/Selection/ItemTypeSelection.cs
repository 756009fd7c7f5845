namespace Brindlemark.Game.Model.Items;

/// <summary>A type, subtype and size to match, each of which can be left open.</summary>
public sealed class ItemTypeSelection
{
    public ItemType itemType = ItemType.NoType;

    /// <summary>Passes over the type.</summary>
    public bool anyItemType;
    public ItemSubtype itemSubType = ItemSubtype.NoSubtype;

    /// <summary>Passes over the subtype.</summary>
    public bool anyItemSubtype;
    public ItemSize itemSize;

    /// <summary>Passes over the size. Without it, only the size given fits.</summary>
    public bool anyItemSize;

    public bool IsMatch(ItemInstance item) => item.itemTemplate is { } kind && IsMatch(kind);

    public bool IsMatch(ItemTemplate template) =>
        (anyItemType || itemType == template.itemType) && (anyItemSubtype || itemSubType == template.itemSubtype)
        && (anyItemSize || itemSize == template.itemSize);
}
