namespace Brindlemark.Game.Ui.Frame;

/// <summary>A fixed burst that a button starts from its own place, such as a reward.</summary>
public sealed class CoinBurstTrigger : Behaviour
{
    public int numberOfCoins = 5;
    public long totalAmount;

    /// <summary>Where the coins start, if not at the button itself.</summary>
    public Node? sourceTransform;
    public string targetReceiver = GoldCoinReceiver.TOP_PANEL_GOLD;

    public void DoCoinBurst() => CoinBurstManager.DoCoinBurst(
        (sourceTransform ?? Node).WorldCentre, GoldCoinReceiver.GetGoldCoinReceiver(targetReceiver), numberOfCoins,
        totalAmount);
}
