/*
 * Works out what a crafter can be offered and turns it into entries for the choice list. Kinds of
 * item come from craftableItems, filtered by claimed level and, if asked, by a viable recipe;
 * containers come from a walk through the player's inventory. Both end in AddEntry, which appends
 * to listOfItems, so that list must be renewed before a new round. An entry's playerInventoryIndex
 * tells the two apart: a slot number for a container, -1 for something to make.
 */
namespace Brindlemark.Game.Model.Crafting;

public partial class CrafterTemplate
{
    /// <summary>The entries last offered; the choice list sorts them in place.</summary>
    public List<ChooseItemEntryData> listOfItems { get; protected set; } = [];

    public bool listHasUnlockItems => listOfItems.Exists(entry => entry.playerInventoryIndex >= 0);

    public bool listHasCreateItems => listOfItems.Exists(entry => entry.playerInventoryIndex < 0);

    protected static List<ItemQuantity> inventory => PlayerData.instance.inventory;

    /// <summary>An entry for each kind of item up to the claimed level, and one for each owned container.</summary>
    public virtual List<ChooseItemEntryData> CreateItemListForCrafting(CrafterData crafterData, bool onlyShowIfViable,
        bool displayWithSymbols)
    {
        // A new list rather than a cleared one, so callbacks still holding the previous list keep
        // their entries.
        listOfItems = [];
        foreach (var template in KnownItems(crafterData, onlyShowIfViable))
        {
            var shownName = displayWithSymbols ? template.displayNameWithSymbols : template.itemName;
            if (!template.isContainer)
            {
                AddItemEntry(template, shownName);
                continue;
            }
            var time = BrindlemarkUtils.SecondsToTimeString(template.craftPointsNeeded, false);
            // A container kind gives one entry per filled slot: owned in slots 2 and 7, it appears
            // twice; not owned, it does not appear.
            foreach (var (slot, item) in OwnedContainers().Where(owned => owned.Item.itemTemplate == template))
                AddContainerEntry(slot, item, shownName, $"{template.description}%CRLF%Openable in {time}");
        }
        return listOfItems;
    }

    /// <summary>Whether the crafter could make or open anything right now.</summary>
    public virtual bool CraftingIsViable(CrafterData crafterData) =>
        CanMakeSomething(crafterData, crafterData.lastLevel) || OwnedContainers().Any(owned => owned.Item.isUnlocked);

    /// <summary>
    /// The search returns a position, so 0 is a valid recipe and only a negative number means none.
    /// </summary>
    public bool CrafterCanUnlock(CrafterData crafterData, ItemInstance itemInstance) =>
        itemInstance.itemTemplate is { } template
        && BrindlemarkUtils.FindFirstViableRecipeIndex(template, crafterData, false) >= 0;

    /// <summary>
    /// The level limit is inclusive: at claimed level 5, an item of level 5 is listed and one of
    /// level 6 is not. The filter runs while the result is being enumerated.
    /// </summary>
    protected IEnumerable<ItemTemplate> KnownItems(CrafterData crafter, bool onlyIfViable) =>
        craftableItems.Where(item => item.itemLevel <= crafter.lastLevel && (!onlyIfViable || CanMake(crafter, item)));

    /// <summary>
    /// Containers are left out because CraftingIsViable looks for those in the inventory instead.
    /// </summary>
    protected bool CanMakeSomething(CrafterData crafter, int level) => craftableItems
        .Exists(item => item.itemLevel <= level && !item.isLootOnly && !item.isContainer && CanMake(crafter, item));

    /// <summary>The containers in the inventory that this profession opens, quest items left out.</summary>
    public IEnumerable<(int Slot, ItemInstance Item)> OwnedContainers()
    {
        // Slots are yielded one at a time during the walk, so the inventory should not change
        // until the caller has finished. The number is the index that StartOpening expects.
        for (var slot = 0; slot < inventory.Count; slot++)
        {
            if (inventory[slot] is { quantity: > 0, itemDetails: { isEmpty: false, isQuestItem: false } item }
                && item.itemTemplate is { isContainer: true } template && template.craftedBy == this)
            {
                yield return (slot, item);
            }
        }
    }

    protected void AddItemEntry(ItemTemplate template, string shownName) =>
        AddEntry(template, shownName, template.BaseItem.GetComparisonDisplayDetails(null, true, false));

    protected ChooseItemEntryData AddContainerEntry(int slot, ItemInstance item, string shownName, string text)
    {
        var entry = AddEntry(item.itemTemplate!, shownName, text.Replace("%CRLF%", "\n"));
        // From here the entry describes this one item: its slot, price and quality replace the
        // template's figures, and the unique id tells it from others of its kind.
        entry.playerInventoryIndex = slot;
        entry.price = item.itemPrice;
        entry.quality = item.itemQualityInt;
        entry.uniqueItemInstanceId = item.uniqueItemInstanceId;
        return entry;
    }

    protected static string Subdued(string text) => $"<color=#CCCCCCFF>{text}</color>";

    private ChooseItemEntryData AddEntry(ItemTemplate template, string shownName, string text)
    {
        // listIndex is taken before the entry is added, so it equals the entry's position at that
        // moment: 0 for the first, 1 for the second.
        var entry = new ChooseItemEntryData
        {
            listIndex = listOfItems.Count,
            itemName = shownName,
            itemTemplateName = template.name,
            itemTemplateUID = template.uid,
            itemNotAvailableReason = Subdued(template.displayableItemType),
            quality = template.baseQuality,
            vanillaDescription = text,
            playerInventoryIndex = -1,
            hasEffects = template.attackEffects.Count + template.equipEffects.Count > 0,
            price = template.itemPrice,
            level = template.itemLevel,
        };
        listOfItems.Add(entry);
        return entry;
    }

    private static bool CanMake(CrafterData crafter, ItemTemplate template) =>
        BrindlemarkUtils.FindFirstViableRecipeIndex(template, crafter, true) >= 0;
}
