/*
 * Hands each action to Dismissal as a callback, so nothing changes until the player has agreed.
 */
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
        // Kept so that the check can tell whether this crafter is still the one on show when the
        // answer comes.
        var leaving = crafter;
        Dismissal.AskTwice(
            this, "Dismiss Crafter", leaving.crafterTemplate.crafterName, () => currentCrafter == leaving, Dismiss);
    }

    private void Dismiss()
    {
        DismissalRules.Dismiss(crafter);
        GameManager.instance.Leave(GameState.CrafterDetails);
        // Must follow DismissalRules.Dismiss, because crafter reads this property.
        currentCrafter = null;
        CraftersList.RefreshCraftersList?.Invoke();
    }
}
