namespace Brindlemark.Game.Model.Effects;

/// <summary>The effects of one quality band.</summary>
public sealed class GameEffectList
{
    public List<BestowedEffect> gameEffects = [];
}
