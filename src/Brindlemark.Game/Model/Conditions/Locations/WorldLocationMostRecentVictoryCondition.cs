namespace Brindlemark.Game.Model.Conditions;

/// <summary>Compares the victories at a location, but only right after a party has come back from there.</summary>
public sealed class WorldLocationMostRecentVictoryCondition : WorldLocationVictoryCondition
{
    public override bool EvaluateCondition() =>
        PlayerData.instance?.mostRecentWorldLocationUID is { Length: > 0 } recent && recent == worldLocation?.uid
        && base.EvaluateCondition();
}
