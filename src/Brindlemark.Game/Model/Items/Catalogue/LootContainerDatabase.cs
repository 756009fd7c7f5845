namespace Brindlemark.Game.Model.Items;

/// <summary>The list of purses that containers of given qualities come with.</summary>
[ContentFolder("goods/loot-containers")]
public sealed class LootContainerDatabase : Asset
{
    public static LootContainerDatabase? instance;

    public List<LootContainer> lootContainers = [];

    public static LootContainer? FindLootContainer(string templateName, int quality) =>
        instance?.lootContainers.Find(entry => entry.template?.name == templateName && entry.quality == quality);

    protected internal override void HandleLoaded() => instance ??= this;
}
