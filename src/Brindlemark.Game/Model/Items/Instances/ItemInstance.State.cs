using System.Diagnostics.CodeAnalysis;

namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemInstance
{
    /// <summary>The item's kind; none for a blank, or when the catalogue no longer has it.</summary>
    public ItemTemplate? itemTemplate
    {
        get
        {
            if (string.IsNullOrEmpty(templateUID)) return null;
            if (template is not null || isUnknownKindReported) return template;

            template = ItemDatabase.GetTemplateByUID(templateUID);
            isUnknownKindReported = template is null;
            if (template is null)
            {
                Log.Error($"Unknown item template UID '{templateUID} for ItemInstance {uniqueItemInstanceId}");
            }

            return template;
        }
    }

    public string itemTemplateName => itemTemplate?.itemName ?? ITEM_TEMPLATE_DUMMY;
    public string itemTemplateSortingName => itemTemplate?.sortName ?? ITEM_TEMPLATE_SORTING;

    [MemberNotNullWhen(false, nameof(itemTemplate))]
    public bool isEmpty => itemTemplate is null;

    public int itemQualityInt { get => _itemQualityInt; set => _itemQualityInt = value; }
    public int qualityInt => _itemQualityInt;
    public QualityLevel qualityLevel => QualitySystem.GetQuality(_itemQualityInt);
    public int price => itemPrice;

    /// <summary>There is no other of its kind.</summary>
    public bool isUnique => itemTemplate is { isUniqueItem: true };

    public bool isQuestItem => !string.IsNullOrEmpty(questId);
    public bool isRechargeable => attackEffects.Concat(usableEffects).Any(effect => effect.allowRecharge);
    public bool isSniffed => !string.IsNullOrEmpty(snifferUID);
    public bool isTrapped => !string.IsNullOrEmpty(trapConfigurationUID);

    /// <summary>
    /// A roll from 0 to 100 that the item keeps for good, so that trying a lock again changes nothing.
    /// </summary>
    public int constantItemPercentage =>
        _constantItemPercentage == -1 ? _constantItemPercentage = Chance.Range(0, 101) : _constantItemPercentage;

    public TrapConfiguration? trapConfiguration
    {
        get => isTrapped ? WorldDatabase.GetTrapConfigurationByID(trapConfigurationUID) : null;
        set => trapConfigurationUID = value?.uid ?? "";
    }

    public List<ItemQuantity> containerContents => PlayerData.instance.GetContainerContents(uniqueItemInstanceId);
    public bool containsQuestItem => PlayerData.instance.ContainerHasQuestItem(uniqueItemInstanceId);

    /// <summary>The kind's level; for a container with contents, the levels of everything inside.</summary>
    public int itemSortingLevel => itemTemplate is { isContainer: true } && containerContents is [_, ..] contents
        ? contents.Sum(entry => entry.quantity * (entry.itemDetails.itemTemplate?.itemLevel ?? 0))
        : itemTemplate?.itemLevel ?? 0;

    public bool WasCraftedBy(CrafterData crafter) => WasCraftedBy(crafter.crafterId);

    public bool WasCraftedBy(string crafterID) => itemProvenance?.WasCraftedBy(crafterID) == true;

    /// <summary>Puts an item into this container, if it fits.</summary>
    public bool itemAddedIntoContainer(ItemInstance itemToAdd, int quantityToAdd, int tolerance = 0) =>
        itemTemplate is ItemTemplateContainer container && container.CanItemFitInContainer(itemToAdd)
        && (itemToAdd.isGeneric || containerContents.Count < CONTAINER_ITEM_LIMIT)
        && PlayerData.instance.AddItemToContainer(uniqueItemInstanceId, itemToAdd, quantityToAdd);

    /// <summary>Gives a blank the values that sort it last; real items are left alone.</summary>
    public void SetForSortingWhenEmpty(bool ascendingOrder)
    {
        if (!string.IsNullOrEmpty(templateUID)) return;

        (itemLevel, itemPrice, _itemQualityInt, itemName) =
            ascendingOrder ? (999999, 99999999, 999999, ITEM_TEMPLATE_SORTING) : (-1, -1, -1, "");
    }
}
