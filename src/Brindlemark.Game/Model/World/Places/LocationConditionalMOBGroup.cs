namespace Brindlemark.Game.Model.World;

/// <summary>An encounter that a location may hold, and when it does.</summary>
public sealed class LocationConditionalMOBGroup
{
    /// <summary>Has no effect.</summary>
    public string description = "";

    /// <summary>Minutes since local midnight, up to the next field's; a night needs two groups.</summary>
    public int dailyMinuteMinWindow;
    public int dailyMinuteMaxWindow = 1440;

    /// <summary>At every so many victories, and on the first visit; below 2 there is no such test.</summary>
    public int modularCycle;

    /// <summary>
    /// Rises down the place's list: 30, 60, 100 are chances of 30, 30 and 40. At 0 there is no such test.
    /// </summary>
    public int percentageChance = 100;

    /// <summary>What every hero of the party must wear.</summary>
    public List<ItemTemplateRequirement> requiredItems = [];

    /// <summary>All must hold.</summary>
    public List<GameCondition> requiredConditions = [];

    /// <summary>Offers no "Again" while this group waits.</summary>
    public bool isRepeatStopper;

    /// <summary>What moves around the place on the map while this group waits.</summary>
    public MapEffect? locationBackgroundEffectTemplate;
    public MOBGroup? mobGroup;

    public bool EvaluateCondition(int minuteOfDay, int victoryCount, int percentage, IEnumerable<HeroData?> heroes)
    {
        var hasWindow = dailyMinuteMinWindow > 0 || dailyMinuteMaxWindow > 0;
        return heroes.OfType<HeroData>()
            .All(hero => requiredItems.TrueForAll(item => EquippingUtils.IsItemEquipped(hero, item)))
            && (modularCycle < 2 || victoryCount % modularCycle == 0)
            && (percentageChance < 1 || percentage <= percentageChance)
            && (!hasWindow || (minuteOfDay >= dailyMinuteMinWindow && minuteOfDay <= dailyMinuteMaxWindow))
            && requiredConditions.AllHold();
    }

    public void Validate(WorldLocation location, int index)
    {
        if (mobGroup is null)
            Log.Warning($"LocationConditionMOBGroup #{index} for location {location.name} has no mob group");
    }
}
