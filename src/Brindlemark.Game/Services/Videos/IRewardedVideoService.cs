namespace Brindlemark.Game.Services;

/// <summary>Whoever supplies the rewarded videos. It answers the manager and the listener on the main loop.</summary>
public interface IRewardedVideoService
{
    bool IsSupported { get; }

    bool IsInitialized { get; }

    void SetMetadata(string set, string key, string value);

    void Initialize(string gameId, bool isTestMode, AdManager listener);

    void Load(string placementId, AdManager listener);

    void Show(string placementId, AdShowListener listener);

    /// <summary>Hears that a show has earned the player something.</summary>
    void NoteReward();
}
