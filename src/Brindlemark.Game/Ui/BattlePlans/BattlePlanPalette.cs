/*
 * Lists the moves on offer and writes the chosen one into the plan through the PlanEditor. Both
 * public Show methods lead to Open, which notes the editor and the index that later clicks work
 * on, then fills the rows. A click that succeeds ends in Finish, which reports to the owner
 * through the close callback. The palette does not hide itself there; the owner does so with
 * CloseBattlePlanPalette.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>Every move that the hero knows, to add one to the plan or to put one in another's place.</summary>
public sealed class BattlePlanPalette : ThemedScrollView
{
    private readonly Action<HeroActionInstruction?> close;
    private readonly OfferRow currentAction;

    private readonly PlanRemark placeOfNewActions = new(
        "A new action goes behind the others. Openings come first,\nand what is done after the fight stays last.");

    private readonly PhaseSections<OfferRow> battleActions;
    private PlanEditor editor = null!;
    /// <summary>
    /// Either the index of the entry to replace or PlanEditor.ADDING; a click reads it to choose
    /// between the two.
    /// </summary>
    private int replacedIndex;

    /// <param name="close">Called with the entry that was added or replaced, or with null when there is none.</param>
    public BattlePlanPalette(Action<HeroActionInstruction?> close)
    {
        (this.close, Name, Padding) = (close, "Palette", (40, 14, 32, 30));
        // Tapping the move that already stands in the plan finishes with null and changes nothing.
        currentAction = new OfferRow(_ => Finish(null));
        battleActions = new PhaseSections<OfferRow>(() => new OfferRow(AddPaletteEntryClicked));
        Add(new Column { Gap = 20, Children = [currentAction, placeOfNewActions, battleActions] });
    }

    public void ShowPaletteForAddAction(PlanEditor planEditor) => Open(planEditor, PlanEditor.ADDING);

    public void ShowPaletteForReplaceAction(PlanEditor planEditor, int index) => Open(planEditor, index);

    public void CloseBattlePlanPalette() => IsActive = false;

    private void Open(PlanEditor planEditor, int index)
    {
        (editor, replacedIndex) = (planEditor, index);
        // An index with no entry gives null, which here means adding, so PlanEditor.ADDING must
        // not be the index of an entry.
        var replaced = editor.Plan.heroActions.ElementAtOrDefault(index)?.heroAction;
        (currentAction.IsActive, placeOfNewActions.IsActive) = (replaced is not null, replaced is null);
        if (replaced is not null)
            currentAction.SetupAddAction(editor.Hero, replaced, "check");

        // The move to be replaced is left out, as currentAction already shows it.
        battleActions.Show(editor.Offers.FindAll(move => move != replaced), move => move, (row, move) =>
        {
            row.SetupAddAction(editor.Hero, move, replaced is null ? "plus" : "swap");
            // A refused move stays in the list with its reason; an empty text clears the reason
            // left from an earlier showing.
            row.SetDisallowedDetails(editor.MoveRefusal(move, index)?.Text ?? "");
        });
        IsActive = true;
        ScrollToTop();
    }

    private void AddPaletteEntryClicked(HeroAction move)
    {
        // The editor answers null when it has not written the move. The palette then stays open,
        // and the refusal is asked for only to choose between the message about points and the
        // plain sound.
        var written = replacedIndex == PlanEditor.ADDING ? editor.Add(move) : editor.Replace(replacedIndex, move);
        if (written is not null)
            Finish(written);
        else if (editor.MoveRefusal(move, replacedIndex)?.Text == PlanEditor.INSUFFICIENT_POINTS)
            DisplayErrorMessage.Request(DisplayErrorMessage.CHANGEBATTLEPLAN_NOT_ENOUGH_ACTIONPOINTS, 1);
        else
            SoundManager.instance.DoCantDoThatSound();
    }

    private void Finish(HeroActionInstruction? written)
    {
        SoundManager.instance.DoButtonClick();
        close(written);
    }
}
