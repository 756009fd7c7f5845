namespace Brindlemark.Game.Model.Effects;

/// <summary>Shortens the running expedition by a share of its time or, without a share, by flat seconds.</summary>
public sealed class ExpeditionTimeEffect : GameEffect
{
    /// <summary>Seconds saved, where no share is given.</summary>
    public int secondsToReduceExpedition;

    /// <summary>The share of the trip's time that is saved, from 0 to 1, times the effect's amount.</summary>
    public float percentageToReduceExpedition;

    /// <summary>Whether the fight is over while the party is still on the road.</summary>
    public bool isEffectViable(CombatSession? combatSession) =>
        combatSession is { isCombatFinalized: true }
        && ExpeditionOf(combatSession)?.expeditionLeader is { expeditionIsComplete: false };

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (combatSession is null)
        {
            Log.Error($"Error in applying the effect '{name}' because combatSession is null!");
            return;
        }
        if (ExpeditionOf(combatSession) is not { } expedition)
            return;

        var share = percentageToReduceExpedition * QualityBasedEffectAmount(record.sourceItemQuality);
        expedition.HastenExpedition(false, share, secondsToReduceExpedition, false);
        new EffectMessage(combatLogEffectAppliedMessage).Target(holder).Source(source).Amount(secondsToReduceExpedition)
            .With("PERCENT_AMOUNT", $"{percentageToReduceExpedition * 100:0.##}").LogTo(combatSession);
    }

    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive) => EffectWearsOffLogic(combatSession, holder, source, record, forcedByRevive);

    private static ExpeditionData? ExpeditionOf(CombatSession combatSession) =>
        PlayerData.instance.GetExpeditionById(combatSession.expeditionId, false);
}
