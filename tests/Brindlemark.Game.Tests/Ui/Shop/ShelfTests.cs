using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public class ShelfTests
{
    private const string POTION = "Small Healing Potion";

    private static PlayerData Player => PlayerData.instance;

    [Fact]
    public void Shelves_sell_unseen_and_a_drag_collects_them_all()
    {
        using var game = TestGame.Start();
        ShopInventoryData[] shelves = [game.Shelve(POTION, 1), game.Shelve(POTION, 2), game.Shelve(POTION, 3)];
        var (gold, takings) = (Player.gold, shelves.Sum(shelf => shelf.Takings));
        Assert.False(game.IsShown("menuShelvesBadge"));

        game.RunFor(shelves[2].secondsToSell + 1);
        Assert.True(game.IsShown("menuShelvesBadge"));
        game.Click("menuShelves");
        game.Drag("Shelf_0", "Shelf_2");
        game.RunFor(3);

        Assert.Equal((gold + takings, takings), (Player.gold, Player.shopRevenue));
        Assert.All(Player.shopInventory, shelf => Assert.True(shelf.IsFree));
        Assert.Equal(BrindlemarkUtils.AmountToLocalFormat(Player.gold), game.Text(GoldCoinReceiver.NAV_BAR_GOLD));
    }

    [Fact]
    public void A_double_click_on_sell_only_opens_the_price_window()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(2);
        game.GiveItem(POTION, 5);
        game.Click("menuInventory");
        game.Click("item_0");

        game.DoubleClick("navForward");

        Assert.Equal((GameState.SellingItems, 5), (GameManager.instance.gameState, game.Owned(POTION)));
    }

    [Fact]
    public void Holding_stops_a_shelf_and_holding_long_enough_takes_its_stack_back()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(1);
        var shelf = game.Shelve(POTION, 9);
        game.Click("menuShelves");
        var seconds = shelf.secondsOnSale;

        game.Hold("Shelf_0", 2.5f);
        Assert.Equal((seconds, 9), (shelf.secondsOnSale, shelf.quantity));
        game.Hold("Shelf_0", 3.2f);
        Assert.Equal((true, 9), (shelf.IsFree, Player.inventory[0].quantity));

        var other = game.Shelve("Tana Leaves", 30);
        game.Hold("Shelf_0", 3.2f);
        Assert.False(other.IsFree);
    }

    [Fact]
    public void A_bare_place_says_how_it_is_filled()
    {
        using var game = TestGame.Start();
        game.Click("menuShelves");

        game.Click("BareShelf_0");

        game.RunUntil(() => game.Shows(ShopWindow.HOW_TO_FILL), 1);
        Assert.Equal((GameState.Store, false), (GameManager.instance.gameState, DialogBox.isShowingDialog));
    }

    [Theory]
    [InlineData(39_599, "10h59m59s")]
    [InlineData(12 * 86_400 + 86_399, "12d23h59m59s")]
    public void The_time_left_on_a_shelf_fits_its_tag(int seconds, string time)
    {
        using var game = TestGame.Start();
        game.Shelve(POTION).secondsToSell = seconds;
        game.Click("menuShelves");

        var words = game.Find("Tag").Find<Label>()!;

        Assert.Equal((time, false), (words.Text, words.Layout.IsCut));
    }

    [Fact]
    public void A_shelf_is_bought_only_with_enough_gold()
    {
        using var game = TestGame.Start();
        var price = GameManager.instance.priceNextShopSlot;
        Player.gold = price - 1;
        game.Click("menuShelves");
        game.Click("Shelf_9");
        game.Click("dialogButton1");
        Assert.True(game.Shows(DisplayErrorMessage.NOT_ENOUGH_GOLD) && DialogBox.isShowingDialog);

        Player.gold = price;
        game.Click("dialogButton1");

        Assert.Equal((0L, 6, false), (Player.gold, Player.shopInventory.Count, DialogBox.isShowingDialog));
    }

    [Theory]
    [InlineData(7, new long[] { 1, 1, 1, 1, 3 })]
    [InlineData(2, new long[] { 1, 1 })]
    public void Coins_pay_as_they_land_and_the_last_one_carries_the_rest(long total, long[] payments)
    {
        using var game = TestGame.Start();
        var (gold, paid) = (Player.gold, new List<long>());
        GameEventManager.OnPlayerDataChange += player => paid.Add(player.gold - gold - paid.Sum());

        CoinBurstManager.DoCoinBurst(new(700, 1200), GoldCoinReceiver.currentActiveReceiver, 5, total);
        game.RunFor(3);

        Assert.Equal(payments, paid.Where(amount => amount > 0));
    }

    [Theory]
    [InlineData("leave")]
    [InlineData("quit")]
    [InlineData("switch")]
    public void Gold_in_flight_is_paid_once_and_to_the_game_that_earned_it(string interruption)
    {
        using var game = TestGame.Start();
        var shelf = game.Shelve(POTION, 7);
        shelf.secondsOnSale = shelf.secondsToSell;
        var (earner, expected) = (Player, Player.gold + shelf.Takings);
        game.Click("menuShelves");
        game.Click("Shelf_0");

        if (interruption == "leave")
            game.Click("navBack");
        else if (interruption == "quit")
            game.Restart();
        else
            GameManager.instance.ResetPlayerToStart(2);
        game.RunFor(3);

        Assert.Equal(expected, (interruption == "switch" ? earner : Player).gold);
        Assert.True(interruption != "switch" || Player.gold == GameTunables.instance.startingGold);
    }

    [Fact]
    public void The_shelf_boost_shows_its_charm_doubles_the_pace_and_ends_with_its_game()
    {
        using var game = TestGame.Start();
        var shelf = game.Shelve(POTION, 50);
        Player.StartBoost(GlobalBoost.SHOPx2_BOOST_UID, 200, 119);
        game.RunFor(6);
        var seconds = shelf.secondsOnSale;
        game.RunFor(10);
        Assert.InRange(shelf.secondsOnSale - seconds, 18, 22);
        Assert.Equal("1m", game.Text("Boost - Busy Shelves"));

        GameManager.instance.ResetPlayerToStart(2);
        game.RunFor(3);

        Assert.Equal((1f, false), (ShopItemView.ShopSellingSpeed, game.IsShown("Boost - Busy Shelves")));
    }
}
