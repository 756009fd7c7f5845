namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares the number of victories at a location.</summary>
public class WorldLocationVictoryCondition : GameCondition
{
    public WorldLocation? worldLocation;
    public RuleComparison comparison;
    public int comparisonValue;

    /// <summary>
    /// Whether a party must be there now. "DoesNotMatter" is what you mostly want, and not what it is from the start.
    /// </summary>
    public LocationExpeditionState isBeingExplored;

    public override bool EvaluateCondition() => worldLocation is not null
        && (isBeingExplored == LocationExpeditionState.DoesNotMatter
            || WorldLocationExpeditionCheck.Matches(worldLocation, isBeingExplored))
        && ConditionEvaluatorUtility.ComparisonCheck(
            comparison, PlayerData.instance.GetWorldLocationVictoryCount(worldLocation.uid), comparisonValue);
}
