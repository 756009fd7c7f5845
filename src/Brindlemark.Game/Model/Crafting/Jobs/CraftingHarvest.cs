using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Model.Crafting;

/// <summary>
/// What collecting a finished job gave: it fills the inventory, keeps the books and awards the experience.
/// </summary>
public sealed record CraftingHarvest(ItemInstance Item, int Count, int totalExperienceGiven, long ExperienceBefore,
    int LevelBefore)
{
    /// <summary>The job must still be the crafter's current one, and there must be room for what it made.</summary>
    public static CraftingHarvest Collect(CrafterData crafter, ItemInstance item, List<ItemQuantity> ingredientsUsed)
    {
        var request = crafter.currentCraftingRequest;
        RunHooks(crafter, item, request);
        item.itemName = ItemNamingDatabase.instance.GenerateItemName(item, ingredientsUsed);

        var harvest = new CraftingHarvest(
            item, request.totalItemsProduced, request.totalExperience, crafter.experience, crafter.level);
        var kept = harvest.Stacks();
        kept.ForEach(stack => stack.quantity = MissionEvents.HandOverOrdered(stack.itemDetails, stack.quantity));
        kept.RemoveAll(stack => stack.quantity == 0);

        // There may be no room after all: an effect may have changed the item so that it no longer joins the stack it
        // was meant for.
        var haveRoom = kept.ConvertAll(stack => PlayerData.instance.inventory.Stow(stack.itemDetails, stack.quantity));
        crafter.ResetCrafting(); // before anybody hears of it, so that whatever they do, nothing is paid twice
        harvest.KeepBooks(crafter, request);
        crafter.IncrementExperience(harvest.totalExperienceGiven);
        MissionBoard.Assess();
        MissionEvents.AnnounceHandOver(item, harvest.Count - kept.Sum(stack => stack.quantity));
        foreach (var (stack, hasRoom) in kept.Zip(haveRoom))
            InventoryExtensionMethods.AnnounceStowed(stack.itemDetails, stack.quantity, hasRoom);
        CrafterData.OnCrafterRequestCompleted?.Invoke(crafter, item, harvest.Count);
        AchievementManager.CheckAchievements?.Invoke(AchievementEvent.CraftingComplete, item.templateUID);
        return harvest;
    }

    /// <summary>Whether the bags have room for what a job makes; what customers have ordered needs none.</summary>
    /// <param name="sample">A preview: making the real item counts as practice, which a refusal must not earn.</param>
    /// <param name="count">How many of it.</param>
    public static bool HasRoomFor(ItemInstance sample, int count) => PlayerData.instance.inventory
        .CanAddItemToInventory(sample, Math.Max(count - MissionEvents.CountOrdered(sample), 0));

    /// <summary>Why the crafter cannot make this kind of item again right now.</summary>
    public static Refusal? RepeatRefusal(CrafterData crafter, ItemTemplate template)
    {
        var possible = template.derivedCraftingRecipes
            .FindAll(recipe => recipe.IsUnlocked(crafter) && BrindlemarkUtils.MaxCraftableItems(recipe, true) > 0);
        if (possible.Count == 0)
            return new(ConfirmCrafting.CRAFTINGERROR_MISSING_INGREDIENTS);
        var isAffordable = possible.Exists(recipe => recipe.craftingCost <= PlayerData.instance.gold);
        return Refusal.When(!isAffordable, DisplayErrorMessage.NOT_ENOUGH_GOLD);
    }

    private static void RunHooks(CrafterData crafter, ItemInstance item, CraftingRequest request)
    {
        foreach (var record in crafter.skills)
            record.crafterSkill?.OnCraftingComplete(crafter, item);
        if (request.quantity != 1)
            return;
        foreach (var effect in crafter.activeEffects.LastToFirst())
            effect.gameEffect?.OnCraftingCompleted(crafter, item, request, effect);
    }

    private void KeepBooks(CrafterData crafter, CraftingRequest request)
    {
        var secondsSkipped = request.isHasted ? request.secondsHasted : 0;
        crafter.craftedGoodsProducedValue += (long)Count * Item.itemPrice;
        crafter.countCraftedItems += Count;
        crafter.countIngredientsUsed += request.quantity * request.ingredientsSupplied.Sum(entry => entry.quantity);
        crafter.videoHastesUsed += request.isHasted ? 1 : 0;
        crafter.secondsOfHastes += secondsSkipped;
        crafter.secondsOfCrafting += request.totalCraftPointsNeeded - secondsSkipped;
        PlayerData.instance.GetItemTemplateHistoryByUID(Item.templateUID).RecordCrafted(Count, Item.itemPrice);
    }

    private List<ItemQuantity> Stacks() => Item.isGeneric
        ? [new(Item, Count)]
        : [.. Enumerable.Range(0, Count).Select(i => new ItemQuantity(i == 0 ? Item : Item.CreateCopy(), 1))];
}
