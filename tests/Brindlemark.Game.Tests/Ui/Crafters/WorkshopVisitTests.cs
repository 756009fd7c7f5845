/*
 * Plays visits to the workshop from the crafter cards to the finished goods. The usual path is to
 * press an idle crafter, choose an item, confirm the quantity, wait, claim the result and then
 * repeat or leave. OpenWorkshop prepares the bags and opens the screen, and ChoosePotion goes as
 * far as the confirmation; tests that begin later place a job with StartJob instead. State is read
 * from PlayerData.instance and GameManager.instance, also after a Restart, which shows what was
 * saved.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public class WorkshopVisitTests
{
    /// <summary>
    /// Used to look up the item and to build the name of its button in the list. One potion takes 3
    /// Tana Leaves and 10 seconds, costs 1 gold and gives 6 experience; the numbers below follow
    /// from this.
    /// </summary>
    private const string POTION = "Small Healing Potion";

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// The crafter the game starts with, fetched on each use so that it is also the right object
    /// after a Restart.
    /// </summary>
    private static CrafterData Alchemist => Player.crafters[0];

    /// <summary>
    /// Gives an inventory of four slots and, if asked, leaves of quality 10. The caller owns the
    /// returned game and has to dispose of it.
    /// </summary>
    private static TestGame OpenWorkshop(int leaves = 0)
    {
        var game = TestGame.Start();
        game.EmptyInventory(4);
        if (leaves > 0)
            game.GiveItem("Tana Leaves", leaves, 10);
        game.Click("menuCrafters");
        return game;
    }

    private static void ChoosePotion(TestGame game)
    {
        game.Click("Alchemist_idle_action");
        game.Click($"Craft_{POTION}");
    }

    /// <summary>
    /// Another screen is laid over the confirmation and later over the result, and each must still
    /// work when it comes back. The quantity starts at the most that can be made, so 18 leaves
    /// become 6 potions.
    /// </summary>
    [Fact]
    public void The_confirmation_and_the_completion_come_back_from_under_another_screen()
    {
        using var game = OpenWorkshop(leaves: 18);
        ChoosePotion(game);
        LookIntoTheBags();
        game.Click("navForward");
        // The gleam belongs to a finished job, so it must be absent while the work runs and
        // present when it can be claimed.
        Assert.False(game.IsShown(nameof(Gleam)));
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"));
        Assert.True(game.IsShown(nameof(Gleam)));
        game.Click("Alchemist_claiming_action");
        LookIntoTheBags();

        Assert.True(game.IsShown("RepeatCrafting"));
        Assert.Equal((6, 18), (game.Owned(POTION), Alchemist.countIngredientsUsed));

        void LookIntoTheBags()
        {
            GameManager.instance.PushGameStateToStack(GameState.Inventory);
            game.Click("navBack");
        }
    }

    [Fact]
    public void A_value_boost_raises_the_price_by_what_it_says()
    {
        using var game = OpenWorkshop(leaves: 3);
        // The price is read from a draft made before the perk, and a new draft is made after it.
        // The 5 percent are rounded up: a price of 21 becomes 22.05 and so 23.
        var plain = new CraftingDraft(Alchemist, game.Kind(POTION)).previewItem.itemPrice;
        game.Bestow(Alchemist, "Silver Tongue");
        Assert.Equal(Math.Ceiling(plain * 1.05), new CraftingDraft(Alchemist, game.Kind(POTION)).previewItem.itemPrice);
    }

    [Fact]
    public void A_potion_is_brewed_collected_and_brewed_again()
    {
        using var game = OpenWorkshop(leaves: 10);
        var gold = Player.gold;
        ChoosePotion(game);
        // Ten leaves are enough for three potions. One press on fewer leaves two, hence 20
        // seconds, 2 gold and 12 experience.
        Assert.Equal("3/3", game.Text("CraftQuantity"));
        game.Click("CraftFewer");
        Assert.Equal(("Time:\n20s", "Labor:\n2gp", "XP:\n12"),
            (game.Text("CraftTime"), game.Text("CraftLabor"), game.Text("CraftXP")));

        game.Click("navForward");
        // Two potions use 6 of the 10 leaves, so 4 remain.
        Assert.Equal((GameState.Crafting, gold - 2, 4),
            (GameManager.instance.gameState, Player.gold, game.Owned("Tana Leaves")));
        Assert.False(game.IsShown("navForward"));
        // After 5.2 of 20 seconds 14.8 are left, which the card shows as 15s.
        game.RunFor(5.2f);
        Assert.Equal("15s", game.Text("Crafter_0_progress"));

        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"), 16);
        game.Click("Alchemist_claiming_action");
        Assert.Equal((2, 12L, 2L, 20L),
            (game.Owned(POTION), Alchemist.experience, Alchemist.countCraftedItems, Alchemist.secondsOfCrafting));
        Assert.Equal("+12 XP", game.Text("CraftedXP"));

        game.RunUntil(() => game.IsShown("RepeatCrafting"));
        Assert.Equal("XP  12 / 30", game.Text("CraftedXPBar"));
        // The remaining 4 leaves allow one more potion, and one leaf is left over.
        game.Click("RepeatCrafting");
        game.Click("navForward");
        Assert.Equal((GameState.Crafting, 1), (GameManager.instance.gameState, game.Owned("Tana Leaves")));
        Assert.True(game.IsShown("Alchemist_crafting_action"));
        game.Click("navBack");
        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
    }

    /// <summary>
    /// Payment happens only on the forward press, so going back through the confirmation and the
    /// item list leaves the 3 leaves untouched.
    /// </summary>
    [Fact]
    public void Going_back_from_the_confirmation_takes_nothing_and_returns_step_by_step()
    {
        using var game = OpenWorkshop(leaves: 3);
        ChoosePotion(game);
        game.Click("navBack");
        Assert.True(game.IsShown($"Craft_{POTION}"));
        Assert.False(game.IsShown("navForward"));
        game.Click("navBack");
        Assert.True(game.IsShown("Alchemist_idle_action"));
        Assert.Equal(3, game.Owned("Tana Leaves"));
    }

    [Fact]
    public void A_hasty_second_press_neither_pays_nor_collects_twice()
    {
        using var game = OpenWorkshop(leaves: 3);
        var gold = Player.gold;
        ChoosePotion(game);
        foreach (var control in (string[])["navForward", "Alchemist_claiming_action"])
        {
            game.RunUntil(() => game.IsShown(control), 12);
            // The place is remembered before the first press, since the control may be gone or
            // replaced when the second press falls on the same spot.
            var place = game.Find(control).WorldCentre;
            game.ClickAt(place);
            game.ClickAt(place);
        }
        Assert.Equal((gold - 1, 1, 6L), (Player.gold, game.Owned(POTION), Alchemist.experience));

        // The restart checks that the saved game agrees: one potion, 6 experience and no job that
        // could be claimed again.
        game.Restart();
        Assert.Equal((1, 6L, false), (game.Owned(POTION), Alchemist.experience, Alchemist.isCrafting));
    }

    [Fact]
    public void Escape_closes_one_thing_at_a_time_all_along_the_way()
    {
        using var game = OpenWorkshop(leaves: 300);
        // Half a second after the key, the expected screen must be in front with neither a card
        // nor a dialog left over it.
        void Escape(GameState expected)
        {
            game.PressKey(Key.Escape);
            game.RunFor(.5f);
            Assert.Equal((expected, false, false),
                (GameManager.instance.gameState, QuickView.isShowing, DialogBox.isShowingDialog));
        }

        ChoosePotion(game);
        game.Click("CraftPreview");
        Escape(GameState.ConfirmCraftingQuantity);
        game.Click("navForward");
        game.Click("Alchemist_crafting_action");
        Escape(GameState.Crafting);

        Alchemist.Hasten();
        // The new ingredients make the repetition possible later on. Escape from that repeated
        // confirmation then leads to the workshop and not back to the result.
        game.GiveIngredients(POTION);
        game.RunFrame();
        game.Click("Alchemist_claiming_action");
        game.RunFor(1);
        game.Click("CraftedItem");
        Escape(GameState.CraftingComplete);
        game.Click("RepeatCrafting");
        Escape(GameState.Crafting);
        Assert.False(game.IsShown("navForward"));
        Escape(GameState.MainMenu);
    }

    /// <summary>
    /// With 600 seconds to go until the next show there is no offer, and then the result must not
    /// reserve an empty place for one.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(600, false)]
    public void The_result_keeps_a_place_only_for_a_boost_that_is_offered(int playersRest, bool hasPlace)
    {
        using var game = OpenWorkshop();
        Player.secondsUntilNextShow = playersRest;
        game.StartJob(Alchemist, POTION);
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"));
        game.Click("Alchemist_claiming_action");
        Assert.Equal(hasPlace, game.IsShown("BoostPlace"));
    }

    /// <summary>
    /// Starting the boost must not close the result: its own Done button is still there to be
    /// pressed afterwards, while the offer itself has gone.
    /// </summary>
    [Fact]
    public void The_boost_offered_with_the_result_starts_and_leaves_the_result_open()
    {
        using var game = OpenWorkshop();
        game.StartJob(Alchemist, POTION);
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"));
        game.Click("Alchemist_claiming_action");
        game.RunFor(1.5f);
        game.ClickText("Boost Item Value");
        game.RunUntil(() => Player.BoostSecondsRemaining(GlobalBoost.GOLD_BOOST_UID) > 0, 30);
        game.RunFor(3);
        Assert.False(game.Shows("Boost Item Value"));
        game.Click("CraftingDone");
        Assert.Equal(GameState.Crafting, GameManager.instance.gameState);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_workshop_that_waits_for_the_player_paints_nothing(bool showsResult)
    {
        using var game = OpenWorkshop();
        game.AddCrafter("Tailor", level: 9); // with points to spend
        game.StartJob(Alchemist, POTION, 9);
        Alchemist.Hasten();
        game.RunFrame();
        if (showsResult)
            game.Click("Alchemist_claiming_action");
        game.RunFor(12);

        // The null surface accepts drawing without keeping pixels. The first Paint takes up
        // whatever is still outstanding; after three more seconds the second must have nothing to
        // paint, so no animation may keep running on a waiting screen.
        using var surface = SKSurface.CreateNull(game.Stage.PixelSize.Width, game.Stage.PixelSize.Height);
        game.Stage.Paint(surface.Canvas);
        game.RunFor(3);
        Assert.Empty(game.Stage.Paint(surface.Canvas));
    }

    /// <summary>
    /// Nine leaves make three potions for 3 gold, one more than the player has. The refusal must
    /// come before either leaves or gold are taken.
    /// </summary>
    [Fact]
    public void Without_gold_for_the_labour_nothing_is_taken()
    {
        using var game = OpenWorkshop(leaves: 9);
        Player.gold = 2;
        ChoosePotion(game);
        game.Click("navForward");
        Assert.Equal(DisplayErrorMessage.NOT_ENOUGH_GOLD, game.Text("ErrorLine"));
        Assert.Equal((9, 2L, false), (game.Owned("Tana Leaves"), Player.gold, Alchemist.isCrafting));
    }

    /// <summary>
    /// Thirty potions need 300 seconds. After the first 200 away the job is still unfinished, and
    /// the second 200 carry it past the end. The quality of 15 fixed at the start must be that of
    /// the collected goods.
    /// </summary>
    [Fact]
    public void A_job_goes_on_while_the_game_is_closed_and_keeps_its_quality()
    {
        using var game = OpenWorkshop();
        var quality = game.StartJob(Alchemist, POTION, 30, 15).quality;
        game.Restart(secondsAway: 200);
        Assert.InRange(Alchemist.craftPoints, 200, 210);

        game.Restart(secondsAway: 200);
        game.Click("menuCrafters");
        game.Click("Alchemist_claiming_action");
        var made = Assert.Single(Player.inventory, slot => slot.itemDetails.itemTemplateName == POTION);
        Assert.Equal((30, 15, 15), (made.quantity, quality, made.itemDetails.itemQualityInt));
    }

    [Fact]
    public void A_full_inventory_keeps_the_job_on_the_bench_and_earns_no_practice()
    {
        using var game = OpenWorkshop();
        game.StartJob(Alchemist, POTION);
        // The single slot is filled after the job has started, so the shortage shows only when the
        // potion is claimed. The refused claim leaves the job complete and the crafting history at
        // 0.
        game.EmptyInventory(1);
        game.GiveItem("Wall Honey");
        Alchemist.Hasten();
        game.RunFrame();
        game.Click("Alchemist_claiming_action");
        Assert.Equal(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, game.Text("ErrorLine"));
        Assert.True(Alchemist.isCraftingComplete);
        Assert.Equal(0, Alchemist.GetCrafterTemplateHistoryByUID(game.Kind(POTION).uid).craftedItemCount);
    }

    /// <summary>
    /// Same full inventory, but an accepted mission asks for this potion. The claim succeeds, and
    /// the empty storage shows that the potion was not put aside there.
    /// </summary>
    [Fact]
    public void What_a_customer_has_ordered_leaves_the_bench_though_the_inventory_is_full()
    {
        using var game = TestGame.Start();
        game.GrowShop(20, 9);
        game.AcceptMission("To Order").itemTemplateUID = game.Kind(POTION).uid;
        game.StartJob(Alchemist, POTION);
        Alchemist.Hasten();
        game.EmptyInventory(1);
        game.GiveItem("Wall Honey");
        game.Click("menuCrafters");
        game.Click("Alchemist_claiming_action");
        Assert.Equal((GameState.CraftingComplete, false), (GameManager.instance.gameState, Alchemist.isCrafting));
        Assert.Empty(Player.storage);
    }

    [Fact]
    public void The_result_cannot_be_pressed_away_at_once_and_says_why_it_cannot_be_repeated()
    {
        using var game = OpenWorkshop();
        game.StartJob(Alchemist, POTION);
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"));
        game.Click("Alchemist_claiming_action");
        // A press right after the result opens is ignored; a second later the buttons respond.
        game.ClickAt(new(40, 300));
        Assert.Equal(GameState.CraftingComplete, GameManager.instance.gameState);

        game.RunFor(1);
        // StartJob placed the job without leaves in the bags, so a repetition lacks its
        // ingredients.
        game.Click("RepeatCrafting");
        Assert.Equal(ConfirmCrafting.CRAFTINGERROR_MISSING_INGREDIENTS, game.Text("ErrorLine"));
        game.Click("CraftingDone");
        Assert.Equal((GameState.Crafting, "6 / 30"), (GameManager.instance.gameState, game.Text("Crafter_0_progress")));
    }

    /// <summary>
    /// The flag is static and is set in both cases. With it the tailor's job is finished along with
    /// the alchemist's; without it the tailor goes on working.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_watched_video_finishes_the_job_and_with_the_cascade_every_job(bool cascades)
    {
        using var game = OpenWorkshop();
        Crafter.cascadeCraftingRushes = cascades;
        var tailor = game.AddCrafter("Tailor", level: 4);
        game.StartJob(tailor, "Soft Jerkin");
        game.StartJob(Alchemist, POTION, 100);
        game.Click("Alchemist_crafting_action");
        game.Click(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.RunUntil(() => game.IsShown("Alchemist_claiming_action"), 30);
        Assert.Equal((cascades, false), (tailor.isCraftingComplete, DialogBox.isShowingDialog));

        game.Click("Alchemist_claiming_action");
        // One hundred potions take 1000 seconds, divided between worked and skipped time. The
        // video has to finish within 30 seconds, so at least 970 must be counted as skipped.
        Assert.Equal((1, 1000L), (Alchemist.videoHastesUsed, Alchemist.secondsOfHastes + Alchemist.secondsOfCrafting));
        Assert.InRange(Alchemist.secondsOfHastes, 970, 1000);
    }

    /// <summary>
    /// At the top level there is no next goal to count towards, so the caption replaces the figures
    /// and the bar stands at its full share of 1, even after a job.
    /// </summary>
    [Fact]
    public void A_crafter_at_the_top_level_shows_a_full_bar_on_the_card_and_after_a_job()
    {
        using var game = OpenWorkshop();
        var master = game.AddCrafter("Tailor", level: CrafterTemplate.CRAFTER_MAX_LEVEL);
        Assert.Equal(Crafter.MAX_LEVEL_CAPTION, game.Text("Crafter_1_progress"));
        game.StartJob(master, "Soft Jerkin");
        master.Hasten();
        game.RunFrame();
        game.Click("Tailor_claiming_action");
        Assert.Equal((Crafter.MAX_LEVEL_CAPTION, 1),
            (game.Text("CraftedXPBar"), ((Bar)game.Find("CraftedXPBar")).Share));
    }

    /// <summary>
    /// The chest leaves the inventory for openingContainers as soon as it is chosen. Sixty seconds
    /// away cover the 25 it takes, and claiming moves its 2 Wall Honey to the player and clears the
    /// entry.
    /// </summary>
    [Fact]
    public void The_locksmith_takes_a_chest_from_the_inventory_and_opens_it()
    {
        using var game = OpenWorkshop();
        game.AddCrafter("Locksmith", level: 5);
        var chest = game.GiveItem("Farm Chest");
        chest.isUnlocked = false;
        Player.AddItemToContainer(chest.uniqueItemInstanceId, game.MakeItem("Wall Honey"), 2);
        game.Click("Locksmith_idle_action");
        Assert.True(game.Shows("Unlock Items") && game.Shows("Unlockable in 25s"));

        game.Click("Craft_Farm Chest");
        Assert.Equal((0, 1), (game.Owned("Farm Chest"), Player.openingContainers.Count));
        game.Restart(secondsAway: 60);
        game.Click("menuCrafters");
        game.Click("Locksmith_claiming_action");
        Assert.Equal((2, 0, false),
            (game.Owned("Wall Honey"), Player.openingContainers.Count, Player.crafters[1].isCrafting));
    }

    /// <summary>
    /// An unlocked chest skips the bench: the honey is there on the press, and the opening screen
    /// shows without any claim.
    /// </summary>
    [Fact]
    public void An_unlocked_chest_opens_at_once()
    {
        using var game = OpenWorkshop();
        game.AddCrafter("Locksmith", level: 5);
        var chest = game.GiveItem("Farm Chest");
        chest.isUnlocked = true;
        Player.AddItemToContainer(chest.uniqueItemInstanceId, game.MakeItem("Wall Honey"), 2);
        game.Click("Locksmith_idle_action");
        game.Click("Craft_Farm Chest");
        Assert.Equal(
            (2, GameState.OpeningContainerByCrafter), (game.Owned("Wall Honey"), GameManager.instance.gameState));
    }

    /// <summary>
    /// One gold short is refused, and the exact price is enough and leaves 0. The short window
    /// names its buttons by the uid of the profession, and the new crafter joins at the end of the
    /// list.
    /// </summary>
    [Fact]
    public void Hiring_needs_the_gold_and_the_short_window_names_the_crafter_after_the_profession()
    {
        using var game = OpenWorkshop();
        var price = GameManager.instance.priceForNextCrafter;
        Player.gold = price - 1;
        game.Click("Hire_Hire New Crafter_Action");
        Assert.Equal(DisplayErrorMessage.NOT_ENOUGH_GOLD, game.Text("ErrorLine"));

        Player.gold = price;
        ChooseNewCrafterWindow.ShowWindow!();
        game.Click($"Hire_{CrafterDatabase.GetCrafterTemplateByName("Tailor")!.uid}_Action");
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        Assert.Equal((0L, "Tailor"), (Player.gold, Player.crafters[^1].crafterName));
        Assert.True(game.IsShown("Tailor_idle_action"));
    }

    [Fact]
    public void The_level_banner_lasts_two_seconds_or_until_the_screen_changes()
    {
        using var game = OpenWorkshop();
        Alchemist.IncrementExperience(1000);
        Alchemist.DoLevelUp();
        // The two waits stand on either side of the two-second limit: still shown at 1.9, gone at
        // 2.1.
        game.RunFor(1.9f);
        Assert.Equal("2", game.Text("NewLevel"));
        game.RunFor(.2f);
        Assert.False(game.IsShown("NewLevel"));

        Alchemist.DoLevelUp();
        game.Click("navBack");
        Assert.False(game.IsShown("NewLevel"));
    }

    /// <summary>
    /// Order 1 goes by falling level (9, 5, 4, then Cy) and order 6 by name. The stored value 9
    /// gives the same sequence as 4.
    /// </summary>
    [Theory]
    [InlineData(0, "Cy Al Di Bo")]
    [InlineData(1, "Bo Di Al Cy")]
    [InlineData(2, "Di Cy Al Bo")]
    [InlineData(3, "Bo Al Cy Di")]
    [InlineData(4, "Di Cy Bo Al")]
    [InlineData(5, "Al Bo Di Cy")]
    [InlineData(6, "Al Bo Cy Di")]
    [InlineData(9, "Di Cy Bo Al")]
    public void The_cards_stand_in_the_stored_order(int order, string names)
    {
        using var game = OpenWorkshop();
        Player.crafters.Clear();
        game.StartJob(game.AddCrafter("Alchemist", "Di", 5), POTION);
        game.AddCrafter("Tailor", "Al", 4);
        game.AddCrafter("Scribe", "Bo", 9);
        game.StartJob(game.AddCrafter("Alchemist", "Cy"), POTION);
        // The last crafter added is Cy, whose job is thereby finished while Di's goes on. The
        // ingredients given next let the tailor Al begin something, so the four differ in what
        // they can do, as order 0 requires.
        Player.crafters[^1].Hasten();
        game.GiveIngredients("Soft Jerkin");

        Preferences.SetInt(CraftersList.CRAFTER_SORT_ORDER, order);
        CraftersList.RefreshCraftersList!();
        // The cards are read from the stage in tree order, so the sequence on screen is compared
        // and not that of the player's list.
        Assert.Equal(names,
            string.Join(' ', game.Stage.Root.Branch().OfType<Crafter>().Select(card => card.crafterData.name)));
    }
}
