namespace Brindlemark.Game.Ui.Videos;

/// <summary>A dialog's "Watch" button. It is invisible while no video can be shown.</summary>
public sealed class RewardedAdsButton : ThemedButton
{
    public string myPlacementId = AdPlacements.REVIVE_HERO;

    public RewardedAdsButton() => (Caption, ButtonReady, Mark) = ("Watch", Tone.Plum, "theater-curtains");

    /// <summary>Its colour. It needs no second one, since a button that is not ready cannot be seen.</summary>
    public SKColor ButtonReady { get => Skin.Button(Mood); set => Mood = ButtonMoods.Of(value); }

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
