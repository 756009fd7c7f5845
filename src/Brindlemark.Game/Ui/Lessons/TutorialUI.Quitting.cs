/*
 * Ends a lesson early, but only after a question. The back key and the Quit button call
 * QuitTutorialButtonClick with false, which opens a dialog suited to the lesson's type; the
 * dialog's yes button calls the same method with true, which records the step reached and quits.
 * While isConfirmingQuit is set, no second question is opened.
 */
namespace Brindlemark.Game.Ui.Lessons;

public sealed partial class TutorialUI
{
    /// <summary>Asks as the Quit button does. A step with gifts that lacks the button cannot be quit at all.</summary>
    public void HandleBackKey()
    {
        if (Step.allowQuitTutorial || !Step.HasGifts)
            QuitTutorialButtonClick(false);
    }

    public void QuitTutorialButtonClick(bool confirmed)
    {
        if (confirmed)
        {
            AnalyticsUtils.RecordTutorialAbandoned(Lesson.name, Lesson.currentStepNumber);
            tutorialManager.QuitTutorial();
        }
        else if (!isConfirmingQuit && Lesson.tutorialType == TutorialType.Tutorial)
        {
            Confirm("Quit Tutorial?", " Do you wish to quit this tutorial?", "Quit!");
        }
        else if (!isConfirmingQuit && Lesson.tutorialType == TutorialType.Mission)
        {
            Confirm("Refuse Mission?", " Do you wish to decline the mission?", "Decline");
        }
    }

    private void Confirm(string header, string question, string answer)
    {
        var no = DialogButtonSpecification.Cancel();
        no.caption = "No";
        var yes = new DialogButtonSpecification
        {
            caption = answer, buttonColor = DialogBox.BUTTON_COLOR_GREEN, buttonCallback = () =>
            {
                DialogBox.RequestCloseDialog?.Invoke();
                QuitTutorialButtonClick(true);
            },
        };
        DialogBox.RequestShowDialog?.Invoke(header, question, DialogBox.KILL_SPRITE, no, yes);
        // Set after the dialog is requested, because the handler in Init clears the flag when the
        // dialog's showing changes; set earlier, it could be lost as the dialog opens.
        isConfirmingQuit = true;
        Refresh();
    }
}
