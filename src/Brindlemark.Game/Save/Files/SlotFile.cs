namespace Brindlemark.Game.Save;

/// <summary>
/// A slot's file and its backup. Files are only ever replaced in one step, so wherever the program dies the slot holds
/// a whole game; one that cannot be read is set aside and never takes the place of the backup.
/// </summary>
internal sealed class SlotFile(string path)
{
    // Beside the interrupted-save flag: which file was being written and what it was going to hold.
    private const string SAVING_PATH_KEY = "Brindlemark_SavingPath";
    private const string SAVING_FINGERPRINT_KEY = "Brindlemark_SavingFingerprint";

    // With the file's name: the player has deleted the game in it, and no other was saved there since.
    private const string DELETED_KEY = "Brindlemark_Deleted_";

    // What this run wrote last is known to be whole, and need not be deciphered before it becomes the backup.
    private static byte[]? lastText;

    // Whole texts whose game could not be played, by their fingerprints.
    private static readonly HashSet<string> GivenUp = [];

    private readonly DataFolder folder = DataFolder.Current;

    /// <summary>A file that was asked for is there but would not open, so nothing is known of the game in it.</summary>
    public bool IsLocked { get; private set; }

    private string BackupPath => Persistence.defaultBackupPath(path);

    /// <summary>
    /// Whether the last save was cut short while it wrote this file, and before the file was in place.
    /// </summary>
    public bool WasInterrupted =>
        Persistence.hadProblemSavingData
        && Preferences.GetString(SAVING_PATH_KEY, path) == path
        && Preferences.GetString(SAVING_FINGERPRINT_KEY) != SaveText.Fingerprint(TextOf(path));

    /// <summary>The bundle code in the file's header; 0 when not even that can be read.</summary>
    public int Build => SaveText.Read<SaveGame>(TextOf(path))?.bundleVersionCode ?? 0;

    /// <summary>Frees the slot for the player. The backup stays until another game is saved there.</summary>
    /// <exception cref="IOException">The game is still there.</exception>
    public void Delete()
    {
        if (!folder.Exists(path))
            return;
        folder.Delete(path);
        Preferences.SetBool(DELETED_KEY + path, true);
    }

    /// <exception cref="IOException">The slot still holds what it held, or already the new text.</exception>
    public void Write(byte[] text, byte[]? clearCopy)
    {
        var followsDeleted = !folder.Exists(path) && Preferences.GetBool(DELETED_KEY + path);
        if (folder.Exists(path))
        {
            var previous = folder.ReadBytes(path);
            var isWhole = lastText?.SequenceEqual(previous) == true || Parse<SaveGame>(previous) is not null;
            folder.WriteSafely(isWhole ? BackupPath : UnusedNameFor(path), previous);
        }
        else if (folder.Exists(BackupPath) && !followsDeleted)
        {
            // The backup is all that is left of the game that was in this slot, and the next save would replace it.
            folder.Move(BackupPath, UnusedNameFor(BackupPath, "kept"));
        }
        Preferences.SetString(SAVING_PATH_KEY, path);
        Preferences.SetString(SAVING_FINGERPRINT_KEY, SaveText.Fingerprint(text));
        SetSavingFlag(true);
        folder.WriteSafely(path, text);
        lastText = text;
        if (followsDeleted)
            folder.WriteSafely(BackupPath, text);
        if (clearCopy is not null)
            folder.WriteSafely(path.Replace(".json", "_clear.json"), clearCopy);
        Preferences.DeleteKey(DELETED_KEY + path);
        SetSavingFlag(false);
    }

    /// <summary>The file's game, or else the backup's; null when neither is whole.</summary>
    public T? Read<T>(bool triesBackupFirst, out bool isBackup) where T : SaveGame, new()
    {
        isBackup = triesBackupFirst;
        if (Parse<T>(TextOf(isBackup ? BackupPath : path)) is { } game)
            return game;
        isBackup = !isBackup;
        return Parse<T>(TextOf(isBackup ? BackupPath : path));
    }

    /// <summary>Lets the text that now gives the game count as unreadable; false when there is none.</summary>
    public bool TryGiveUpGame()
    {
        if (Read<PlayerData>(WasInterrupted, out var isBackup) is null)
            return false;
        lastText = null;
        return GivenUp.Add(SaveText.Fingerprint(TextOf(isBackup ? BackupPath : path)));
    }

    /// <summary>The header of what <see cref="Read"/> gives; an unchanged file is not read again for it.</summary>
    public SaveGame? ReadHeader()
    {
        if (SlotHeaders.Find(path) is { } known)
            return known;
        var header = Read<SaveGame>(false, out var isBackup);
        SlotHeaders.Keep(path, isBackup ? null : header);
        return header;
    }

    /// <summary>After a load from the backup: a damaged file is copied aside and the backup takes its place.</summary>
    public void RestoreIfDamaged() => Attempt(() =>
    {
        if (!folder.Exists(path) || Parse<PlayerData>(TextOf(path)) is not null)
            return;
        folder.Copy(path, UnusedNameFor(path));
        folder.Copy(BackupPath, path);
    });

    /// <summary>Before a new game takes the slot because nothing in it could be read.</summary>
    public void SetAside()
    {
        foreach (var name in new[] { BackupPath, path }.Where(folder.Exists))
            Attempt(() => folder.Move(name, UnusedNameFor(name)));
    }

    /// <summary>Copies the game, if there is one, before another copy of it takes its place.</summary>
    /// <exception cref="IOException">It could not be kept.</exception>
    public void KeepReplaced()
    {
        if (folder.Exists(path) && Read<SaveGame>(false, out var isBackup) is not null)
            folder.Copy(isBackup ? BackupPath : path, path + ".replaced");
    }

    /// <summary>Puts a text that would not go into the slot beside it; gives the name, or nothing.</summary>
    public string? KeepBeside(byte[] text)
    {
        var name = UnusedNameFor(path, "unsaved");
        try
        {
            folder.Write(name, text);
            return name;
        }
        catch (IOException)
        {
            Attempt(() => folder.Delete(name));
            return null;
        }
    }

    /// <summary>The whole text of a file; empty when it cannot be read.</summary>
    public byte[] TextOf(string name)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return folder.Exists(name) ? folder.ReadBytes(name) : [];
            }
            catch (IOException failure) when (IsLocked || attempt == DataFolder.ATTEMPTS)
            {
                Log.Error($"**** Unable to load JSON file from file due to '{failure.Message}'");
                IsLocked = true;
                return [];
            }
            catch (IOException)
            {
                folder.WaitBeforeNextAttempt();
            }
        }
    }

    private static T? Parse<T>(byte[] text) where T : SaveGame, new() =>
        GivenUp.Count > 0 && GivenUp.Contains(SaveText.Fingerprint(text)) ? null : SaveText.Read<T>(text);

    private static void SetSavingFlag(bool isSaving)
    {
        Preferences.SetBool(Persistence.PLAYERDATA_SAVING_KEY, isSaving);
        if (!isSaving)
        {
            Preferences.DeleteKey(SAVING_PATH_KEY);
            Preferences.DeleteKey(SAVING_FINGERPRINT_KEY);
        }
        Preferences.Flush();
    }

    private string UnusedNameFor(string name, string reason = "unreadable") =>
        Enumerable.Range(1, int.MaxValue - 1).Select(number => $"{name}.{reason}{number}")
            .First(aside => !folder.Exists(aside));

    private void Attempt(Action work)
    {
        try
        {
            work();
        }
        catch (IOException failure)
        {
            Log.Error($"Persistence(LoadFromSaveSlot): Could not set '{path}' aside: {failure.Message}");
        }
    }
}
