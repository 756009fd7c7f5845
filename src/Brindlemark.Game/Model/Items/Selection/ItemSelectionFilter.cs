namespace Brindlemark.Game.Model.Items;

/// <summary>Says which of somebody's items may be picked for something, such as the blade to put an oil on.</summary>
[ContentFolder("goods/filters")]
public sealed class ItemSelectionFilter : Asset
{
    /// <summary>Tells in the log when nothing was given to judge.</summary>
    public bool isDebugging;

    /// <summary>Offers what lies in the bags.</summary>
    public bool allowInventoryItemSelection;

    /// <summary>Offers what a hero wears in these places.</summary>
    public List<EquipmentSlotType> equipmentSlots = [];

    /// <summary>When there are any, these decide and the criteria are not asked.</summary>
    public List<ItemTemplate> allowedItemTemplates = [];

    /// <summary>Fits any one of these; without any, everything does.</summary>
    public List<ItemTypeSelection> selectionCriteria = [];

    /// <summary>Further tests, all of which the piece must pass.</summary>
    public List<IItemSelectionFilterDetails> itemInstanceFilterLogic = [];

    /// <summary>
    /// What the hero wears, then what he can reach; items that carry an excluded effect are left out.
    /// </summary>
    public List<ItemSelectionResult> GetItemSelection(HeroData? hero, List<GameEffect> effectsToExclude)
    {
        List<ItemSelectionResult> picks = [];
        if (hero is null) return picks;

        foreach (var slotType in equipmentSlots)
        {
            if (EquippingUtils.GetItemInSlot(hero, slotType) is { } item && Admits(item, effectsToExclude)
                && !picks.Exists(pick => pick.uniqueItemId == item.uniqueItemInstanceId))
            {
                picks.Add(new(item)
                {
                    itemLocation = ItemSelectionLocationType.Equipment, equipmentSlotType = slotType,
                });
            }
        }

        return [.. picks, .. PickFrom(hero.accessableInventory, effectsToExclude)];
    }

    public List<ItemSelectionResult> GetItemSelection(CrafterData crafter, List<GameEffect> effectsToExclude) =>
        [.. PickFrom(crafter.accessableInventory, effectsToExclude)];

    public bool MatchesItemTypeSelection(ItemInstance item) => allowedItemTemplates.Count > 0
        ? item.itemTemplate is { } kind && allowedItemTemplates.Contains(kind)
        : selectionCriteria.Count == 0 || selectionCriteria.Exists(criterion => criterion.IsMatch(item));

    public bool MatchesItemInstanceFilterLogic(ItemInstance? item)
    {
        if (item is null && isDebugging)
        {
            Log.Info($"ItemSelectionFilter(MatchesItemInstanceFilterLogic): '{name}' evaluating null item!");
        }

        return item is not null && itemInstanceFilterLogic.TrueForAll(test => test.EvaluateCondition(item));
    }

    private bool Admits(ItemInstance item, List<GameEffect> effectsToExclude) =>
        MatchesItemTypeSelection(item) && MatchesItemInstanceFilterLogic(item) && !item.HasAnyEffect(effectsToExclude);

    private IEnumerable<ItemSelectionResult> PickFrom(
        List<ItemQuantity> inventory, List<GameEffect> effectsToExclude) =>
        inventory.Index()
            .Where(slot => allowInventoryItemSelection && slot.Item is { isEmpty: false, itemDetails: { } item }
                && Admits(item, effectsToExclude))
            .Select(slot => new ItemSelectionResult(slot.Item.itemDetails) { inventoryIndex = slot.Index });
}
