using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Model.Tutorial;

// The buttons of the note and of the inspector, for tools that write lessons; the game changes no step.
public sealed partial class TutorialStep
{
    public bool targetIsQuickViewCloseButton => IsAllowedOtherObjectName(QuickView.CLOSE_BUTTON_OBJECT_NAME);

    public void AllowNextStepButton() => AllowStandardButton(TutorialUI.NEXT_STEP_BUTTON_NAME);

    public void AllowQuickViewCloseButton() => AllowStandardButton(QuickView.CLOSE_BUTTON_OBJECT_NAME);

    private void AllowStandardButton(string name)
    {
        if (IsAllowedOtherObjectName(name))
            return;
        allowedOtherObjects.Add(new()
        {
            otherObjectName = name, advancesStep = true, allowInteractions = true, showHighlight = true,
            minOffset = new(-4), maxOffset = new(4),
        });
    }
}
