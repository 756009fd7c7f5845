namespace Brindlemark.Game.Services;

public sealed partial class GooglePlayGamesManager
{
    /// <summary>The play time that must lie between two uploads, unless the player is leaving.</summary>
    public const int SECONDS_BETWEEN_SAVES = 60;

    /// <summary>Follows every local save.</summary>
    public void HandleSaveEvent(string json, PlayerData game, bool isQuitting, int saveSlot)
    {
        if (ClaimUpload(game, isQuitting))
            GenericCloudSaveSystem.instance?.Upload(game, json);
    }

    /// <summary>Marks a game as kept in the cloud and uploads it, if that is due.</summary>
    public void SaveToCloud(PlayerData game, bool isQuitting)
    {
        game.isCloudSave = true;
        if (ClaimUpload(game, isQuitting) && GenericCloudSaveSystem.instance is { } cloud)
            Persistence.ToJSONInBackground(game, cloud.Upload);
    }

    /// <summary>Whether an upload is due; if so, the interval begins anew.</summary>
    private bool ClaimUpload(PlayerData game, bool isQuitting)
    {
        if (!game.isCloudSave || GameManager.bPlayerDataVersionConflict)
            return false;
        var secondsSince = game.secondsPlayed - game.lastCloudSaveSeconds;
        if (isQuitting || secondsSince > SECONDS_BETWEEN_SAVES)
        {
            game.lastCloudSaveSeconds = game.secondsPlayed;
            return true;
        }
        if (isDebugging)
            Log.Info("GooglePlayGamesManager(HandleSaveEvent): Not saving to cloud. "
                + $"Previous save {secondsSince} seconds ago, within {SECONDS_BETWEEN_SAVES} limit");
        return false;
    }
}
