namespace Brindlemark.Game.Ui.Shop;

/// <summary>A fixed burst that a button starts from its own place, such as a reward.</summary>
public sealed class CoinBurstTrigger : Behaviour
{
    public int numberOfCoins = 5;
    public long totalAmount;
    public string targetReceiver = GoldCoinReceiver.TOP_PANEL_GOLD;

    public void DoCoinBurst() => CoinBurstManager.DoCoinBurst(
        Node.WorldCentre, GoldCoinReceiver.GetGoldCoinReceiver(targetReceiver), numberOfCoins, totalAmount);
}
