namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    // The main menu hands its badges in when it is initialised.
    public Node? shopButtonOverlay;
    public Node? heroesButtonOverlay;
    public Node? craftingButtonOverlay;
    public Node? inventoryButtonOverlay;
    public Badge? missionsToCheckIndicator;

    /// <summary>
    /// Assesses the missions, and shows a badge on each door of the main menu behind which something waits.
    /// </summary>
    public void CheckMainMenuOverlays()
    {
        if (PlayerData.instance is not { } game)
            return;
        MissionBoard.Assess();
        craftingButtonOverlay?.IsActive =
            game.crafters.Exists(crafter => crafter.isCrafting && crafter.isCraftingComplete);
        inventoryButtonOverlay?.IsActive = !game.inventory.hasFreeInventorySlot();
        shopButtonOverlay?.IsActive =
            game.shopInventory.Exists(
                shelf => shelf is { quantity: >= 1 } && shelf.secondsOnSale >= shelf.secondsToSell);
        heroesButtonOverlay?.IsActive = game.heroes.Exists(hero => hero.isOnExpedition && hero.expeditionIsComplete);
        CheckMissionOverlay();
        AnnouncePlayerData();
    }

    /// <summary>A reward that can be claimed goes before an offer that has not been read.</summary>
    public void CheckMissionOverlay()
    {
        var missions = PlayerData.instance.activeMissions;
        missionsToCheckIndicator?.IsOffer = !missions.Exists(mission => mission.isComplete);
        missionsToCheckIndicator?.IsActive = missions.Exists(mission => mission.showAlertIndicator);
    }

    public void SetHeroesOverlayOn() => heroesButtonOverlay?.IsActive = true;
}
