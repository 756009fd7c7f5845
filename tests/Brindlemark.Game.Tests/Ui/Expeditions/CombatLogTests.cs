/*
 * Tests how a combat log becomes pages on screen. Two tests feed made-up lines to RoundLogIndex
 * and CombatLogViewer; the other two play a trip in a TestGame, open its result through
 * ShowResults and page with NextRound and PreviousRound. Their expected values come from the
 * trip's combatSession, which holds the log and the combatants.
 */
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Tests;

public class CombatLogTests
{
    private const string PREPARATION = CombatSession.COMBATLOG_PREPARATION_TEXT;
    private const string COMBATANTS = CombatSession.COMBATLOG_UNIT_SUMMARY_TEXT;
    private const string ROUND = CombatSession.ROUND_HEADING;

    /// <summary>
    /// The number after @ is the index of the line where a page starts, counted from 0. A
    /// preparation heading directly before the combatants gets no page, while one with a potion
    /// below it does. One line with two markers starts two pages at the same index, and text that
    /// merely resembles a heading starts none.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("Combat Statistics@1", "unseen", CombatSession.COMBATLOG_NO_ENEMIES_DETECTED, "loot")]
    [InlineData("The Combatants@1, Round 1/3@2, Round 2/3@4", PREPARATION, COMBATANTS, ROUND, "blow", ROUND)]
    [InlineData("Preparation@0, Ambush!@2", PREPARATION, "potion", CombatSession.COMBATLOG_AMBUSHByMOBsText)]
    [InlineData("Round 1/3@0, Combat Statistics@0", ROUND + CombatSession.COMBATLOG_STATISTICS)]
    [InlineData("Round 1/3@0", ROUND, "Combat Round #9 strikes", "Combat Statistics: dodges")]
    public void A_log_is_cut_at_its_markers(string pages, params string[] log)
    {
        // The first and last page are cut off, so PagesOf must return at least two even for an
        // empty log, or the range would throw.
        var between = RoundLogIndex.PagesOf(log)[1..^1];

        Assert.Equal(pages, string.Join(", ", between.Select(page => $"{page.Title(3)}@{page.logEntry}")));
    }

    /// <summary>
    /// 300 + 211 characters join into one block of 513, two more than the text. With 212 that sum
    /// would be 514, and the lines stay apart at their own lengths.
    /// </summary>
    [Theory]
    [InlineData(211, 513)]
    [InlineData(212, 300, 212)]
    public void Lines_share_a_block_while_they_stay_below_its_length(int second, params int[] blocks) =>
        Assert.Equal(blocks, CombatLogViewer.Pack([new('a', 300), new('b', second)]).Select(block => block.Length));

    [Fact]
    public void A_fight_is_read_to_its_end_with_every_line_and_the_names_as_they_were_typed()
    {
        const string NAME = "<b>{0} Tobin</color>";
        using var game = TestGame.Start();
        HeroData[] party = [game.Enlist(level: 5), game.Enlist(name: NAME, level: 5), game.Enlist(name: "Osk")];
        var trip = game.LetComeHome(game.Send("Bramble Toll", party));
        var fight = trip.combatSession!;
        using var watch = new PaintWatch(game);

        // Opened for the second hero, whose name then stands first.
        ShowResults(game, trip, party[1]);
        Assert.Equal([NAME, "Maribel Rook", "Osk"], game.FindAll("CombatLog/HeroName").Select(game.Text));
        Assert.False(game.IsShown("PreviousRound"));
        var (titles, story) = (new List<string>(), "");
        // Text is read after the click, so the page that was open at the start is not in the
        // story.
        while (game.IsShown("NextRound"))
        {
            game.Click("NextRound");
            titles.Add(game.Text("CombatLogTitle"));
            story += game.Text("CombatLog");
        }

        Assert.Contains($"Round {fight.roundCounter}/{fight.roundCounter}", titles);
        Assert.Equal("Combat Statistics", titles[^1]);
        Assert.Contains(NAME, story);
        Assert.All(fight.combatLog.SkipWhile(line => !line.Contains(COMBATANTS)),
            line => Assert.Contains(Markup.Strip(line).Replace(" ", ""), story.Replace(" ", "")));
        Assert.Empty(watch.Faults);
    }

    [Fact]
    public void A_summary_shows_what_was_used_and_claims_its_heros_level_also_after_paging()
    {
        using var game = TestGame.Start();
        HeroData[] party = [game.Enlist(), game.Enlist(name: "Osk"), game.Enlist(name: "Ann")];
        var trip = game.LetComeHome(game.Send("Tana Meadow", party));
        trip.combatSession!.GetCombatantById(party[1].uniqueUnitId)!.usedItems.Add(new("", "Strong Tea", 2));
        game.EarnLevels(party[1]);
        game.EarnLevels(party[0]);
        party[0].currentHealth = 1;
        ShowResults(game, trip, party[0]);
        Assert.Contains("No Items Used", game.Text("HeroSummary0"));
        Assert.Equal("x2", game.Text("HeroSummary1/UsedItems"));

        game.Click("NextRound");
        game.Click("PreviousRound");
        // Ann has earned no level, so her summary must not open the level page; a click on Osk's
        // name claims his.
        game.Click("HeroSummary2");
        Assert.False(HeroLevelupDetails.isShowing);
        game.Click("HeroSummary1/HeroName");

        Assert.Equal((2, "Levelled"), (party[1].level, game.Text("HeroSummary1/Health")));
        Assert.Equal(party[0].expeditionHPDiffString.Trim(), game.Text("HeroSummary0/Health").Trim());
        Assert.InRange(((Bar)game.Find("HeroSummary0/Health")).Share, 0, .5f);
    }

    private static void ShowResults(TestGame game, ExpeditionData trip, HeroData hero)
    {
        ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow!(hero, trip);
        game.RunFor(1);
    }
}
