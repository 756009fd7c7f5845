/*
 * Ends effects on the receivers instead of bestowing them: the payloads that pass the draw only
 * say, by uid, which effects expire, and their own effects are not executed.
 */
namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that cures the effects named in its payloads.</summary>
public sealed class HeroRemoveEffectsAction : HeroEffectsAction
{
    public override IEnumerable<string> FindFaults() => [.. base.FindFaults(), .. FindMissingEffects()];

    protected override void Deliver(
        GameEffectChancePayload payload, HeroData hero, CombatSession session, List<IGameEffectTarget> receivers)
    {
        foreach (var receiver in receivers)
            payload.gameEffects.ForEach(effect => receiver.ExpireEffectByEffectGUID(session, effect.uid));
    }
}
