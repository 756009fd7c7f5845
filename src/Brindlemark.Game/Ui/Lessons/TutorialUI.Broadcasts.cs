/*
 * Carries out the calls that a lesson's step lists by name: HandleBroadcastMethod finds the target
 * under the stage's root and sends the call to it. The opening calls run a moment after a step is
 * shown, the closing calls when it is left. The remaining methods are small switches over state
 * shared with other screens: sort orders in Preferences, the stack of game states, the quick
 * view's mode and the bags, which Supply fills before it has the windows redrawn.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Lessons;

// What steps call by name. The public methods here are written in the content as "TutorialUI.Method argument".
public sealed partial class TutorialUI
{
    private const int SHELF_SECONDS = 30;
    private const float EXTRA_PATIENCE = 30;

    public void HandleBroadcastMethod(TutorialBroadCastMethod call)
    {
        // A call with an empty method name is not sent either; it is logged like one whose target
        // cannot be found.
        if (call.broadcastMethod != "" && Stage!.Root.Find(call.targetObject) is { } target)
            call.SendTo(target);
        else
            Log.Info($"<color=red>Unable to locate object with name '{call.targetObject}'</color>");
    }

    /// <summary>
    /// Step is read when this runs, not when it was scheduled, so a pending call has to be settled
    /// before the lesson moves on.
    /// </summary>
    public void DoStartBroadcastMethods() => Step.onStartStepBroadcast.ForEach(HandleBroadcastMethod);

    public void MakeTopCanvas() => MoveToFront();

    public void SetShopKeeperState(bool isVisible)
    {
        if (isVisible)
            ShopKeeper.ShowShopKeeper();
        else
            ShopKeeper.HideShopKeeper();
    }

    public void SetCrafterListSortOrder(int order) => Preferences.SetInt(CraftersList.CRAFTER_SORT_ORDER, order);

    public void SetHeroesListSortOrder(int order) => Preferences.SetInt(HeroesList.HEROESLIST_SORTORDER, order);

    public void DisableDropDownCloseDetection() => RuzizuDropDownOptionsBackground.disableCloseDetection = true;

    public void RequestShowInventory() => GameManager.instance.SetGameState(GameState.Inventory);

    public void RequestShowInventoryStack() => GameManager.instance.PushGameStateToStack(GameState.Inventory);

    public void PopState() => GameManager.instance.PopGameStateFromStack();

    public void PopStates(int count)
    {
        // The pops are spread out instead of made in one go: a count of 3 gives delays of .01, .11
        // and .21, and zero or less pops nothing.
        for (var i = 0; i < count; i++)
            CallLater(PopState, .01f + .1f * i);
    }

    public void ShowIngredientOrdinals() => IngredientItem.ShowIngredientOrdinals();

    public void HideIngredientOrdinals() => IngredientItem.HideIngredientOrdinals();

    public void SetQuickViewCloseToZeroMode() => QuickView.closeToDepthZeroMode = true;

    public void RemoveQuickViewCloseToZeroMode() => QuickView.closeToDepthZeroMode = false;

    public void CloseQuickView()
    {
        // The mode goes first, so that the closing already runs without it.
        RemoveQuickViewCloseToZeroMode();
        QuickView.instance.CloseImmediateAll();
    }

    public void AddHealingPotion() => Supply(LessonSupplies.AddHealingPotion);

    public void CreateItemForCrafterConsumption() => Supply(LessonSupplies.AddTreat);

    public void InventoryTutorialStacking() => Supply(LessonSupplies.EnsureTwoPiles);

    public void StackInventoryForLearning() => Supply(LessonSupplies.AddTwoLeaves);

    public void StackInventoryForLearning2() => Supply(LessonSupplies.SetThreeGoodLeaves);

    public void StackInventoryForPotionCraftingTutorial() => Supply(LessonSupplies.SetPlainAndGoodLeaves);

    public void StackInventoryForBasicPotionCraftingTutorial() => Supply(() => LessonSupplies.ReplaceLeaves(3, 0));

    public void StackInventoryForAdvancedPotionCraftingTutorial() => Supply(() => LessonSupplies.ReplaceLeaves(6, 4));

    public void ShopTutorialResetItems()
    {
        // Free shelves are skipped; a shelf in use starts again at 0 on sale, with 30 seconds
        // until it sells.
        foreach (var shelf in PlayerData.instance.shopInventory.Where(shelf => !shelf.IsFree))
            (shelf.secondsOnSale, shelf.secondsToSell) = (0, SHELF_SECONDS);
        ShopWindow.DisplayShop?.Invoke();
    }

    /// <summary>
    /// Only the first active entry gains patience, and repeated calls add up: two give it 60. With
    /// no entry nothing happens.
    /// </summary>
    public void PauseNPCCustomerAging() =>
        NPCPanelManager.instance.activeEntries.FirstOrDefault()?.secondsBeforeDeparting += EXTRA_PATIENCE;

    /// <summary>
    /// The bags must be filled before the refreshes, or the inventory and the crafters' list would
    /// be drawn from the old contents.
    /// </summary>
    private static void Supply(Action fillBags)
    {
        fillBags();
        InventoryWindow.OnRefreshInventory?.Invoke();
        CraftersList.RefreshCraftersList?.Invoke();
    }

    /// <summary>A step that is left in its first moment still makes its opening calls, which may give things.</summary>
    private void DoFinishBroadcastMethods()
    {
        if (IsCallPending(nameof(DoStartBroadcastMethods)))
        {
            // Cancelled before it is made by hand; otherwise the timer would make the opening
            // calls again, by then perhaps those of the next step.
            CancelCall(nameof(DoStartBroadcastMethods));
            DoStartBroadcastMethods();
        }
        Step.onFinishStepBroadcast.ForEach(HandleBroadcastMethod);
    }
}
