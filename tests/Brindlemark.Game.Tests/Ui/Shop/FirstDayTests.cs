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

        game.BringCustomer("Nan Hedgerow");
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

        var memories = Memories();
        game.Restart(secondsAway: 10 * 3600);
        Assert.True(game.IsShown("menuShelvesBadge"));
        game.Click("menuShelves");
        game.Click("Shelf_0");
        game.RunFor(3);
        Assert.Equal(gold + (brewed - 1) * fairPrice, Player.gold);
        Assert.NotEmpty(memories);
        Assert.Equal(memories, Memories());
    }

    private static List<string> Memories() =>
        [.. Player.npcs.Where(npc => npc.tradeCount > 0).Select(npc => $"{npc.name} {npc.tradeCount} {npc.goodwill}")];

    private static bool IsPotion(ItemQuantity slot) => slot.itemDetails.itemTemplateName == POTION;

    /// <summary>Waits for the next customer and opens the counter with them.</summary>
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
