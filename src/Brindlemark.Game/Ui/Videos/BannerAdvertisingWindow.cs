namespace Brindlemark.Game.Ui.Videos;

/// <summary>The place where a banner would stand. The game shows none, so it removes itself.</summary>
public sealed class BannerAdvertisingWindow : Node
{
    private const float LINGER_SECONDS = .05f;

    public void KillAdvertising() => Destroy();

    protected override void HandleEnabled()
    {
        IsInteractive = false;
        CallLater(KillAdvertising, LINGER_SECONDS);
    }
}
