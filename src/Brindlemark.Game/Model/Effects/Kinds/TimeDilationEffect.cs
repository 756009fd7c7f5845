namespace Brindlemark.Game.Model.Effects;

/// <summary>Carries a number of seconds and acts on nothing; it can be held and worn off like any other.</summary>
public sealed class TimeDilationEffect : GameEffect
{
    /// <summary>Has no effect.</summary>
    public QualityProfile? effectQualityProfile;

    /// <summary>Has no effect.</summary>
    public long secondsToSkip;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => holder.RemoveEffect(record.uniqueEffectId);
}
