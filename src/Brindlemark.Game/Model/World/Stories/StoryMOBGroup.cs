namespace Brindlemark.Game.Model.World;

/// <summary>
/// The saved form of an encounter: it names the authored records, so that they are found again after a load.
/// </summary>
public sealed class StoryMOBGroup
{
    public string description = "";
    public int dailyMinuteMinWindow;
    public int dailyMinuteMaxWindow = 1440;
    public int modularCycle;
    public int percentageChance = 100;
    public List<ItemTemplateRequirement> requiredItems = [];
    public List<string> requiredConditions = [];
    public bool isRepeatStopper;
    public string locationBackgroundEffectTemplate = "";
    public string mobGroup = "";
}
