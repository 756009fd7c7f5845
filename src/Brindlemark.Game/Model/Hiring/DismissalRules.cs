namespace Brindlemark.Game.Model.Hiring;

/// <summary>Letting somebody go for good.</summary>
public static class DismissalRules
{
    public static Refusal? DismissalRefusal(HeroData hero) =>
        Refusal.When(hero.isOnExpedition, DisplayErrorMessage.HERO_MUST_RETURN_TO_TOWN, Refusal.LONG);

    /// <summary>
    /// The hero takes everything worn along, and unique things among it can be found again; only for one without a
    /// <see cref="DismissalRefusal"/>.
    /// </summary>
    public static void Dismiss(HeroData hero)
    {
        PlayerData.instance.heroes.Remove(hero);
        LootSystem.Discard(hero.wornItems.Select(item => new ItemQuantity(item, 1)));
        MissionBoard.Assess();
    }

    /// <summary>The job is dropped, but a chest on the bench is still the player's.</summary>
    public static void Dismiss(CrafterData crafter)
    {
        var player = PlayerData.instance;
        player.crafters.Remove(crafter);
        MissionBoard.Assess();
        if (player.GetOpeningContainerById(crafter.currentCraftingRequest.currentUniqueItemId) is not { } container)
            return;

        player.RemoveOpeningContainer(container.uniqueItemInstanceId);
        if (!player.inventory.AddToInventory(container, 1, isReversible: true))
            player.storage.AddItemToStorage(container);
    }
}
