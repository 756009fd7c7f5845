/*
 * Fills one scrolling window with either the achievements or the leaderboards, using the player's
 * record that the caller hands in. Init builds the column, the pool of rows and the scroll view,
 * and must have run before either list is shown. Each list method refills the same pool, sets the
 * title and scrolls back to the top, since the position would otherwise carry over from the other
 * list.
 */
namespace Brindlemark.Game.Ui.Services;

/// <summary>Lists the achievements, or the best scores.</summary>
public sealed class HonoursWindow : ListWindow
{
    private const float HEIGHT = 1944;

    public static HonoursWindow instance = null!;

    private ScrollView scrollView = null!;
    private Pool<HonourRow> rows = null!;

    /// <summary>Tells of an achievement that was earned for the first time.</summary>
    public static void Announce(string achievementID)
    {
        // Without a manager, or with an ID it does not find, nothing is shown.
        if (AchievementManager.instance?.Find(achievementID) is { } earned)
            FloatingIconText.ShowFloatingIconText(
                earned.spriteAchievement, $"Achievement!\n<color=yellow>{earned.achievementName}</color>", true);
    }

    public override void Init()
    {
        instance = this;
        var list = new Column { Name = "Honours", Padding = (26, 14, 30, 26), Gap = 20 };
        rows = new(list, () => new HonourRow());
        BuildTree(scrollView = new ThemedScrollView { Grow = 1, Children = [list] });
    }

    public void ShowAchievements(HonoursRecord record)
    {
        var all = AchievementManager.instance!.achievements;
        // True sorts above false, so earned achievements come first; the sort is stable and keeps
        // the given order within both groups.
        rows.Show(all.OrderByDescending(IsEarned), (row, achievement) => row.Show(achievement, IsEarned(achievement)));
        Show("Achievements", $"{all.Count(IsEarned)} of {all.Count} earned", HEIGHT);
        scrollView.ScrollToTop();

        // An achievement without a record counts as progress 0, and a null ID is replaced because
        // a dictionary cannot look up null.
        bool IsEarned(Achievement achievement) =>
            record.Progress.GetValueOrDefault(achievement.PlatformID ?? "") >= Achievement.COMPLETE;
    }

    public void ShowLeaderboards(HonoursRecord record)
    {
        rows.Show(AchievementManager.instance!.leaderboards,
            (row, board) => row.Show(board, record.Scores.GetValueOrDefault(board.PlatformID ?? "")));
        Show("Leaderboards", "The best of all your shops", HEIGHT);
        scrollView.ScrollToTop();
    }
}
