using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Model.Effects;

/// <summary>A kind of boost that raises something for the whole game for a limited time.</summary>
[ContentFolder("abilities/boosts")]
public sealed class GlobalBoost : Asset
{
    public const string XP_BOOST_UID = "24ce6241-78d8-4e5e-9dad-9f15974138cb";
    public const string GOLD_BOOST_UID = "865e9b36-82b1-4359-9237-ca20fe055c5b";
    public const string SHOPx2_BOOST_UID = "acd89187-c093-408f-b6cf-9ecdf27811c6";
    public const string MINOR_EFFICIENCY_BOOST_UID = "aacfe418-ec4b-46de-a163-3c3f36d46ab5";

    private static readonly Dictionary<string, GlobalBoost> Registry = [];

    public string uid = "";
    public string boostName = "";
    public Sprite? boostSprite;

    /// <summary>Stands under the name on its card.</summary>
    public string boostType = "";
    public string boostDescription = "";

    /// <summary>Seconds that are left at most when the badge appears; 0 for no cap.</summary>
    public float maxAbsoluteValue = 1800;

    /// <summary>Seconds that fill the badge; a boost that has more left is cut to them.</summary>
    [Saved] private float _maxValue = 1800;

    /// <summary>
    /// The percentage that the street players promise. What else starts the boost brings an amount of its own.
    /// </summary>
    public float amount = 1;

    /// <summary>Boosts that end as this one starts.</summary>
    public List<GlobalBoost> boostsToDeactivate = [];
    [NotSaved] public GlobalBoostDisplay? displayer;

    /// <summary>The seconds that fill the badge.</summary>
    public float maxValue => _maxValue;

    public static GlobalBoost? GetBoostByUID(string uid) => Registry.GetValueOrDefault(uid);

    /// <summary>Cuts the running boost back to a full badge.</summary>
    public void Validate()
    {
        if (PlayerData.instance?.GetBoost(uid) is { } running && running.secondsRemaining > maxValue)
            running.secondsRemaining = Maths.RoundToInt(maxValue);
    }

    public void OnBoostActivated(GlobalBoostInstance boost)
    {
        foreach (var other in boostsToDeactivate)
        {
            if (PlayerData.instance?.GetBoost(other.uid) is { secondsRemaining: > 0 } running)
                running.secondsRemaining = 0;
        }
        if (boost.boostUID == uid && maxAbsoluteValue > 0 && maxAbsoluteValue < boost.secondsRemaining)
            boost.secondsRemaining = (int)maxAbsoluteValue;
        if (uid == SHOPx2_BOOST_UID)
            ShopItemView.ShopSellingSpeed = boost.amount / 100f;
    }

    public void OnBoostDeActivated(GlobalBoostInstance? boost)
    {
        if (uid == SHOPx2_BOOST_UID)
            ShopItemView.ShopSellingSpeed = 1;
    }

    protected internal override void HandleLoaded() => Registry.TryAdd(uid, this);
}
