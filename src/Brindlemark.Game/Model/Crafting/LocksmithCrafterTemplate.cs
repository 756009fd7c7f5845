namespace Brindlemark.Game.Model.Crafting;

/// <summary>A profession that crafts like any other, and also unlocks the containers that heroes bring home.</summary>
public sealed partial class LocksmithCrafterTemplate : CrafterTemplate
{
    private const string REPLACEMENT_SOURCE = "LOCKSMITH_TEMPLATE";

    /// <summary>The owned containers first, then the kinds of item; never with symbols.</summary>
    public override List<ChooseItemEntryData> CreateItemListForCrafting(CrafterData crafterData, bool onlyShowIfViable,
        bool displayWithSymbols)
    {
        listOfItems = [];
        crafterData.CalculateEfficiency();
        foreach (var (slot, item) in onlyShowIfViable ? OwnedContainers() : [])
        {
            if (item.itemTemplate!.itemLevel <= crafterData.lastLevel)
                AddUnlockEntry(crafterData, slot, item);
        }
        foreach (var template in KnownItems(crafterData, onlyShowIfViable).Where(template => !template.isContainer))
            AddItemEntry(template, template.itemName);
        return listOfItems;
    }

    /// <summary>Judged by the earned level, where the list goes by the claimed one.</summary>
    public override bool CraftingIsViable(CrafterData crafterData) =>
        OwnedContainers().Any(owned => owned.Item is { isUnlocked: false, itemTemplate: { isLootOnly: true } template }
            && template.itemLevel <= crafterData.level)
        || CanMakeSomething(crafterData, crafterData.level);

    /// <summary>A container that has gone missing is replaced by an empty one, so that the job can end.</summary>
    protected override ItemInstance FindContainerBeingOpened(CraftingRequest request, ItemTemplate template)
    {
        if (PlayerData.instance.GetOpeningContainerById(request.currentUniqueItemId) is { } container)
            return container;
        DisplayErrorMessage.Request("NULL CONTAINER!");
        var replacement = CraftingAndLootSystem.CreateLootItem(REPLACEMENT_SOURCE, REPLACEMENT_SOURCE, template, true,
            request.quality, request.quality, 1);
        PlayerData.instance.openingContainers.Add(replacement);
        request.currentUniqueItemId = replacement.uniqueItemInstanceId;
        return replacement;
    }

    private void AddUnlockEntry(CrafterData crafter, int slot, ItemInstance item)
    {
        var template = item.itemTemplate!;
        var outlook = item.isUnlocked
            ? "<b><color=green>Unlocked! Opens Immediately!</color></b>"
            : $"Unlockable in {UnlockTime(template, crafter.craftingEfficiency)}";
        var entry = AddContainerEntry(slot, item, item.itemName, $"{template.shortDescription}%CRLF%{outlook}");
        entry.level = item.itemLevel;
        entry.hasEffects = item.activeEffects.Count + item.attackEffects.Count + item.equipEffects.Count > 0;
        entry.itemNotAvailableReason = Subdued(item.displayableItemTypeWithQuality);
        entry.itemTemplateName = item.templateDisplayName;
    }

    private static string UnlockTime(ItemTemplate template, float efficiency) => efficiency <= 0
        ? "Never!"
        : BrindlemarkUtils.SecondsToTimeString(Maths.RoundToInt(template.craftPointsNeeded / (efficiency / 100)));
}
