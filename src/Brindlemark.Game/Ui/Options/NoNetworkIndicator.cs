namespace Brindlemark.Game.Ui.Options;

/// <summary>A sign that shows while there is no network and explains itself when pressed.</summary>
public sealed class NoNetworkIndicator : Node
{
    private const float FIRST_CHECK = 0.1f;
    private const float CHECK_INTERVAL = 5;

    private readonly RoundButton indicator;

    public NoNetworkIndicator() => indicator = Add(new RoundButton
    {
        Name = "NoNetwork", Mark = "breaking-chain", Mood = ButtonMood.Refuse, Diameter = 136, IsActive = false,
            OnClick = ExplainNetwork,
    });

    public void CheckNetwork()
    {
        indicator.IsActive = !Network.IsReachable;
        if (indicator.IsActive && !AdManager.IsReady)
            AdManager.instance?.InitAdvertising();
    }

    public void ExplainNetwork() => SystemAnnouncement.RequestMakeAnnouncement?.Invoke(
        LocalizationManager.GetLocalizedString(LocalizationManager.NO_NETWORK_FOR_STORE),
        LocalizationManager.GetLocalizedString(LocalizationManager.HEADING_NO_NETWORK));

    protected override void HandleEnabled() => CallRepeating(CheckNetwork, FIRST_CHECK, CHECK_INTERVAL);

    protected override void HandleDisabled() => CancelCall(nameof(CheckNetwork));
}
