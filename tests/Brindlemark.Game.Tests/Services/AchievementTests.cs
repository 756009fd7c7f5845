/*
 * Checks that achievements and leaderboard scores are reported once, survive a restart and appear
 * in their windows. A report comes from an event, from quitting or from opening a window, and is
 * kept in the HonoursRecord file of the game's folder. The tests therefore change the live player,
 * trigger one of these, let the game run briefly so that the screen catches up, and read the
 * screen or the file.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Tests;

public class AchievementTests
{
    private static PlayerData Live => PlayerData.instance;

    [Fact]
    public void A_rank_is_announced_once_and_listed_after_a_restart()
    {
        using var game = TestGame.Start();
        AchievementManager.CheckAchievements!(AchievementEvent.ExpeditionComplete, "");
        game.RunFor(.5f);

        Promote("Journeyman");
        game.RunFor(.5f);
        Assert.True(game.Shows("Both Ends"));

        game.Restart();
        // The same check runs again after the restart; the kept record is what stops a second
        // announcement.
        AchievementManager.CheckAchievements!(AchievementEvent.ExpeditionComplete, "");
        game.RunFor(.5f);
        Assert.False(game.Shows("Both Ends"));
        game.OpenSavedGames();
        game.Click("Achievements");
        game.RunFor(.3f);
        Assert.True(game.Shows("1 of 12 earned"));
        Assert.True(game.IsShown("Both Ends/Earned"));
    }

    [Fact]
    public void Quitting_reports_what_no_event_did_and_a_lower_score_changes_nothing()
    {
        using var game = TestGame.Start();
        // The crafter goes straight into the list, and the restart is what gets the achievement
        // and the 12,000 gold reported.
        Live.crafters.Add(new CrafterData(ContentLibrary.Current.Find<CrafterTemplate>("Tailor")!.uid, "Hem"));
        Live.gold = 12_000;
        game.Restart();
        // The second restart reports only 300, and the board must still show 12,000. A board
        // without a score shows a dash.
        Live.gold = 300;
        game.Restart();

        Assert.Equal([ContentLibrary.Current.Find<Achievement>("Two Aprons")!.guid], Record(game).Progress.Keys);
        game.OpenSavedGames();
        game.Click("Leaderboards");
        game.RunFor(.3f);
        Assert.Equal(("12,000", "–"), (game.Text("Deepest Purses/Score"), game.Text("Qimaks Settled/Score")));
    }

    [Theory]
    [InlineData("Achievements", "1 of 12 earned")]
    [InlineData("Leaderboards", "12,345")]
    public void The_windows_show_what_no_event_has_reported_yet(string button, string words)
    {
        using var game = TestGame.Start();
        game.AddCrafter("Tailor");
        Live.gold = 12_345;
        game.OpenSavedGames();

        // No restart comes before this click, so opening the window must itself bring the figures
        // up to date.
        game.Click(button);
        game.RunFor(.3f);

        Assert.Contains(words, game.Text(ServiceWindow.Open!));
    }

    [Fact]
    public void A_report_that_could_not_be_kept_is_made_again_and_a_damaged_record_is_set_aside()
    {
        var folder = new FailingFolder();
        // The record is cut off in the middle of its JSON, and has to be in the folder before the
        // game starts and reads it.
        folder.WriteSafely(HonoursRecord.FILE_NAME, """{"Progress": {"a""");
        using var game = TestGame.Start(folder);

        // With each write failing, the achievement cannot be recorded and so must not be announced
        // either. Once the folder works again, minimising the game makes the report anew.
        folder.FailAfter(0, FailingFolder.Failure.DiskFull);
        Promote("Journeyman");
        game.RunFor(.5f);
        Assert.False(game.Shows("Both Ends"));

        folder.Mend();
        game.Minimise(1);
        Assert.True(game.Shows("Both Ends"));
        Assert.True(folder.Exists(HonoursRecord.FILE_NAME + ".unreadable"));
    }

    /// <summary>
    /// An empty filter counts everything, "a" only its own: 5 + 7 = 12 kills against 5, 2 + 3 = 5
    /// items against 2, and 2 × 10 + 3 × 100 = 320 in value against 20. Of the two locations only
    /// the one with victories counts. Qualities 62 and 63 average to 62, not 63.
    /// </summary>
    [Theory]
    [InlineData(LeaderboardType.MOBsSlain, "", 12)]
    [InlineData(LeaderboardType.MOBsSlain, "a", 5)]
    [InlineData(LeaderboardType.LocationsExplored, "", 1)]
    [InlineData(LeaderboardType.ItemCountCrafted, "", 5)]
    [InlineData(LeaderboardType.ItemCountCrafted, "a", 2)]
    [InlineData(LeaderboardType.ItemValueCrafted, "", 320)]
    [InlineData(LeaderboardType.ItemValueCrafted, "a", 20)]
    [InlineData(LeaderboardType.ItemAvgQualityCrafted, "", 62)]
    public void Each_kind_of_leaderboard_counts_its_own(LeaderboardType type, string only, long score)
    {
        using var game = TestGame.Start();
        Live.RecordMOBTemplateKill("a", 5);
        Live.RecordMOBTemplateKill("b", 7);
        Live.locationsExplored = [new() { victories = 3 }, new()];
        Live.itemTemplateHistory = [new("a"), new("b")];
        Live.itemTemplateHistory[0].RecordCrafted(2, 10);
        Live.itemTemplateHistory[1].RecordCrafted(3, 100);
        Live.crafters[0].GetCrafterTemplateHistoryByUID("a").RecordNewItem(62, 2);
        Live.crafters[0].GetCrafterTemplateHistoryByUID("b").RecordNewItem(63, 3);
        // Asking for a history creates an empty one, which must not pull the average quality down.
        Live.crafters[0].GetCrafterTemplateHistoryByUID("only looked at");

        var board = new Leaderboard { leaderboardType = type, leaderboardTypeGUIDs = only == "" ? [] : [only] };

        Assert.Equal(score, board.calculateScore());
    }

    private static HonoursRecord Record(TestGame game) => HonoursRecord.ReadFrom(game.Folder);

    private static void Promote(string rank)
    {
        var (crafter, skill) = (Live.crafters[0], ContentLibrary.Current.Find<LearnableSkill>(rank)!);
        // The skill is added before OnSkillAcquired runs, so that whatever the call checks already
        // finds it on the crafter.
        crafter.skills.Add(new SkillAcquiredDetails(skill.uid, 1, 0, "", ""));
        skill.OnSkillAcquired(crafter, 0);
    }
}
