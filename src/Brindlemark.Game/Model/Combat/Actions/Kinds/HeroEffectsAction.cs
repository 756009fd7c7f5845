/*
 * Carries out actions whose result comes from effect payloads. ExecuteAction, which subclasses
 * cannot override, works out the receivers once, lets Begin write the log lines, then hands each
 * payload that passes the draw to Deliver. Subclasses decide in Deliver what a payload does and
 * can call Bestow to execute its effects on the receivers.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>What the actions share that work through the effects of their payloads instead of a weapon.</summary>
public abstract class HeroEffectsAction : HeroAction
{
    public sealed override void ExecuteAction(HeroData hero, CombatSession combatSession,
        CombatantOrderedParticipant? target, HeroActionInstruction? actionInstruction)
    {
        base.ExecuteAction(hero, combatSession, target, actionInstruction);
        // The base step has run by now, so a missing target stops only the log lines and the
        // payloads.
        if (target is null)
            return;

        var receivers = CombatSystem.ObtainTargetList(
            combatSession, SeatOf(hero, combatSession)!, target, targetingExtent);
        Begin(hero, combatSession, target, receivers);

        // One draw serves all payloads.
        var draw = Chance.Range(1, 101);
        List<IGameEffectTarget> units = [.. receivers.Select(receiver => receiver.combatant!)];
        // A draw of 40 lets payloads with a chance of 40 or 75 through and stops one of 25. A
        // payload of 100 always passes, and one of 0 never does, because the draw starts at 1.
        foreach (var payload in bestowEffectChancePayloads.Where(payload => payload.chance >= draw))
            Deliver(payload, hero, combatSession, units);
    }

    /// <summary>Writes the verb for the target and, if it speaks of "%targets%", for each other receiver.</summary>
    protected virtual void Begin(HeroData hero, CombatSession session, CombatantOrderedParticipant target,
        List<CombatantOrderedParticipant> receivers)
    {
        VerbOf(hero).With("target", target.combatLogUnitName).LogTo(session);
        if (!actionVerb.Contains("%targets%"))
            return;

        // The target already has its line from above, so it is left out here by id.
        foreach (var other in receivers.Where(receiver => receiver.uniqueId != target.uniqueId))
            VerbOf(hero).With("targets", other.combatLogUnitName).LogTo(session);
    }

    protected abstract void Deliver(
        GameEffectChancePayload payload, HeroData hero, CombatSession session, List<IGameEffectTarget> receivers);

    protected static void Bestow(GameEffectChancePayload payload, HeroData hero, CombatSession session,
        List<IGameEffectTarget> receivers, string uniqueEffectId = "")
    {
        // A payload aimed at the source does nothing here, whoever the receivers are.
        if (payload.payloadTarget == PayloadTarget.Source)
            return;

        foreach (var effect in payload.gameEffects)
        {
            effect.ExecuteEffect(session, receivers, hero, null, effect.receivingEffectCollection,
                overrideUniqueEffectId: uniqueEffectId);
        }
    }

    protected IEnumerable<string> FindMissingEffects() =>
    [
        .. Faults((bestowEffectChancePayloads.Count == 0, $"Effects to bestow have not been supplied for '{name}'")),
        .. FindMissingBasics(),
    ];
}
