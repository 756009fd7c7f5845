namespace Brindlemark.Game.Model.World;

// What a party takes along of more than it can hold, and what becomes of the rest.
public static partial class LootSystem
{
    private const int UNSORTED_PACKING_LIMIT = 10;

    /// <summary>
    /// Shortens a list of finds: loose things go into the containers among them, and then quest items, containers and
    /// other things are kept, in that order.
    /// </summary>
    public static void PackLootDrop(
        List<ItemQuantity> lootItems, List<ItemTemplateContainer>? preferredTemplates, int maxLootItemCount)
    {
        if (lootItems.Count <= maxLootItemCount)
            return;

        var containers = lootItems.FindAll(stack => stack.itemDetails.itemTemplate is ItemTemplateContainer);
        var loose = lootItems.Except(containers).Reverse().ToList().Rationalize(UNSORTED_PACKING_LIMIT, 0);
        loose.Reverse();
        foreach (var stack in loose)
        {
            foreach (var container in Enumerable.Reverse(containers))
            {
                while (stack.quantity > 0 && container.itemDetails.itemAddedIntoContainer(stack.itemDetails, 1))
                    stack.quantity--;
            }
        }

        var left = loose.Where(stack => stack.quantity > 0).ToLookup(stack => stack.itemDetails.isQuestItem);
        List<ItemQuantity> byWorth = [.. left[true], .. containers, .. left[false]];
        lootItems.Clear();
        lootItems.AddRange(byWorth.Take(maxLootItemCount));
        Discard(byWorth.Skip(maxLootItemCount));
    }

    /// <summary>Forgets finds that never reach home, so that the unique ones among them can be found again.</summary>
    public static void Discard(IEnumerable<ItemQuantity> stacks)
    {
        var game = PlayerData.instance;
        foreach (var item in stacks.Where(stack => !stack.isEmpty).Select(stack => stack.itemDetails))
        {
            // By kind, since a thing that was worn on the way no longer has the id it was found with.
            if (item.itemTemplate is { isUniqueItem: true })
                game.uniqueItemsBeingTracked.RemoveAll(tracked => tracked.itemDetails.templateUID == item.templateUID);
            var contents = item.containerContents;
            game.RemoveAllFromContainer(item.uniqueItemInstanceId);
            Discard(contents);
        }
    }
}
