namespace Brindlemark.Game.Model.Effects;

/// <summary>The visual effects that an effect can ask for.</summary>
public enum HeroVFXType
{
    none,
    heal,
    boostAccuracy,
    boostSpeed,
    beserkBoost,
    boostDamage,
    sparkleArea,
    restore,
    insight,
    poisonGas,
    shockTrap,
    healRisingCross,
    healBandage,
    poisonDart,
    profits,
    prolongedHealing,
}
