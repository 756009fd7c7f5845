/*
 * Plays the journal in a headless game and checks its counts and pages against what each test has
 * put into the player's record. A test starts its own game, changes PlayerData or the templates
 * through TestGame, then opens the journal by menuJournal and reads texts and rows by their
 * control names. The set-up comes before the journal is opened, except where a test means to show
 * that a page follows a later change. JournalStatistics is also asked directly for numbers that
 * are not read from the screen.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Journal;

namespace Brindlemark.Game.Tests;

public class JournalTests
{
    private static PlayerData Player => PlayerData.instance;

    [Fact]
    public void Progress_counts_the_best_of_each_profession_and_all_missions_ever_taken()
    {
        using var game = TestGame.Start();
        // Two of nine professions are hired. The levels add up to 60 + 7 = 67, and the ceiling of
        // 540 is nine professions at 60 each.
        game.Employ("Alchemist", "Second", 60);
        game.Employ("Tailor", "Third", 7);
        (Player.missionsCompleted, Player.missionsAbandoned) = (3, 1);
        // Missions ever taken are those completed, abandoned and under way together: 3 + 1 + 2 =
        // 6, of which 3 are completed.
        Player.activeMissions.AddRange([new(), new()]);
        game.Explore("Tana Meadow", "Hen Lane", "Flour Stairs");
        game.Click("menuJournal");

        Assert.EndsWith("3/6", game.Text("Progress Completed"));
        Assert.EndsWith("2/9", game.Text("Progress Classes Hired"));
        Assert.EndsWith("67/540", game.Text("Progress Levels"));
        Assert.EndsWith("1/4", game.Text("Progress Regions Unlocked"));
        Assert.EndsWith("0/5", game.Text("Progress Dungeons Delved"));
        Assert.Equal(2, new JournalStatistics(Player).Locations.stat2Achieved);

        game.PressKey(Key.Escape);
        Assert.False(game.IsShown("JournalPage"));
    }

    [Fact]
    public void Making_all_that_can_be_made_completes_the_count_although_nobody_makes_a_chest()
    {
        using var game = TestGame.Start();
        // Containers are left out here, yet the share must still reach exactly 1, so the total
        // that the journal divides by has to leave them out as well.
        foreach (var kind in ItemDatabase.instance.itemTemplates.Where(kind => !kind.isContainer))
            Player.GetItemTemplateHistoryByUID(kind.uid).RecordCrafted(1, 1);

        Assert.Equal(1, new JournalStatistics(Player).Items.stat2Percentage);
    }

    [Theory]
    [InlineData("tabBestiary")]
    [InlineData("tabItemiary")]
    public void Once_round_the_alphabet_shows_every_entry_once_and_no_page_is_blank_without_a_word(string tab)
    {
        using var game = TestGame.Start();
        game.KnowEverything();
        game.Click("menuJournal");
        game.Click(tab);
        var entries = 0;
        // Going back from A wraps round to Z, so 26 presses visit each letter once and end on A
        // again. The sum then equals the number of templates only if no entry is missing or stands
        // under two letters.
        for (var page = 0; page < 26; page++)
        {
            var count = game.Find("JournalPage").Children.Count(row => row is JournalLineItem { IsActive: true });
            // The notice for an empty page must show exactly when no line is active, so a blank
            // page without it fails, and so does the notice above a filled page.
            Assert.Equal(count == 0, game.IsShown("JournalEmpty"));
            entries += count;
            game.Click("JournalPrevious");
        }
        Assert.Equal("A", game.Text("JournalLetter"));
        Assert.Equal(
            tab == "tabBestiary" ? MOBDatabase.instance.mobTemplates.Count : ItemDatabase.instance.itemTemplates.Count,
            entries);
    }

    [Fact]
    public void A_flick_turns_the_page_and_a_secret_monster_is_listed_only_after_its_first_defeat()
    {
        using var game = TestGame.Start();
        var secret = MOBDatabase.instance.mobTemplates.First(monster => monster.sortName[0] == 'B');
        secret.onlyDisplayInJournalAfterEncountered = true;
        game.Click("menuJournal");
        game.Click("tabBestiary");
        // The finger moves leftwards, from x 1350 to 90, which turns forward from A to B.
        game.Drag(new Vector2(1350, 1300), new Vector2(90, 1300));
        Assert.Equal("B", game.Text("JournalLetter"));
        Assert.False(game.IsShown($"Entry {secret.MOBName}"));

        Player.RecordMOBTemplateKill(secret.uid, 1);
        // The kill was recorded while page B was open. Leaving the page and coming back has it
        // filled anew, now with the monster on it.
        game.Click("JournalNext");
        game.Click("JournalPrevious");
        game.Click($"Entry {secret.MOBName}");
        Assert.Equal(secret.MOBName, game.Text("CardTitle"));
    }

    [Fact]
    public void One_section_unfolds_at_a_time()
    {
        using var game = TestGame.Start();
        game.GrowShop(5);
        // One mission for each section, so that the pair from Listed tells which of the two is
        // unfolded: (true, false) is the accepted one, (false, true) the offered one.
        var (accepted, offer) = (game.AcceptMission("A Good Till"), game.OfferMission("Go and Look"));
        game.Click("menuJournal");
        game.Click("tabQuests");
        Assert.Equal((true, false), Listed());
        game.Click("Fold Available Missions");
        Assert.Equal((false, true), Listed());
        // A second press on the open section folds it and does not bring the other one back, so
        // both end up closed.
        game.Click("Fold Available Missions");
        Assert.Equal((false, false), Listed());

        (bool, bool) Listed() =>
            (game.IsShown($"Entry {accepted.missionName}"), game.IsShown($"Entry {offer.missionName}"));
    }

    [Theory]
    [InlineData("Hen Lane", true, "tabAtlas")]
    [InlineData("Apple Tart", true, "tabItemiary")]
    [InlineData("Wenna Stook", true, "tabPeople", "Fold Encountered")]
    [InlineData("Tibbet Marl", false, "tabPeople", "Fold Rumored")]
    public void An_entry_leads_to_its_card_unless_it_is_only_a_rumour(string title, bool hasCard, params string[] way)
    {
        using var game = TestGame.Start();
        // A visit time other than zero puts Wenna Stook among the encountered. Tibbet Marl is left
        // without one and so stays a rumour.
        game.MeetCustomer("Wenna Stook").lastVisitTime = 1;
        game.MeetCustomer("Tibbet Marl");
        game.Click("menuJournal");
        Array.ForEach(way, game.Click);
        game.Click($"Entry {title}");
        // Whether a card is showing is asked first, so the title is read only when there is a card
        // to read it from.
        Assert.Equal(hasCard, QuickView.isShowing && game.Text("CardTitle").StartsWith(title));
    }
}
