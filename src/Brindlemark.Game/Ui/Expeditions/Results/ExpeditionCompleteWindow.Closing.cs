/*
 * Leads the player away from a result. Each way out first checks canClose, then either goes on
 * into the dungeon or comes home, and ends in Close, which drops the result and changes the game
 * state. Whatever is still needed from the result must therefore be read before Close runs.
 * Leaving a dungeon goes through a dialog first.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Expeditions;

// The ways on from a result: home, out again, deeper into a dungeon or out of it.
public sealed partial class ExpeditionCompleteWindow
{
    public void ButtonDoneClicked()
    {
        if (canGoOn)
            ContinueDungeon();
        else
            Hide(repeatExpedition: false);
    }

    public void QuickClose() => Hide(repeatExpedition: false);

    /// <summary>A party that has won in a dungeon stays there; any other comes home.</summary>
    public void Hide(bool repeatExpedition)
    {
        if (!canClose)
            return;
        if (canGoOn)
            Close(goesToMenu: false);
        else
            ComeHome(repeatExpedition);
    }

    public void ContinueDungeon()
    {
        if (!canClose)
            return;

        // Taken now, because GoOn acts on the result and Close sets it to null.
        var (trip, isAtGate) = (result!.Expedition, result.IsAtGate);
        result.GoOn();
        Close(goesToMenu: false);
        // The map is opened for the party's leader when the trip was still at the gate, or when
        // closing did not lead back to the quest map.
        if (isAtGate || GameManager.instance.gameState != GameState.QuestMap)
            MapPanel.ShowMapForHero?.Invoke(trip.expeditionLeader!, trip.worldUID);
        AnnounceIfCleared(trip);
    }

    public void AbandonDungeon()
    {
        if (!canClose)
            return;
        // A victorious party with more loot than fits is refused before the question is even
        // asked.
        if (result!.Expedition is { isVictory: true, hasExpeditionOverflow: true })
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, REFUSAL_TIME);
            return;
        }

        var question = result.Expedition.isDungeonCleared
            ? " The Dungeon is cleared.\n Return to Town?"
            : " Abandon the Dungeon and Return to Town?";
        DialogBox.RequestShowDialog?.Invoke(
            DUNGEONENTRANCE_CLOSE_BUTTON_CAPTION, question + MapRules.ExitWarning(result.Expedition),
            DialogBox.EXIT_DUNGEON_SPRITE, DialogButtonSpecification.Cancel(),
            new() { caption = "Return!", buttonColor = DialogBox.BUTTON_COLOR_GREEN, buttonCallback = HandleReturn });
    }

    private static void AnnounceIfCleared(ExpeditionData trip)
    {
        // A party that has already returned gets no announcement, even if its dungeon is cleared.
        if (trip is { isDungeonCleared: true, hasReturned: false })
            DungeonClearedAnnouncer.ShowDungeonCleared?.Invoke(trip.world!.dungeonClearedMessage);
    }

    private void HandleReturn()
    {
        DialogBox.RequestCloseDialog?.Invoke();
        // Checked again, since canClose may have changed while the dialog was open.
        if (canClose)
            ComeHome(setsOutAgain: false);
    }

    private void ComeHome(bool setsOutAgain)
    {
        // Repeat gives back a refusal or null. It is kept until Close has left this window and
        // only then shown; the window closes either way.
        Refusal? refusal = null;
        if (setsOutAgain)
            refusal = result!.Repeat();
        else
            result!.GoHome();
        Close(goesToMenu: isDungeonMode);
        refusal?.Show();
    }

    private void Close(bool goesToMenu)
    {
        // The trip is kept in a local because the announcement at the end needs it after the
        // result is gone.
        var (manager, trip) = (GameManager.instance, result!.Expedition);
        result = null;
        HeroesList.RefreshList?.Invoke(true);
        if (goesToMenu)
        {
            // From a dungeon the whole stack is dropped before the pop, so no earlier screen, such
            // as the map, is left on it to return to.
            manager.gameStateStack.Clear();
            manager.PopGameStateFromStack();
        }
        else
        {
            manager.Leave(GameState.ExpeditionComplete);
        }
        AnnounceIfCleared(trip);
    }
}
