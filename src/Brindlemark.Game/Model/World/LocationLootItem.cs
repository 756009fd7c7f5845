namespace Brindlemark.Game.Model.World;

/// <summary>One row of a loot table.</summary>
public sealed class LocationLootItem
{
    public ItemTemplate? itemTemplate;
}
