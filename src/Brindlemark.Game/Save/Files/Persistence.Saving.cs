using System.Text;

namespace Brindlemark.Game.Save;

public static partial class Persistence
{
    // The slot and the progress in it as last written; only the writes touch it.
    private static (int Slot, string Fingerprint) lastWritten;

    private static bool hasLastWriteFailed;
    private static ReadOnlyMemory<byte> lastJson;

    /// <summary>The clear JSON of the most recent save.</summary>
    public static string? cachedJSON => lastJson.IsEmpty ? null : Encoding.UTF8.GetString(lastJson.Span);

    // Everything before this key is the header, whose clocks move with every save.
    private static byte[] FirstKeyAfterHeader => Encoding.UTF8.GetBytes(
        $"\"{SerialisedFields.Of(typeof(PlayerData))[SerialisedFields.Of(typeof(SaveGame)).Count].Name}\":");

    /// <summary>Saves unless the game comes from a newer build. Only a quitting save is waited for.</summary>
    public static void SavePlayerData(PlayerData? game, bool isQuitting, int saveSlot, bool ignoreCallback = false)
    {
        if (IsSavingAllowed())
            SavePlayerDataToPath(game, GetFilePathForSlot(saveSlot), isQuitting, saveSlot, ignoreCallback);
    }

    /// <summary>Saves as if for quitting; false when the write failed. The player has then been told.</summary>
    public static bool TrySaveNow(PlayerData game, int saveSlot, bool ignoreCallback = false)
    {
        WaitForPendingWrites();
        hasLastWriteFailed = false;
        SavePlayerData(game, true, saveSlot, ignoreCallback);
        return !hasLastWriteFailed;
    }

    /// <summary>The last save of a run.</summary>
    public static bool TrySaveForQuitting(PlayerData game)
    {
        for (var attempt = 1; !TrySaveNow(game, game.saveGameSlot); attempt++)
        {
            if (attempt == DataFolder.ATTEMPTS)
                return false;
            DataFolder.Current.WaitBeforeNextAttempt();
        }
        return true;
    }

    /// <summary>
    /// Puts a game that would not go into its slot beside it, if there is room. Tells what went wrong, for those who can
    /// no longer see the window.
    /// </summary>
    public static string LeaveUnsaved(PlayerData game)
    {
        var path = GetFilePathForSlot(game.saveGameSlot);
        var kept = new SlotFile(path).KeepBeside(SaveText.Encipher(SavedJson.ToUtf8(SavedJson.Snapshot(game)).Span));
        var failure = $"The game could not be saved as '{path}' in '{DataFolder.Current.Location}'. " + (kept is null
            ? "It will go on from the last save that could be written."
            : $"It is kept as '{kept}': rename that file to '{path}' to go on from there.");
        Log.Error(failure);
        return failure;
    }

    /// <summary>Saves even what comes from a newer build. The slot decides the file, whatever the path.</summary>
    public static void SavePlayerDataToPath(
        PlayerData? game, string path, bool isQuitting, int saveSlot, bool ignoreCallback)
    {
        if (game is null)
        {
            Log.Warning("Persistence(SavePlayerData): Error - trying to save NULL playerData!");
            return;
        }
        BeginSave(new SaveRequest(game, saveSlot, isQuitting, ignoreCallback));
        if (isQuitting)
            WaitForPendingWrites();
    }

    /// <summary>Saves a game into its slot beside the main loop, if anything but its clocks has changed.</summary>
    public static void SaveInBackgroundIfChanged(PlayerData game)
    {
        if (IsSavingAllowed())
            BeginSave(new SaveRequest(
                game, game.saveGameSlot, IsQuitting: false, IgnoresCallback: false, OnlyIfChanged: true));
    }

    /// <summary>Saves a game as if for a pause, but beside the main loop: the game goes on.</summary>
    public static void SaveAsQuittingInBackground(PlayerData game)
    {
        if (IsSavingAllowed())
            BeginSave(new SaveRequest(game, game.saveGameSlot, IsQuitting: true, IgnoresCallback: false));
    }

    /// <summary>Writes texts that are already made.</summary>
    public static void SaveJSONToFilePath(
        string json, string encryptedJSONdata, string path, bool isQuitting, int saveSlot, bool ignoreCallback,
            PlayerData game)
    {
        var request = new SaveRequest(game, saveSlot, isQuitting, ignoreCallback);
        var (clear, enciphered) = (Encoding.UTF8.GetBytes(json), Encoding.UTF8.GetBytes(encryptedJSONdata));
        WriteQueue.Add(() => Reporting(() => Write(clear, enciphered, path, request)));
        WaitForPendingWrites();
    }

    public static string toJSONString(PlayerData? game)
    {
        if (game is null)
            return "";
        game.saveDescription = game.CreateSaveDescription();
        return SavedJson.ToText(game);
    }

    private static bool IsSavingAllowed()
    {
        if (ValidationManager.needsToUpgrade)
            Log.Info(
                "<color=cyan>Persistence(SavePlayerData): Save has been disabled due to version conflict!</color>");
        return !ValidationManager.needsToUpgrade;
    }

    private static void BeginSave(SaveRequest request)
    {
        var game = request.Game;
        if (!IsSlot(request.Slot))
        {
            Log.Error($"Persistence(SavePlayerData): There is no slot {request.Slot}; nothing was saved!");
            return;
        }
        if (IsLocked(request.Slot))
        {
            if (!request.OnlyIfChanged)
                ShowError(LockedWarning(request.Slot));
            return;
        }
        if (ReferenceEquals(game, PlayerData.instance))
        {
            foreach (var listener in Delegate.EnumerateInvocationList(OnBeforeSave))
                MainLoop.Guard(listener);
            game.CheckPoint();
        }
        game.StampModified();
        game.saveDescription = game.CreateSaveDescription();
        AddOrUpdateMetaData(new LocalSavedGameMetadata(game, request.Slot), true);
        var snapshot = SavedJson.Snapshot(game);
        WriteQueue.Add(() => Reporting(() => WriteSnapshot(snapshot, request)));
    }

    private static Action WriteSnapshot(object snapshot, SaveRequest request)
    {
        var json = SavedJson.ToUtf8(snapshot);
        var progress = (request.Slot, SaveText.Fingerprint(json.Span[json.Span.IndexOf(FirstKeyAfterHeader)..]));
        if (request.OnlyIfChanged && progress == lastWritten)
            return () => { };
        var outcome = Write(json, SaveText.Encipher(json.Span), GetFilePathForSlot(request.Slot), request);
        lastWritten = progress;
        return outcome;
    }

    private static Action Write(ReadOnlyMemory<byte> json, byte[] enciphered, string path, SaveRequest request)
    {
        lastWritten = default;
        new SlotFile(path).Write(enciphered, bSaveClearData ? json.ToArray() : null);
        SlotHeaders.Keep(path, SaveText.Read<SaveGame>(json.Span));
        var text = request.IgnoresCallback ? null : Encoding.UTF8.GetString(json.Span);
        return () =>
        {
            lastJson = json;
            if (text is null)
                return;
            // The game is safe by now, whatever a listener does.
            foreach (var listener in Delegate.EnumerateInvocationList(OnGameSaved))
                MainLoop.Guard(() => listener(text, request.Game, request.IsQuitting, request.Slot));
        };
    }

    private static Action Reporting(Func<Action> write)
    {
        try
        {
            return write();
        }
        catch (Exception failure)
        {
            return () =>
            {
                if (failure is IOException)
                    Log.Error($"Persistence(SaveJSONToFilePath): {failure.Message}");
                else
                    Log.Fault("Persistence(SaveJSONToFilePath)", failure);
                hasLastWriteFailed = true;
                ShowError(DisplayErrorMessage.FILEOPERATION_ERRORWRITING);
            };
        }
    }

    private sealed record SaveRequest(
        PlayerData Game, int Slot, bool IsQuitting, bool IgnoresCallback, bool OnlyIfChanged = false);
}
