namespace Brindlemark.Game.Model.Crafting;

/// <summary>How a made item inherits the effects of its ingredients.</summary>
public enum IngredientEffectsBasePolicy
{
    DontInheritEffects = 0,
    InheritOnlyLargestEffect = 1,
    InheritLargestEffectPerType = 2,
    InheritCombinedEffectsAdditive = 3,
}
