namespace Brindlemark.Game.Services;

/// <summary>Hears what becomes of a video that was handed to the service.</summary>
public interface AdShowListener
{
    void OnAdShowStart(string placementId);

    void OnAdShowClick(string placementId);

    void OnAdShowFailure(string placementId, string message);

    void OnAdShowComplete(string placementId, AdCompletionState state);
}
