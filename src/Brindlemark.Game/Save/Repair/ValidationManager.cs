namespace Brindlemark.Game.Save;

/// <summary>Stands between a loaded game and play: the version gate, then the repair.</summary>
public static class ValidationManager
{
    // Games from before play time was counted have only the elapsed time.
    private const int UNCOUNTED_PLAY_SECONDS = 60;

    /// <summary>Logs the steps of the repair.</summary>
    public static bool showDebug;

    /// <summary>What the player should know about the game that was examined last.</summary>
    public static List<string> playerDataValidationErors = [];

    /// <summary>The game that was examined last comes from a newer build, so nothing may be saved.</summary>
    public static bool needsToUpgrade;

    /// <summary>
    /// Upgrades an older game and shields the file of a newer one. True when there is something to tell.
    /// </summary>
    public static bool ValidatePlayerDataVersion(PlayerData game, bool autoUpgrade)
    {
        var manager = GameManager.instance;
        playerDataValidationErors = [];
        needsToUpgrade = game.bundleVersionCode > manager.bundleVersionCode;
        if (game is { secondsPlayed: 0, secondsElapsed: > UNCOUNTED_PLAY_SECONDS })
            game.secondsPlayed = game.secondsElapsed;
        if (needsToUpgrade)
        {
            game.uid = game.deriveUID;
            playerDataValidationErors.Add(PlayerDataVersionWarning(game));
        }
        else if (autoUpgrade && game.bundleVersionCode < manager.bundleVersionCode)
        {
            UpgradeHandler.HandleUpgrades(game, manager.latestVersion, manager.bundleVersionCode);
        }
        return playerDataValidationErors.Count > 0;
    }

    public static string PlayerDataVersionWarning(PlayerData game) => PlayerDataVersionWarning(game.bundleVersionCode);

    public static string PlayerDataVersionWarning(int loadGameVersion) =>
        VersionWarning("saved", loadGameVersion, "Saving has been disabled as a precaution.");

    public static string PlayerCloudDataVersionWarning(PlayerData game) =>
        VersionWarning("cloud", game.bundleVersionCode,
            "To avoid possible data conflicts the game has not been loaded.");

    /// <summary>Brings the live game in line with the catalogues and starts its heroes, combats and crafters.</summary>
    public static void ValidateCurrentPlayerDataSetup() =>
        new GameRepair(PlayerData.instance, playerDataValidationErors).Run();

    private static string VersionWarning(string kind, int gameVersion, string consequence) =>
        "\n<b><color=red>Warning: Version conflict detected!</color></b>\n\n" +
        $"The {kind} game version is {gameVersion}.\n" +
        $"Current App version is only <color=yellow>{GameManager.instance.bundleVersionCode}</color>.\n\n" +
        $"<color=white>{consequence}</color>\n\n<color=white>Please upgrade to the latest version.</color>";
}
