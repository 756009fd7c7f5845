namespace Brindlemark.Game.Model.World;

/// <summary>An encounter that a location may hold, and when it does.</summary>
public sealed class LocationConditionalMOBGroup
{
    public string description = "";
    public int dailyMinuteMinWindow;
    public int dailyMinuteMaxWindow = 1440;
    public int modularCycle;   // every n-th victory; below 2: no such test
    public int percentageChance = 100;   // cumulative down the location's list; 0: no such test
    public List<ItemTemplateRequirement> requiredItems = [];
    public List<GameCondition> requiredConditions = [];
    public bool isRepeatStopper;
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
