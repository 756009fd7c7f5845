namespace Brindlemark.Game.Ui.Pending;

/// <summary>
/// Stands in for the first lessons, which would hand out the first ingredients: a shop that has made nothing and has
/// nothing to make it from is called on at once by somebody who sells leaves, and the keeper says what to do.
/// </summary>
public sealed class OpeningDay(Action<string> say) : Behaviour
{
    public const string FIRST_CUSTOMER = "Nan Hedgerow";

    private const float SECONDS_BETWEEN_LOOKS = 6;
    private const int LEAVES_FOR_A_POTION = 3;

    /// <summary>Whoever has made so many deals knows the way to the counter.</summary>
    private const int DEALS_OF_A_BEGINNER = 6;

    private string lastAdvice = "";

    private static PlayerData Game => PlayerData.instance;

    private static bool IsIdleBeginner =>
        Game.numberOfTrades < DEALS_OF_A_BEGINNER && Game.shopRevenue == 0
        && !Game.crafters.Exists(crafter => crafter.isCrafting) && Game.shopInventory.TrueForAll(shelf => shelf.IsFree);

    private static bool HasNothingToWorkWith =>
        Game.numberOfItemsCrafted == 0 && Game.inventory.TrueForAll(slot => slot.quantity < LEAVES_FOR_A_POTION);

    protected override void HandleEnabled()
    {
        CallRepeating(LookOut, SECONDS_BETWEEN_LOOKS, SECONDS_BETWEEN_LOOKS);
        CallLater(Advise, .5f);
    }

    protected override void HandleDisabled() => CancelCalls();

    private void LookOut()
    {
        var queue = NPCPanelManager.instance;
        if (!IsIdleBeginner || !HasNothingToWorkWith || queue.activeNPCS.Count > 0
            || !NPCPanelManager.isCheckingNPCs || GameManager.instance.isShowingAnnouncements
            || NPCDatabase.GetNPCTemplateByName(FIRST_CUSTOMER) is not { } person)
            return;
        var npc = Game.GetNPCByUID(person.UID) ?? person.CreateNPCFromTemplate();
        if (NPCTrading.SelectNPCFromCandidates(isTrading: true, NPCTradingOperation.NPCisSelling, [npc]) is null)
            return;
        queue.Admit(npc);
        say("A customer at the window! Tap her, and buy <b>all</b> the leaves she has.");
    }

    private void Advise()
    {
        if (!IsIdleBeginner || HasNothingToWorkWith || Game.numberOfTrades == 0 || Game.inventoryUsedSlotCount == 0)
            return;
        var advice = Game.numberOfItemsCrafted == 0
            ? "Three leaves make a potion. The alchemist is under <b>Crafters</b>."
            : "Potions go onto the shelves from the <b>Inventory</b>. Keep a few to haggle over.";
        if (advice != lastAdvice)
            say(lastAdvice = advice);
    }
}
