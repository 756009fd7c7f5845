namespace Brindlemark.Game.Ui.Pending;

/// <summary>
/// Stands in for the first lessons, which would hand out the first ingredients: a shop with empty bags that has never
/// traded is called on at once by somebody who sells leaves, and the keeper says what to do with them.
/// </summary>
public sealed class OpeningDay(Action<string> say) : Behaviour
{
    public const string FIRST_CUSTOMER = "Nan Hedgerow";

    private const float SECONDS_BETWEEN_LOOKS = 6;

    private string lastAdvice = "";

    private static PlayerData Game => PlayerData.instance;

    protected override void HandleEnabled()
    {
        CallRepeating(LookOut, SECONDS_BETWEEN_LOOKS, SECONDS_BETWEEN_LOOKS);
        CallLater(Advise, .5f);
    }

    protected override void HandleDisabled() => CancelCalls();

    private void LookOut()
    {
        var queue = NPCPanelManager.instance;
        if (Game.numberOfTrades > 0 || Game.inventoryUsedSlotCount > 0 || queue.activeNPCS.Count > 0
            || !NPCPanelManager.isCheckingNPCs || GameManager.instance.isShowingAnnouncements
            || NPCDatabase.GetNPCTemplateByName(FIRST_CUSTOMER) is not { } person)
            return;
        var npc = Game.GetNPCByUID(person.UID) ?? person.CreateNPCFromTemplate();
        if (NPCTrading.SelectNPCFromCandidates(isTrading: true, NPCTradingOperation.NPCisSelling, [npc]) is null)
            return;
        queue.Admit(npc);
        say("A customer at the window! Tap her before she wanders off.");
    }

    private void Advise()
    {
        if (Game.numberOfTrades != 1 || Game.inventoryUsedSlotCount == 0 || Game.shopRevenue > 0
            || Game.crafters.Exists(crafter => crafter.isCrafting) || Game.shopInventory.Exists(shelf => !shelf.IsFree))
            return;
        var advice = Game.numberOfItemsCrafted == 0
            ? "Three leaves make a potion. The alchemist is under <b>Crafters</b>."
            : "Sell that from the <b>Inventory</b>, or keep it to haggle over.";
        if (advice != lastAdvice)
            say(lastAdvice = advice);
    }
}
