namespace Brindlemark.Game.Model.World;

/// <summary>The table of what can be found after a won fight.</summary>
[ContentFolder("world/loot")]
public sealed class WorldLocationLootDrop : Asset
{
    public string guid = "";
    public List<LocationLootItem> lootDropItems = [];

    public bool canDropItem(string itemTemplateUID) =>
        lootDropItems.Exists(row => row.itemTemplate?.uid == itemTemplateUID);
}
