namespace Brindlemark.Game.Ui.Crafters;

// What cannot be undone is asked about first: unlearning once, dismissal twice.
public sealed partial class CrafterDetails
{
    private const string DISMISS_HEADER = "Dismiss Crafter";
    private const float SECOND_QUESTION_DELAY = .5f;   // seconds

    private CrafterData? leaving;

    public void RequestResetSkills() => Ask("Reset Skills",
        "Every skill is forgotten. The learning points come back, the gold does not.", "Reset", ResetSkills);

    public void ResetSkills()
    {
        crafter.ResetSkills();
        DisplayCrafterDetails();
    }

    public void RequestDismiss()
    {
        Lament();
        Ask(DISMISS_HEADER, $"Remove {crafter.crafterTemplate.crafterName}?", "Dismiss", () =>
        {
            Lament();
            leaving = crafter;
            CallLater(ConfirmDismissal, SECOND_QUESTION_DELAY);
        });
    }

    public void ConfirmDismissal()
    {
        // The player may have walked away between the two questions.
        if (IsShown && leaving == currentCrafter)
        {
            Ask(DISMISS_HEADER,
                $"{crafter.crafterTemplate.crafterName} will be <color=white>permanently</color> removed.\n" +
                "Are you sure?", "Yes, Do it!", Dismiss);
        }
    }

    private static void Lament() => SoundManager.instance.PlaySoundEffect(SoundManager.instance.heroDefeat1);

    private static void Ask(string header, string message, string caption, Action confirmed)
    {
        var cancel = DialogButtonSpecification.Cancel();
        var confirm = new DialogButtonSpecification
        {
            caption = caption, buttonCallback = cancel.buttonCallback + confirmed,
        };
        DialogBox.RequestShowDialog?.Invoke(header, message, DialogBox.KILL_SPRITE, cancel, confirm);
    }

    private void Dismiss()
    {
        Lament();
        PlayerData.instance.crafters.Remove(crafter);
        TakeBackContainer();
        GameManager.instance.PopGameStateFromStack();
        currentCrafter = leaving = null;
        CraftersList.RefreshCraftersList?.Invoke();
    }

    // The job is dropped, but a chest on the bench is still the player's.
    private void TakeBackContainer()
    {
        var game = PlayerData.instance;
        if (game.GetOpeningContainerById(crafter.currentCraftingRequest.currentUniqueItemId) is not { } container)
            return;

        game.RemoveOpeningContainer(container.uniqueItemInstanceId);
        if (!game.inventory.AddToInventory(container, 1, isReversible: true))
            game.storage.AddItemToStorage(container);
    }
}
