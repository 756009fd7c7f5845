namespace Brindlemark.Game.Model.Combat;

/// <summary>How a target is chosen within its row.</summary>
public enum IndividualTargetingOptions
{
    random,
    mostDamaged,
    leastDamaged,
    toughest,
    weakest,
}
