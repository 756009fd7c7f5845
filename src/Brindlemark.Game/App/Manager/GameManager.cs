using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.App;

/// <summary>
/// The one manager of the running game: it loads the live game, starts the screens and keeps the clocks.
/// </summary>
public sealed partial class GameManager : Scheduler
{
    private const float START_DELAY = 0.05f;

    public static GameManager instance = null!;

    /// <summary>Gates the chatty diagnostic lines of the whole game.</summary>
    public static bool isDebugging;

    /// <summary>A game from a newer build was met in the cloud, so nothing is uploaded any more.</summary>
    public static bool bPlayerDataVersionConflict;

    public int CURRENT_GAME_SAVE_SLOT = 1;
    public bool showDebugs = GameTunables.instance.showDebugs;
    public bool bForceUpgrade = GameTunables.instance.bForceUpgrade;
    public PlayerData currentPlayer = null!;

    public List<InitializeableComponent> initalizeables = [];
    public List<GamePanel> gamePanels = [];

    public bool isFirstTimeEver;
    public bool loadedBackup;
    public bool loadedNewGame;
    public bool isShowingAnnouncements;
    public int displayRefreshedCounter;
    public bool isRefreshing;

    public NPCPanelManager? npcPanelManager => NPCPanelManager.instance;

    public SetupOptions? setupOptions => Screen<SetupOptions>();

    public MapPanel? mapPanel => MapPanel.instance;

    public List<WorldMap> worldMaps => mapPanel?.worldMaps ?? [];

    public GUITheme currentTheme => GUITheme.instance;

    public bool hasStarted { get; private set; }

    public string latestVersion => BuildReleaseHistory.instance.latestVersion;

    public int bundleVersionCode => BuildReleaseHistory.instance.latestBundleVersionCode;

    /// <summary>
    /// Becomes the manager, loads the live game and lets every screen register; play begins a moment later.
    /// </summary>
    public void Create()
    {
        if (instance is not null)
            return;
        isDebugging = showDebugs;
        instance = this;
        DatabaseManager.Init();
        Device.Current.KeepsScreenAwake = true;

        var heldErrors = DisplayErrorMessage.HoldDuring(LoadInitialPlayerData);
        foreach (var component in initalizeables.Concat(gamePanels))
            MainLoop.Guard(component.Init);
        heldErrors?.Invoke();

        CallLater(Init, START_DELAY);
        TipDatabase.instance?.EvaluateTips();
        InventoryWindow.ResetInventoryWindowPaging();
        setupOptions?.InitVolumes();
        AnnouncePlayerData();
    }

    /// <summary>Brings the lists and badges up to date, a step a frame.</summary>
    public void RefreshDisplay()
    {
        if (!isRefreshing)
            StartRoutine(RefreshDisplays());
    }

    /// <summary>Runs an action later, whichever screen is open by then.</summary>
    public void DoDelayedImpact(Action? action, float delay)
    {
        StartRoutine(Impact());

        IEnumerable<Wait> Impact()
        {
            yield return Wait.Seconds(delay);
            action?.Invoke();
        }
    }

    private void Init()
    {
        boostTick = 0;
        gameState = GameState.MainMenu;
        hasStarted = true;
        OpenWithNotices();
        AnnouncePlayerData();
        if (displayRefreshedCounter == 0)
            RefreshDisplay();
        DoApplicationStartup();
        RealtimeEffectManager.OnFirstExpiryMovedUp += ScheduleEffectCheck;
        StartClocks();
        StartRoutine(CombatEngine());
        AnalyticsUtils.RaiseGameStartedEvent();
        Preferences.SetFloat(LoadScene.PREFERENCE_LAST_LOAD_TIME, (float)Clock.RealTime);
        ReportLoadFallback();
    }

    private void StartClocks()
    {
        CheckActiveEffectsTick();
        CancelCall(nameof(SaveWhilePlaying));
        CallRepeating(SaveWhilePlaying, AUTOSAVE_SECONDS, AUTOSAVE_SECONDS);
    }

    private IEnumerable<Wait> RefreshDisplays()
    {
        isRefreshing = true;
        try
        {
            CraftersList.RefreshCraftersList?.Invoke();
            yield return Wait.EndOfFrame;
            HeroesList.RefreshList?.Invoke(true);
            yield return Wait.EndOfFrame;
            CheckMainMenuOverlays();
            yield return Wait.EndOfFrame;
            displayRefreshedCounter++;
        }
        finally
        {
            isRefreshing = false;
        }
    }

    private T? Screen<T>() where T : class =>
        initalizeables.Select(screen => screen.Find<T>(includeInactive: true)).OfType<T>().FirstOrDefault();

    private static void AnnouncePlayerData()
    {
        if (PlayerData.instance is { } game)
            GameEventManager.OnPlayerDataChange?.Invoke(game);
    }
}
