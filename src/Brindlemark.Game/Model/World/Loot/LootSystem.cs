/*
 * Rolls the contents of a container template, or packs given items into a chain of nested
 * containers. The first path returns a list of stacks and leaves placing them to the caller. The
 * second sorts the stacks, creates an outer container and stores everything through
 * PlayerData.instance, keyed by each container's uniqueItemInstanceId. Both create their items
 * through the same private helper, so they share one loot source.
 */
namespace Brindlemark.Game.Model.World;

/// <summary>Fills containers: three items and a further container in each, four items in the last.</summary>
public static partial class LootSystem
{
    private const int QUALITY_VARIATION = 20;
    private const int ITEMS_BEFORE_NESTING = 3;
    private const int UNSORTED_LIMIT = 5;

    /// <summary>
    /// An unknown id, or one whose template is not a container, gives an empty list.
    /// </summary>
    public static List<ItemQuantity> ContentsOfContainer(string containerTemplateUID, int containerQuality,
        float lootFindingFactor, string sourceItemDetails) =>
        ItemDatabase.GetTemplateByUID(containerTemplateUID) is ItemTemplateContainer template
            ? ContentsOfContainer(template, containerQuality, lootFindingFactor, sourceItemDetails)
            : [];

    public static List<ItemQuantity> ContentsOfContainer(ItemTemplateContainer template, int containerQuality,
        float lootFindingFactor, string sourceItemDetails)
    {
        List<ItemQuantity> contents = [];
        foreach (var (index, entry) in template.GetContents(containerQuality, QUALITY_VARIATION, "").Index())
        {
            // The index keeps ids apart within one container; an entry that yields no item still
            // uses up its number.
            if (CreateItem(entry.itemTemplate, entry.randomQuality, $"{sourceItemDetails}_{index}") is { } item)
                contents.Add(new ItemQuantity { itemDetails = item, quantity = entry.randomQuantity });
        }

        return contents.Rationalize(UNSORTED_LIMIT, 0);
    }

    public static void PutItemsIntoSpecifiedContainer(ItemInstance targetContainer, List<ItemQuantity> items)
    {
        if (PlayerData.instance is not { } game)
            return;

        var target = targetContainer;
        var added = 0;
        foreach (var (index, stack) in items.Index())
        {
            // A refused stack is passed over and does not count towards nesting.
            if (game.AddItemToContainer(target.uniqueItemInstanceId, stack.itemDetails, stack.quantity))
                added++;
            // Nests only while at least two stacks remain, so no container is made for a single
            // leftover. Seven stacks split 3 and 4; eight split 3, 3 and 2. If no container kind
            // fits, the target stays and the next stack tries again.
            if (added < ITEMS_BEFORE_NESTING || index + 2 >= items.Count
                || CreateContainerFor(items, stack) is not { } inner)
                continue;

            inner.isUnlocked = targetContainer.isUnlocked;
            inner.itemProvenance = targetContainer.itemProvenance?.Clone();
            if (game.AddItemToContainer(target.uniqueItemInstanceId, inner, 1))
                (target, added) = (inner, 0);
        }
    }

    /// <summary>A new container with the items in it; none when no packable kind admits them all.</summary>
    public static ItemQuantity? PutItemsInAContainer(List<ItemQuantity> items, int rationalizeThreshold)
    {
        // Stacks are stored in this order, so the lowest itemSize lands in the outer container and
        // the rest deeper.
        var sorted = items.OrderBy(stack => stack.itemDetails.itemTemplate?.itemSize)
            .ThenBy(stack => stack.itemDetails.itemTemplate?.itemType)
            .ThenBy(stack => stack.itemDetails.templateUID, StringComparer.Ordinal)
            .ToList().Rationalize(rationalizeThreshold, 0);
        if (sorted.Count == 0 || CreateContainerFor(sorted, sorted[0]) is not { } container)
            return null;
        PutItemsIntoSpecifiedContainer(container, sorted);
        return new ItemQuantity(container, 1);
    }

    private static ItemInstance? CreateContainerFor(List<ItemQuantity> items, ItemQuantity namedAfter)
    {
        // A kind must admit the whole list, not just the stacks still to be stored.
        var candidates = ItemDatabase.instance.itemTemplates.OfType<ItemTemplateContainer>()
            .Where(template => template.isPackableContainer && template.CanItemsFitInContainer(items)).ToList();
        return candidates.Count == 0 ? null : CreateItem(candidates[Chance.Range(0, candidates.Count)],
            items.maxItemQuality(), namedAfter.itemDetails.uniqueItemInstanceId + "_container");
    }

    private static ItemInstance? CreateItem(ItemTemplate? template, int quality, string id) =>
        CraftingAndLootSystem.CreateItemOfQuality(
            template, quality, id, false, CraftingAndLootSystem.LOOTSOURCE_NPCTRADING);
}
