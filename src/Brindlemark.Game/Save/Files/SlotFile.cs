namespace Brindlemark.Game.Save;

/// <summary>
/// A slot's file and its backup. Files are only ever replaced in one step, so wherever the program dies the slot holds
/// a whole game; one that cannot be read is set aside and never takes the place of the backup.
/// </summary>
internal sealed class SlotFile(string path)
{
    // Beside the interrupted-save flag: which file was being written and what it held until then.
    private const string SAVING_PATH_KEY = "Brindlemark_SavingPath";
    private const string REPLACING_FINGERPRINT_KEY = "Brindlemark_ReplacingFingerprint";

    // What this run wrote last is known to be whole, and need not be deciphered before it becomes the backup.
    private static byte[]? lastText;

    // Whole texts whose game could not be played, by their fingerprints.
    private static readonly HashSet<string> GivenUp = [];

    private readonly DataFolder folder = DataFolder.Current;

    /// <summary>A file that was asked for is there but would not open, so nothing is known of the game in it.</summary>
    public bool IsLocked { get; private set; }

    private string BackupPath => Persistence.defaultBackupPath(path);

    private string DeletedPath => BackupPath + ".deleted";

    /// <summary>
    /// Whether the last save was cut short while it wrote this file, and the file is still the one from before. Another
    /// is the new one, or one that the player has put there. An earlier build left only the path; then the file, which it
    /// replaced in one step too, is tried first.
    /// </summary>
    public bool WasInterrupted =>
        Persistence.hadProblemSavingData
        && Preferences.GetString(SAVING_PATH_KEY, path) == path
        && (Preferences.GetString(REPLACING_FINGERPRINT_KEY) == SaveText.Fingerprint(TextOf(path))
            || !Preferences.HasKey(SAVING_PATH_KEY));

    /// <summary>The bundle code in the file's header; 0 when not even that can be read.</summary>
    public int Build => SaveText.Read<SaveGame>(TextOf(path))?.bundleVersionCode ?? 0;

    /// <exception cref="IOException">The slot still holds what it held, or already the new text.</exception>
    public void Write(byte[] text, byte[]? clearCopy)
    {
        var previous = folder.Exists(path) ? folder.ReadBytes(path) : null;
        if (previous is not null)
        {
            var isWhole = lastText?.SequenceEqual(previous) == true || Parse<SaveGame>(previous) is not null;
            folder.WriteSafely(isWhole ? BackupPath : UnusedNameFor(path), previous);
        }
        else if (folder.Exists(BackupPath))
        {
            // The backup is all that is left of the game that was in this slot, and the next save would replace it.
            folder.Move(BackupPath, UnusedNameFor(BackupPath, "kept"));
        }
        Preferences.SetString(SAVING_PATH_KEY, path);
        Preferences.SetString(REPLACING_FINGERPRINT_KEY, SaveText.Fingerprint(previous));
        SetSavingFlag(true);
        folder.WriteSafely(path, text);
        lastText = text;
        if (clearCopy is not null)
            folder.WriteSafely(path.Replace(".json", "_clear.json"), clearCopy);
        SetSavingFlag(false);
        Attempt(() => folder.Delete(DeletedPath));
    }

    /// <summary>
    /// Frees the slot. What is left of the deleted game steps aside, and goes when another is saved here.
    /// </summary>
    /// <exception cref="IOException">The game is still there.</exception>
    public void Delete()
    {
        folder.Delete(path);
        if (folder.Exists(BackupPath))
            Attempt(() => folder.Move(BackupPath, DeletedPath));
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

    /// <summary>After a load from the backup: a file that holds anything else is copied aside and gives way to it.</summary>
    public void RestoreBackup() => Attempt(() =>
    {
        var text = TextOf(path);
        if (!folder.Exists(path) || text.SequenceEqual(TextOf(BackupPath)))
            return;
        folder.Copy(path, UnusedNameFor(path, Parse<PlayerData>(text) is null ? "unreadable" : "kept"));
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
            Preferences.DeleteKey(REPLACING_FINGERPRINT_KEY);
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
