namespace Brindlemark.Game.Model.Crafting;

/// <summary>How a made item inherits the effects of its ingredients.</summary>
public enum IngredientEffectsBasePolicy
{
    DontInheritEffects = 0,

    /// <summary>The strongest one of each list: what hits, wearing it or consuming it does.</summary>
    InheritOnlyLargestEffect = 1,

    /// <summary>Of each effect the strongest.</summary>
    InheritLargestEffectPerType = 2,

    /// <summary>All, and equal ones add up.</summary>
    InheritCombinedEffectsAdditive = 3,
}
