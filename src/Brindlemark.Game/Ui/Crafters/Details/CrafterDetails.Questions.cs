using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Crafters;

// What cannot be undone is asked about first: unlearning once, dismissal twice.
public sealed partial class CrafterDetails
{
    public void RequestResetSkills() => Dismissal.Ask("Reset Skills",
        "Every skill is forgotten. The learning points come back, the gold does not.", "Reset", ResetSkills);

    public void ResetSkills()
    {
        crafter.ResetSkills();
        DisplayCrafterDetails();
    }

    public void RequestDismiss()
    {
        var leaving = crafter;
        Dismissal.AskTwice(
            this, "Dismiss Crafter", leaving.crafterTemplate.crafterName, () => currentCrafter == leaving, Dismiss);
    }

    private void Dismiss()
    {
        PlayerData.instance.crafters.Remove(crafter);
        TakeBackContainer();
        GameManager.instance.PopGameStateFromStack();
        currentCrafter = null;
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
