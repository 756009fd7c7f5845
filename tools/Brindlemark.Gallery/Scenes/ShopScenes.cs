/*
 * Brings a game to chosen moments in the shop, at the shelves and at the counter. Scenes build on
 * one another: a deal follows haggling, which follows selling, so a change to an early step
 * reaches the scenes that call it. Most input goes through clicks on named controls, with short
 * runs of time between steps that need one to finish; stock, gold and preferences are written
 * directly, before the step that is to show them.
 */
using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Gallery;

/// <summary>The shop, its shelves and its counter.</summary>
public static class ShopScenes
{
    [Scene("shop-empty")]
    public static void Empty(TestGame game) => game.RunFor(3);

    [Scene("shop-tip")]
    public static void Tip(TestGame game) => game.Click("Shopkeeper");

    [Scene("shop-first-customer", Settle = 1.5f)]
    public static void FirstCustomer(TestGame game) => game.BringCustomer("Nan Hedgerow");

    [Scene("trade-first-leaves")]
    public static void FirstLeaves(TestGame game)
    {
        FirstCustomer(game);
        // The customer gets 1.1 seconds before the first click on the counter.
        game.RunFor(1.1f);
        game.Click("NPCItem #0");
        game.Click("navForward");
    }

    [Scene("shop-busy")]
    [Scene("shop-busy-wide", Width = 1920, Height = 1080)]
    [Scene("shop-busy-small", Width = 360, Height = 640)]
    public static void Busy(TestGame game)
    {
        game.FillTheShop();
        // Stored first, so that the call which shows the keeper already runs with the new
        // preference.
        Preferences.SetInt(SetupOptions.PREFERENCE_ShopKeeperGender, ShopKeeper.FEMALE);
        ShopKeeper.ShowShopKeeper();
        game.RunFor(.5f);
    }

    [Scene("shop-closed")]
    public static void Closed(TestGame game)
    {
        Empty(game);
        game.Click("ShopDoor");
        game.RunFor(1);
    }

    [Scene("shop-dance", Settle = 1.1f)]
    public static void Dance(TestGame game) => ShopKeeper.RequestAnimateShopKeeper!("dance");

    [Scene("shop-tea", Settle = 1)]
    public static void Tea(TestGame game) => ShopKeeper.RequestAnimateShopKeeper!("tea");

    [Scene("shop-looks-his")]
    public static void HisLooks(TestGame game)
    {
        game.Click("menuOptions");
        game.Click("tabShopkeeper");
        game.Click("NextShopkeeper");
    }

    [Scene("shop-looks-hers")]
    public static void HerLooks(TestGame game)
    {
        // Leaves the options open at the shopkeeper's tab, where the three clicks below find their
        // controls.
        HisLooks(game);
        game.Click("FemaleShopkeeper");
        game.Click("HairSwatch");
        game.Click("Eyes_1");
    }

    [Scene("shelves-empty")]
    public static void BareShelves(TestGame game) => game.Click("menuShelves");

    [Scene("shelves-hint")]
    public static void ShelfHint(TestGame game)
    {
        Shelves(game);
        game.Click("BareShelf_13");
    }

    [Scene("shelves-busy")]
    [Scene("shelves-busy-small", Width = 360, Height = 640)]
    public static void Shelves(TestGame game)
    {
        game.FillTheShop();
        game.Click("menuShelves");
    }

    [Scene("shelves-collecting", Settle = .5f)]
    public static void Collecting(TestGame game)
    {
        Shelves(game);
        game.Click("Shelf_1");
    }

    [Scene("shelves-holding", Settle = 1.4f)]
    public static void Holding(TestGame game)
    {
        Shelves(game);
        // The pointer is pressed and not released, so the shelf is still held while the scene
        // settles.
        game.Stage.Pointer.Press(game.Find("Shelf_7").WorldCentre);
    }

    [Scene("shelves-listing")]
    public static void Listing(TestGame game)
    {
        game.GiveItem("Small Healing Potion", 7, 45);
        game.Click("menuInventory");
        game.Click("navForward");
    }

    /// <summary>
    /// The flag speaks of the customer, not the player: false stands for a customer who sells, so
    /// here the player buys. Selling passes true.
    /// </summary>
    [Scene("trade-buying")]
    public static void Buying(TestGame game) => game.OpenTrade(isBuying: false, "Random Farmhand");

    [Scene("trade-selling")]
    [Scene("trade-selling-small", Width = 360, Height = 640)]
    public static void Selling(TestGame game)
    {
        game.GiveItem("Small Healing Potion", 7, 45);
        game.OpenTrade(isBuying: true, "Oswin Farthing");
    }

    [Scene("trade-crowded")]
    public static void Crowded(TestGame game)
    {
        PlayerData.instance.gold = 1234567;
        // The extra slots are set only once the check of the customers is under way.
        game.RunUntil(() => NPCPanelManager.isCheckingNPCs);
        NPCTrading.additionalNPCSlots = 16;
        game.OpenTrade(isBuying: false, "Random Courtier");
        // The window can be found only because the trade was opened just before; the dearest goods
        // are put first.
        game.Stage.Root.Find<TradingWindow>()!.DisplaySortedList((int)ChooseItemSortBy.priceDESC);
    }

    [Scene("trade-pawnbroker")]
    public static void Pawnbroker(TestGame game)
    {
        PlayerData.instance.gold = 1234567;
        game.OpenTrade(isBuying: false, "Ott Lamprey");
    }

    [Scene("trade-too-dear")]
    public static void TooDear(TestGame game)
    {
        Crowded(game);
        // The purse drops from 1,234,567 to 100 only after the trade has opened. With the dearest
        // goods sorted first and the largest quantity chosen below, the price outgrows what is
        // left.
        PlayerData.instance.gold = 100;
        game.Click("navForward");
        game.RunFor(.4f);
        game.Click("quantityMax");
        game.Slide("haggleSlider", .05f);
    }

    [Scene("trade-haggling")]
    [Scene("trade-haggling-small", Width = 360, Height = 640)]
    public static void Haggling(TestGame game)
    {
        Selling(game);
        game.Click("navForward");
        game.RunFor(.4f);
        game.Click("quantityMax");
        // The slider goes to .8 of its way here, against .05 in TooDear; Deal then accepts
        // whatever this leaves on the counter.
        game.Slide("haggleSlider", .8f);
    }

    [Scene("trade-deal", Settle = .5f)]
    [Scene("trade-deal-small", Settle = .5f, Width = 360, Height = 640)]
    public static void Deal(TestGame game)
    {
        Haggling(game);
        game.Click("navForward");
    }
}
