using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Services;

/// <summary>Greets the first start of a day with the loyalty bonus.</summary>
public sealed partial class DailyReward : ServiceWindow
{
    public const string DAILY_REWARD_TEXT = " {0}gp Loyalty Bonus!";

    public int numberOfCoins = 5;
    public int totalAmount = 100;
    public string targetReceiver = GoldCoinReceiver.TOP_PANEL_GOLD;
    public bool isTesting;

    private LoyaltyBonus bonus = null!;

    public static bool isShowing => Open is DailyReward;

    public override void Init()
    {
        bonus = new LoyaltyBonus(totalAmount) { isTesting = isTesting };
        Log.Info($"DailyReward(Init): It is day {Clock.LocalNow.DayOfYear} of {Clock.LocalNow.Year}");
        // Paid into a game that cannot be saved, the bonus would be lost; it waits for the next start.
        IsActive = bonus.IsDue
            && !ValidationManager.needsToUpgrade && !Persistence.IsLocked(PlayerData.instance.saveGameSlot);
        if (IsActive)
            BuildTree();
    }

    public void TriggerDailyReward()
    {
        if (!bonus.IsDue)
            return;
        var amount = bonus.Collect();
        ShopKeeper.RequestAnimateShopKeeper?.Invoke("dance");
        CoinBurstManager.DoCoinBurst(
            purse.WorldCentre, GoldCoinReceiver.GetGoldCoinReceiver(targetReceiver), numberOfCoins, amount);
        FloatingIconText.ShowFloatingIconText(
            FloatingIconText.GOLDBAG_SPRITE, string.Format(DAILY_REWARD_TEXT, amount), forceSingleLine: true);
        // The device already counts today as paid, so the gold is saved at once.
        Persistence.SaveInBackgroundIfChanged(PlayerData.instance);
        IsActive = false;
        SoundManager.instance.PlaySoundBite("A Present");
        GameManager.instance.OpenWithNotices();
    }

    public override void Close() => TriggerDailyReward();
}
