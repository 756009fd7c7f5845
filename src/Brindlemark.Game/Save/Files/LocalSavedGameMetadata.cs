namespace Brindlemark.Game.Save;

/// <summary>One entry of the games list. Entries order newest first, then longest played first.</summary>
public sealed class LocalSavedGameMetadata : ISavedGameMetadata, IComparable<LocalSavedGameMetadata>
{
    public bool isEmpty = true;
    public string name = ""; // the game's uid, or "LocalSave" and the number of an empty slot
    public TimeSpan playtime;
    public string description = "";
    public DateTime lastModifiedTimestamp = Clock.LocalNow; // local time
    public bool isCloudSave;
    public string uid = "";
    public int version;
    public bool isLocalSave;
    public int localSlot = -1; // 0 stands for the live game itself
    public DateTime LastCloudTimestamp;
    public bool dataFromCloud;
    public ISavedGameMetadata? cloudMetaData;

    /// <summary>The cloud switch was touched, so the row's button offers what follows from that.</summary>
    public bool isCloudSwitchTouched;

    public LocalSavedGameMetadata()
    {
    }

    public LocalSavedGameMetadata(SaveGame game, int slot)
    {
        isEmpty = false;
        name = uid = game.uid;
        playtime = DurationOf(game.secondsPlayed);
        description = game.saveDescription;
        if (game.lastModifiedFileTime != 0)
            lastModifiedTimestamp = LocalTimeOf(game.lastModifiedFileTime);
        isCloudSave = game.isCloudSave;
        version = game.bundleVersionCode;
        isLocalSave = true;
        localSlot = slot;
    }

    public long playtimeSeconds => (long)playtime.TotalSeconds;

    public bool isCurrentGame => PlayerData.instance is { } live && (Filename == live.uid || uid == live.uid);

    public string LastModifiedTimestampDisplay => $"{lastModifiedTimestamp:d} {lastModifiedTimestamp:t}";

    public bool IsOpen => false;

    public string Filename => name;

    public string Description => description;

    public string? CoverImageURL => null;

    public TimeSpan TotalTimePlayed => playtime;

    public DateTime LastModifiedTimestamp => lastModifiedTimestamp;

    /// <summary>Takes over what the cloud says about its copy of the game.</summary>
    public void TakeFromCloud(ISavedGameMetadata copy)
    {
        (cloudMetaData, isCloudSave, isEmpty) = (copy, true, false);
        (name, description, playtime) = (copy.Filename, copy.Description, copy.TotalTimePlayed);
        version = PlayerData.GetSaveDescriptionBundleVersionCode(description);
        lastModifiedTimestamp = LastCloudTimestamp = LocalTimeOf(copy.LastModifiedTimestamp.ToFileTimeUtc());
    }

    public int CompareTo(LocalSavedGameMetadata? other) => other is null
        ? -1
        : (other.lastModifiedTimestamp, other.playtimeSeconds).CompareTo((lastModifiedTimestamp, playtimeSeconds));

    public override string ToString() => $"Name:{name},Modified:{lastModifiedTimestamp},Played:{playtime}";

    // Both numbers come from a file, so they may be anything.
    internal static DateTime LocalTimeOf(long fileTime) => TimeZoneInfo.ConvertTimeFromUtc(
        DateTime.FromFileTimeUtc(Math.Clamp(fileTime, 0, DateTime.MaxValue.ToFileTimeUtc())), Clock.Source.Zone);

    internal static TimeSpan DurationOf(long seconds) => TimeSpan.FromSeconds(Math.Clamp(seconds, 0, int.MaxValue));
}
