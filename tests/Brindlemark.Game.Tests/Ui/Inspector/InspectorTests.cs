/*
 * Drives the inspector the way a player does, by clicks, keys and running time, and checks which
 * card is on top, how deep the stack is and what the card says. Nearly everything is reached
 * through static state, such as QuickView.instance, QuickView.depth and the GameManager's state,
 * which each test sets up on a game of its own. Open shows a freshly made item and lets some time
 * pass; tests that need a certain piece or effect call Inspector.Show themselves. Row names of the
 * form "CardRow ..." are the handles by which links are clicked.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public sealed class InspectorTests : IDisposable
{
    private const string BACK = QuickView.PREV_BUTTON_OBJECT_NAME;
    private const string CLOSE = QuickView.CLOSE_BUTTON_OBJECT_NAME;

    private readonly TestGame game = TestGame.Start();

    private static QuickView Inspector => QuickView.instance;

    /// <summary>
    /// Drops marks at the end of the title, so that "Luck *" compares equal to "Luck".
    /// </summary>
    private string Title => game.Text("CardTitle").TrimEnd(' ', '*', '†');

    public void Dispose() => game.Dispose();

    [Fact]
    public void Links_lead_from_card_to_card_and_the_back_key_retraces_them_without_leaving_the_screen()
    {
        // Gives the last Escape a screen to leave; from the main menu it could not be told whether
        // the key went through.
        GameManager.instance.SetGameState(GameState.Inventory);
        Open("Nettle Antidote");
        Assert.False(game.IsShown(BACK));

        game.Click("CardRow Antidote");
        game.Click("CardRow Badly Poisoned");
        // Nettle Antidote, Antidote and Badly Poisoned make a depth of 3.
        Assert.Equal((3, "Badly Poisoned"), (QuickView.depth, Title));

        game.Click(BACK);
        Assert.Equal("Antidote", Title);
        game.PressKey(Key.Escape);
        Assert.Equal((1, "Nettle Antidote"), (QuickView.depth, Title));
        // On the first card Escape shuts the inspector but must not also leave the inventory; that
        // takes the next press.
        game.PressKey(Key.Escape);
        Assert.Equal((false, GameState.Inventory), (QuickView.isShowing, GameManager.instance.gameState));
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
    }

    [Fact]
    public void A_term_opens_its_entry_through_aliases_but_a_circle_of_them_opens_nothing()
    {
        Glossary.dictionary["Aim"] = new() { referredGlossaryEntryName = "Accuracy" };
        // An entry that refers to itself: following it without a check for circles would never
        // end.
        Glossary.dictionary["Echo"] = new() { referredGlossaryEntryName = "Echo" };

        QuickView.instance.ShowGlossaryEntry("Echo");
        Assert.False(QuickView.isShowing);
        // Asked for in lower case though the key is "Aim", so the lookup must also ignore case.
        QuickView.instance.ShowGlossaryEntry("aim");
        Assert.Equal("Accuracy", Title);
    }

    /// <summary>
    /// Quality may raise the amount or the length: 20 health becomes 26 at quality 65, while the
    /// mutton keeps its +5 and goes from one trip to 2. A single trip is written without a number.
    /// </summary>
    [Theory]
    [InlineData("Small Healing Potion", 0, "Heals 20 health.")]
    [InlineData("Small Healing Potion", 65, "Heals 26 health.")]
    [InlineData("Strong Tea", 50, "25% faster for 18m45s.")]
    [InlineData("Scroll of Elbow Grease", 50, "12m30s of work, done.")]
    [InlineData("Pepper Mutton", 50, "+5 damage for the next trip.")]
    [InlineData("Pepper Mutton", 100, "+5 damage for the next 2 trips.")]
    public void The_card_of_what_is_consumed_tells_what_this_piece_does(string name, int quality, string does)
    {
        Inspector.Show(game.MakeItem(name, quality));
        Assert.True(game.Shows(does));
    }

    [Fact]
    public void The_card_of_a_running_effect_tells_what_is_left_of_it()
    {
        // The length is given here, so the 18 on the card can only come from the running effect
        // and not from its template.
        var edge = game.Effect("Oiled Edge").ApplyTo(game.MakeItem("Kitchen Sword"), duration: 18)!;

        Inspector.Show(edge);
        Assert.True(game.Shows("+3 damage for the next 18 blows."));
    }

    [Fact]
    public void Only_a_card_that_repeats_the_top_one_adds_no_step()
    {
        var (axe, tea) = (game.MakeItem("Cinder Axe"), game.MakeItem("Strong Tea"));
        // The axe shown twice stays at 1, the tea makes 2, and its clone stays at 2, so equal
        // pieces count as repeats even when they are different objects. The axe then makes 3
        // although it also lies at the bottom, since only the top card is compared.
        Assert.Equal([1, 1, 2, 2, 3], new[] { axe, axe, tea, tea.Clone(), axe }.Select(item =>
        {
            Inspector.Show(item);
            return QuickView.depth;
        }));
    }

    [Fact]
    public void A_lesson_can_hold_the_inspector_on_its_first_card()
    {
        Open("Nettle Antidote");
        // With the mode on, neither the close button nor Escape may shut the first card.
        QuickView.closeToDepthZeroMode = true;
        game.Click("CardRow Antidote");
        game.Click("CardRow Poisoned");

        game.Click(CLOSE);
        game.PressKey(Key.Escape);
        Assert.Equal((1, "Nettle Antidote"), (QuickView.depth, Title));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Customers_wait_outside_and_come_again_only_if_they_were_coming(bool wereComing)
    {
        // Sets what the inspector has to restore. The false case fails if closing simply turns the
        // visits on.
        NPCPanelManager.ToggleNPCs!(wereComing);
        Open("Strong Tea");
        Assert.False(NPCPanelManager.isCheckingNPCs);

        game.Click(CLOSE);
        Assert.Equal(wereComing, NPCPanelManager.isCheckingNPCs);
    }

    [Theory]
    [InlineData(GameState.Inventory, GameState.MainMenu)]
    [InlineData(GameState.Store, GameState.Inventory)]
    public void A_state_that_ended_meanwhile_is_left_when_the_card_closes(GameState ended, GameState after)
    {
        // Inventory lies above the main menu. If the marked state is the current one, closing
        // leaves it; if it is another, such as Store, nothing is left. In both cases the mark goes
        // back to MainMenu.
        GameManager.instance.SetGameState(GameState.Inventory);
        Open("Strong Tea");
        Inspector.popStackIfStateIs = ended;

        game.Click(CLOSE);
        Assert.Equal((after, GameState.MainMenu), (GameManager.instance.gameState, Inspector.popStackIfStateIs));
    }

    [Fact]
    public void The_eighth_tap_of_one_opening_switches_the_developer_mode_on()
    {
        // Seven taps twice make 14 and still switch nothing, so the count starts again with each
        // opening. Nine taps go one past the eighth, which shows that a further tap does not
        // switch the mode off again.
        foreach (var (taps, title) in new[] { (7, "Luck"), (7, "Luck"), (9, "Luck : Dev Mode") })
        {
            Inspector.Show(GameAttributeDefinition.GetDefinition("Luck")!);
            for (var i = 0; i < taps; i++)
                game.Click("CardPicture");
            Assert.Equal((title, taps > 7), (Title, Persistence.bSaveClearData));
            game.Click(CLOSE);
        }
    }

    [Fact]
    public void An_ingredient_is_red_until_the_bags_hold_enough_of_it()
    {
        var needed = game.Kind("Cinder Axe").baseRecipe!.ingredients[0];
        // Opens the card anew at each call, so the colour is read for what the bags hold at that
        // moment.
        string Row()
        {
            Open("Cinder Axe");
            var row = game.Find($"CardRow {needed.template!.itemName} x{needed.quantity}");
            return row.Branch().OfType<Label>().First(label => label.Name == "RowTitle").Text;
        }

        Assert.StartsWith("<color=red>", Row());
        game.GiveItem(needed.template!.itemName, needed.quantity, 100);
        Assert.StartsWith("<color=white>", Row());
    }

    [Fact]
    public void An_item_names_the_level_of_the_recipe_that_asks_least()
    {
        Open("Birch Paper");
        Assert.Contains(Inspector.Branch().OfType<Label>(), label => label.Text.Contains("by a level 1 Scribe"));
    }

    /// <summary>
    /// The contents show if the chest is unlocked or somebody has sniffed it, and only to its
    /// owner. A null heading means that no line may end in "Contents:"; SingleOrDefault also fails
    /// the test if two lines do.
    /// </summary>
    [Theory]
    [InlineData(false, "", true, null)]
    [InlineData(false, "a nose", true, "Sniffed Contents:")]
    [InlineData(true, "", true, "Contents:")]
    [InlineData(true, "", false, null)]
    public void A_chest_shows_what_it_holds_only_to_those_who_may_know(
        bool isOpen, string sniffer, bool isOwn, string? heading)
    {
        var chest = game.GiveItem("Farm Chest");
        (chest.isUnlocked, chest.snifferUID) = (isOpen, sniffer);
        PlayerData.instance.AddItemToContainer(chest.uniqueItemInstanceId, game.MakeItem("Strong Tea"), 2);

        Inspector.Show(chest, isOwn);
        var lines = game.Text("Inspector").Split('\n');
        Assert.Equal(heading, lines.SingleOrDefault(line => line.EndsWith("Contents:")));
        Assert.Equal(heading is not null, lines.Any(line => line.StartsWith("Strong Tea") && line.EndsWith("x2")));
        // The part about opening belongs to a locked chest only, whoever looks at it.
        Assert.Equal(!isOpen, lines.Contains(QuickView.OPENING_HEADER_TEXT));
    }

    [Fact]
    public void A_bottled_effect_tells_its_whole_time_and_a_running_one_what_is_left()
    {
        var tea = game.GiveItem("Strong Tea");
        var running = game.Effect("Strong Tea").ApplyTo(PlayerData.instance.crafters[0])!;
        game.RunFor(60);

        Inspector.Show(tea);
        game.Click("CardRow Strong Tea");
        Assert.Contains("Duration:\n15m", game.Text("Inspector"));
        Inspector.Show(running);
        // One minute of the 15 has run. Either 14m or 13m59s will do, as the frames may add up to
        // slightly more than 60 seconds.
        Assert.Matches("Duration:\n1(4m|3m59s)", game.Text("Inspector"));
    }

    [Fact]
    public void What_a_flask_does_lasts_as_long_as_on_whoever_it_hits()
    {
        Open("Marsh Lamp");
        Assert.False(game.Shows("Permanent"));
        game.Click("CardRow Burning");
        // The length is read on the card of the linked effect, not on that of the flask.
        Assert.Contains("Duration:\n3 Rounds", game.Text("Inspector"));
    }

    [Fact]
    public void An_announcement_comes_up_over_an_open_card_and_is_closed_first()
    {
        Open("Cinder Axe");
        SystemAnnouncement.RequestMakeAnnouncement!("Hear ye", "News");
        game.RunFor(.5f);
        game.ClickText("Hear ye");
        game.PressKey(Key.Escape);
        // One Escape closes the announcement alone; the card below must survive the same key
        // press.
        Assert.Equal((false, true), (SystemAnnouncement.isShowing, QuickView.isShowing));
    }

    [Fact]
    public void A_double_click_does_not_shut_the_card_that_it_opened_but_a_later_tap_beside_it_does()
    {
        var luck = GameAttributeDefinition.GetDefinition("Luck")!;
        // A node that opens the card when clicked, so the first tap opens it and the second falls
        // on the same spot.
        game.Find("Windows").Add(new Node { OnClick = () => Inspector.Show(luck) });
        var beside = new Vector2(720, 1800);
        game.ClickAt(beside);
        game.RunFor(.1f);
        game.ClickAt(beside);
        Assert.True(QuickView.isShowing);

        // The second tap came .1 seconds after the first and was ignored; by now enough time has
        // passed for a tap there to count.
        game.RunFor(.5f);
        game.ClickAt(beside);
        Assert.False(QuickView.isShowing);
    }

    [Fact]
    public void The_way_back_stays_under_the_finger_whatever_the_cards_hold()
    {
        Open("Cinder Axe");
        Open("Feast for Everyone");
        Inspector.Show(GameAttributeDefinition.GetDefinition("Luck")!);
        game.RunFor(.5f);
        // Measured once, on the shortest way of testing it: both clicks go to this point, while
        // the card below changes from Luck to the feast. If the arrow moved with the height of a
        // card, the second click would miss and the depth would not reach 1.
        var arrow = game.Find(BACK).WorldCentre;

        game.ClickAt(arrow);
        game.ClickAt(arrow);
        Assert.Equal((1, "Cinder Axe"), (QuickView.depth, Title));
    }

    [Fact]
    public void A_class_named_on_a_card_can_be_looked_up()
    {
        Open("Reformed Broom");
        var line = Inspector.Branch().OfType<Label>().Single(label => label.Text.StartsWith(QuickView.RESTRICTED_TO));
        // The line holds fixed words besides the class, so the tap must fall on the name itself,
        // which lies left of the centre. Other wording or another layout may need another offset.
        game.ClickAt(line.WorldCentre - new Vector2(120, 0));
        Assert.Equal("Kettlewitch", Title);
    }

    /// <summary>
    /// The recipe asks for 5. With 5 and 1 a single pile is enough; with 4 and 2 the total is 6 but
    /// no pile reaches 5, so the piles are mentioned; with 2 and 2 the total itself falls short and
    /// only it is told.
    /// </summary>
    [Theory]
    [InlineData(5, 1, "You have 6 ")]
    [InlineData(4, 2, "You have 6, but in 2 piles ")]
    [InlineData(2, 2, "You have 4 ")]
    public void A_recipe_says_when_enough_lies_in_too_many_piles(int pile, int otherPile, string told)
    {
        game.GiveItem("Barn Wool", pile, 10);
        game.GiveItem("Barn Wool", otherPile, 60);
        Open("Wool Mittens");
        Assert.Contains(told, game.Text("CardRow Barn Wool x5"));
    }

    /// <summary>
    /// Puts a new piece on top of the stack and runs the game briefly, so that the card has had
    /// time to come up before it is clicked.
    /// </summary>
    private void Open(string item)
    {
        Inspector.Show(game.MakeItem(item));
        game.RunFor(.3f);
    }
}
