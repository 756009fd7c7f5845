using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Services;

/// <summary>The game's one front to its cloud copies.</summary>
public sealed partial class GenericCloudSaveSystem : Scheduler
{
    private const int GAMES_IN_PICKER = 3;

    /// <summary>The cloud's work began or ended, as <see cref="Ui.Services.CloudGamesIOMonitor"/> shows.</summary>
    public static Action? OnSavingStatusChanged;

    /// <summary>A cloud game was written; its <see cref="Ui.Options.SaveGameMetadataView"/> takes note.</summary>
    public static Action<ISavedGameMetadata>? OnSaveGameUpdated;

    public static ICloudSaveSystem platformCloudSaveSystem = null!;

    /// <summary>Every cloud game seen in this run, deleted ones too.</summary>
    public static List<LocalSavedGameMetadata> cloudSaveMetadata = [];
    public static bool cloudGamesListLoaded;

    /// <summary>Of the download in flight.</summary>
    public static CloudLoadOperation loadOperation;
    public static bool showingGamesList;

    private static GenericCloudSaveSystem? _instance;

    public static GenericCloudSaveSystem? instance
    {
        get
        {
            if (_instance is null)
                Log.Error("GenericCloudSaveSystem(instance): Requesting instance before awake!");
            return _instance;
        }
    }

    public static bool isWorking
    {
        get;
        set
        {
            field = value;
            OnSavingStatusChanged?.Invoke();
        }
    }

    public static bool Authenticated => GameServices.Current?.IsSignedIn ?? false;

    /// <summary>What the next <see cref="SaveToCloud"/> uploads.</summary>
    public CloudUpload TransferInHand { get; private set; } = new("game_save_name", "", TimeSpan.Zero, "");

    /// <summary>Becomes the front, unless there is one.</summary>
    public void Create()
    {
        if (_instance is not null)
            return;
        _instance = this;
        platformCloudSaveSystem ??= new GPG_CloudSaveSystem();
        platformCloudSaveSystem.Init(this);
    }

    public void SetCloudSaveDetails(string name, string? json, TimeSpan playTime, string description)
    {
        if (string.IsNullOrEmpty(json))
            Log.Error($"GPG_CloudSaveSystem(SetCloudSaveDetails): {Clock.RealTime} - "
                + $"Attempting to save {(json is null ? "null" : "empty")} JSON string!");
        TransferInHand = new(name, json ?? "", playTime, description);
    }

    public void SaveToCloud() => platformCloudSaveSystem.SaveToCloud();

    public void Upload(SaveGame game, string json)
    {
        SetCloudSaveDetails(
            game.uid, json, LocalSavedGameMetadata.DurationOf(game.secondsPlayed), game.saveDescription);
        SaveToCloud();
    }

    public void LoadFromCloud(string name, CloudLoadOperation operation, bool isUnasked = false) =>
        platformCloudSaveSystem.LoadFromCloud(name, operation, isUnasked);

    public void DeleteCloudGame(ISavedGameMetadata game) => platformCloudSaveSystem.DeleteCloudGame(game);

    public void GetCloudSaveGameList() => platformCloudSaveSystem.GetCloudSaveGameList();

    /// <summary>Opens the picker; the chosen game is downloaded, however far its local twin was played.</summary>
    public void showUI()
    {
        if (showingGamesList || GameServices.Current is not { } services)
            return;
        showingGamesList = true;
        services.ShowPicker($"{services.PlayerName}'s Games", GAMES_IN_PICKER, HandlePicked);
    }

    /// <summary>Takes a game into <see cref="cloudSaveMetadata"/>, in place of what was known of it.</summary>
    public static void Remember(ISavedGameMetadata game)
    {
        var entry = new LocalSavedGameMetadata { dataFromCloud = true };
        entry.TakeFromCloud(game);
        var index = cloudSaveMetadata.FindIndex(known => known.name == entry.name);
        if (index >= 0)
            cloudSaveMetadata[index] = entry;
        else
            cloudSaveMetadata.Add(entry);
    }

    private void HandlePicked(PickerStatus status, ISavedGameMetadata? game)
    {
        showingGamesList = false;
        if (status == PickerStatus.SavedGameSelected)
            LoadFromCloud(game!.Filename, game.Filename == PlayerData.instance.uid
                ? CloudLoadOperation.ResetCurrentGame
                : CloudLoadOperation.UpdateSlot);
        else if (status == PickerStatus.UserClosedUI)
            CloudGameSynchronizeNotifier.RequestHideNotifier?.Invoke();
        else
            FloatingTextManager.RequestShowText?.Invoke($"{status}");
    }
}
