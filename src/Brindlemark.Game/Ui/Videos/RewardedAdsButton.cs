namespace Brindlemark.Game.Ui.Videos;

/// <summary>A dialog's "Watch" button. It is invisible while no video can be shown.</summary>
public sealed class RewardedAdsButton : ThemedButton
{
    public string myPlacementId = AdPlacements.REVIVE_HERO;

    public RewardedAdsButton() => (Caption, Mood, Mark) = ("Watch", ButtonMood.Boost, "theater-curtains");

    public void SetAdId(string newPlacementId)
    {
        myPlacementId = newPlacementId;
        CheckAdReadiness();
    }

    public void CheckAdReadiness()
    {
        AdManager.instance?.InitAdvertising();
        IsInteractive = AdManager.IsReady;
        Opacity = IsInteractive ? 1 : 0;
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        CheckAdReadiness();
    }

    protected override void HandleClick()
    {
        base.HandleClick();
        AdManager.instance.ShowRewardedVideo(myPlacementId);
    }
}
