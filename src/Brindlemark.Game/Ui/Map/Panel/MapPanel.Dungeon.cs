/*
 * Handles the controls that belong to a dungeon: the party's bag, the cleared notice and the exit.
 * ExitDungeon decides whether to leave at once, refuse or ask, and both ways of leaving end in
 * FinalExitDungeon.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Ui.Map;

// The party's bag and the way out of a dungeon.
public sealed partial class MapPanel
{
    public void ShowDungeonButtons()
    {
        // Shown anew each time, since the badge on the bag counts when it appears.
        dungeonControls.IsActive = false;
        dungeonControls.IsActive = isDungeonMode;
        if (isDungeonMode && selectedHero?.expedition is { isDungeonCleared: true, world: { } dungeon })
            dungeonClearedAnnouncer.ShowInstantly(dungeon.dungeonClearedMessage);
    }

    /// <summary>
    /// Does nothing for a hero without an expedition.
    /// </summary>
    public void OpenExpeditionInventory()
    {
        if (selectedHero?.expedition is { } party)
            InventoryWindow.RequestShowDungeonInventory?.Invoke(party.expeditionInventoryItems, party.carryingCapacity);
    }

    public void ExitDungeon()
    {
        // A hero without an expedition has nothing to lose and leaves unasked. Without any hero
        // this pattern fails too, and the question is asked.
        if (selectedHero is { expedition: null })
            FinalExitDungeon();
        else if (selectedHero?.expedition is { } party && MapRules.ExitRefusal(party) is { } refusal)
            refusal.Show();
        else
            AskBeforeExit();
    }

    public void FinalExitDungeon()
    {
        // The party goes home before the list refreshes, so that the list is rebuilt from the new
        // state. This also runs without an expedition, hence the null checks.
        selectedHero?.expedition?.ReturnToTown();
        HeroesList.RefreshList?.Invoke(true);
        DialogBox.RequestCloseDialog?.Invoke();
        GameManager.instance.Leave(GameState.QuestMap);
    }

    private void AskBeforeExit() => DialogBox.RequestShowDialog?.Invoke(
        "Exit Dungeon",
        "  Exit the Dungeon and\n   Return to Town?"
        + (selectedHero?.expedition is { } party ? MapRules.ExitWarning(party) : ""),
        DialogBox.EXIT_DUNGEON_SPRITE, DialogButtonSpecification.Cancel(),
        new() { caption = "Exit!", buttonColor = DialogBox.BUTTON_COLOR_GREEN, buttonCallback = FinalExitDungeon });
}
