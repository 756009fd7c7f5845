namespace Brindlemark.Game.Model.Effects;

/// <summary>A cure: wears the listed effects off. Its "wears off" message is the one for nothing to cure.</summary>
public sealed class RemoveOtherGameEffect : GameEffect
{
    /// <summary>Has no effect.</summary>
    public bool amountDefinesMaxEffects;

    /// <summary>Also ends those that are permanent.</summary>
    public bool canCurePermanent;
    public List<GameEffect> effectsToRemove = [];

    public bool CanRemove(string effectUID) => effectsToRemove.Exists(effect => effect.uid == effectUID);

    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose) => RefuseWhen(
        effectRepeatingUnit == EffectTimeUnit.instant && !holder.GetActiveEffects().Exists(Cures),
        holder, combatLogEffectWearsOffMessage) ?? base.TakingRefusal(holder, dose);

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        var cured = 0;
        foreach (var held in holder.GetActiveEffects().LastToFirst().Where(Cures))
        {
            held.gameEffect!.CustomEffectWearsOffLogic(combatSession, holder, source, held, false);
            cured++;
        }

        var message = new EffectMessage(cured > 0 ? combatLogEffectAppliedMessage : combatLogEffectWearsOffMessage)
            .Source(source).Target(holder).With("amount", cured).ToString();
        if (combatSession is null)
            EffectMessage.Float(message, keepOnTop: false);
        else
            combatSession.combatLog.Add(message);
    }

    private bool Cures(ActiveEffect held) =>
        held.gameEffect is { } ailment && effectsToRemove.Contains(ailment) && (canCurePermanent || !held.isPermanent);
}
