namespace Brindlemark.Game.Model.World;

/// <summary>A monster that a row of loot comes from. The quantities only serve the check of the content.</summary>
public sealed class LootDropMOBTemplateItemQuantity
{
    public MOBTemplate? MOBTemplate;
    public int minQuantity;
    public int maxQuantity;
}
