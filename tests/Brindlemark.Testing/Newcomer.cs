/*
 * Picks the next control to press from what lies on top of the screen. NextControl deals first
 * with layers such as dialogs and level-ups, then with a lesson that is playing, and otherwise
 * lets OnScreen choose by game state. Candidates pass through Reachable, so a control that is
 * covered or absent comes out as null and the next choice after ?? gets its turn. Nothing is
 * remembered between calls.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Shop;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Testing;

/// <summary>
/// A player who knows nothing of the game: does what the lessons say, collects what is ready, and otherwise goes back
/// to the shop. This only says what to press, so that a test and a real window can both be played this way.
/// </summary>
public static class Newcomer
{
    public const string NAME_FIELD = "NameField";

    private static PlayerData Player => PlayerData.instance;

    /// <summary>None while there is nothing to do but wait.</summary>
    public static Node? NextControl() => NavigationPanel.Topmost switch
    {
        BackKeyTarget.ServiceWindow => Find("CollectDailyReward"),
        BackKeyTarget.Announcement => Find("buttonAnnouncementClose"),
        BackKeyTarget.Dialog => Find(DialogBox.DIALOG_BUTTON_2_NAME),
        BackKeyTarget.Inspector => Find(QuickView.CLOSE_BUTTON_OBJECT_NAME),
        BackKeyTarget.LevelUp => Reachable(Stage.Current.Root.Find<HeroLevelupDetails>()?.Find<ThemedButton>()),
        _ when LessonSetUp.Playing is not null => SoldShelf() ?? EmptyNameField() ?? Reachable(LessonSetUp.AskedFor),
        _ => OnScreen(GameManager.instance.gameState),
    };

    private static Node? OnScreen(GameState state) => state switch
    {
        GameState.MainMenu => InTheShop(),
        GameState.Store => SoldShelf() ?? Find("navBack"),
        GameState.Crafting => Find("Alchemist_claiming_action") ?? Find("navBack"),
        GameState.CraftingComplete => Find("CraftingDone"),
        GameState.ChooseNewHero => WhileHiring(),
        GameState.ChoosePerkList => Reachable(Stage.Current.Root.Find<ChoosePerkEntry>()?.Find<RoundButton>()),
        GameState.Heroes => Find("claim_victory") ?? Find("navBack"),
        GameState.ExpeditionComplete => Find("ExpeditionDone"),
        GameState.NPCTrading when Player.numberOfTrades == 0 => Find("navForward") ?? Find("navBack"),
        GameState.NPCHaggling => Find("navForward"),
        _ => Find("navBack"),
    };

    /// <summary>
    /// The conditions choose the arm, not whether its control can be reached. If a first customer
    /// is waiting but covered, the answer is null even when a shelf has sold.
    /// </summary>
    private static Node? InTheShop() =>
        Player.numberOfTrades == 0 && NPCPanelManager.instance.activeEntries is [var first, ..] ? Reachable(first)
        : Player.shopInventory.Exists(shelf => shelf.IsSold) ? Find("menuShelves")
        : Player.crafters.Exists(crafter => crafter.isCraftingComplete) ? Find("menuCrafters")
        : Player.activeExpeditions.Exists(ExpeditionResult.IsReady) ? Find("menuHeroes")
        : null;

    private static Node? WhileHiring() => EmptyNameField() ?? Find("navForward") ?? Find("ChoosePerk");

    /// <summary>
    /// Matches only while the text is empty, so once a name is typed the callers move on to their
    /// next choice.
    /// </summary>
    private static Node? EmptyNameField() => Find(NAME_FIELD) is TextField { Text: "" } field ? field : null;

    /// <summary>
    /// Takes the first sold shelf, so index 2 looks for Shelf_2. With none sold the index is -1,
    /// and no control is expected under the name Shelf_-1, which gives null.
    /// </summary>
    private static Node? SoldShelf() => Find($"Shelf_{Player.shopInventory.FindIndex(shelf => shelf.IsSold)}");

    private static Node? Find(string name) => Reachable(Stage.Current.Root.Find(name));

    /// <summary>
    /// Asks what the pointer would hit at the control's centre. A hit on a child, such as a label
    /// on a button, counts because the control is in its lineage; a hit on something else, or on
    /// nothing, gives null.
    /// </summary>
    private static Node? Reachable(Node? control) =>
        control is not null && Stage.Current.Pointer.NodeAt(control.WorldCentre)?.Lineage().Contains(control) == true
            ? control
            : null;
}
