namespace Brindlemark.Game.Ui.Frame;

/// <summary>An amount of gold on its way to a purse, shared out among coins that leave one after the other.</summary>
public sealed class CoinBurst
{
    private long unreleasedAmount;

    public CoinBurst(Vector2 start, GoldCoinReceiver receiver, int coins, long total)
    {
        (startPosition, targetReceiver) = (start, receiver);
        numberOfCoins = (int)Math.Min(coins, total);
        amountPerCoin = total / numberOfCoins;
        unreleasedAmount = total;
    }

    public Vector2 startPosition { get; }

    public GoldCoinReceiver targetReceiver { get; }

    public long amountPerCoin { get; }

    /// <summary>Coins that have not left yet.</summary>
    public int numberOfCoins { get; private set; }

    /// <summary>Real seconds since the start.</summary>
    public double lastCoinReleased { get; private set; } = double.NegativeInfinity;

    /// <summary>The gold of the next coin; the last one carries what does not divide.</summary>
    public long ReleaseCoin()
    {
        lastCoinReleased = Clock.RealTime;
        var amount = --numberOfCoins == 0 ? unreleasedAmount : Math.Min(amountPerCoin, unreleasedAmount);
        unreleasedAmount -= amount;
        return amount;
    }

    /// <summary>Takes the gold off the coins that are still to leave; they then fly for show.</summary>
    public long TakeUnreleasedGold()
    {
        var amount = unreleasedAmount;
        unreleasedAmount = 0;
        return amount;
    }
}
