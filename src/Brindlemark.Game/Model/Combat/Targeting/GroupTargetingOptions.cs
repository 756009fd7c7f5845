namespace Brindlemark.Game.Model.Combat;

/// <summary>How the row of a target is chosen.</summary>
public enum GroupTargetingOptions
{
    random,
    closest,
    farthest,
    largest,
    smallest,
    toughest,
    weakest,
    containsWeakest,
    containsToughest,
    mostDamaging,
    leastDamaging,
}
