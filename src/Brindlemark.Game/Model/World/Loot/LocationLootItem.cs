namespace Brindlemark.Game.Model.World;

/// <summary>One row of a loot table: an item or gold, how much of it, and when it is found.</summary>
public sealed partial class LocationLootItem
{
    public string name = "";
    public string guid = "";

    /// <summary>Of neighbouring rows with the same id only one drops.</summary>
    public string exclusiveGroupId = "";
    public int exclusiveGroupSortOrder;
    public ItemTemplate? itemTemplate;
    public bool isGold;

    /// <summary>A container that comes empty, and takes in the other finds.</summary>
    public bool createEmpty;
    public TrapConfiguration? trapConfiguration;
    public DistributedValueRange qualityRange = new();
    public DistributedValueRange quantityRange = new();
    public int minScore;
    public int maxScore = 100;
    public List<WorldLocationCondition> locationConditions = [];
    public int randomPercentMin;   // the place's randomChance must lie between the two; both 0: no such test
    public int randomPercentMax;
    public int everyXRemainder;
    public int everyXFactor;   // of the victories at the place; 0: no such test
    public List<LootDropMOBTemplateItemQuantity> requiredMOBs = [];
    public bool requiredMOBsIsOR;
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
