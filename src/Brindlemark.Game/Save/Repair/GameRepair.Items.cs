namespace Brindlemark.Game.Save;

internal sealed partial class GameRepair
{
    /// <summary>Every item of the game, also on benches and on the ground of a fight.</summary>
    private IEnumerable<ItemInstance> AllItems =>
    [
        .. game.looseItems,
        .. game.allContainedItems.Select(entry => entry.itemDetails),
        .. game.uniqueItemsBeingTracked.Select(tracked => tracked.itemDetails),
        .. game.activeMissions.Select(mission => mission.missionTargetItem).OfType<ItemInstance>(),
        .. game.crafters.SelectMany(crafter => crafter.currentCraftingRequest?.ingredientsSupplied ?? [])
            .Select(slot => slot.itemDetails),
        .. game.activeExpeditions.SelectMany(trip => trip.combatSession?.combatants ?? [])
            .SelectMany(seat => seat.beltItemsToRecover.Concat(seat.itemsConsumedOrLost.Select(used => used.item))),
    ];

    /// <summary>
    /// Puts containers into the storage that were handed to a crafter whose job is gone, perhaps through this repair.
    /// </summary>
    private void RecoverOpeningContainers()
    {
        foreach (var container in Enumerable.Reverse(game.openingContainers).ToList())
        {
            if (game.crafters.Exists(crafter =>
                crafter.currentCraftingRequest?.currentUniqueItemId == container.uniqueItemInstanceId))
                continue;
            game.storage.Add(new ItemQuantity { itemDetails = container, quantity = 1 });
            game.RemoveOpeningContainer(container.uniqueItemInstanceId);
        }
    }

    private void RepairInventory()
    {
        foreach (var slot in Enumerable.Reverse(game.inventory))
        {
            RepairSlot(slot, "Inventory");
            if (!slot.isEmpty && !TellMissions(slot.itemDetails))
                slot.Empty();
        }
    }

    /// <summary>False when the item is, or holds, the quest item of a mission that is gone.</summary>
    private bool TellMissions(ItemInstance item)
    {
        if (item.isQuestItem)
            return TellMission(item, MissionStatus.Complete);
        return !item.containsQuestItem || game.GetContainerContents(item.uniqueItemInstanceId)
            .Select(entry => entry.itemDetails)
            .All(content => !content.isQuestItem || TellMission(content, MissionStatus.Updated));
    }

    private bool TellMission(ItemInstance questItem, MissionStatus status)
    {
        var missions = game.activeMissions.FindAll(mission => mission.missionUID == questItem.questId);
        missions.ForEach(mission => mission.missionStatus = status);
        if (missions.Count == 0)
            Log.Info($"ValidationManager: Removing {questItem.templateUID} of the lost mission {questItem.questId}");
        return missions.Count > 0;
    }

    private void RepairShelves() => game.shopInventory.ForEach(shelf => RepairSlot(shelf, "Shop"));

    private void RepairStorage() => RepairHeap(game.storage, "Storage");

    private void RepairContents() => RepairHeap(game.allContainedItems, "Container");

    /// <summary>For a list that has no free slots.</summary>
    private void RepairHeap(List<ItemQuantity> heap, string place)
    {
        heap.ForEach(slot => RepairSlot(slot, place));
        heap.RemoveAll(slot => slot.isEmpty);
    }

    private void RepairSlot(ItemQuantity slot, string place)
    {
        if (slot.isEmpty || !Survives(slot.itemDetails, place + ":"))
            slot.Empty();
    }

    /// <summary>Repairs the item; false, with a word to the player, when its kind no longer exists.</summary>
    private bool Survives(ItemInstance item, string place)
    {
        item.Validate();
        if (item.itemTemplate is null)
            errors.Add($"{place} Item Template #{item.templateUID}-'{item.itemName}' cannot be found.");
        return item.itemTemplate is not null;
    }

    /// <summary>Leaves exactly the owned slots; what lay in others goes into the storage.</summary>
    private void TidyInventory()
    {
        var owned = game.inventoryOwnedSlots =
            Math.Max(game.inventoryOwnedSlots, GameManager.instance.initialInventorySlots);
        game.inventory.PadInventory(owned, false);
        game.storage.AddRange(game.inventory.Skip(owned).Where(slot => !slot.isEmpty));
        game.inventory.RemoveRange(owned, game.inventory.Count - owned);
    }

    /// <summary>Keeps the contents of every container that still exists, however deep inside others it lies.</summary>
    private void DropOrphanedContents()
    {
        var unopened = new Queue<ItemInstance>(game.looseItems);
        var contents = game.allContainedItems.ToLookup(entry => entry.containerID, entry => entry.itemDetails);
        HashSet<string> inPlay = [];
        while (unopened.TryDequeue(out var item))
        {
            if (!inPlay.Add(item.uniqueItemInstanceId))
                continue;
            foreach (var content in contents[item.uniqueItemInstanceId])
                unopened.Enqueue(content);
        }
        game.RemoveAllFromOutsideList(inPlay);
    }

    private void RaiseItemCounters() => CraftingAndLootSystem.RaiseIdCountersAbove(AllItems);

    private void RenewEffects()
    {
        foreach (var item in AllItems)
            CraftingAndLootSystem.RenewTemplateEffects(item);
    }
}
