namespace Brindlemark.Game.Services;

/// <summary>What the buttons of the game services do.</summary>
public static class GooglePlayWrapper
{
    /// <summary>Signs in, but never out: that is for the service's own application, and a desktop has none.</summary>
    public static void LoginToggled()
    {
        if (GooglePlayGamesManager.loggedIn)
            SoundManager.instance.DoInvalidActionBeep();
        else
            GooglePlayGamesManager.instance?.ToggleLoginStatus();
    }

    public static void ListGamesClicked()
    {
        Persistence.PreferredLoadSlot = -1;
        GooglePlayGamesManager.ShowSaves();
    }

    public static void ShowLeaderboard() => AfterReporting()?.ShowLeaderboards();

    public static void ShowAchievements() => AfterReporting()?.ShowAchievements();

    /// <summary>Hiring and selling cause no report of their own, so all is reported before a window opens.</summary>
    private static IGameServices? AfterReporting()
    {
        AchievementManager.instance?.CheckAchievementsOnShutdown();
        return GameServices.Current;
    }
}
