/*
 * Puts the shop's main screen together and routes its drawers to the other rooms. Init builds the
 * tree first, then starts the queue, hangs up the boosts and hands the drawers' badges to
 * GameManager under its own names for them. The door opens .6 seconds after the start.
 * HandleDrawer turns a drawer's target state into a change of screen.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// The shop itself: the queue at the window, the keeper at the counter, and a drawer for every other room.
/// </summary>
public sealed partial class MainMenuPanel : InitializeableComponent
{
    private const float SECONDS_BEFORE_DOOR_OPENS = .6f;
    private const float SECONDS_TO_READ_A_TIP = 8;

    public override void Init()
    {
        BuildTree();
        queue.Init();
        HangUpBoosts();
        var manager = GameManager.instance;
        (manager.shopButtonOverlay, manager.craftingButtonOverlay) = (shelves.Badge, crafters.Badge);
        (manager.heroesButtonOverlay, manager.inventoryButtonOverlay) = (heroes.Badge, inventory.Badge);
        manager.missionsToCheckIndicator = missions.Badge;
    }

    protected override void HandleStarted() => CallLater(door.OpenDoor, SECONDS_BEFORE_DOOR_OPENS);

    private void HangUpBoosts()
    {
        // The boost keeps a reference to its display, and its position in the list decides where
        // the charm hangs.
        foreach (var (index, boost) in DatabaseManager.globalBoosts.Index())
        {
            boost.displayer = boostContainer.Add(new GlobalBoostDisplay(boost) { Place = CharmPlace(index) });
            boost.displayer.Init();
        }
    }

    private void HandleKeeper()
    {
        ShopKeeper.RequestAnimateShopKeeper?.Invoke("welcome");
        SayTip(TipDatabase.instance.nextTip);
    }

    private void SayTip(string tip) => speech.Say(tip, SECONDS_TO_READ_A_TIP);

    private static void HandleDrawer(MenuDrawer drawer)
    {
        // Options are tested first, since the next branch takes every state that is not null.
        if (drawer.TargetState == GameState.GameOptions)
            GameManager.instance.setupOptions?.Show();
        else if (drawer.TargetState is { } state)
            GameManager.instance.SetGameState(state);
        else
            QuickView.instance.ShowGlossary();
    }
}
