/*
 * Works the game's own screens to empty containers and storage: each method checks the game's
 * state first, then presses what a player would press. After opening a container or using a bench,
 * `reader.Attend` is called to deal with what follows. Storage must be empty before a container is
 * opened, so `EmptyStorage` has to get its turn.
 */
namespace Brindlemark.Bot;

/// <summary>Opens baskets and chests and empties the storage. Their rules are the screens', so it goes there.</summary>
public sealed class Unpacking(TestGame game, Reader reader)
{
    /// <summary>What waits in the storage comes first: it would take the places meant for the contents.</summary>
    public bool OpenContainer() => Player.storage.Count == 0 && Do(Piles.FirstOrDefault(OpensByHand), pile =>
    {
        // The button is not told which pile is meant, so the pile has to be picked first.
        game.Pick(pile);
        game.Press("openContainerButton");
        reader.Attend();
    });

    public bool HandToLocksmith() => Player.crafters.Where(crafter => !crafter.isCrafting).Any(crafter => Do(
        Piles.FirstOrDefault(pile => pile.itemDetails is { isQuestItem: false, isUnlocked: false } chest
            && pile.Kind().isContainer && pile.Kind().craftedBy == crafter.crafterTemplate
            && pile.Kind().itemLevel <= crafter.lastLevel && crafter.crafterTemplate.CrafterCanUnlock(crafter, chest)),
        pile =>
        {
            // The bench must be open before a chest can be chosen there. The instance id tells
            // this chest from others of its kind.
            game.PressBench(crafter);
            game.Choose(pile.Kind(), pile.itemDetails.uniqueItemInstanceId);
            reader.Attend();
        }));

    /// <summary>
    /// Pressing the bench of a finished job is enough to collect it, so there must be room for a
    /// full container beforehand.
    /// </summary>
    public bool FetchFromLocksmith() => Bags.FreeSlotsCount() >= ItemInstance.CONTAINER_ITEM_LIMIT && Do(
        Player.crafters.Find(crafter =>
            crafter is { isCraftingComplete: true, currentCraftingRequest.template.isContainer: true }),
        crafter =>
        {
            game.PressBench(crafter);
            reader.Attend();
        });

    public bool EmptyStorage() => Player.storage.Count > 0 && Bags.FreeSlotsCount() > 1
        && Do(() => reader.LookInto("menuInventory"));

    /// <summary>
    /// A quest container is opened only if it holds a quest item, and in any case all contents must
    /// fit into the bags.
    /// </summary>
    private static bool OpensByHand(ItemQuantity pile) =>
        pile.itemDetails is { itemTemplate.isContainer: true, isUnlocked: true } container
        && (!container.isQuestItem || container.containsQuestItem)
        && Bags.CanAddContainerContentsToInventory(container.containerContents);
}
