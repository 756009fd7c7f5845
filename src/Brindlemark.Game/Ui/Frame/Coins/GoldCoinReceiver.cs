/*
 * Registers purses by name so that a burst can look one up, and adds a coin's gold to PlayerData
 * when the coin lands or is cut short. Both ways end in Pay, which releases the coin and empties
 * it. A purse that is disabled hands itself to CoinBurstManager.Interrupt.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>A purse that coins fly to; it pays each one in and jingles.</summary>
public sealed class GoldCoinReceiver : Behaviour
{
    public const string NAV_BAR_GOLD = "navBarGold";
    public const string TOP_PANEL_GOLD = "topPanelGold";

    private static readonly OrderedDictionary<string, GoldCoinReceiver> coinReceivers = [];

    public float shakeTime = 0.5f;

    private readonly Node coinDisplayImage;
    private readonly Particles sparklesParticleSystem;

    public GoldCoinReceiver(string name, Node coin)
    {
        coinReceivers[name] = this;
        coinDisplayImage = coin;
        // Seconds takes shakeTime as it stands at construction; a later change alters only the
        // shake.
        sparklesParticleSystem = coin.Add(new Particles
        {
            Sprites = [Sprites.Parse("round-star Gold")!], ParticleSize = 44, Seconds = shakeTime, Speed = 520,
            Spread = 80,
        });
    }

    /// <summary>
    /// The first shown purse in order of registration wins; null means that none is shown.
    /// </summary>
    public static GoldCoinReceiver? currentActiveReceiver =>
        coinReceivers.Values.FirstOrDefault(receiver => receiver.IsShown);

    public bool isShaking => coinDisplayImage.IsTweening(Tweens.MOVE);

    public Vector2 LandingPlace => coinDisplayImage.WorldCentre;

    public static GoldCoinReceiver? GetGoldCoinReceiver(string name)
    {
        if (!coinReceivers.TryGetValue(name, out var receiver))
            Log.Error($"Error Getting receiver name '{name}'");
        return receiver;
    }

    public void CoinArrived(GameCoin coin)
    {
        // Paid before the check below, so a coin that lands during a shake still counts, only
        // without sound, sparkles or a new shake.
        Pay(coin);
        if (isShaking)
            return;
        SoundManager.instance.DoGoldComingIn();
        sparklesParticleSystem.Burst(7);
        coinDisplayImage.Shake(10, shakeTime);
    }

    public void CoinDisabledMidTween(GameCoin coin) => Pay(coin);

    protected override void HandleDisabled() => CoinBurstManager.instance?.Interrupt(this);

    private static void Pay(GameCoin coin)
    {
        (coin.targetReceiver, coin.IsActive) = (null, false);
        PlayerData.instance.gold += coin.TakeGold();
    }
}
