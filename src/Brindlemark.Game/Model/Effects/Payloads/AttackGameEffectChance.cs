namespace Brindlemark.Game.Model.Effects;

/// <summary>An effect that an item's hits may fire.</summary>
public sealed class AttackGameEffectChance
{
    public GameEffect gameEffect = null!;

    /// <summary>The chance with each hit, in percent.</summary>
    public int effectFiringPercentChance;

    /// <summary>What the chance is multiplied by, over qualities of 0 to 1; needs two points to count.</summary>
    public Curve? qualityModifier;

    public int realizedEffectFiringChance(int quality) => qualityModifier is { Keys.Count: >= 2 }
        ? Maths.RoundToInt(qualityModifier.Evaluate(Maths.Clamp01(quality / 100f)) * effectFiringPercentChance)
        : effectFiringPercentChance;
}
