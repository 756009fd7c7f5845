/*
 * Offers a rewarded video for a gold or experience boost and pays out when it has been watched.
 * CheckOffer decides whether the button shows, and a press starts the video with this button as
 * its listener. The result returns through OnAdShowComplete, which schedules PlacementCompleted or
 * PlacementSkipped. ChooseLoadedPlacement serves both the check and the press and leaves its
 * choice in placementIdToUse.
 */
namespace Brindlemark.Game.Ui.Videos;

/// <summary>Offers a global boost for a video. It hides while that boost runs or no video is ready.</summary>
public sealed class RewardedAdBoostButton : ThemedButton, AdShowListener
{
    public readonly string myPlacementId;
    public string boostMessage = "Woo hoo!";

    public bool isAdLoaded;

    /// <summary>
    /// The placement chosen last, which may be the muted twin. ChooseLoadedPlacement rewrites it on
    /// each call, even when it returns false.
    /// </summary>
    private string placementIdToUse;
    /// <summary>
    /// The placement that was reported complete, kept for PlacementCompleted, which runs later and
    /// takes no argument.
    /// </summary>
    private string workingPlacementId = "";

    public RewardedAdBoostButton(string placementId)
    {
        placementIdToUse = myPlacementId = placementId;
        (Caption, Mood, Mark) = ("Boost", ButtonMood.Boost, "theater-curtains");
        OnClick = PlayRewardedAd;
    }

    public static GlobalBoost? goldBoost => GlobalBoost.GetBoostByUID(GlobalBoost.GOLD_BOOST_UID);

    public static GlobalBoost? xpBoost => GlobalBoost.GetBoostByUID(GlobalBoost.XP_BOOST_UID);

    public string myPlacementWithMuteHandling =>
        AdPlacements.WantsSilence ? AdPlacements.Plain(myPlacementId) + AdPlacements.MUTED : myPlacementId;

    /// <summary>Shows or hides the button; its panel calls this whenever it opens.</summary>
    public void CheckReadiness() => IsActive = CheckOffer();

    /// <summary>Whether a video is ready, and its boost does not run already.</summary>
    public bool CheckOffer()
    {
        AdManager.instance?.InitAdvertising();
        // IsReady is tested first because ChooseLoadedPlacement uses the manager's instance
        // without a null check.
        isAdLoaded = AdManager.IsReady && ChooseLoadedPlacement();
        var boost = AdPlacements.Plain(myPlacementId) switch
        {
            AdPlacements.BOOST_GOLD => goldBoost,
            AdPlacements.BOOST_XP => xpBoost,
            _ => null,
        };
        // A placement for neither boost leaves boost null and is never offered. A boost with less
        // than a second left counts as over.
        return isAdLoaded && boost is not null && PlayerData.instance.BoostSecondsRemaining(boost.uid) < 1;
    }

    public void PlayRewardedAd()
    {
        // Chosen again at the press, since what was loaded at the last check may have changed.
        if (!ChooseLoadedPlacement())
            return;
        AnalyticsUtils.RaiseWatchRewardedAd(placementIdToUse);
        AdManager.instance.ShowRewardedVideoWithCallback(placementIdToUse, this);
    }

    public void PlacementCompleted()
    {
        TextCelebrator.RequestCelebrator?.Invoke(boostMessage);
        SoundManager.instance.DoRewardedAdBoost();
        Hide();
        PlayerData.instance.rewardedAdCount++;
        AnalyticsUtils.RaiseWatchRewardedAdComplete(workingPlacementId);
        // Pays by the reported placement, not by the one this button was built with.
        AdPlacements.Reward(workingPlacementId);
    }

    public void PlacementSkipped() => AdPlacements.ReportSkipped();

    public void Hide() => IsActive = false;

    /// <summary>
    /// Events arrive here because the button is the listener. It passes them to the placement they
    /// name, and an id that Find does not know is ignored.
    /// </summary>
    public void OnAdShowStart(string placementId) => AdManager.instance.Find(placementId)?.OnAdShowStart(placementId);

    public void OnAdShowClick(string placementId) => AdManager.instance.Find(placementId)?.OnAdShowClick(placementId);

    public void OnAdShowFailure(string placementId, string message) =>
        AdManager.instance.Find(placementId)?.EndShow(message);

    public void OnAdShowComplete(string placementId, AdCompletionState state)
    {
        // The show is closed for whichever placement ended, before the button asks whether it was
        // its own.
        AdManager.instance.Find(placementId)?.EndShow();
        workingPlacementId = placementId;
        // Plain ids are compared, so that the muted twin of this placement counts as its own.
        if (AdPlacements.Plain(placementId) != AdPlacements.Plain(myPlacementId))
            return;
        // Both outcomes run shortly after this callback has returned. A state other than these two
        // brings neither reward nor report.
        if (state == AdCompletionState.Completed)
            CallLater(PlacementCompleted, 0.01f);
        else if (state == AdCompletionState.Skipped)
            CallLater(PlacementSkipped, 0.01f);
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        CheckReadiness();
    }

    // The silent twin where it is wanted and ready, else the plain video.
    private bool ChooseLoadedPlacement()
    {
        var manager = AdManager.instance;
        placementIdToUse = manager.useMuteBugSolution ? myPlacementWithMuteHandling : myPlacementId;
        // If the muted twin was wanted but is not loaded, the plain id takes its place and is
        // checked in turn.
        if (!manager.IsPlacementLoaded(placementIdToUse))
            placementIdToUse = AdPlacements.Plain(placementIdToUse);
        return manager.IsPlacementLoaded(placementIdToUse);
    }
}
