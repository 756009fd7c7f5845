using Brindlemark.Game.Ui.Videos;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>
/// Offers to revive a fallen hero for gold or for a video; what reviving does is up to whoever asks. Nothing in the
/// game opens it: <see cref="HeroesList"/> asks in a dialog, and <see cref="HeroRevival"/> takes the payment.
/// </summary>
public sealed class DialogReviveHero : InitializeableComponent, IBarScreen
{
    public static Action<HeroData, Action?>? ShowRequestReviveHero;

    /// <summary>Takes the placement of the video that was watched to its end.</summary>
    public static Action<string>? RequestAdCompletedCallback;

    public int priceToPurchase = 500;

    private readonly HeroPortrait imageHeroIcon = new() { Width = 260, Height = 294 };
    private readonly Amount textGold = new() { Name = "Gold", Style = TextStyle.Figure };
    private readonly RewardedAdsButton buttonRewardedAds = new() { Name = "ReviveByVideo", Height = 146 };
    private readonly ThemedText textSubheading = new() { Name = "Question", Style = TextStyle.Name, Wraps = true };
    private HeroData? currentHero;
    private Action? purchaseAction;

    BarOffer IBarScreen.Offer => new(NavigateBackward, NavigateForward, "Revive");

    public bool isDialogReviveHeroActive => currentHero is not null;

    public override void Init()
    {
        IsActive = false;
        var words = new Column { Grow = 1, Gap = 20, Children = [textSubheading, textGold] };
        Add(new OverlayWindow
        {
            Title = "Fallen Hero",
            Content =
            [
                new Column
                {
                    Gap = 56, Children = [new Row { Gap = 64, Children = [imageHeroIcon, words] }, buttonRewardedAds],
                },
            ],
        });
        ShowRequestReviveHero += OnShowRequestReviveHero;
        RequestAdCompletedCallback += ReviveCurrentHeroAfterAd;
        GameManager.OnGameStateChange += (_, state) => IsActive &= state == GameState.ReviveHero;
    }

    public void OnShowRequestReviveHero(HeroData hero, Action? reviveAction)
    {
        (currentHero, purchaseAction) = (hero, reviveAction);
        priceToPurchase = GameManager.instance.PriceReviveHero(hero);
        imageHeroIcon.Show(hero, isFallen: true);
        (textSubheading.Text, textGold.Text) = ($"Revive {Markup.Literal(hero.heroName)}?", $"{priceToPurchase:N0}");
        buttonRewardedAds.SetAdId(AdPlacements.REVIVE_HERO);
        IsActive = true;
        MoveToFront();
        GameManager.instance.PushGameStateToStack(GameState.ReviveHero);
    }

    public void NavigateForward()
    {
        if (!isDialogReviveHeroActive)
            return;

        if (PlayerData.instance.gold < priceToPurchase)
        {
            SoundManager.instance.DoCannotAffordSound();
        }
        else
        {
            PlayerData.instance.gold -= priceToPurchase;
            SoundManager.instance.DoGoldComingIn();
            purchaseAction?.Invoke();
        }

        NavigateBackward();
    }

    public void NavigateBackward()
    {
        IsActive = false;
        GameManager.instance.PopGameStateFromStack();
    }

    public void ReviveCurrentHeroAfterAd(string placementId)
    {
        if (currentHero is not { currentHealth: <= 0 } || placementId != AdPlacements.REVIVE_HERO)
            return;

        purchaseAction?.Invoke();
        NavigateBackward();
    }

    protected override void HandleDisabled() => currentHero = null;
}
