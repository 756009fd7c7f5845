/*
 * Offers lists of items through the static ChooseItem.OnRequestDisplayItems and checks their
 * order, the choice and the sorting menu. Offer keeps the list in a field, and the screen sorts
 * that very list, so a position handed to the callback has to be looked up in it after the
 * sorting. The callbacks write to chosen, which the tests read.
 */
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Tests;

public sealed class ChooseItemTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private List<ChooseItemEntryData> entries = [];
    private string chosen = "";

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_current_item_stays_on_top_and_positions_follow_the_sorting()
    {
        Offer("Right Hand", true, "Walking Staff", "Pot Mace", "Bent Bow");

        // The bows and maces are sorted by name below the current item, which keeps its place on
        // top.
        Assert.Equal(["Walking Staff", "Bent Bow", "Pot Mace"], entries.Select(entry => entry.itemName));
        game.Click("Craft_Pot Mace");
        Assert.Equal("Pot Mace", chosen);
        game.Click("navForward");
        Assert.Equal("nothing", chosen);
    }

    [Fact]
    public void Each_title_remembers_its_own_order()
    {
        Offer("Consume Item", false, "Bent Bow", "Oak Bow");
        game.Click("SortOrder");
        game.Click($"Option{(int)ChooseItemSortBy.priceDESC}");
        game.Click("navBack");

        // The item sorted first by name is offered second here, so the list would show the other
        // bow if the price order had leaked from the first title.
        Offer("Craft Items", false, "Oak Bow", "Bent Bow");
        Assert.StartsWith("Bent Bow", game.Text(game.Find("ChooseItem_0").Find("ItemName")!));
        game.Click("navBack");

        Offer("Consume Item", false, "Bent Bow", "Oak Bow");
        Assert.StartsWith("Oak Bow", game.Text(game.Find("ChooseItem_0").Find("ItemName")!));
    }

    [Fact]
    public void A_short_list_follows_a_long_one_that_was_scrolled_down()
    {
        Offer("Craft Items", false, [.. ItemDatabase.instance.itemTemplates.Take(30).Select(kind => kind.name)]);
        ((ScrollView)game.Find("ItemChoices")).Offset = 2000;
        game.Click("navBack");

        Offer("Craft Items", false, "Bent Bow");
        game.Click("Craft_Bent Bow");
        Assert.Equal("Bent Bow", chosen);
    }

    [Fact]
    public void An_empty_list_says_so_and_offers_no_way_forward()
    {
        Offer("Consume Item", true);

        Assert.Equal("Nothing to be had", game.Text("NoItems"));
        Assert.False(game.IsShown("navForward"));
    }

    [Fact]
    public void A_tap_elsewhere_closes_the_orders_unless_a_lesson_holds_them_open()
    {
        Offer("Craft Items", false, "Bent Bow");
        game.Click("SortOrder");
        game.RunFor(.5f);

        // This flag is static, so it is set back below before the tap that has to close the menu.
        RuzizuDropDownOptionsBackground.disableCloseDetection = true;
        game.ClickAt(new(1300, 2000));
        Assert.True(game.IsShown("Option0"));

        RuzizuDropDownOptionsBackground.disableCloseDetection = false;
        game.ClickAt(new(1300, 2000));
        Assert.False(game.IsShown("Option0"));
    }

    /// <summary>
    /// Builds fresh entries, opens the screen and runs one frame to have it drawn. Going forward
    /// without a pick reports "nothing".
    /// </summary>
    private void Offer(string title, bool firstIsCurrent, params string[] names)
    {
        entries = [.. names.Select(name => new ChooseItemEntryData(game.MakeItem(name)))];
        ChooseItem.OnRequestDisplayItems!(
            GameState.ChooseItemToEquip, title, entries, position => chosen = entries[position].itemName, null,
            firstIsCurrent, true, () => chosen = "nothing", emptyText: "Nothing to be had");
        game.RunFrame();
    }
}
