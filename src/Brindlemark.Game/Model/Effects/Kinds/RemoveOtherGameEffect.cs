namespace Brindlemark.Game.Model.Effects;

/// <summary>A cure: wears the listed effects off. Its "wears off" message is the one for nothing to cure.</summary>
public sealed class RemoveOtherGameEffect : GameEffect
{
    public bool amountDefinesMaxEffects;
    public bool canCurePermanent;
    public List<GameEffect> effectsToRemove = [];

    public bool CanRemove(string effectUID) => effectsToRemove.Exists(effect => effect.uid == effectUID);

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        var cured = 0;
        foreach (var held in holder.GetActiveEffects().LastToFirst())
        {
            if (held.gameEffect is not { } ailment || !effectsToRemove.Contains(ailment))
                continue;
            if (held.isPermanent && !canCurePermanent)
                continue;
            ailment.CustomEffectWearsOffLogic(combatSession, holder, source, held, false);
            cured++;
        }

        var message = new EffectMessage(cured > 0 ? combatLogEffectAppliedMessage : combatLogEffectWearsOffMessage)
            .Source(source).Target(holder).With("amount", cured).ToString();
        if (combatSession is null)
            EffectMessage.Float(message, keepOnTop: false);
        else
            combatSession.combatLog.Add(message);
    }
}
