/*
 * Takes containers through their stages, one deed a call: locked ones go to a crafter and come
 * back, open ones are emptied into the bags. Storage has to be cleared by `EmptyStorage` before
 * `OpenContainer` does anything.
 */
namespace Brindlemark.Bot;

/// <summary>Opens baskets and chests and empties the storage.</summary>
public sealed class Unpacking(IPlayerActions actions)
{
    /// <summary>Not while the storage holds something, which would fill the places meant for the contents.</summary>
    public bool OpenContainer() => Player.storage.Count == 0 && Do(Piles.FirstOrDefault(Opens), actions.OpenContainer);

    /// <summary>
    /// The crafter must be idle, of the trade that the chest's kind names, and of at least its
    /// level.
    /// </summary>
    public bool HandToLocksmith() => Player.crafters.Where(crafter => !crafter.isCrafting).Any(crafter => Do(
        Piles.FirstOrDefault(pile => pile.itemDetails is { isQuestItem: false, isUnlocked: false } chest
            && pile.Kind().isContainer && pile.Kind().craftedBy == crafter.crafterTemplate
            && pile.Kind().itemLevel <= crafter.lastLevel && crafter.crafterTemplate.CrafterCanUnlock(crafter, chest)),
        pile => actions.HandToLocksmith(crafter, pile)));

    /// <summary>
    /// Waits for room for the largest number of items a container may hold. `Workshop.Collect`
    /// leaves these jobs alone, so they are collected only here.
    /// </summary>
    public bool FetchFromLocksmith() => Bags.FreeSlotsCount() >= ItemInstance.CONTAINER_ITEM_LIMIT && Do(
        Player.crafters.Find(crafter =>
            crafter is { isCraftingComplete: true, currentCraftingRequest.template.isContainer: true }),
        actions.CollectJob);

    public bool EmptyStorage() =>
        Player.storage.Count > 0 && Bags.FreeSlotsCount() > 1 && Do(actions.FetchFromStorage);

    private static bool Opens(ItemQuantity pile) => ContainerOpening.OpensByHand(pile.itemDetails)
        && ContainerOpening.OpeningRefusal(Bags, pile.itemDetails) is null;
}
