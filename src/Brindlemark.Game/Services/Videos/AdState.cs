namespace Brindlemark.Game.Services;

/// <summary>
/// Keeps one placement's video loaded, and grants its reward unless somebody else listens to the show.
/// </summary>
public sealed class AdState(AdManager manager, string placementID) : AdShowListener
{
    public readonly string placementID = placementID;
    public bool isLoaded;
    public bool loadRequested;
    public string failMessage = "";
    public bool isBanner;
    public float loadRequestedTime; // real seconds since the start

    public void LoadAd()
    {
        if (isLoaded || loadRequested)
            return;
        loadRequested = true;
        loadRequestedTime = (float)Clock.RealTime;
        manager.service.Load(placementID, manager);
    }

    public void Show(AdShowListener? listener)
    {
        if (isLoaded)
        {
            AdManager.showingInterstitial = true;
            manager.service.Show(placementID, listener ?? this);
            return;
        }
        LoadAd();
        FloatingTextManager.RequestShowText?.Invoke("Ad not available", null, false, false, 3);
    }

    /// <summary>Notes that no load is under way any more, and how the last one went.</summary>
    public void Settle(bool hasVideo, string failure = "") =>
        (isLoaded, loadRequested, failMessage) = (hasVideo, false, failure);

    /// <summary>The video on screen has ended one way or another: asks for the next.</summary>
    public void EndShow(string failure = "")
    {
        AdManager.showingInterstitial = false;
        Settle(false, failure);
        LoadAd();
    }

    public void OnAdShowStart(string placementId)
    {
        if (placementId == placementID)
            Settle(false);
    }

    public void OnAdShowClick(string placementId) => manager.Trace($"'{placementId}' was tapped");

    public void OnAdShowFailure(string placementId, string message)
    {
        AdManager.showingInterstitial = false;
        if (placementId == placementID)
            EndShow(message);
    }

    public void OnAdShowComplete(string placementId, AdCompletionState state)
    {
        if (placementId != placementID)
            return;
        EndShow();
        if (state == AdCompletionState.Skipped)
            AdPlacements.ReportSkipped();
        if (state != AdCompletionState.Completed)
            return;
        AdPlacements.Reward(placementId);
        DialogBox.AdManagerNotifyAdComplete?.Invoke(AdPlacements.Plain(placementId));
    }
}
