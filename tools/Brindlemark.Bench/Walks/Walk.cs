/*
 * Yields a lazy chain of stops, each a label that may be null and an action to carry out, leading
 * from room to room. ThroughEveryRoom joins the room iterators and puts a return to the main menu
 * after each. The iterators run only as far as the caller pulls them, so code between two yields
 * sees the game as the stop before it left it. Most stops come from Press, which looks a button up
 * by name on the stage and throws a VisitException if it finds none.
 */
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Services;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Bench;

/// <summary>
/// The way through every room of a <see cref="BusyGame"/>, which can be gone again and again. It needs no
/// <see cref="TestGame"/>, so the real program can go it too. Run frames after each stop before asking for the next,
/// which is found on the screen that is then open.
/// </summary>
public static partial class Walk
{
    /// <summary>
    /// Measured on Clock.GameTime, so only frames that are run use it up.
    /// </summary>
    private const float PATIENCE_SECONDS = 30;

    private static PlayerData Player => PlayerData.instance;

    private static Stop Home => new(null, GameManager.instance.ReturnToMainMenu);

    private static Stop Back => Press(null, "navBack");

    /// <summary>
    /// SelectMany finishes one room, its Home included, before it pulls the first stop of the next,
    /// so that first lookup takes place on the main menu.
    /// </summary>
    public static IEnumerable<Stop> ThroughEveryRoom() =>
        new[] { Heroes(), Expedition(), Workshop(), Shop(), Books(), Options() }
            .SelectMany(rooms => rooms.Append(Home));

    /// <summary>Closes the windows that greet the player at the start.</summary>
    public static void ClearTheWay()
    {
        Stage.Current.Root.Find<SystemAnnouncement>()?.Close();
        ServiceWindow.Open?.Close();
        GameManager.instance.ReturnToMainMenu();
    }

    private static IEnumerable<Stop> Shop()
    {
        yield return Press("shelves", "menuShelves");
        yield return Home;
        yield return Press("inventory", "menuInventory");
        // Dearest by the price of one piece, not of the stack. The bags must hold a stack with a
        // quantity above zero, or MaxBy gives null.
        var ware = Player.inventory.Where(stack => stack.quantity > 0).MaxBy(stack => stack.itemDetails.itemPrice)!;
        yield return Card("an item", card => card.Show(ware.itemDetails));
        yield return Back;
        yield return new("inventory, buying a slot",
            () => GenericPurchaseSlotPanel.OnShowPurchaseWindow!(500, () => { }, GameState.BuyInventorySlot));
        yield return Back;
        yield return Press("inventory, selling", "navForward");
        yield return Home;

        // This runs when the stop after Home is asked for. The customer's lists are set up and the
        // customer prepared before the window opens on the visit.
        var customer = Player.npcs[0];
        NPCTrading.SetupNPCBuyingAndSellingList(customer);
        customer.PrepareToShow();
        yield return new("counter", () => Stage.Current.Root.Find<TradingWindow>(includeInactive: true)!
            .Open(new TradingVisit(customer, NPCTradingOperation.NPCisSelling)));
        yield return Card("a customer", card => card.Show(customer));
        yield return Back;
        yield return Press("counter, haggling", "navForward");
    }

    private static IEnumerable<Stop> Books()
    {
        yield return Press("missions", "menuMissions");
        yield return Press("missions, details", "Mission_Icon_0");
        yield return Home;
        yield return Press("journal", "menuJournal");
        foreach (var tab in (string[])["Quests", "Bestiary", "Atlas", "Itemiary", "People"])
            yield return Press($"journal, {tab.ToLowerInvariant()}", $"tab{tab}");
        yield return Card("a monster", card => card.Show(MOBDatabase.instance.mobTemplates[^1]));
        yield return Home;
        yield return Press("codex", "menuCodex");
        yield return new("codex, lessons", QuickView.instance.ShowTutorialList);
    }

    private static IEnumerable<Stop> Options()
    {
        yield return Press("options", "menuOptions");
        foreach (var tab in (string[])["Sound", "Shopkeeper", "Statistics", "SavedGames"])
            yield return Press($"options, {tab.ToLowerInvariant()}", $"tab{tab}");
        foreach (var honours in (string[])["Achievements", "Leaderboards"])
        {
            // The two delegates run in order within one stop: the press, then Finish. The service
            // window must be open by the time the next stop is asked for, which binds to its
            // Close.
            yield return new(honours.ToLowerInvariant(), Press(null, honours).Go + GameServices.Finish);
            yield return new(null, ServiceWindow.Open!.Close);
        }
        yield return Press(null, "CloseOptions");
    }

    private static Stop Card(string subject, Action<QuickView> show) =>
        new($"card of {subject}", () => show(QuickView.instance));

    /// <summary>
    /// The button is sought when the stop is made, not when it is carried out. A stop asked for too
    /// early therefore throws here, before anything is clicked.
    /// </summary>
    private static Stop Press(string? screen, string control) => new(screen, (Find(control)
        ?? throw new VisitException($"There is no '{control}' to press in {GameManager.instance.gameState}.")).Click);

    /// <summary>
    /// If several enabled buttons bear the name, the last in the order of the branch is taken.
    /// </summary>
    private static Button? Find(string control) => Stage.Current.Root.Branch().OfType<Button>()
        .LastOrDefault(button => button.Name == control && button.IsEnabled);

    /// <summary>
    /// Gives empty stops so that the caller runs frames between two checks, and none if the
    /// condition already holds. The deadline is set at the first pull: begun at 100, the wait
    /// throws once the clock is past 130.
    /// </summary>
    private static IEnumerable<Stop> Until(Func<bool> isReached)
    {
        for (var end = Clock.GameTime + PATIENCE_SECONDS; !isReached();)
        {
            if (Clock.GameTime > end)
                throw new VisitException($"The walk is stuck in {GameManager.instance.gameState}.");
            yield return new(null, () => { });
        }
    }
}
