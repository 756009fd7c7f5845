/*
 * Puts a running game into the states that show the daily reward, cloud saves, achievements and
 * leaderboards. The scene methods take a TestGame and drive it by clicks, by letting time pass and
 * by writing to static game state. Several call one another, so a fuller scene is a plainer one
 * with preparation in front of it. That order matters: streaks, cloud copies and scores are put in
 * place before the window that shows them is opened.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Gallery;

/// <summary>The daily reward, the cloud's rows and windows, achievements and leaderboards.</summary>
public static class ServicesScenes
{
    [Scene("services-daily")]
    [Scene("services-daily-wide", Width = 1920, Height = 1080)]
    public static void FirstDay(TestGame game) => StartWithStreak(game, 0);

    [Scene("services-daily-streak")]
    public static void Streak(TestGame game) => StartWithStreak(game, 6);

    [Scene("services-daily-small", Width = 360, Height = 640)]
    public static void LongestStreak(TestGame game) => StartWithStreak(game, 1234);

    [Scene("services-daily-collected")]
    public static void Collected(TestGame game)
    {
        // The streak scene restarts the game, so it has to come first; the reward collected is the
        // one that follows six days in a row.
        Streak(game);
        game.Click("CollectDailyReward");
    }

    [Scene("services-games")]
    [Scene("services-games-small", Width = 360, Height = 640)]
    public static void KeptInCloud(TestGame game)
    {
        game.OpenSavedGames();
        game.Click("Login");
        game.Click("CloudToggle");
        game.Click("GameButton");
    }

    [Scene("services-games-toggled")]
    public static void Toggled(TestGame game)
    {
        game.OpenSavedGames();
        game.Click("Login");
        game.Click("CloudToggle");
        // The click gets a fifth of a second to be handled with the flag as the game left it; only
        // then is the working state forced on.
        game.RunFor(.2f);
        GenericCloudSaveSystem.isWorking = true;
    }

    [Scene("services-picker-empty")]
    public static void Picker(TestGame game)
    {
        game.SignIn();
        game.OpenSavedGames();
        game.Click("CloudGames");
    }

    [Scene("services-picker")]
    [Scene("services-picker-small", Width = 360, Height = 640)]
    [Scene("services-picker-wide", Width = 1920, Height = 1080)]
    public static void FullPicker(TestGame game)
    {
        Device.Current = new() { Name = "the-long-name-of-a-kitchen-laptop" };
        game.PutInCloud(copy => copy.uid = "oldest");
        // One second of game time sets the copy called oldest apart from the three that follow.
        game.RunFor(1);
        game.PutInCloud(_ => { });
        // Big values try the width of the row: 4,421,337 seconds is about 1,228 hours, or 51 days.
        game.PutInCloud(copy => (copy.uid, copy.gold, copy.secondsPlayed) = ("rich", 1_912_480_300, 4_421_337));
        game.PutInCloud(copy => (copy.uid, copy.bundleVersionCode) = ("newer", 999));
        Picker(game);
    }

    [Scene("services-notice")]
    public static void Notice(TestGame game)
    {
        CloudGameSynchronizeNotifier.instance!.showOverlayWhenSyncing = true;
        CloudGameSynchronizeNotifier.RequestDisplayLoadGameNotifier!(1);
    }

    [Scene("services-achievement-toast")]
    public static void Earn(TestGame game)
    {
        // Positions count from 0, so these are the first, second and eleventh achievements.
        foreach (var achievement in AchievementManager.instance!.achievements.Where((_, i) => i is 0 or 1 or 10))
            achievement.RecordOnPlatform();
    }

    [Scene("services-achievements")]
    [Scene("services-achievements-small", Width = 360, Height = 640)]
    [Scene("services-achievements-wide", Width = 1920, Height = 1080)]
    public static void Achievements(TestGame game)
    {
        Earn(game);
        // The toasts get seven seconds to leave before the window opens.
        game.RunFor(7);
        NoAchievements(game);
    }

    [Scene("services-achievements-empty")]
    public static void NoAchievements(TestGame game)
    {
        game.OpenSavedGames();
        game.Click("Achievements");
    }

    [Scene("services-leaderboards")]
    public static void Leaderboards(TestGame game)
    {
        game.PlayAtLength(2, 20, 200);
        PlayerData.instance.gold = 1_912_480_300;
        game.Minimise(1);
        NoScores(game);
    }

    [Scene("services-leaderboards-empty")]
    public static void NoScores(TestGame game)
    {
        game.OpenSavedGames();
        game.Click("Leaderboards");
    }

    private static void StartWithStreak(TestGame game, int days)
    {
        // The count has to be stored before the restart, which is given 86,400 seconds, one day,
        // so that the game comes up with the next reward due.
        SecurePreferences.SetInt(LoyaltyBonus.PREFERENCE_DAYS_IN_A_ROW, days);
        game.MeetsDailyReward = true;
        game.Restart(TimeSpan.FromDays(1).TotalSeconds);
    }
}
