/*
 * Plays the codex, the card window that shows the glossary by letter, the lessons, and the cards
 * of places, monsters and saved games. Tests open it from the menu or call the inspector's Show
 * methods, then compare the card's texts and Rows with what is expected. Cards lie on a stack
 * whose height is QuickView.depth: following a row adds one, and the Escape key takes one off.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public sealed class CodexTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static QuickView Inspector => QuickView.instance;

    /// <summary>
    /// Keeps only the first line of each row, its title, and is built again at every read, so it
    /// follows whatever card is open.
    /// </summary>
    private List<string> Rows =>
        [.. Inspector.Branch().OfType<QuickViewLineItem>().Select(row => game.Text(row).Split('\n')[0])];

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_letters_go_round_list_no_alias_and_are_one_step_on_the_way_back()
    {
        Open();
        // The codex opens at A, so one step back wraps round to Z.
        game.Click("PreviousLetter");
        Assert.Equal("No Entries Found for 'Z'", game.Text("CardText"));
        // Here both presses of the double click count: from Z to A and on to B.
        game.DoubleClick("NextLetter");
        Assert.Contains("Belts", Rows);
        Assert.DoesNotContain("Badly Poisoned", Rows);
        Assert.False(game.IsShown("tabTutorialIndex"));

        game.Click("CardRow Belts");
        Assert.False(game.IsShown("LetterStrip"));
        game.PressKey(Key.Escape);
        // Depth 1 shows that moving between letters replaces the page instead of stacking it. One
        // press of the key therefore leads from the card to the list at B.
        Assert.Equal(("B", 1), (game.Text("Letter"), QuickView.depth));
    }

    [Fact]
    public void Whoever_comes_back_finds_the_list_where_it_was_left_and_a_new_letter_at_its_top()
    {
        Inspector.ShowGlossary("C");
        game.RunFor(.5f);
        var page = (ScrollView)game.Find("CardScroll");
        page.Offset = 700;
        game.RunFrame();

        Inspector.ShowGlossaryEntry("Luck");
        game.RunFrame();
        Assert.Equal(0, page.Offset);
        game.PressKey(Key.Escape);
        // The kept position is checked after a frame has run, whereas a new letter puts the page
        // at its top at once.
        game.RunFrame();
        Assert.Equal(700, page.Offset);
        Inspector.NextGlossaryLetter();
        Assert.Equal(0, page.Offset);
    }

    /// <summary>
    /// The strip is divided into 26 equal parts: .49 times 26 is 12.74, part 12 counting from 0,
    /// which is M, and .52 gives 13.52, which is N. Beyond either end the nearest letter holds.
    /// </summary>
    [Theory]
    [InlineData(.49f, "M")]
    [InlineData(.52f, "N")]
    [InlineData(-.05f, "A")]
    [InlineData(1.05f, "Z")]
    public void Sliding_along_the_letters_shows_each_and_opens_the_last(float share, string letter)
    {
        Inspector.ShowGlossary("C");
        game.RunFor(.5f);
        var strip = (GlossaryLetterSlideSelector)game.Find("LetterStrip");
        var end = strip.LocalToWorld(new(strip.Padding.Left + strip.usableWidth * share, 50));

        game.Stage.Pointer.Press(strip.LocalToWorld(new(300, 50)));
        game.Stage.Pointer.Move(end);
        game.RunFor(1.1f);
        // While the pointer is down only the letter shown changes. The current letter is still C,
        // and the list is opened by the release.
        Assert.Equal((letter, "C"), (game.Text("Letter"), Inspector.currentGlossaryLetter));
        Assert.Equal(strip.highlightColor, strip.displayColor);

        game.Stage.Pointer.Release(end);
        game.RunFrame();
        Assert.Contains($"'{letter}'", game.Text("CardText"));
    }

    [Theory]
    [InlineData("doorward", "Hero Class")]
    [InlineData("Patch Up", "Hero Action")]
    [InlineData(QuickView.GLOSSARY_INDEX, "A collection of useful information")]
    [InlineData(QuickView.TUTORIAL_INDEX, QuickView.TUTORIAL_INDEX)]
    [InlineData("Lessons and Stories", QuickView.TUTORIAL_INDEX)]
    public void A_name_leads_to_the_card_of_what_it_stands_for(string name, string type)
    {
        // Marks the glossary's own entry, if there is one. Should that plain card be shown instead
        // of the class, action or index the name stands for, its type would read as this text.
        Glossary.GetGlossaryEntry(name)?.subtitle = "The entry's own card";
        Inspector.ShowGlossaryEntry(name);
        Assert.Equal(type, game.Text("CardType"));
    }

    [Fact]
    public void A_developer_finds_the_lessons_behind_a_tab_and_can_have_one_again()
    {
        game.MeetLesson("Wages");
        game.FollowLesson();
        // Set before opening, since the tab for lessons is hidden from ordinary players.
        Inspector.isDeveloperMode = true;
        Open();

        game.Click("tabTutorialIndex");
        game.Click("CardRow Wages");
        Assert.Equal("Status: Completed", game.Text("CardQuality"));
        game.ClickText("Reset");
        // Resetting redraws the same card: the depth stays at 2, so one press of the key leads
        // back to the list.
        Assert.Equal(("Status: Not Started", 2), (game.Text("CardQuality"), QuickView.depth));

        game.PressKey(Key.Escape);
        Assert.Equal(["Wages"], Rows);
        game.PressKey(Key.Escape);
        // With the codex closed, the reset lesson must be picked up again as if it had never been
        // played.
        GameManager.instance.RequestCheckTutorial();
        Assert.Equal("Wages", LessonSetUp.Playing?.name);
    }

    [Fact]
    public void The_codex_lists_a_story_once_it_has_begun()
    {
        var story = game.Lesson("Paid in Full");
        // Limits the game to these two, so the rows can be compared as a complete list.
        LessonSetUp.TeachOnly(game.Lesson("The Kettle"), story);
        Inspector.ShowTutorialList();
        Assert.Equal(["The Kettle"], Rows);

        // The list is asked for again after the change because its rows are made when it is shown.
        story.State.isStarted = true;
        Inspector.ShowTutorialList();
        Assert.Equal(["The Kettle", "Paid in Full"], Rows);
    }

    [Fact]
    public void A_place_names_only_the_finds_that_came_home_and_each_find_leads_back_to_it()
    {
        var meadow = game.Location("Tana Meadow");
        Inspector.Show(meadow);
        // Taken from the card itself, so the test holds however many finds the place has.
        var kinds = Rows.Count;
        Assert.Equal(["Undiscovered item"], Rows.Distinct());

        PlayerData.instance.GetItemTemplateHistoryByUID(game.Kind("Tana Leaves").uid).RecordFound(1, 1, meadow.uid);
        Inspector.Show(meadow);
        game.RunFor(.5f);
        // The known find comes first, and the others remain unnamed, one fewer than before.
        Assert.Equal(["Tana Leaves", .. Enumerable.Repeat("Undiscovered item", kinds - 1)], Rows);

        game.Click("CardRow Tana Leaves");
        game.Click("CardRow Tana Meadow");
        // Three cards deep: the place, the find, and the place again. Showing the place a second
        // time above has added none.
        Assert.Equal(("Tana Meadow", 3), (game.Text("CardTitle"), QuickView.depth));
    }

    [Fact]
    public void A_monster_tells_each_action_its_own_share()
    {
        var monster = MOBDatabase.instance.mobTemplates.First(kind => kind.mobActionTemplates.Count == 3);
        // The stored chances are running sums, so 50, 80 and 100 stand for shares of 50, 30 and
        // 20, each being the difference from the one before.
        foreach (var (entry, sum) in monster.mobActionTemplates.Zip([50, 80, 100]))
            entry.chance = sum;

        Inspector.Show(monster);

        // The last five characters of a title are its share, such as (50%).
        Assert.Equal(["(50%)", "(30%)", "(20%)"], Rows.Select(row => row[^5..]));
    }

    [Fact]
    public void The_card_of_the_live_game_offers_no_load_and_invents_no_profession()
    {
        // An id that no profession has. After the restart the card must still list the crafter, as
        // Unknown, instead of failing or borrowing a name.
        game.AddCrafter("Tailor", "Stranger", 7).crafterTemplateUID = "from a later edition";
        game.Restart();
        game.OpenSavedGames();

        game.Click("GameButton");

        Assert.Equal((true, false), (game.Shows("Active Game"), game.Shows("Delete")));
        Assert.Contains("Unknown - Level:", game.Text(Inspector.Branch().OfType<QuickViewLineItem>().Last()));
    }

    private void Open()
    {
        // The half second lets the window finish opening before anything in it is pressed.
        game.Click("menuCodex");
        game.RunFor(.5f);
    }
}
