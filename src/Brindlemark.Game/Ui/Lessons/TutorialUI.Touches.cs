using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Lessons;

public sealed partial class TutorialUI : IPointerGate
{
    private static readonly string[] DialogButtons =
        [DialogBox.DIALOG_BUTTON_1_NAME, DialogBox.DIALOG_BUTTON_2_NAME, DialogBox.DIALOG_BUTTON_AD_NAME];

    /// <summary>The lesson keeps out of sight while a window is open that its step does not speak of.</summary>
    private bool IsStandingAside => NavigationPanel.Topmost switch
    {
        BackKeyTarget.Screen => false,
        BackKeyTarget.Inspector => !Step.allowShowQuickView,
        BackKeyTarget.Dialog => isConfirmingQuit || !Array.Exists(DialogButtons, Step.IsAllowedOtherObjectName),
        _ => true,
    };

    public bool Admits(Node node) => node.Lineage().Contains(this) || NavigationPanel.Topmost switch
    {
        BackKeyTarget.Dialog => node.Lineage().Any(holder => holder is DialogBox or NavigationPanel),
        BackKeyTarget.Inspector when IsStandingAside => node.Lineage().OfType<QuickView>().Any(),

        // Any other window covers the screen, but not the bar, so the bar is kept from the pointer here.
        _ when IsStandingAside => !node.Lineage().OfType<NavigationPanel>().Any(),
        _ => !Lesson.isComplete && node.Lineage().Any(holder => Step.IsInteractableAllowedOtherObjectName(holder.Name)),
    };

    public void PassPress(Node? target, Action deliver)
    {
        if (target is not null)
            CheckCurrentStepAndSendMethod(target, ActsWhenPressed(target), deliver);
        else if (!IsStandingAside)
            AnswerStrayPress();
    }

    public void PassClick(Node target, Action deliver) =>
        CheckCurrentStepAndSendMethod(target, !ActsWhenPressed(target), deliver);

    /// <param name="target">The control that is touched.</param>
    /// <param name="acts">Whether this is the one event of the touch on which the control acts.</param>
    /// <param name="deliver">Lets the control hear of it.</param>
    private void CheckCurrentStepAndSendMethod(Node target, bool acts, Action deliver)
    {
        // Decided beforehand, since a control may take another name when it acts.
        var (step, advances) = (Step, acts && Advances(target));
        if (advances)
            DoFinishBroadcastMethods();
        deliver();
        if (advances && isShowingUI && Step == step)
            AdvanceStep();
    }

    /// <summary>Draws the eye to what would have worked.</summary>
    private void AnswerStrayPress()
    {
        standardStepDisplay.Beckon();
        foreach (var outline in Outlines.Where(outline => outline.Advances))
            outline.Pop();
        if (Step.playErrorSoundIfOtherAction)
            SoundManager.instance.DoCantDoThatSound();
    }

    private static bool ActsWhenPressed(Node target) =>
        target.Behaviours.Any(part => part is MouseDownGameStateChanger or MouseDownHandler { PointerDownActions: { } })
        || (target is { OnClick: null, Pointer.OnClick: null } && !target.Behaviours.OfType<MouseDownHandler>().Any());

    /// <summary>
    /// Whether a touch on this control leads to the next step. The step names the control, or something around it that
    /// cannot be pressed itself: a button in a row that can be does something else than the row.
    /// </summary>
    private bool Advances(Node target)
    {
        if (Lesson.isComplete || isConfirmingQuit || target is Control { IsEnabled: false }
            || target.Lineage().Contains(this))
            return false;

        // While a dialog shows, the bar's buttons answer it, which is not what the step means.
        return !(DialogBox.isShowingDialog && !DialogButtons.Contains(target.Name))
            && target.Lineage().TakeWhile(node => node == target || !node.TakesPresses)
                .Any(node => Step.AllowedOtherObjectNameAdvancesStep(node.Name));
    }
}
