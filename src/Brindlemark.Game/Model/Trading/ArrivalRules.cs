namespace Brindlemark.Game.Model.Trading;

/// <summary>How often the shop looks out for a customer, and how likely one is to come.</summary>
[ContentFolder("shop/arrivals")]
public sealed class ArrivalRules : Asset
{
    public static ArrivalRules instance = null!;

    // Nobody comes to a shop that falls short of any of these.
    public int minGoldThreshold;
    public int minCrafterLevel;
    public int minHeroLevel;
    public int minFreeInventorySlots;

    /// <summary>Seconds between two checks, before skills and checks in vain shorten them.</summary>
    public float baseFrequency = 120;
    public float minFrequency = 15;
    public float baseArrivalChancePercentage = 10;

    /// <summary>After so long without a customer every check brings one.</summary>
    public float maxSecondsWithoutArrival;

    /// <summary>The share of the base chance that is added, by how full the inventory is from 0 to 1.</summary>
    public Curve inventoryCapacityModifier = new();
    public List<GameState> npcCheckingStates = [GameState.MainMenu];

    /// <summary>The least time between two customers joining the roster.</summary>
    public float NPCAddingCheckMinSeconds = 60;
    public SoundClip? entrySound;

    /// <summary>A percentage that nears 100 as checks go by in vain.</summary>
    public static float ChanceAfter(int deferredChecks) => deferredChecks / (deferredChecks + 1f) * 100;

    public bool IsShopReady(PlayerData game) =>
        game.gold >= minGoldThreshold && game.maxCrafterLevel >= minCrafterLevel && game.heroMaxLevel >= minHeroLevel
        && game.inventoryFreeSlotCount >= minFreeInventorySlots;

    /// <summary>Whether a check with a roll from 0 to 100 brings somebody.</summary>
    public bool IsArrival(
        int lastRandomChanceValue, float inventoryCapacity, int deferredChecks, double secondsSinceArrival)
    {
        var chance = baseArrivalChancePercentage + NPCTrading.percentReductionInNPCArrivalChecking;
        var inventoryPercentReductionInNPCArrivalChecking = Maths.RoundToInt(
            baseArrivalChancePercentage * inventoryCapacityModifier.Evaluate(Maths.Clamp01(inventoryCapacity)));
        return secondsSinceArrival > maxSecondsWithoutArrival
            || lastRandomChanceValue <= chance + inventoryPercentReductionInNPCArrivalChecking
            || ChanceAfter(deferredChecks) > 100 - chance;
    }

    protected internal override void HandleLoaded() => instance = this;
}
