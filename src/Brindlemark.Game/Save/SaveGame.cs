namespace Brindlemark.Game.Save;

/// <summary>
/// The header of a saved game: who it is, where and when it was played, and which build wrote it. While the
/// player plays, a change here alone is no reason to save.
/// </summary>
public class SaveGame
{
    public bool isCloudSave;
    public int cloudSaveSlot = -1;
    public string uid = "";
    public string GPG_Id = "";
    public string createdDevice = "";
    public string createdDeviceId = "";
    public long lastModifiedFileTime;   // 100-nanosecond ticks since 1601, UTC
    public long startFileTime;
    public long lastCloudSaveSeconds;   // secondsPlayed at the last upload
    public string lastModified = "";
    public string startDateTime = "";
    public int lastStopEpochTime = -1;  // game clock at the last checkpoint; -1 while no time away is owed
    public long secondsElapsed;         // time away included
    public long secondsPlayed;
    public long sessionsPlayed;
    public int bundleVersionCode;
    public string latestVersion = "";
    public string saveDescription = "";

    private int _saveGameSlot = -1;

    /// <summary>The local slot that the game belongs to in this run, or -1.</summary>
    public int saveGameSlot { get => _saveGameSlot; set => _saveGameSlot = value; }

    /// <summary>Whether a text that was read is a saved game. One may lack its uid, and is then given one.</summary>
    public bool HasIdentity => !string.IsNullOrEmpty(uid) || startFileTime != 0 || bundleVersionCode != 0;

    /// <summary>A new entry of the games list for this header; the caller fills in the slot.</summary>
    public LocalSavedGameMetadata localMetadata => new()
    {
        isEmpty = false,
        isLocalSave = true,
        description = saveDescription,
        name = uid,
        version = bundleVersionCode,
        isCloudSave = isCloudSave,
        lastModifiedTimestamp = LocalSavedGameMetadata.LocalTimeOf(lastModifiedFileTime),
        playtime = LocalSavedGameMetadata.DurationOf(secondsPlayed),
    };
}
