namespace Brindlemark.Game.Save;

public static partial class Persistence
{
    /// <summary>The entry that <see cref="GetLocalMetadataForUID"/> looked at last.</summary>
    public static LocalSavedGameMetadata? localMetadataForUID;

    private static List<LocalSavedGameMetadata>? _localGameMetadata;

    /// <summary>The live game first, then the other slots in order.</summary>
    public static List<LocalSavedGameMetadata> gameMetadata
    {
        get
        {
            if (_localGameMetadata is null)
                RefreshLocalGameMetaData();
            return _localGameMetadata!;
        }
    }

    public static void RefreshLocalGameMetaData()
    {
        _localGameMetadata = PlayerData.instance is { } live ? [new LocalSavedGameMetadata(live, 0)] : [];
        foreach (var slot in Slots)
            AddOrUpdateMetaData(GetLocalMetadataForSaveSlot(slot), true);
    }

    public static void AddOrUpdateMetaData(LocalSavedGameMetadata entry, bool allowAdd)
    {
        _localGameMetadata ??= [];
        var index = _localGameMetadata.FindIndex(listed => listed.name == entry.name);
        if (index >= 0)
            _localGameMetadata[index] = entry;
        else if (allowAdd)
            _localGameMetadata.Add(entry);
    }

    /// <summary>
    /// A damaged game that its backup can bring back is listed, so that nobody takes its slot for empty.
    /// </summary>
    public static LocalSavedGameMetadata GetLocalMetadataForSaveSlot(int slot)
    {
        var file = new SlotFile(GetFilePathForSlot(slot));
        var header = saveFileExists(slot) ? file.ReadHeader() : null;
        if (file.IsLocked)
            Shield(slot);
        if (header is null)
            return new LocalSavedGameMetadata { isLocalSave = true, localSlot = slot, name = $"LocalSave{slot}" };
        var entry = header.localMetadata;
        (entry.localSlot, entry.uid) = (slot, header.uid);
        return entry;
    }

    public static LocalSavedGameMetadata? GetLocalMetadataForUID(string uid) => Slots.Reverse()
        .Select(slot => localMetadataForUID = GetLocalMetadataForSaveSlot(slot))
        .FirstOrDefault(entry => entry.Filename == uid);

    public static int GetLocalSlot(PlayerData game) => GetLocalSlot(game.uid);

    /// <summary>-1 when no slot holds that game.</summary>
    public static int GetLocalSlot(string searchUID)
    {
        var found = FindSlot(searchUID);
        if (found == -1)
            Log.Error($"Persistence(GetLocalSlot): Cannot find local slot for '{searchUID}'");
        return found;
    }

    /// <summary>Reads a listed game to look at it; it is not made playable. Null when it cannot be read.</summary>
    public static PlayerData? GetPlayerDataByName(string gameName)
    {
        if (gameMetadata.Find(entry => entry.Filename == gameName) is not { isEmpty: false, localSlot: > 0 } listed)
            return null;
        var (loadedBackup, loadedNewGame) = (false, false);
        var game = LoadFromSaveSlot(listed.localSlot, false, ref loadedBackup, ref loadedNewGame);
        return loadedNewGame ? null : game;
    }

    /// <summary>Frees the slot; its backup stays until another game is saved there.</summary>
    public static void DeleteLocalGame(int slot)
    {
        WaitForPendingWrites();
        try
        {
            new SlotFile(GetFilePathForSlot(slot)).Delete();
            lastWritten = default;
            LockedSlots.Remove(slot);
        }
        catch (IOException failure)
        {
            Log.Error($"Error deleting file #{slot} - '{failure.Message}'");
        }
        RefreshLocalGameMetaData();
    }

    private static int FindSlot(string uid) =>
        Slots.FirstOrDefault(slot => GetLocalMetadataForSaveSlot(slot) is { isEmpty: false } entry
            && entry.Filename == uid, -1);
}
