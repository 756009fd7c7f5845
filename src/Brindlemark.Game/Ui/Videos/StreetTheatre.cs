namespace Brindlemark.Game.Ui.Videos;

/// <summary>
/// Stands in for a video service: a townsperson cries their wares for a few seconds, and can be skipped. After a show
/// that has earned the player something they rest, but come for a fallen hero while no other stands.
/// </summary>
public sealed partial class StreetTheatre : InitializeableComponent, IRewardedVideoService, IOverlay
{
    private const string NEXT_ADVERT_KEY = "NextAdvert";

    public float secondsPerLine = 2.2f;
    public float curtainSeconds = .5f;
    public int restSeconds = 600;   // of play

    private AdManager manager = null!;
    private (string PlacementId, AdShowListener Listener)? showing;

    public bool IsSupported => true;

    public bool IsInitialized { get; private set; }

    public BackKeyTarget Target => BackKeyTarget.Video;

    public bool IsOpen => AdManager.showingInterstitial;

    /// <summary>The theatre, and the manager that takes its videos from it.</summary>
    public static Node[] WithManager()
    {
        var theatre = new StreetTheatre();
        return [theatre, new AdManager(theatre), new BannerAdvertisingWindow()];
    }

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        wares.Pointer.OnClick += _ => showing?.Listener.OnAdShowClick(showing.Value.PlacementId);
        skipButton.OnClick += () => End(AdCompletionState.Skipped);
        GameManager.OnBoostTick += Rest;
    }

    /// <summary>Does nothing: this service has no use for facts about the player.</summary>
    public void SetMetadata(string set, string key, string value)
    {
    }

    public void Initialize(string gameId, bool isTestMode, AdManager listener)
    {
        manager = listener;
        IsInitialized = Network.IsReachable;
        if (IsInitialized)
            listener.OnInitializationComplete();
        else
            listener.OnInitializationFailed("No network");
    }

    public void Load(string placementId, AdManager listener)
    {
        if (RefusalOf(placementId) is { } reason)
            listener.OnAdFailedToLoad(placementId, reason);
        else
            listener.OnAdLoaded(placementId);
    }

    public void Show(string placementId, AdShowListener listener)
    {
        var adverts = ContentLibrary.Current.All<Advert>();
        if (adverts.Count == 0)
        {
            listener.OnAdShowFailure(placementId, "Nothing to show");
            return;
        }
        showing = (placementId, listener);
        IsActive = true;
        MoveToFront();
        listener.OnAdShowStart(placementId);

        // In turn, also from one start of the program to the next, so that nobody sees the same one twice running.
        var next = Math.Clamp(Preferences.GetInt(NEXT_ADVERT_KEY), 0, adverts.Count - 1);
        Preferences.SetInt(NEXT_ADVERT_KEY, (next + 1) % adverts.Count);
        StartRoutine(Perform(adverts[next]));
    }

    public void NoteReward()
    {
        PlayerData.instance.secondsUntilNextShow = restSeconds;
        TakeBackOffers();
    }

    public void Close() => skipButton.Click();

    private static string? RefusalOf(string placementId)
    {
        if (!Network.IsReachable)
            return "No network";
        if (PlayerData.instance is not { secondsUntilNextShow: > 0 and var seconds } game
            || (AdPlacements.Plain(placementId) == AdPlacements.REVIVE_HERO && !game.hasHeroStanding))
        {
            return null;
        }
        var minutes = (seconds + 59) / 60;
        return $"The street players rest for {(minutes == 1 ? "one more minute" : $"{minutes} more minutes")}";
    }

    private void Rest()
    {
        if (PlayerData.instance.secondsUntilNextShow <= 0)
            return;
        PlayerData.instance.secondsUntilNextShow--;
        TakeBackOffers();
    }

    // What was offered before the players went to rest, in another game or to wake the last hero.
    private void TakeBackOffers()
    {
        foreach (var placement in manager.adPlacements.Where(placement => placement.isLoaded))
        {
            if (RefusalOf(placement.placementID) is { } reason)
                manager.OnAdFailedToLoad(placement.placementID, reason);
        }
    }

    private IEnumerable<Wait> Perform(Advert advert)
    {
        (sponsor.Text, crier.Portrait, wares.Sprite) = (advert.name, advert.crier, advert.wares);
        progress.Tween(
            "run", secondsPerLine * advert.lines.Count + curtainSeconds, Ease.Linear, share => progress.Share = share);
        MoveCurtains(0, 1);
        foreach (var line in advert.lines)
        {
            (speech.Text, crier.Expression) = (line.words, line.expression);
            speech.Pop(1.06f);
            wares.Pop(1.3f, .4f);
            wares.ShakeRotation(12, .5f);
            if (!AdPlacements.WantsSilence)
                SoundManager.instance.DoItemPickUp();
            yield return Wait.Seconds(secondsPerLine);
        }
        MoveCurtains(1, 0);
        yield return Wait.Seconds(curtainSeconds);
        End(AdCompletionState.Completed);
    }

    private void MoveCurtains(float from, float to) => leftCurtain.Tween("draw", curtainSeconds, Ease.InOut, share =>
    {
        var opening = float.Lerp(from, to, share) * CURTAIN_TRAVEL;
        (leftCurtain.Shift, rightCurtain.Shift) = (new(-opening, 0), new(opening, 0));
    });

    private void End(AdCompletionState state)
    {
        if (showing is not var (placementId, listener))
            return;
        (showing, IsActive) = (null, false);
        listener.OnAdShowComplete(placementId, state);
    }
}
