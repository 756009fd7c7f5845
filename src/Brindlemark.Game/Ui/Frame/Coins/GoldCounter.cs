namespace Brindlemark.Game.Ui.Frame;

/// <summary>The player's purse: it shows the gold, and coins fly to it by its name.</summary>
public sealed class GoldCounter : Purse
{
    public GoldCounter(string receiverName)
    {
        Name = receiverName;
        Figure.Attach(new PlayerGoldObserver());
        Attach(new GoldCoinReceiver(receiverName, Coin));
    }
}
