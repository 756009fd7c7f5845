namespace Brindlemark.Game.Model.Effects;

/// <summary>A loss of attributes that a hero can suffer only so many times at once.</summary>
public sealed class InjuryGameEffect : GameAttributeBoostEffect
{
    public int maxNumberPerHero = 2; // the first count that is refused: 2 allows one
    public InjuryType injuryType;
    public EquipmentSlotType attackLocation;

    /// <summary>Takes the targets that are at their limit out of the caller's list.</summary>
    public override ActiveEffect? ExecuteEffect(List<IGameEffectTarget> targets, EffectApplication application)
    {
        targets.RemoveAll(target => !NewInjuryWithinLimits(target));
        return base.ExecuteEffect(targets, application);
    }

    public bool NewInjuryWithinLimits(IGameEffectTarget holder) => CountOn(holder) + 1 < maxNumberPerHero;
}
