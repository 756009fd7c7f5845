/*
 * Lets the window open containers. Selecting a stack sets the detail panel's opening offer: null
 * for an item that does not open by hand, Refuse for an armed one, Confirm otherwise.
 * OpenCurrentContainerItem tests the selection again before it acts.
 */
namespace Brindlemark.Game.Ui.Inventory;

public sealed partial class InventoryWindow
{
    public override void DisplaySelectedItem(InventoryItemView view)
    {
        base.DisplaySelectedItem(view);
        var item = view.itemQuantity?.itemDetails;
        detailPanel.OfferOpening(
            !ContainerOpening.OpensByHand(item) ? null
            : ContainersLocksTraps.IsArmedForOpening(item) ? ButtonMood.Refuse
            : ButtonMood.Confirm);
    }

    /// <summary>Opens the selected container, or springs its trap.</summary>
    public void OpenCurrentContainerItem()
    {
        var container = currentSelection?.itemQuantity?.itemDetails;
        if (currentInventoryList is not { } list || !ContainerOpening.OpensByHand(container)) return;

        // The order matters: a refusal has to be found before SpringTrap is called, so that a
        // refused container does not set off its trap.
        if (ContainerOpening.OpeningRefusal(list, container) is { } refusal)
        {
            refusal.Show();
        }
        else if (ContainerOpening.SpringTrap(container))
        {
            GameManager.instance.PopGameStateFromStack();
        }
        else
        {
            dialogChestOpening.RequestToOpenInventoryContainer?.Invoke(
                list, container.uniqueItemInstanceId, DisplaySortedList, null);
        }
    }
}
