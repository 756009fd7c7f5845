namespace Brindlemark.Game.Model.Items;

/// <summary>How a made item inherits its ingredients' effects.</summary>
public enum IngredientEffectsBasePolicy
{
    DontInheritEffects = 0,
    InheritOnlyLargestEffect = 1,
    InheritLargestEffectPerType = 2,
    InheritCombinedEffectsAdditive = 3,
}
