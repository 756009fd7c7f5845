namespace Brindlemark.Game.Model.Conditions;

/// <summary>The victories at another location when a rule last looked at them.</summary>
public sealed class TargetLocationCyclicalCheckHistory(string parentUID, string otherLocationUID, int victoryCount)
{
    public string parentUID = parentUID;
    public WorldLocation? otherLocation = WorldDatabase.GetWorldLocationByUID(otherLocationUID);
    public string otherLocationUID = otherLocationUID;
    public int otherLastVictoryCount = victoryCount;
}
