/*
 * Builds the lesson's tree, called from Init, as spotlight, note and outlines under one parent,
 * canvasGroup, through which Refresh hides or shows them all together.
 */
namespace Brindlemark.Game.Ui.Lessons;

public sealed partial class TutorialUI
{
    private Node canvasGroup = null!;
    private Spotlight imageBackgroundFadeOut = null!;
    private TutorialStepDisplay standardStepDisplay = null!;
    private Node outlines = null!;

    private void BuildTree() => canvasGroup = Add(new Node
    {
        Children =
        [
            imageBackgroundFadeOut = new Spotlight(),
            standardStepDisplay = new TutorialStepDisplay(NextStepButtonClick, () => QuitTutorialButtonClick(false)),
            outlines = new Node(),
        ],
    });
}
