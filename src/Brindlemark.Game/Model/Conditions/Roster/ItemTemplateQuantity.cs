namespace Brindlemark.Game.Model.Conditions;

/// <summary>So many of a kind of item.</summary>
public sealed class ItemTemplateQuantity
{
    public ItemTemplate itemTemplate = null!;
    public int quantity;
}
