using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Pending;

/// <summary>
/// Stands in for the heroes' first trips and the lessons' gifts: Nan calls with ingredients whenever a crafter has
/// run out, and a shop with nothing left at all finds a basket on its step.
/// </summary>
public sealed class Neighbours(KeeperSpeech speech) : Behaviour
{
    public const string SUPPLIER = "Nan Hedgerow";
    public const string BASKET_NOTE = "A basket on the step, from your great-aunt: \"Everybody does it once.\"";
    public const string ALCHEMIST_RETURNS = "An alchemist was asleep in the back room. They come with the building.";

    private const float SECONDS_BETWEEN_LOOKS = 4;
    private const int SECONDS_TO_PICK_A_BASKET = 90;

    /// <summary>A shop is down and out when purse, bags and shelves together are worth less.</summary>
    private const int LEAST_MEANS = 15;
    private const int BASKET_LEAVES = 12;
    private const int BASKET_GOLD = 60;

    private static PlayerData Game => PlayerData.instance;

    private static long Means => Game.gold + Game.shopInventory.Sum(shelf => shelf.IsFree ? 0 : shelf.Takings)
        + Game.inventory.Sum(slot => (long)slot.quantity * slot.itemDetails.itemPrice);

    protected override void HandleEnabled() => CallRepeating(LookIn, SECONDS_BETWEEN_LOOKS, SECONDS_BETWEEN_LOOKS);

    protected override void HandleDisabled() => CancelCalls();

    private void LookIn()
    {
        if (!NPCPanelManager.isCheckingNPCs || GameManager.instance.isShowingAnnouncements || Game.heroes.Count > 0)
            return;
        if (Game.crafters.Count == 0 && Means < GameManager.instance.priceForNextCrafter)
            WakeTheAlchemist();
        else if (Means < LEAST_MEANS && !Game.crafters.Exists(crafter => crafter.isCrafting))
            LeaveBasket();
        else if (Game.gold > 0 && Game.crafters.Exists(crafter => !crafter.crafterTemplate.CraftingIsViable(crafter)))
            SendForNan();
    }

    private void WakeTheAlchemist()
    {
        Game.HireStartingCrafters();
        CraftersList.RefreshCraftersList?.Invoke();
        speech.Say(ALCHEMIST_RETURNS);
    }

    private void LeaveBasket()
    {
        Game.gold += BASKET_GOLD;
        FloatingIconText.ShowFloatingIconText(FloatingIconText.GOLDBAG_SPRITE, $"+{BASKET_GOLD} gp");
        var gift = Baskets.Stack(ItemDatabase.GetTemplateByName(Baskets.LEAVES)!, BASKET_LEAVES, "Odalind Perrow");
        if (Game.inventory.AddToInventory(gift.itemDetails, gift.quantity))
        {
            FloatingIconText.ShowFloatingIconText(
                FloatingIconText.STORAGE_SPRITE, $"+{gift.quantity} {Baskets.LEAVES}");
        }
        speech.Say(BASKET_NOTE);
        SoundManager.instance.PlaySoundBite("A Present");
    }

    /// <summary>She comes besides the other customers: the wait for the next of them goes on as it was.</summary>
    private static void SendForNan()
    {
        var (queue, person) = (NPCPanelManager.instance, NPCDatabase.GetNPCTemplateByName(SUPPLIER)!);
        var nan = Game.GetNPCByUID(person.UID) ?? person.CreateNPCFromTemplate();

        // A shop that has never had anything to do is not kept waiting, nor is one whose clock was set back.
        var isFirstBasket = Game.numberOfItemsCrafted == 0 && !Game.crafters.Exists(crafter => crafter.isCrafting);
        var secondsAway = BrindlemarkUtils.currentTimeInSeconds - nan.lastVisitTime;
        if (queue.activeNPCS.Contains(nan) || (secondsAway is >= 0 and < SECONDS_TO_PICK_A_BASKET && !isFirstBasket)
            || Baskets.Pack(nan.name) is not [_, ..] basket)
            return;
        NPCTrading.SelectNPCFromCandidates(isTrading: true, NPCTradingOperation.NPCisSelling, [nan]);
        nan.orderedWares = basket;
        queue.Admit(nan);
    }
}
