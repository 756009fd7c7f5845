/*
 * Carries out the deeds for crafters, shop, bags, customers and missions by calling the rules,
 * then runs frames so that each costs game time. Failure is reported in several ways, by false, by
 * null, by a Refusal or by a counter that stays put, and each that is checked ends in a
 * VisitException. Where a deed takes several calls, what it still needs is read before the call
 * that clears it.
 */
namespace Brindlemark.Bot;

/// <summary>Calls the rules that the screens call, without opening the screens.</summary>
public sealed partial class RuleActions(TestGame game) : IPlayerActions
{
    /// <summary>
    /// Seconds of game time, spent in frames by TakeTime and RunFor.
    /// </summary>
    private const int SECONDS_A_DEED = 3, SECONDS_A_VIDEO = 10;

    public void StartJob(CrafterData crafter, ItemTemplate kind, int quantity)
    {
        var draft = new CraftingDraft(crafter, kind);
        draft.SetQuantity(quantity);
        // The quantity must be set before Pay, which gives no request if the job is refused; the
        // draft then holds the reason.
        crafter.RequestCrafting(draft.Pay() ?? throw new VisitException($"No {kind.name}: {draft.StartRefusal?.Text}"));
        crafter.CheckIdleStatus();
        TakeTime();
    }

    public void CollectJob(CrafterData crafter)
    {
        var job = crafter.currentCraftingRequest;
        // An ordinary job is crafted and harvested. A chest is opened at the bench and its opener
        // rewarded, unless its contents do not fit: that throws before the reset, so the job stays
        // on the bench.
        if (Player.GetOpeningContainerById(job.currentUniqueItemId) is not { } chest)
            CraftingHarvest.Collect(crafter, CraftingAndLootSystem.CraftItem(job, false)!, job.ingredientsSupplied);
        else if (ContainerOpening.OpenAtBench(Bags, chest, crafter) is not null)
            ContainerOpening.Reward(crafter, chest);
        else
            throw new VisitException($"No room for what is in the {chest.itemName}.");
        crafter.ResetCrafting();
        crafter.CheckIdleStatus();
        TakeTime();
    }

    public void ClaimLevel(CrafterData crafter)
    {
        ThrowIfRefused(crafter.LevelRefusal);
        crafter.DoLevelUp();
    }

    public void Learn(CrafterData crafter, LearnableSkill skill) => Require(crafter.LearnSkill(skill.skillName));

    /// <summary>
    /// Here null means success, while LearnSkill reports it by true.
    /// </summary>
    public void Consume(CrafterData crafter, ItemQuantity pile) => Require(
        CrafterConsuming.Consume(crafter, crafter.accessableInventory.IndexOf(pile)) is null);

    public void Shelve(ItemQuantity pile, int quantity)
    {
        // The offer has no customer and serves only to work out the price, selling time and
        // experience for the shelf.
        var offer = new SaleOffer(
            Bags.IndexOf(pile), pile.itemDetails, pile.quantity, null, NPCTradingOperation.NPCisSelling);
        var sale = offer.Details;
        Player.MoveInventoryToShop(
            sale.ordinal, quantity, sale.attemptedUnitPrice, sale.baseSellTime, sale.baseExperience);
        TakeTime();
    }

    public void CollectShelf(ShopInventoryData shelf)
    {
        // The takings are paid out and booked before Clear empties the shelf.
        Player.gold += shelf.Takings;
        ShelfSales.Book(shelf);
        ShelfSales.Clear(shelf);
        game.RunFrame(1);
    }

    public void BuyShelf() => Require(ShelfSales.TryBuyShelf(Manager.priceNextShopSlot));

    public void BuyBagPlace() => ThrowIfRefused(BagRules.BuyPlace());

    /// <summary>
    /// The trap is tried first; if it goes off, the container is not opened as well.
    /// </summary>
    public void OpenContainer(ItemQuantity pile) => Require(ContainerOpening.SpringTrap(pile.itemDetails)
        || ContainerOpening.OpenInBag(Bags, pile.itemDetails) is not null);

    public void HandToLocksmith(CrafterData locksmith, ItemQuantity chest) =>
        Require(locksmith.crafterTemplate.StartOpening(locksmith, Bags.IndexOf(chest)));

    public void FetchFromStorage()
    {
        BagRules.FetchFromStorage();
        TakeTime();
    }

    public void Hire(HireNewMode mode, string calling, string name, string perk)
    {
        var recruit = new Recruit(mode) { Name = name };
        recruit.selectedClassId = recruit.Callings.FindIndex(offer => offer.Name == calling);
        recruit.chosenPerk = recruit.PerksOnOffer.Find(offer => offer.perkName == perk);
        // Asked only once name, calling and perk are set, since the refusal is about the finished
        // recruit.
        if (recruit.HiringRefusal is { } refusal)
            throw new VisitException($"No {calling}: {refusal.Text}");
        recruit.Hire();
        TakeTime();
    }

    public void Serve(Func<TradingVisit, Deal?> choose)
    {
        var place = Customer!;
        // Read before RemoveItem takes the customer from their place.
        var customer = place.assignedNPC!;
        place.RemoveItem();
        var visit = new TradingVisit(customer);
        // A pattern with parts does not match null, so having no deal ends the visit.
        while (!visit.npcTerminatingTrading && choose(visit) is var (stack, quantity))
        {
            var offer = new SaleOffer(
                visit.tradingTargetList.IndexOf(stack), stack.itemDetails, stack.quantity, customer,
                visit.tradingOperation) { Quantity = quantity };
            // A closed trade shows only in this count, so it must have grown. Every deal costs
            // three seconds and the visit three more: two deals take nine.
            var trades = Player.numberOfTrades;
            visit.Close(offer.Details);
            Require(Player.numberOfTrades > trades);
        }
        TakeTime();
    }

    public void Accept(ActiveMission mission) => Require(MissionBoard.Accept(mission));

    public void Claim(ActiveMission mission) => Require(MissionBoard.Claim(mission));

    public void Reject(ActiveMission mission) => Require(MissionBoard.Reject(mission));

    /// <summary>
    /// The compiler fills in the calling method's name, so a refused BuyShelf is named in the
    /// message.
    /// </summary>
    private void Require(bool isDone, [System.Runtime.CompilerServices.CallerMemberName] string deed = "")
    {
        if (!isDone)
            throw new VisitException($"The rules refused: {deed}");
        TakeTime();
    }

    private void TakeTime()
    {
        // Three frames of one second, not one of three, so the game is updated after each second.
        for (var i = 0; i < SECONDS_A_DEED; i++)
            game.RunFrame(1);
    }
}
