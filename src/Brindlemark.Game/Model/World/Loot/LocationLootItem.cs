namespace Brindlemark.Game.Model.World;

/// <summary>One row of a loot table: an item or gold, how much of it, and when it is found.</summary>
public sealed partial class LocationLootItem
{
    /// <summary>Filled in from what it gives.</summary>
    public string name = "";

    /// <summary>Filled in.</summary>
    public string guid = "";

    /// <summary>Of neighbouring rows with the same id only one drops.</summary>
    public string exclusiveGroupId = "";

    /// <summary>Among the rows of a group, the lowest is asked first.</summary>
    public int exclusiveGroupSortOrder;
    public ItemTemplate? itemTemplate;

    /// <summary>Gives gold, and no item.</summary>
    public bool isGold;

    /// <summary>A container that comes empty, and takes in the other finds.</summary>
    public bool createEmpty;

    /// <summary>The traps of a container that is found.</summary>
    public TrapConfiguration? trapConfiguration;

    /// <summary>The quality, by how well the fight went.</summary>
    public DistributedValueRange qualityRange = new();

    /// <summary>The quantity, by how well the fight went.</summary>
    public DistributedValueRange quantityRange = new();

    /// <summary>
    /// Found from this score on, and up to the next field's. The score of a fight goes from 0 to 100.
    /// </summary>
    public int minScore;
    public int maxScore = 100;

    /// <summary>All must pass.</summary>
    public List<WorldLocationCondition> locationConditions = [];

    /// <summary>
    /// Found when the chance drawn for the visit lies between this and the next. All rows share the draw, and with both
    /// at 0 there is none.
    /// </summary>
    public int randomPercentMin;
    public int randomPercentMax;

    /// <summary>Which of so many victories it is: 0 with a factor of 3 is each third one.</summary>
    public int everyXRemainder;

    /// <summary>Counts the victories at the place by so many; 0 for no such test.</summary>
    public int everyXFactor;

    /// <summary>Found only where these monsters waited.</summary>
    public List<LootDropMOBTemplateItemQuantity> requiredMOBs = [];

    /// <summary>One of them is enough.</summary>
    public bool requiredMOBsIsOR;

    /// <summary>Found once for each monster of the kinds, where one of them is enough.</summary>
    public bool multiplyDropByMOBs;

    private bool hasChanceWindow => randomPercentMin > 0 || randomPercentMax > 0;

    public bool requirementsMet(
        WorldLocation location, IReadOnlyList<HeroData?> heroes, List<MOBInstance> mobs, int score) =>
        score >= minScore && score <= maxScore
        && locationConditions.TrueForAll(condition => condition.EvaluateRule(location, heroes))
        && RequiredMOBMultiple(mobs) > 0
        && (!hasChanceWindow
            || (location.randomChance >= randomPercentMin && location.randomChance <= randomPercentMax))
        && (everyXFactor <= 0 || location.checkXDropOutOfY(everyXRemainder, everyXFactor));

    /// <summary>How many times the row drops for these monsters.</summary>
    public int RequiredMOBMultiple(List<MOBInstance> mobs)
    {
        if (requiredMOBs.Count == 0)
            return 1;
        var counts = requiredMOBs.Select(required => mobs.CountMOBOfTemplate(required.MOBTemplate));
        return !requiredMOBsIsOR ? counts.Min() : multiplyDropByMOBs ? counts.Sum() : counts.Count(count => count > 0);
    }

    /// <summary>Adds the row's finds. While validating, a unique item comes even when the player has it.</summary>
    public void AssessLootItem(WorldLocation location, IReadOnlyList<HeroData?> heroes, List<MOBInstance> mobs,
        int score, List<ItemQuantity> lootItems, ref int gold, bool isValidating)
    {
        if (!requirementsMet(location, heroes, mobs, score))
            return;

        var quantity = quantityRange.GetValue(score, minScore, maxScore);
        var quality = qualityRange.GetValue(score, minScore, maxScore);
        if (isGold)
        {
            gold += quantity;
            return;
        }

        foreach (var stack in StackSizes(quantity * RequiredMOBMultiple(mobs), isValidating))
            lootItems.Add(new ItemQuantity(CreateItem(location, score, quality), stack));
    }

    private IEnumerable<int> StackSizes(int quantity, bool isValidating) => itemTemplate switch
    {
        { isUniqueItem: true } =>
            isValidating || PlayerData.instance?.UniqueItemAlreadyExists(itemTemplate.uid) == false ? [1] : [],
        { isGeneric: true } when quantity > 0 => [quantity],
        not null when quantity > 0 => Enumerable.Repeat(1, quantity),
        _ => [],
    };

    private ItemInstance CreateItem(WorldLocation location, int score, int quality)
    {
        var source = $"{location}_drop{score}".Replace(' ', '_');
        var item =
            CraftingAndLootSystem.CreateLootItem(location.uid, source, itemTemplate!, createEmpty, quality, quality);
        if (trapConfiguration is not null)
            item.trapConfiguration ??= trapConfiguration;
        if (itemTemplate!.isUniqueItem)
            PlayerData.instance?.uniqueItemsBeingTracked.Add(new UniqueItemTracking(item));
        return item;
    }
}
