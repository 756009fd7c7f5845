namespace Brindlemark.Game.Model.Effects;

/// <summary>A loss of attributes that a hero can suffer only so many times at once.</summary>
public sealed class InjuryGameEffect : GameAttributeBoostEffect
{
    /// <summary>The first count that is refused: 2 allows one at a time.</summary>
    public int maxNumberPerHero = 2;

    /// <summary>Has no effect.</summary>
    public InjuryType injuryType;

    /// <summary>Has no effect.</summary>
    public EquipmentSlotType attackLocation;

    /// <summary>Takes the targets that are at their limit out of the caller's list.</summary>
    public override ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        targets.RemoveAll(target => !NewInjuryWithinLimits(target));
        return base.ExecuteEffect(targets, application);
    }

    public bool NewInjuryWithinLimits(IGameEffectTarget holder) => CountOn(holder) + 1 < maxNumberPerHero;
}
