/*
 * Runs the battle plan screen around one PlanEditor, which holds the hero and the plan being
 * edited. A request through ShowBattlePlanForHero makes a new editor, selects the hero's current
 * plan and pushes the game state. Edits go to the editor first, and DisplayPlan then redraws
 * everything from it. Choosing a move swaps the plan page for the palette, whose answer returns
 * through HandleChosen. Leaving the screen closes the overlays and lets the editor finish.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>The screen on which a hero's battle plans are written. The plan on show is the one fought with.</summary>
public sealed partial class BattlePlanWindow : InitializeableComponent, IBarScreen
{
    private const string TITLE = "Battle Plan";
    private const string DEFAULTED = "Battle Plan defaulted to Standard Attack";

    public delegate void DisplayBattlePlanDelegate(HeroData hero);

    public static DisplayBattlePlanDelegate? ShowBattlePlanForHero;

    /// <summary>
    /// Null until a hero is first shown; the properties below then give null or 0, while the
    /// display methods need it set.
    /// </summary>
    private PlanEditor? editor;

    public HeroData? currentHero => editor?.Hero;
    public int currentPlanCost => editor?.Cost ?? 0;
    public int availablePoints => editor?.AvailablePoints ?? 0;

    /// <summary>
    /// Offers a way back to the plan only while the palette or a move's settings are open;
    /// otherwise the offer holds null.
    /// </summary>
    BarOffer IBarScreen.Offer => new(battlePlanPalette.IsActive || configureHeroAction.IsActive ? DisplayPlan : null);

    public override void Init()
    {
        BuildTree();
        ShowBattlePlanForHero += ShowBattlePlans;
    }

    public void ShowBattlePlans(HeroData selectedHero)
    {
        // The editor must exist before a plan is selected, and the plan is on show before the
        // state is pushed.
        editor = new PlanEditor(selectedHero);
        SetCurrentPlanForHero(selectedHero.currentBattlePlanIndex);
        GameManager.instance.PushGameStateToStack(GameState.BattlePlan);
    }

    public void SetCurrentPlanForHero(int index)
    {
        editor!.Select(index);
        DisplayPlan();
        scrollViewBattlePlan.ScrollToTop();
    }

    /// <summary>Shows the plan as it stands, in place of the palette or a move's settings.</summary>
    public void DisplayPlan()
    {
        // Closing comes first because this method is also the way back from both overlays.
        CloseOverlays();
        room.Sign.Title = TITLE;
        header.Show(editor!, PlanEditor.ADDING, isChoosing: false);
        warningMessage.IsActive = !BrindlemarkUtils.IsHeroBattlePlanValid(editor!.Plan);
        planRows.Show(editor.Entries(), entry => entry.Move, (row, entry) => row.Setup(entry));
        planPage.IsActive = true;
    }

    public void RequestAddNewAction() => ShowPossibleActions(PlanEditor.ADDING);

    public void RequestReplaceExistingAction(PlanEntry entry) => ShowPossibleActions(entry.Index);

    public void RequestConfigureAction(PlanEntry entry) =>
        configureHeroAction.ConfigureInstruction(entry.Hero, entry.Instruction);

    public void RequestRemoveExistingAction(PlanEntry entry)
    {
        // The entry's index belongs to the plan as last shown, so the rows are redrawn at once to
        // give those below their new indices.
        editor!.Remove(entry.Index);
        DisplayPlan();
        Stage?.Pointer.NoteNewScene();   // the next row is now under the pointer; a second click must not remove it
    }

    protected override void HandleEnabled()
    {
        // The window can be enabled before any hero was chosen, and then there is nothing to draw.
        if (editor is not null)
            DisplayPlan();
    }

    protected override void HandleDisabled()
    {
        CloseOverlays();
        // Finish answers true when the player has to be told that the plan fell back to the
        // standard attack.
        if (editor?.Finish() == true)
            FloatingTextManager.RequestShowText?.Invoke(DEFAULTED, null, true, false, 3);
    }

    private void HandleChosen(HeroActionInstruction? written)
    {
        // The rows must be refilled before the search, or a newly added instruction would have no
        // row to scroll to.
        DisplayPlan();
        Stage?.Pointer.NoteNewScene();
        if (planRows.Rows.FirstOrDefault(row => row.heroInstruction == written) is not { } fresh)
            return;

        scrollViewBattlePlan.Reveal(fresh, 200);
        fresh.Pop(1.05f);
    }

    private void ShowPossibleActions(int replacedIndex)
    {
        room.Sign.Title = replacedIndex == PlanEditor.ADDING ? "Add Action" : "Replace Action";
        header.Show(editor!, replacedIndex, isChoosing: true);
        planPage.IsActive = false;
        if (replacedIndex == PlanEditor.ADDING)
            battlePlanPalette.ShowPaletteForAddAction(editor!);
        else
            battlePlanPalette.ShowPaletteForReplaceAction(editor!, replacedIndex);
        // The palette now lies where the plan was, so a second click meant for the plan must not
        // choose a move.
        Stage?.Pointer.NoteNewScene();
    }

    private void CloseOverlays()
    {
        battlePlanPalette.CloseBattlePlanPalette();
        configureHeroAction.IsActive = false;
    }
}
