namespace Brindlemark.Game.Model.Combat;

/// <summary>An action that lays the effects of its payloads on the target and those around it.</summary>
public sealed class HeroBestowEffectsAction : HeroEffectsAction
{
    public override IEnumerable<string> FindFaults() => [.. base.FindFaults(), .. FindMissingEffects()];

    protected override void Deliver(
        GameEffectChancePayload payload, HeroData hero, CombatSession session, List<IGameEffectTarget> receivers) =>
        Bestow(payload, hero, session, receivers);
}
