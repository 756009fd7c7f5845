namespace Brindlemark.Game.Services;

/// <summary>Starts the rewarded-video service, keeps a video ready for each placement and hands them out.</summary>
public sealed class AdManager(IRewardedVideoService service) : InitializeableComponent
{
    private const float RELOAD_SECONDS = 10;

    public static AdManager instance = null!;

    /// <summary>A video has been handed to the service and has not ended yet.</summary>
    public static bool showingInterstitial;

    public IRewardedVideoService service = service;
    public string gameId = "local"; // the account with the service
    public bool isDebugging;
    public bool bTestMode = true;
    public bool bOfflineMode;
    public bool useMuteBugSolution; // also keeps the silent twins of three placements
    public string initializationError = "";
    public bool initializationAttempted;
    public readonly List<AdState> adPlacements = [];

    public bool isTesting => bTestMode;

    /// <summary>Whether a video can be offered at all.</summary>
    public static bool IsReady =>
        instance?.service is { IsSupported: true, IsInitialized: true } && Network.IsReachable;

    public override void Init()
    {
        instance = this;
        InitAdvertising();
    }

    /// <summary>Starts the service, unless it runs already; after a failure each call tries again.</summary>
    public void InitAdvertising()
    {
        if (bOfflineMode || service.IsInitialized)
            return;
        initializationAttempted = true;
        initializationError = "";
        service.SetMetadata("privacy", "mode", "mixed");
        service.SetMetadata("user", "nonbehavioral", "false");
        service.Initialize(gameId, isTesting, this);
    }

    public void OnInitializationComplete()
    {
        if (adPlacements.Count == 0)
        {
            Keep("", AdPlacements.RUSH_CRAFTING, AdPlacements.RUSH_EXPEDITION, AdPlacements.BOOST_GOLD);
            Keep("", AdPlacements.BOOST_XP, AdPlacements.REVIVE_HERO);
            if (useMuteBugSolution)
                Keep(AdPlacements.MUTED, AdPlacements.REVIVE_HERO, AdPlacements.BOOST_XP, AdPlacements.BOOST_GOLD);
            LoadAllPlacements();
        }
        if (!IsCallPending(nameof(LoadAllPlacements)))
            CallRepeating(LoadAllPlacements, 0.01f, RELOAD_SECONDS);

        void Keep(string ending, params string[] ids) =>
            adPlacements.AddRange(ids.Select(id => new AdState(this, id + ending)));
    }

    public void OnInitializationFailed(string message)
    {
        initializationError = message;
        Trace($"not started: {message}");
    }

    public void OnAdLoaded(string placementId) => Find(placementId)?.Settle(true);

    public void OnAdFailedToLoad(string placementId, string message)
    {
        Find(placementId)?.Settle(false, message);
        Trace($"'{placementId}' not loaded: {message}");
    }

    /// <summary>Whether the placement has a video ready; if not, one is asked for.</summary>
    public bool CheckIsPlacementAvailable(string placementId, bool alsoCheckMute = true)
    {
        var placement = Find(placementId, alsoCheckMute);
        placement?.LoadAd();
        return placement is { isLoaded: true };
    }

    public bool IsPlacementLoaded(string placementId) => CheckIsPlacementAvailable(placementId, false);

    public void LoadPlacement(string placementId) => Find(placementId)?.LoadAd();

    public void LoadAllPlacements() => adPlacements.ForEach(placement => placement.LoadAd());

    public void ShowRewardedVideo(string placementId) => ShowRewardedVideoWithCallback(placementId, null);

    public void ShowRewardedVideoWithCallback(string placementId, AdShowListener? listener)
    {
        Trace($"showing '{placementId}'");
        Find(placementId, AdPlacements.WantsSilence)?.Show(listener);
    }

    public AdState? Find(string placementId, bool orItsMutedTwin = false) => adPlacements.Find(placement =>
        placement.placementID == placementId
        || (orItsMutedTwin && placement.placementID == placementId + AdPlacements.MUTED));

    public void Trace(string message)
    {
        if (isDebugging)
            Log.Info($"AdManager: {message}");
    }
}
