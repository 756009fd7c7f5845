using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Model.Skills;

/// <summary>Now and then the crafter brings in a few items of about their own level.</summary>
public sealed class CrafterPerkGiftItems : RecurringTimePerk
{
    private const int MOST_EXECUTIONS = 10;
    private const int LARGEST_GIFT = 4;

    /// <summary>Without it, an ingredient of many recipes is the likelier gift.</summary>
    public bool forceEqualChanceOfItems;

    /// <summary>What it may be; anything, while it is empty.</summary>
    public List<ItemType> itemTypes = [];

    /// <summary>Has no effect.</summary>
    public bool allowGeneric;

    /// <summary>Has no effect.</summary>
    public bool allowNonGeneric;

    /// <summary>How many, between this and the next; never more than four.</summary>
    public int minItems;
    public int maxItems;

    /// <summary>How good, between this and the next.</summary>
    public int minQuality;
    public int maxQuality;

    /// <summary>The goods' level against the crafter's own, between this and the next: -3 to 0.</summary>
    public int minLevelDiff;
    public int maxLevelDiff;

    /// <summary>Has no effect.</summary>
    public int minQuantity = 1;

    /// <summary>Has no effect.</summary>
    public int maxQuantity = 1;

    /// <summary>Gives ingredients of what the profession makes, rather than items of the listed types.</summary>
    public bool giveIngredients;

    public CrafterPerkGiftItems() => isCrafterPerk = true;

    public override void OnTimedEventFiring(IPerkLearner owner, PerkAcquiredDetails record)
    {
        if (SecondsSinceFiring(record) < secondsBetweenExecutions)
            return;
        var executions = Math.Min(TakeExecutions(record), MOST_EXECUTIONS);
        var drawn = Chance.Range(Math.Max(1, minItems), Math.Max(minItems, maxItems) + 1);
        var quantity = Math.Clamp(Math.Min(executions * drawn, maxItems), 1, LARGEST_GIFT);
        var quality = Chance.Range(minQuality, maxQuality + 1);

        if (owner is not CrafterData crafter || Candidates(crafter) is not { Count: > 0 } candidates)
            return;
        var template = candidates[Chance.Range(0, candidates.Count)];
        Give(crafter, template, template.isGeneric ? quantity : 1, quality);
    }

    private List<ItemTemplate> Candidates(CrafterData crafter)
    {
        var goods = giveIngredients
            ? crafter.crafterTemplate.craftableItems
            : ItemDatabase.instance.itemTemplates
                .FindAll(template => itemTypes.Count == 0 || itemTypes.Contains(template.itemType));
        goods = goods.FindAll(IsFit);

        // A crafter who has outgrown the best goods still brings in what goes with them.
        var level = Math.Min(crafter.level, goods.Select(template => template.itemLevel).DefaultIfEmpty().Max());
        goods = goods.FindAll(template =>
            template.itemLevel >= level + minLevelDiff && template.itemLevel <= level + maxLevelDiff);
        if (!giveIngredients)
            return goods;

        var ingredients = goods
            .SelectMany(template => template.ingredientTemplateUIDs)
            .Select(ingredientUID => ItemDatabase.GetTemplateByUID(ingredientUID))
            .OfType<ItemTemplate>()
            .Where(IsFit);
        return [.. forceEqualChanceOfItems ? ingredients.Distinct() : ingredients];
    }

    private static bool IsFit(ItemTemplate gift) => !gift.isContainer && !gift.excludeFromRandomGeneration;

    private void Give(CrafterData crafter, ItemTemplate template, int quantity, int quality)
    {
        var id = $"{crafter.crafterName}_{perkName}_{now}";
        var item = CraftingAndLootSystem.CreateGift(template, quality, id, perkName);
        var inventory = PlayerData.instance.inventory;
        if (!inventory.CanAddItemToInventory(item, quantity) || !inventory.AddToInventory(item, quantity, false))
            return;

        InventoryWindow.OnRefreshInventory?.Invoke();
        var gift = quantity == 1 ? template.nameWithArticle : $"{quantity} {template.itemNamePlural}";
        Announce(recurringTimePerkFiredMessage.Replace("%itemname%", gift), crafter, false);
        PlayFiredSound(template.craftedSoundClip);
    }
}
