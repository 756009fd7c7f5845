namespace Brindlemark.Game.Model.Effects;

/// <summary>An effect that an item's hits may fire.</summary>
public sealed class AttackGameEffectChance
{
    public GameEffect gameEffect = null!;
    public int effectFiringPercentChance;
    public Curve? qualityModifier; // multiplies the chance; needs two keys to count

    public int realizedEffectFiringChance(int quality) => qualityModifier is { Keys.Count: >= 2 }
        ? Maths.RoundToInt(qualityModifier.Evaluate(Maths.Clamp01(quality / 100f)) * effectFiringPercentChance)
        : effectFiringPercentChance;
}
