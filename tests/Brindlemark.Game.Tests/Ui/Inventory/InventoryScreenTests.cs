/*
 * Works the inventory screen through its buttons and checks both the text shown and the player's
 * data behind it. Open prepares the slots, gives the items and enters the screen, which then
 * selects something by itself; the button navForward acts on that selection. Several tests change
 * slots directly after opening and then have to refresh the window or turn a page to see it.
 * Places are spread over pages of 30, and both page names and item names count from zero.
 */
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Tests;

public sealed class InventoryScreenTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static PlayerData Player => PlayerData.instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_slot_is_bought_only_with_enough_gold()
    {
        Open(GameManager.instance.initialInventorySlots);
        var (slots, price) = (Player.inventory.Count, GameManager.instance.priceNextInventorySlot);
        // One gold piece short, so that the single piece added below is exactly what makes the
        // purchase possible.
        Player.gold = price - 1;

        game.Click("locked_0");
        game.Click("dialogButton1");
        Assert.Equal(DisplayErrorMessage.NOT_ENOUGH_GOLD, game.Text("ErrorLine"));
        Assert.Equal(slots, Player.inventory.Count);

        Player.gold++;
        game.RunUntil(() => !game.IsShown("ErrorLine"));
        // The same dialog is still open after the refusal, and the button works without another
        // click on the locked place.
        game.Click("dialogButton1");
        Assert.Equal((0, slots + 1), (Player.gold, Player.inventory.Count));
        Assert.True(game.IsShown($"empty_{slots + 1}"));
        Assert.False(DialogBox.isShowingDialog);
    }

    [Fact]
    public void The_page_with_the_new_place_is_shown()
    {
        // 89 slots leave one place free on page_2. The purchase is made from page_3, so the screen
        // has to turn back to show slot 90, the thirtieth of its page; empty places count from
        // one.
        Open(89);
        Player.gold = GameManager.instance.priceNextInventorySlot;

        game.Click("page_3");
        game.Click("locked_0");
        game.Click("dialogButton1");

        Assert.True(game.IsShown("empty_30"));
    }

    [Fact]
    public void A_listed_stack_moves_to_a_shelf_the_next_is_selected_and_storage_moves_up()
    {
        // Cleared before the slots are set up, so that nothing left in storage can slide into
        // them.
        Player.storage.Clear();
        Open(3, "Oak Bow", "Pot Mace", "Straw Hat");
        Player.storage.AddRange([new(game.MakeItem("Tana Leaves"), 4), new(game.MakeItem("Gossip Wheat"), 2)]);

        game.Click("item_1");
        game.Click("navForward");
        // Selling takes two clicks, one to open the sale and one to confirm it, with a pause
        // between them.
        game.RunFor(.5f);
        game.Click("navForward");

        Assert.Contains(Player.shopInventory, shelf => shelf.itemDetails.itemName == "Pot Mace");
        Assert.Equal(GameState.Inventory, GameManager.instance.gameState);
        Assert.StartsWith("Straw Hat", game.Text("SelectedName"));
        // The sold mace leaves slot 1 free, and the first stack in storage takes it. The hat keeps
        // slot 2 and is selected as the next item; one stack remains in storage.
        Assert.Equal(("Tana Leaves", 4), (Player.inventory[1].itemDetails.itemName, Player.inventory[1].quantity));
        Assert.Equal("1 item in storage", game.Text("Storage"));
        Assert.Equal("Sell", game.Text("navForward"));
    }

    [Fact]
    public void A_keepsake_is_only_offered_when_the_player_has_picked_it()
    {
        // The receipts are the keepsakes. The selection passes over the one in slot 0 to the mace,
        // then over the second to the hat, and falls back on a receipt only when nothing else is
        // left.
        Open(5, "Receipt: The Apron", "Pot Mace", "Receipt: The Fen", "Straw Hat");
        Assert.StartsWith("Pot Mace", game.Text("SelectedName"));

        Sell();
        Assert.StartsWith("Straw Hat", game.Text("SelectedName"));
        Sell();
        Assert.StartsWith("Receipt: The Apron", game.Text("SelectedName"));

        game.GiveItem("Oak Bow");
        game.Click("item_1");
        game.Click("navForward");
        game.Click("navBack");
        // Once picked by hand, a keepsake stays selected through a cancelled sale, even though the
        // Oak Bow could now be offered instead.
        Assert.StartsWith("Receipt: The Fen", game.Text("SelectedName"));

        void Sell()
        {
            game.Click("navForward");
            game.RunFor(.5f);
            game.Click("navForward");
        }
    }

    [Fact]
    public void A_page_of_keepsakes_is_not_called_empty()
    {
        Open(90, "Pot Mace");
        // Index 30 is the first place of page_1, which thus holds a keepsake and nothing to
        // select; page_2 is truly empty and gets the other hint.
        Player.inventory[30] = new(game.MakeItem("Receipt: The Apron"), 1);

        game.Click("page_1");
        Assert.Equal("Pick something, and it is described here.", game.Text("SelectionHint"));

        game.Click("page_2");
        Assert.Equal("Nothing here but a little dust.", game.Text("SelectionHint"));
    }

    [Fact]
    public void Selling_can_start_again_after_it_was_cancelled()
    {
        Open(1, "Oak Bow");
        game.Click("navForward");
        game.Click("navBack");
        game.RunFor(.5f);

        game.Click("navForward");

        Assert.Equal(GameState.SellingItems, GameManager.instance.gameState);
    }

    /// <summary>
    /// A second tap after .7 seconds still counts as a double tap and opens the sale; after 1.2
    /// seconds it is just another tap on the item.
    /// </summary>
    [Theory]
    [InlineData(.7f, GameState.SellingItems)]
    [InlineData(1.2f, GameState.Inventory)]
    public void A_quick_second_tap_sells(float pause, GameState state)
    {
        Open(2, "Oak Bow", "Pot Mace");

        game.Click("item_1");
        game.RunFor(pause);
        game.Click("item_1");

        Assert.Equal(state, GameManager.instance.gameState);
    }

    [Theory]
    [InlineData("quest", "You cannot sell quest items!")]
    [InlineData("quest inside", "There is a quest item inside!")]
    [InlineData("shelves full", "Shop is full!")]
    public void Some_sales_are_refused(string obstacle, string refusal)
    {
        Open(1, "Cloth Sack");
        var (sack, ring) = (Player.inventory[0].itemDetails, game.MakeItem("Copper Ring"));
        // The ring is in the sack in all three cases, so in the last one an ordinary content is
        // shown not to be what stops the sale.
        sack.itemAddedIntoContainer(ring, 1);
        if (obstacle == "quest") sack.questId = "errand";
        else if (obstacle == "quest inside") sack.containerContents[0].itemDetails.questId = "errand";
        else Player.shopInventory.ForEach(shelf => (shelf.itemDetails, shelf.quantity) = (ring, 2));

        game.Click("navForward");

        Assert.Equal(refusal, game.Text("ErrorLine"));
        Assert.Equal(GameState.Inventory, GameManager.instance.gameState);
    }

    [Fact]
    public void Sorting_reorders_the_inventory_itself_each_time_it_is_chosen()
    {
        Open(4, "Tana Leaves", "Straw Hat", "Oak Bow");
        // Leaves a gap in front, which sorting has to move to the end.
        Player.inventory[0].Empty();
        void SortByPrice()
        {
            game.Click("SortOrder");
            game.Click($"Option{(int)ChooseItemSortBy.priceDESC}");
        }

        SortByPrice();
        game.GiveItem("Cinder Axe");
        // The same order is chosen a second time. It must sort again, since the axe arrived after
        // the first time.
        SortByPrice();

        Assert.Equal(["Cinder Axe", "Oak Bow", "Straw Hat", ""],
            Player.inventory.Select(slot => slot.itemDetails.itemName));
    }

    [Fact]
    public void The_page_is_remembered_and_the_price_switches_to_the_whole_stack()
    {
        Open(31);
        (Player.inventory[30].itemDetails, Player.inventory[30].quantity) = (game.MakeItem("Small Healing Potion"), 7);
        Assert.False(game.IsShown("navForward"));

        game.Click("page_1");
        game.Click("navBack");
        // The handler is static; if it stayed behind, the next screen could still run the
        // inventory's action.
        Assert.Null(NavigationPanel.OnNavigateForwardClick);
        game.Click("menuInventory");

        Assert.Equal("12 gp each", game.Text("SelectedPrice"));
        game.Click("PriceToggle");
        // 7 potions at 12 gold pieces each make 84.
        Assert.Equal("84 gp in all", game.Text("SelectedPrice"));
        Assert.True(game.IsShown("page_5"));
    }

    [Fact]
    public void What_a_hero_packs_meanwhile_leaves_the_open_page()
    {
        Open(2, "Small Healing Potion");
        var hero = game.Enlist(level: 9);
        game.FillBelt(hero);
        hero.SetPlan("Pack a Spare", "Patch Up", "Standard Attack");

        game.Send("Old Clay Pit", hero);
        game.RunFor(1);

        // The potion leaves through the hero's plan while the screen is open, and the page has to
        // drop it without being opened again.
        Assert.Equal((0, false), (game.Owned("Small Healing Potion"), game.IsShown("item_0")));
    }

    [Fact]
    public void A_trap_goes_off_first_and_then_the_chest_opens()
    {
        Open(2, "Farm Chest");
        var chest = Player.inventory[0].itemDetails;
        chest.itemAddedIntoContainer(game.MakeItem("Tana Leaves"), 3);
        chest.isUnlocked = false;
        // The chest was changed behind the screen's back, so the window must be told to draw
        // itself again.
        InventoryWindow.OnRefreshInventory!();
        Assert.False(game.IsShown("openContainerButton"));

        chest.isUnlocked = true;
        chest.trapConfiguration = ContentLibrary.Current.Find<TrapConfiguration>("Farmyard Traps");
        InventoryWindow.OnRefreshInventory!();
        Assert.Equal(ButtonMood.Refuse, ((ThemedButton)game.Find("openContainerButton")).Mood);
        game.Click("openContainerButton");
        // The first click only sets off the trap: the chest is still in its slot, and a second
        // click after the pause opens it.
        Assert.Equal("Farm Chest", Player.inventory[0].itemDetails.itemName);

        game.RunFor(8);
        game.Click("menuInventory");
        game.Click("openContainerButton");
        Assert.Equal(["Tana Leaves", ""], Player.inventory.Select(slot => slot.itemDetails.itemName));

        game.RunFor(2);
        game.Click("navBack");
        // After the opening the forward button must have its selling label back.
        Assert.Equal("Sell", game.Text("navForward"));
    }

    [Fact]
    public void A_chest_whose_pile_of_single_pieces_does_not_fit_stays_whole()
    {
        // The sack would free its own slot and one more is empty, which makes two, but three bows
        // that do not stack need three.
        Open(2, "Cloth Sack");
        var sack = Player.inventory[0].itemDetails;
        sack.itemAddedIntoContainer(game.MakeItem("Oak Bow"), 3);

        game.Click("openContainerButton");

        Assert.Equal(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, game.Text("ErrorLine"));
        // The very same sack must remain, with its pile of 3 untouched: nothing may be taken out
        // before it is known that all fits.
        Assert.Same(sack, Player.inventory[0].itemDetails);
        Assert.Equal(3, Assert.Single(sack.containerContents).quantity);
    }

    [Fact]
    public void A_party_bag_shows_its_limit_and_discards_after_asking()
    {
        // The limit counts stacks, not pieces: two filled places against a limit of 1 give an
        // overflow of 1, though the bag holds 4 pieces.
        List<ItemQuantity> bag =
            [new(game.MakeItem("Healing Potion"), 3), new(game.MakeItem("Oak Bow"), 1), new(), new()];
        InventoryWindow.RequestShowDungeonInventory!(bag, 1);
        game.RunFrame();
        Assert.Equal("Carry Overflow: 1", game.Text("CarryOverflow"));
        Assert.False(game.IsShown("page_0") || game.IsShown("empty_1"));

        game.Click("navForward");
        Assert.Contains("Discard 3 x Healing Potions?", game.Text("dialogMessage"));
        // In this dialog the first button keeps the stack and the second discards it, while in the
        // slot purchase the first button confirms.
        game.Click("dialogButton1");
        Assert.Equal(3, bag[0].quantity);

        game.Click("navForward");
        game.Click("dialogButton2");
        Assert.True(bag[0].isEmpty);
        Assert.StartsWith("Oak Bow", game.Text("SelectedName"));
        Assert.False(game.IsShown("CarryOverflow"));
    }

    [Fact]
    public void The_purchase_panel_stays_until_the_gold_is_there()
    {
        var bought = 0;
        Player.gold = 499;
        GenericPurchaseSlotPanel.OnShowPurchaseWindow!(500, () => bought++, GameState.BuyShopSlot);
        game.RunFor(.5f);

        // With 499 of 500 gold the click buys nothing and leaves the panel open, so the next click
        // works as soon as one piece is added.
        game.Click("navForward");
        Player.gold++;
        game.Click("navForward");

        Assert.Equal((1, GameState.MainMenu), (bought, GameManager.instance.gameState));
    }

    /// <summary>
    /// The slots are set first, as the gifts need room, and the screen is opened last, so that it
    /// selects from what was given.
    /// </summary>
    private void Open(int slots, params string[] items)
    {
        game.EmptyInventory(slots);
        foreach (var name in items) game.GiveItem(name);
        game.Click("menuInventory");
    }
}
