namespace Brindlemark.Game.Model.Items;

/// <summary>A type and a subtype to match; "no type" and "no subtype" stand for any.</summary>
public sealed class ItemTypeSubtypes
{
    public ItemType type = ItemType.NoType;
    public ItemSubtype subtype = ItemSubtype.NoSubtype;

    public bool ItemTemplateMatches(ItemTemplate? template) =>
        template is not null && (type == ItemType.NoType || type == template.itemType)
        && (subtype == ItemSubtype.NoSubtype || subtype == template.itemSubtype);

    public bool ItemInstanceMatches(ItemInstance item) => ItemTemplateMatches(item.itemTemplate);
}
