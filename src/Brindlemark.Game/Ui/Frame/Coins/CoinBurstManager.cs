namespace Brindlemark.Game.Ui.Frame;

/// <summary>Pays gold as coins that fly to a purse one after the other, each adding its share as it lands.</summary>
public sealed class CoinBurstManager : InitializeableComponent
{
    private const int COINS_MADE_AT_START = 20;

    public static CoinBurstManager instance = null!;

    public float coinLifeCycle = 1;   // seconds of flight
    public float spawnRate = 0.1f;    // seconds between two coins of one burst
    public Ease easeType = Ease.In;
    public int pathPoolSize = 20;
    public int pointCount = 3;        // points on the way at which a coin turns
    public float pathLength = 4;      // steps from start to purse, of which each point is one
    public float pointDeviation = 150;

    public readonly List<GameCoin> coinPool = [];

    private readonly List<CoinBurst> coinBursts = [];
    private readonly Dictionary<(Vector2 Start, Vector2 Finish), RandomPath> randomPathDictionary = [];
    private bool isSendingCoins;

    /// <summary>Starts at a point of the stage. Without a purse to fly to, the gold is paid at once.</summary>
    public static void DoCoinBurst(
        Vector2 startPosition, GoldCoinReceiver? receiver, int numberOfCoins, long totalAmount)
    {
        if (totalAmount <= 0 || numberOfCoins <= 0)
            return;
        if (receiver is null || instance is not { IsShown: true })
        {
            PlayerData.instance.gold += totalAmount;
            return;
        }
        instance.coinBursts.Add(new CoinBurst(startPosition, receiver, numberOfCoins, totalAmount));
        if (!instance.isSendingCoins)
            instance.StartRoutine(instance.SendCoins());
    }

    /// <summary>Pays all the gold that is on its way, so that a save holds it; the coins fly on for show.</summary>
    public static void PayOutAll()
    {
        var owed = instance.coinBursts.Sum(burst => burst.TakeUnreleasedGold())
            + instance.coinPool.Sum(coin => coin.TakeGold());
        if (owed > 0)
            PlayerData.instance.gold += owed;
    }

    public override void Init()
    {
        instance = this;
        IsInteractive = false;
        while (coinPool.Count < COINS_MADE_AT_START)
            MakeCoin();
        Persistence.OnBeforeSave += PayOutAll;
        GameManager.OnLeavingGame += PayOutAll;
    }

    /// <summary>Pays the coins that were flying to a purse that is no longer there.</summary>
    public void Interrupt(GoldCoinReceiver receiver)
    {
        foreach (var coin in coinPool.FindAll(coin => coin.targetReceiver == receiver))
            receiver.CoinDisabledMidTween(coin);
    }

    private IEnumerable<Wait> SendCoins()
    {
        isSendingCoins = true;
        for (var turn = 0; coinBursts.Count > 0;)
        {
            turn %= coinBursts.Count;
            var burst = coinBursts[turn];
            if (burst.numberOfCoins == 0)
            {
                coinBursts.RemoveAt(turn);
                continue;
            }
            if (Clock.RealTime - burst.lastCoinReleased >= spawnRate)
                Release(burst);
            turn++;
            yield return Wait.Frame;
        }
        isSendingCoins = false;
    }

    private void Release(CoinBurst burst)
    {
        var coin = coinPool.FindLast(coin => !coin.IsActive) ?? MakeCoin();
        var receiver = burst.targetReceiver;
        (coin.amount, coin.targetReceiver) = (burst.ReleaseCoin(), receiver);
        if (!receiver.IsShown)
        {
            receiver.CoinDisabledMidTween(coin);
            return;
        }
        var hashKey = (Vector2.Round(WorldToLocal(burst.startPosition)),
            Vector2.Round(WorldToLocal(receiver.LandingPlace)));
        if (!randomPathDictionary.TryGetValue(hashKey, out var paths))
        {
            paths = new RandomPath(hashKey.Item1, hashKey.Item2, pathPoolSize, pointCount, pathLength, pointDeviation);
            randomPathDictionary[hashKey] = paths;
        }
        coin.IsActive = true;
        coin.ShiftAlong(paths.Next(), coinLifeCycle, easeType, () => receiver.CoinArrived(coin));
    }

    private GameCoin MakeCoin()
    {
        var coin = Add(new GameCoin { Name = $"coin_{coinPool.Count + 1}", IsActive = false });
        coinPool.Add(coin);
        return coin;
    }
}
