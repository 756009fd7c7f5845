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

    public static void ShowLeaderboard() => GameServices.Current?.ShowLeaderboards();

    public static void ShowAchievements() => GameServices.Current?.ShowAchievements();
}
