using Brindlemark.Game.Ui.Pending;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public class FirstDayTests
{
    private const string POTION = "Small Healing Potion";

    private static PlayerData Player => PlayerData.instance;

    [Fact]
    public void A_new_shop_buys_leaves_brews_haggles_and_finds_a_shelf_sold_in_the_morning()
    {
        using var game = TestGame.Start();

        Serve(game);
        Assert.True(game.Shows(TradingWindow.BUYING_ITEMS));
        Offer(game, () => game.Click("quantityMax"));
        Assert.InRange(game.Owned("Tana Leaves"), 6, 25);
        Assert.True(Player.gold < GameTunables.instance.startingGold);
        ReturnToShop(game);

        game.Click("menuCrafters");
        game.Click("Alchemist_idle_action");
        game.Click($"Craft_{POTION}");
        game.Click("navForward");
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"));
        game.Click("Alchemist_claiming_action");
        game.RunFor(3);
        ReturnToShop(game);
        var brewed = game.Owned(POTION);
        Assert.True(brewed >= 2);

        for (var visitors = 0; !ChoosePotionForBuyer(game); visitors++)
            Assert.True(visitors < 20, "Nobody came to buy the potion.");
        var (gold, fairPrice) = (Player.gold, Player.inventory.Find(IsPotion)!.itemDetails.itemPrice);
        Offer(game, () => game.Slide("haggleSlider", 1));
        Assert.Equal(brewed - 1, game.Owned(POTION));
        Assert.InRange(Player.gold - gold, fairPrice + 1, fairPrice * 5 / 4);
        ReturnToShop(game);

        ChoosePotionInInventory(game);
        Offer(game, () => Assert.Equal($"{brewed - 1}/{brewed - 1}", game.Text("SaleQuantity")));
        gold = Player.gold;

        game.Restart(secondsAway: 10 * 3600);
        Assert.True(game.IsShown("menuShelvesBadge"));
        game.Click("menuShelves");
        game.Click("Shelf_0");
        game.RunFor(3);
        Assert.Equal(gold + (brewed - 1) * fairPrice, Player.gold);
        Assert.Contains(Player.npcs, npc => npc.tradeCount > 0 && npc.goodwill != 0);
    }

    [Fact]
    public void Whoever_bought_too_few_leaves_to_brew_soon_gets_another_chance()
    {
        using var game = TestGame.Start();
        Serve(game);
        Offer(game, () => { });
        ReturnToShop(game);
        Assert.Equal(1, game.Owned("Tana Leaves"));

        game.RunFor(8);

        Assert.Equal(Neighbours.SUPPLIER, Assert.Single(NPCPanelManager.instance.activeNPCS).name);
    }

    [Fact]
    public void The_keeper_leads_a_beginner_to_the_first_takings_and_from_then_on_speaks_when_asked()
    {
        using var game = TestGame.Start();
        game.RunUntil(() => FramedControl(game) == "NPCItem #0", 10);
        Serve(game);
        Offer(game, () => game.Click("quantityMax"));
        game.RunUntil(() => FramedControl(game) == "menuCrafters", 6);

        game.CountAsCrafted();
        game.GiveItem(POTION);
        game.RunUntil(() => FramedControl(game) == "menuInventory", 1);
        ChoosePotionInInventory(game);
        Offer(game, () => { });
        ReturnToShop(game);
        game.RunUntil(() => FramedControl(game) == "menuShelves");
        game.Click("menuShelves");
        game.Click("Shelf_0");
        ReturnToShop(game);

        game.RunUntil(() => game.Shows(Markup.Strip(KeepersGuidance.FAREWELL)), 1);
        game.RunFor(10);
        Assert.False(game.IsShown("KeeperSpeech") || game.IsShown("AdviceFrame"));
        game.Click("Shopkeeper");
        Assert.True(game.IsShown("KeeperSpeech") && game.IsShown("AdviceFrame"));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(200, false)]
    [InlineData(0, false)]
    public void A_shop_without_gold_goods_or_crafters_gets_back_to_work(int gold, bool keepsTheAlchemist)
    {
        using var game = TestGame.Start();
        Player.gold = gold;
        if (!keepsTheAlchemist)
            Player.crafters.Clear();

        game.RunFor(20);

        Assert.Single(Player.crafters);
        Assert.True(gold > 0 ? NPCPanelManager.instance.activeNPCS.Count == 1 : game.Owned(Baskets.LEAVES) == 12);
        Assert.Equal(gold > 0 ? gold : 60, Player.gold);
    }

    [Fact]
    public void Nan_brings_what_a_new_crafter_lacks_and_stays_until_it_is_bought()
    {
        using var game = TestGame.Start();
        game.AddCrafter("Tailor");

        Serve(game);
        while (game.IsShown("navForward"))
            Offer(game, () => game.Click("quantityMax"));

        Assert.All(Player.crafters, crafter => Assert.True(crafter.crafterTemplate.CraftingIsViable(crafter)));
    }

    [Fact]
    public void Nan_does_not_keep_other_customers_away()
    {
        using var game = TestGame.Start();
        game.MeetCustomer();

        game.RunUntil(() => NPCPanelManager.instance.activeNPCS.Exists(npc => npc.orderedWares is null), 400);

        Assert.True(Clock.RealTime < ArrivalRules.instance.maxSecondsWithoutArrival + 60);
    }

    private static string? FramedControl(TestGame game) => game.FindAll("AdviceFrame").FirstOrDefault()?.Parent?.Name;

    private static bool IsPotion(ItemQuantity slot) => slot.itemDetails.itemTemplateName == POTION;

    /// <summary>Waits for the next customer and calls them to the counter.</summary>
    private static void Serve(TestGame game)
    {
        game.RunUntil(() => game.IsShown("NPCItem #0"), 900);
        game.RunFor(1.2f);
        game.Click("NPCItem #0");
    }

    private static bool ChoosePotionForBuyer(TestGame game)
    {
        Serve(game);
        for (var place = 0; place < 3 && game.Shows(TradingWindow.SELLING_ITEMS); place++)
        {
            game.Click($"TradeSlot_{place}");
            if (game.IsShown("TradeItemName") && game.Text("TradeItemName").Contains(POTION))
                return true;
        }
        ReturnToShop(game);
        return false;
    }

    private static void ChoosePotionInInventory(TestGame game)
    {
        game.Click("menuInventory");
        game.Click($"item_{Player.inventory.Where(slot => slot.quantity > 0).ToList().FindIndex(IsPotion)}");
    }

    private static void Offer(TestGame game, Action adjust)
    {
        game.Click("navForward");
        game.RunFor(.4f);
        adjust();
        game.Click("navForward");
    }

    private static void ReturnToShop(TestGame game)
    {
        for (var presses = 0; presses < 6 && GameManager.instance.gameState != GameState.MainMenu; presses++)
        {
            game.PressKey(Key.Escape);
            game.RunFor(.5f);
        }
    }
}
