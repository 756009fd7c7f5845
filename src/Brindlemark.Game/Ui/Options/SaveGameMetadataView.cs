using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Options;

/// <summary>One row of the games list: a game to look at, load or delete, or an empty slot to start one in.</summary>
public sealed partial class SaveGameMetadataView : Node
{
    public const string CAPTION_VIEWDETAILS = "View...";
    public const string CAPTION_NEW_GAME = "New Game";
    public const string CREATE_GAME_HEADER = "Create Game";
    public const string CREATE_NEW_GAME_PROMPT = " Create a new game in slot #{0}?";

    private const float WELCOME_DELAY = 0.5f;
    private const float NOTICE_SECONDS = 3;

    public LocalSavedGameMetadata metadata = new();

    public SaveGameMetadataView() => BuildTree();

    public int rowId { get; set => plank.IsOdd = (field = value) % 2 == 1; }

    private static int LiveSlot =>
        PlayerData.instance.saveGameSlot is > 0 and var slot ? slot : Persistence.GetLocalSlot(PlayerData.instance);

    /// <summary>
    /// Splits a save description into what the game holds, with the build on a second line, and its device.
    /// </summary>
    public static (string Summary, string Device) Describe(LocalSavedGameMetadata game)
    {
        var parts = game.description.Split(", " + PlayerData.SAVEDESCRIPTION_DEVICE_PREFIX, 2);
        var summary = game.name == "" ? parts[0] : parts[0].Replace(game.name, "");
        const string BUILD = PlayerData.SAVEDESCRIPTION_VER_PREFIX;
        return (summary.Replace($", {BUILD}", $"\n {BUILD}"), parts.ElementAtOrDefault(1) ?? "");
    }

    public void Display()
    {
        var (summary, device) = Describe(metadata);
        var lines = summary.Split('\n', 2, StringSplitOptions.TrimEntries);
        textSlotLabel.Text = metadata.localSlot == 0 ? "Not saved" : $"Slot #{metadata.localSlot}";
        description.Text = Markup.Literal(lines[0]);
        lastDevice.Text = Markup.Literal($"{lines.ElementAtOrDefault(1)}   {device}");
        lastPlaytime.Text = $"Playtime: {metadata.playtime}";
        lastModified.Text = $"Last Saved: {metadata.LastModifiedTimestamp:G}";
        details.IsActive = chest.IsActive = !metadata.isEmpty;
        emptySlot.IsActive = emptyPlace.IsActive = metadata.isEmpty;
        liveMark.IsActive = IsLive;
        plank.Colour = IsLive ? LiveColour : null;
        button.IsActive = metadata.localSlot != 0;
        DisplayCloud();
        DisplayButton();
    }

    public void ButtonSaveClick()
    {
        switch (button.Caption)
        {
            case CAPTION_NEW_GAME:
                NewGameClicked();
                break;
            case CAPTION_SYNC_UPTOCLOUD:
                SaveCurrentAndPushToCloud(force: true);
                break;
            case CAPTION_REMOVE:
                RemoveFromCloud();
                break;
            case CAPTION_ACTIVE:
                SaveCurrentAndPushToCloud(force: false);
                ViewGameDetails();
                break;
            case CAPTION_VIEWDETAILS:
                ViewGameDetails();
                break;
        }
    }

    public void NewGameClicked()
    {
        var slot = metadata.localSlot;
        Ask(CREATE_GAME_HEADER, string.Format(CREATE_NEW_GAME_PROMPT, slot), DialogBox.NEWGAME_SPRITE, "Create",
            () => CreateNewGame(slot));
    }

    public void ViewGameDetails()
    {
        if (Persistence.saveFileExists(metadata.localSlot))
            QuickView.instance.Show(metadata, LoadGame, AskToDelete);
    }

    /// <summary>False when the game could not be written, so that leaving it now would lose it.</summary>
    public static bool SaveCurrent() => Persistence.TrySaveNow(PlayerData.instance, LiveSlot);

    private static void LoadGame(int slot)
    {
        var manager = GameManager.instance;
        if (!SwitchGame(() => manager.ResetPlayerToLoaded(
            Persistence.LoadFromSaveSlot(slot, true, ref manager.loadedBackup, ref manager.loadedNewGame), slot)))
            return;
        manager.ReportLoadFallback();
        if (!manager.loadedNewGame)
            FloatingIconText.ShowFloatingIconText(FloatingIconText.SAVE_SPRITE, "Game Loaded!");
        if (ValidationManager.playerDataValidationErors.Count > 0)
            manager.AnnounceDataLoadingErrors();
    }

    private static void CreateNewGame(int slot)
    {
        DialogBox.RequestCloseDialog?.Invoke();
        if (!SwitchGame(() => GameManager.instance.ResetPlayerToStart(slot)))
            return;
        TutorialManager.instance.SyncTutorials();
        GameManager.instance.PopGameStateFromStack();
        SoundManager.instance.PlaySoundBite(SoundManager.SOUNDBITE_WELCOME);
        FloatingIconText.ShowFloatingIconText(FloatingIconText.SAVE_SPRITE, "Game Created!");
        GameManager.instance.DoDelayedWelcomeMessage(WELCOME_DELAY);
    }

    private static bool SwitchGame(Func<bool> replaceLiveGame)
    {
        TutorialManager.disableTutorialChecking = true;
        var isSwitched = SaveCurrent() && replaceLiveGame();
        TutorialManager.disableTutorialChecking = false;
        QuickView.instance.CloseImmediateAll();
        SetupOptions.RequestDisplayGameList?.Invoke();
        return isSwitched;
    }

    private static void AskToDelete(int slot) =>
        Ask("Delete Game", $"Delete game #{slot}?", DialogBox.KILL_SPRITE, "Delete", () => DeleteGame(slot));

    private static void DeleteGame(int slot)
    {
        Persistence.DeleteLocalGame(slot);
        if (!Persistence.saveFileExists(slot))
            FloatingTextManager.RequestShowText?.Invoke($"Delete Game #{slot}", null, false, false, NOTICE_SECONDS);
        QuickView.instance.CloseImmediateAll();
        SetupOptions.RequestDisplayGameList?.Invoke();
        DialogBox.RequestCloseDialog?.Invoke();
    }

    private static void Ask(string header, string question, string sprite, string answer, Action action) =>
        DialogBox.RequestShowDialog?.Invoke(header, question, sprite,
            DialogButtonSpecification.Cancel(),
            new DialogButtonSpecification { caption = answer, buttonCallback = action });
}
