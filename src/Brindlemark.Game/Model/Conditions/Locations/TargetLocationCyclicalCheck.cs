namespace Brindlemark.Game.Model.Conditions;

/// <summary>Passes after every so many victories at another location.</summary>
public sealed class TargetLocationCyclicalCheck
{
    public string name = "";

    /// <summary>Where the victories are counted.</summary>
    public WorldLocation? otherLocation;

    /// <summary>After each so many of them; at least 2.</summary>
    public int otherCycle;

    internal int victories =>
        otherLocation is null ? 0 : PlayerData.instance.GetWorldLocationVictoryCount(otherLocation.uid);

    public bool EvaluateRule(WorldLocationVisibilityCondition parentRule) => otherLocation is null
        ? ConditionEvaluatorUtility.Refuse(
            $"Visibility rule '{parentRule.name}' incorrectly configured as otherLocation cannot be found!")
        : victories > 0 && otherCycle >= 2 && victories % otherCycle == 0;
}
