namespace Brindlemark.Game.Model.Effects;

/// <summary>
/// Keeps a unit from moving. Holding the record does that; firing only reminds the reader of the log.
/// </summary>
public sealed class HealthStatusGameEffect : GameEffect
{
    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (AsCombatUnit(holder) is { } unit
            && record.combatRoundCreated >= 0 && record.combatRoundCreated < combatSession?.roundCounter)
        {
            new EffectMessage(combatLogEffectAppliedMessage).Source(source).Target(unit).Health(unit).Damage(0)
                .LogTo(combatSession);
        }
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => WearOffInCombatLog(combatSession, holder, record, usesCombatLogName: false);
}
