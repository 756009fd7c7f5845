using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public class HagglingTests
{
    private const string POTION = "Small Healing Potion";

    [Fact]
    public void Every_price_on_the_slider_has_an_opinion_and_the_middle_one_is_fair()
    {
        TestGame.LoadContent();
        for (var fair = 1; fair < 400; fair++)
        {
            var sale = new SaleDetails { fairValueItemPrice = fair };
            HagglingSystem.SetupHagglingSlider(sale);
            Assert.Equal(2 * fair, sale.minHagglePrice + sale.maxHagglePrice);
            for (var price = sale.minHagglePrice; price <= sale.maxHagglePrice; price++)
            {
                (sale.attemptedUnitPrice, sale.saleOpinion) = (price, "");
                HagglingSystem.DetermineTradingFairness(sale);
                Assert.NotEmpty(sale.saleOpinion);
                Assert.True(price != fair || sale.saleOpinion == "Fair");
            }
        }
    }

    // Wenna's cheerful character takes a bad deal at 0.6 and a good one at 1.3 of its weight, but moves by 20 at most.
    // Her mood and goodwill at the start change nothing about that.
    [Theory]
    [InlineData(NPCTradingOperation.NPCisBuying, 1f, 0, 5)]
    [InlineData(NPCTradingOperation.NPCisBuying, 1.2f, 50, -8)]
    [InlineData(NPCTradingOperation.NPCisBuying, 0.8f, 500, 20)]
    [InlineData(NPCTradingOperation.NPCisSelling, 0.8f, 500, -15)]
    public void A_deal_moves_mood_and_goodwill_by_character_and_share_of_the_purse(
        NPCTradingOperation operation, float share, long total, int change)
    {
        using var game = TestGame.Start();
        var npc = game.MeetCustomer("Wenna Stook");
        npc.gold = 100;

        HagglingSystem.GetNPCRuzizUeaction(
            npc, new()
            {
                tradingOperation = operation, hagglingValue = share, quantityOfItems = 1, attemptedUnitPrice = total,
            });

        Assert.Equal((50 + change, change), (npc.mood, npc.goodwill));
    }

    [Fact]
    public void A_customer_pays_the_haggled_price_and_leaves_after_buying_what_no_crafter_made()
    {
        using var game = TestGame.Start();
        var player = PlayerData.instance;
        game.EmptyInventory(3);
        var potion = game.GiveItem(POTION, 2, 50);
        var npc = game.OpenTrade(isBuying: true, "Oswin Farthing").Customer;
        var (gold, purse, total) = (player.gold, npc.gold, 2 * (potion.itemPrice + 1));

        game.Click("navForward");
        game.RunFor(.3f);
        game.Click("quantityMore");
        game.Click("haggleHigher");
        Assert.Equal($"{total} gp", game.Text("SaleTotal"));
        game.Click("navForward");

        Assert.Equal((gold + total, purse - total), (player.gold, npc.gold));
        Assert.Equal(
            (0, 1L, 2L), (player.inventory.UsedSlotsCount(), player.numberOfTrades, player.numberOfItemsSoldToNPCs));
        Assert.True(npc.goodwill < 0);
        Assert.False(game.IsShown("navForward"));
        game.RunUntil(() => game.IsShown("menuShelves"), 4);

        // A press on "back" that comes late was meant for the counter.
        game.RunFor(.8f);
        game.PressKey(Key.Escape);
        Assert.False(DialogBox.isShowingDialog);
        game.RunFor(.2f);
        game.PressKey(Key.Escape);
        Assert.True(DialogBox.isShowingDialog);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_deal_is_whole_even_when_somebody_who_is_told_of_it_fails(bool isSale)
    {
        using var game = TestGame.Start();
        var player = PlayerData.instance;
        game.EmptyInventory(2);
        game.GiveItem(POTION, 2);
        player.gold = 5000;
        var visit = game.Visit(isSale, "Nan Hedgerow");
        var stack = visit.tradingTargetList[0];
        var (kind, left) = (stack.itemDetails.itemTemplateName, stack.quantity - 1);
        GameEventManager.OnPlayerDataChange += _ => throw new InvalidOperationException("deaf");

        var offer = new SaleOffer(0, stack.itemDetails, 1, visit.Customer, visit.tradingOperation);
        Assert.Throws<InvalidOperationException>(() => visit.Close(offer.Details));

        var price = offer.Details.totalTransactionPrice;
        Assert.Equal((5000 + (isSale ? price : -price), left), (player.gold, stack.quantity));
        Assert.Equal(isSale ? left : 1, game.Owned(kind));
    }

    [Fact]
    public void What_there_is_only_one_of_is_never_on_offer_by_itself()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(4);
        foreach (var kind in new[] { "Receipt: The Apron", POTION, "Receipt: The Fen", "Tana Leaves" })
            game.GiveItem(kind);
        var visit = game.Visit(isBuying: true, "Oswin Farthing");
        visit.tradingTargetList.Clear();
        visit.tradingTargetList.AddRange(PlayerData.instance.inventory);

        Assert.Equal((1, 3, 1), (visit.FirstStockedPlace(0), visit.FirstStockedPlace(2), visit.FirstStockedPlace(4)));
        visit.tradingTargetList[1] = visit.tradingTargetList[3] = NPCTrading.EmptyPlace();
        Assert.Equal((0, 2), (visit.FirstStockedPlace(0), visit.FirstStockedPlace(1)));
    }

    [Fact]
    public void The_player_pays_a_customer_the_haggled_price_and_a_low_one_teaches_more()
    {
        using var game = TestGame.Start();
        var visit = game.Visit(isBuying: false, "Oswin Farthing");
        var ware = visit.tradingTargetList[0].itemDetails;
        (PlayerData.instance.gold, visit.Customer.gold) = (9000, 0);

        var offer = new SaleOffer(0, ware, 1, visit.Customer, visit.tradingOperation) { UnitPrice = 1 };
        visit.Close(offer.Details);

        Assert.InRange(offer.UnitPrice, 1, ware.itemPrice - 1);
        Assert.True(offer.Details.experience > offer.Details.baseExperience);
        Assert.Equal((9000 - offer.UnitPrice, offer.UnitPrice), (PlayerData.instance.gold, visit.Customer.gold));
    }

    [Theory]
    [InlineData("customer is poor", TradingVisit.CANNOT_AFFORD)]
    [InlineData("player is poor", DisplayErrorMessage.NOT_ENOUGH_GOLD)]
    [InlineData("bags are full", DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE)]
    public void A_refused_offer_changes_nothing_and_can_be_made_again(string trouble, string refusal)
    {
        using var game = TestGame.Start();
        var player = PlayerData.instance;
        game.EmptyInventory(trouble == "bags are full" ? 1 : 3);
        game.GiveItem(POTION, 2, 50);
        var visit = game.OpenTrade(isBuying: trouble == "customer is poor", "Random Farmhand");
        (visit.Customer.gold, player.gold) = (0, trouble == "player is poor" ? 0 : 5000);
        var before = (player.gold, visit.Customer.mood, visit.tradingTargetList.Sum(stack => stack.quantity));

        game.Click("navForward");
        game.RunFor(.4f);
        game.Click("quantityMax");
        var terms = (game.Text("SaleQuantity"), game.Text("SaleTotal"));
        Assert.Equal(ButtonMood.Off, ((ThemedButton)game.Find("navForward")).Mood);
        game.Click("navForward");

        Assert.True(game.Shows(refusal));
        Assert.Equal(before, (player.gold, visit.Customer.mood, visit.tradingTargetList.Sum(stack => stack.quantity)));
        Assert.Equal(terms, (game.Text("SaleQuantity"), game.Text("SaleTotal")));
        game.Click("navForward");
        Assert.Equal(GameState.NPCHaggling, GameManager.instance.gameState);
        game.PressKey(Key.Escape);
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
    }

    [Theory]
    [InlineData(2, 1, 3)]
    [InlineData(7, 4, 10)]
    [InlineData(12, 9, 15)]
    public void Cheap_things_have_a_price_for_every_opinion(int fair, int lowest, int highest)
    {
        TestGame.LoadContent();
        var sale = new SaleDetails { fairValueItemPrice = fair };
        HagglingSystem.SetupHagglingSlider(sale);
        Assert.Equal((lowest, highest), (sale.minHagglePrice, sale.maxHagglePrice));
    }

    [Fact]
    public void A_double_click_only_opens_the_dialog_and_the_wheel_counts_single_items()
    {
        using var game = TestGame.Start();
        game.OpenTrade(isBuying: false, "Nan Hedgerow");

        game.DoubleClick("navForward");
        Assert.Equal((GameState.NPCHaggling, 0L), (GameManager.instance.gameState, PlayerData.instance.numberOfTrades));

        game.RunFor(.4f);
        game.Stage.Pointer.Wheel(game.Find("quantitySlider").WorldCentre, new(0, -1));
        Assert.StartsWith("2/", game.Text("SaleQuantity"));
    }

    [Fact]
    public void Quest_items_stay_in_the_shop()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(3);
        game.GiveItem(POTION);
        PlayerData.instance.inventory[0].itemDetails.questId = "a quest";
        game.OpenTrade(isBuying: true);

        game.Click("navForward");

        Assert.True(game.Shows(DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM));
        Assert.Equal(GameState.NPCTrading, GameManager.instance.gameState);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_visit_goes_on_after_another_screen_has_covered_it(bool isHaggling)
    {
        using var game = TestGame.Start();
        game.OpenTrade(isBuying: false);
        if (isHaggling)
            game.Click("navForward");

        GameManager.instance.PushGameStateToStack(GameState.Heroes);
        game.RunFor(1);
        GameManager.instance.PopGameStateFromStack();
        for (var presses = isHaggling ? 1 : 2; presses > 0; presses--)
        {
            game.RunFor(1);
            game.Click("navForward");
        }

        Assert.Equal(1, PlayerData.instance.numberOfTrades);
    }

    [Fact]
    public void The_notice_of_a_deal_speaks_of_that_deal_alone()
    {
        using var game = TestGame.Start();
        PlayerData.instance.gold = 99_999;
        var visit = game.OpenTrade(isBuying: false, "Wenna Stook");
        var npc = visit.Customer;
        Buy();
        var (mood, goodwill) = (npc.mood, npc.goodwill);
        Buy();
        Assert.NotEqual((0, 0), (mood - 50, npc.goodwill - goodwill));
        Assert.True(game.Shows($"Mood {npc.mood - mood:+0;-0} Goodwill {npc.goodwill - goodwill:+0;-0}"));

        void Buy()
        {
            var place = visit.FirstStockedPlace(0);
            var offer = new SaleOffer(place, visit.tradingTargetList[place].itemDetails, 1, npc, visit.tradingOperation)
            {
                UnitPrice = long.MaxValue,
            };
            game.Stage.Root.Find<TradingWindow>()!.HandleNPCSellingGoods(offer.Details);
            game.RunFrame();
        }
    }

    [Fact]
    public void A_customer_who_would_leave_during_a_lesson_goes_when_it_is_over()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(2);
        game.GiveItem(POTION);
        game.OpenTrade(isBuying: true, "Oswin Farthing");
        game.Click("navForward");
        game.RunFor(.3f);
        TutorialManager.tutorialIsInProgress = true;
        game.Click("navForward");
        game.RunFor(9);
        Assert.Equal(GameState.NPCTrading, GameManager.instance.gameState);

        TutorialManager.tutorialIsInProgress = false;

        game.RunUntil(() => GameManager.instance.gameState == GameState.MainMenu, 2);
    }

    [Fact]
    public void A_buyer_who_wants_nothing_sells_instead()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(1);
        game.GiveItem(POTION, 1, 100);
        var npc = game.MeetCustomer();
        npc.gold = 0;

        Assert.False(new TradingVisit(npc).IsCustomerBuying);
    }

    [Fact]
    public void A_sorted_counter_keeps_bare_places_last_and_the_inventory_as_it_was()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(8);
        foreach (var quality in new[] { 40, 10, 90, 60, 20 })
            game.GiveItem(POTION, 1, quality);
        NPCTrading.additionalNPCSlots = 5;
        var visit = game.Visit(isBuying: true, "Oswin Farthing");

        visit.Sort(ChooseItemSortBy.qualityASC);

        var qualities = visit.tradingTargetList.Take(visit.itemsInTradingList)
            .Select(stack => stack.itemDetails.itemQualityInt).ToList();
        Assert.Equal(qualities.Order(), qualities);
        Assert.DoesNotContain(0, qualities);
        Assert.Equal(
            [40, 10, 90, 60, 20],
            PlayerData.instance.inventory.Take(5).Select(slot => slot.itemDetails.itemQualityInt));
    }
}
