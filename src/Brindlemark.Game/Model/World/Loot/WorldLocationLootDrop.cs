namespace Brindlemark.Game.Model.World;

/// <summary>The table of what can be found after a won fight.</summary>
[ContentFolder("world/loot")]
public sealed partial class WorldLocationLootDrop : Asset
{
    public string guid = "";

    /// <summary>What can be found. A party keeps four stacks; rows of one group stand side by side.</summary>
    public List<LocationLootItem> lootDropItems = [];

    /// <summary>Kinds of containers that finds are packed into first.</summary>
    public List<ItemTemplateContainer> preferredContainers = [];

    public bool hasItemTemplate(string itemTemplateUID) =>
        lootDropItems.Exists(row => row.itemTemplate?.uid == itemTemplateUID);

    public List<LocationLootItem> GetDropsForItem(string itemTemplateUID) =>
        lootDropItems.FindAll(row => row.itemTemplate?.uid == itemTemplateUID);

    /// <summary>Adds the finds for a fight's score, merged and put into the empty containers among them.</summary>
    public void GrabLoot(WorldLocation location, int score, IReadOnlyList<HeroData?> heroes, List<MOBInstance> mobs,
        List<ItemQuantity> lootItems, ref int gold)
    {
        if (lootDropItems.Count == 0)
            return;

        var possible = lootDropItems.Where(row => row.requirementsMet(location, heroes, mobs, score));
        foreach (var row in OneOfEachGroup(possible))
            row.AssessLootItem(location, heroes, mobs, score, lootItems, ref gold, isValidating: false);
        lootItems.Rationalize(location.worldLocationLootItemLimit, 0);
    }

    private static List<LocationLootItem> OneOfEachGroup(IEnumerable<LocationLootItem> rows)
    {
        List<List<LocationLootItem>> runs = [];
        foreach (var row in rows)
        {
            if (row.exclusiveGroupId != "" && runs.LastOrDefault()?[0].exclusiveGroupId == row.exclusiveGroupId)
                runs[^1].Add(row);
            else
                runs.Add([row]);
        }

        return runs.ConvertAll(run => run is [var only] ? only : run[Chance.Range(0, run.Count)]);
    }
}
