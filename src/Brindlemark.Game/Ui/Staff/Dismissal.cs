namespace Brindlemark.Game.Ui.Staff;

/// <summary>The questions before something is done to a hero or a crafter that cannot be undone.</summary>
public static class Dismissal
{
    private const float SECOND_QUESTION_DELAY = .5f;   // seconds

    public static void Ask(string header, string message, string caption, Action confirmed)
    {
        var cancel = DialogButtonSpecification.Cancel();
        var confirm = new DialogButtonSpecification
        {
            caption = caption, buttonCallback = cancel.buttonCallback + confirmed,
        };
        DialogBox.RequestShowDialog?.Invoke(header, message, DialogBox.KILL_SPRITE, cancel, confirm);
    }

    /// <param name="isStillMeant">Whether the page shows the same person when the second question is due.</param>
    public static void AskTwice(Node page, string header, string name, Func<bool> isStillMeant, Action dismiss)
    {
        Lament();
        Ask(header, $"Remove {name}?", "Dismiss", () =>
        {
            Lament();
            page.CallLater(ConfirmDismissal, SECOND_QUESTION_DELAY);
        });

        // The player may have walked away between the two questions.
        void ConfirmDismissal()
        {
            if (page.IsShown && isStillMeant())
            {
                Ask(header, $"{name} will be <color=white>permanently</color> removed.\nAre you sure?", "Yes, Do it!",
                    Lament + dismiss);
            }
        }
    }

    private static void Lament() => SoundManager.instance.PlaySoundEffect(SoundManager.instance.heroDefeat1);
}
