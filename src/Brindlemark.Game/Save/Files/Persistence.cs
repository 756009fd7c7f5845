namespace Brindlemark.Game.Save;

/// <summary>Keeps up to three games in enciphered files. Paths are names within the data folder.</summary>
public static partial class Persistence
{
    public const int MAX_SAVE_SLOTS = 3;
    public const string PLAYERDATA_SAVING_KEY = "Brindlemark_SavingFile";

    private const float ERROR_SECONDS = 5;

    /// <summary>Developer mode: every save also writes its JSON in the clear.</summary>
    public static bool bSaveClearData;

    /// <summary>Where a cloud game goes that no slot holds yet; -1 for the first empty slot.</summary>
    public static int PreferredLoadSlot = 1;

    /// <summary>
    /// Raised before the live game is copied for a save, so that <see cref="CoinBurstManager"/> pays the coins still
    /// flying across the screen in time.
    /// </summary>
    public static Action? OnBeforeSave;

    public static GameSavedEvent? OnGameSaved;

    /// <summary>Slots whose files would not open. They may hold a whole game, so nothing is written there.</summary>
    private static readonly HashSet<int> LockedSlots = [];

    public static bool debugging => GameManager.isDebugging;

    public static bool hadProblemSavingData => Preferences.GetBool(PLAYERDATA_SAVING_KEY);

    private static IEnumerable<int> Slots => Enumerable.Range(1, MAX_SAVE_SLOTS);

    public static bool IsSlot(int slot) => slot is >= 1 and <= MAX_SAVE_SLOTS;

    public static bool IsLocked(int slot) => LockedSlots.Contains(slot);

    public static string LockedWarning(int slot) =>
        $"Saved game #{slot} could not be opened; another program may be holding it. It has been left as it is, " +
        "and nothing is saved in its place. Please quit and start again.";

    public static string GetFilePathForSlot(int slot) => FormattableString.Invariant($"Ruzizu_{slot}.json");

    public static string defaultBackupPath(string path) => path.Replace(".json", ".bkup");

    public static bool backupFileExists(string path) => saveFileExists(defaultBackupPath(path));

    public static bool saveFileExists(int slot) => saveFileExists(GetFilePathForSlot(slot));

    public static bool saveFileExists(string path)
    {
        WaitForPendingWrites();
        return DataFolder.Current.Exists(path);
    }

    /// <summary>Returns when every save that was asked for is on the disk, or has failed.</summary>
    public static void WaitForPendingWrites() => WriteQueue.Finish();

    /// <summary>The slot that was written last, the higher of two equal ones; 1 when there is no game.</summary>
    public static int MostRecentSaveSlot() => Slots.Reverse().Where(saveFileExists).DefaultIfEmpty(1)
        .MaxBy(slot => saveFileExists(slot) ? DataFolder.Current.LastWriteUtc(GetFilePathForSlot(slot)) : default);

    /// <summary>-1 when all slots are in use.</summary>
    public static int GetFirstEmptySlot() => Slots.FirstOrDefault(slot => !saveFileExists(slot), -1);

    /// <summary>
    /// Goes through the steps of a save and a load with a made-up game, touching no file. The first time they take tens
    /// of milliseconds, which are better spent beside the loading screen than in a frame of play.
    /// </summary>
    public static void Rehearse()
    {
        var game = SavedJson.Sample<PlayerData>();
        game.uid = "rehearsal";
        game.StampModified();
        game.saveDescription = game.CreateSaveDescription();
        var text = SaveText.Encipher(SavedJson.ToUtf8(SavedJson.Snapshot(game)).Span);
        _ = (SaveText.Read<PlayerData>(text), SaveText.Fingerprint(text), new LocalSavedGameMetadata(game, 0));
    }

    private static void Shield(int slot)
    {
        // The live game's own slot stays open: what its files hold is known.
        if (PlayerData.instance?.saveGameSlot != slot)
            LockedSlots.Add(slot);
    }

    private static void ShowError(string text) => DisplayErrorMessage.Request(text, ERROR_SECONDS);
}
