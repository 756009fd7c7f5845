namespace Brindlemark.Game.Model.Effects;

/// <summary>Starts a global boost with the effect's amount, for its duration in seconds.</summary>
public sealed class BestowGlobalBoostGameEffect : GameEffect
{
    /// <summary>Which boost runs, as strong as the effect's amount and for its duration in seconds.</summary>
    public GlobalBoost boost = null!;

    /// <summary>Boosts that end as this one starts.</summary>
    public List<GlobalBoost> boostsToExpire = [];

    /// <summary>
    /// A boost replaces the one that runs. While that is as strong and has more than half of the new one's time left,
    /// most of the new one would be wasted.
    /// </summary>
    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose)
    {
        var game = PlayerData.instance;
        var isRunning = game.GetBoost(boost.uid) is { secondsRemaining: > 0 } running
            && running.secondsRemaining > QualityBasedDuration(dose.sourceItemQuality) / 2f
            && running.amount >= QualityBasedEffectAmount(dose.sourceItemQuality);
        return RefuseWhen(
            isRunning && !boostsToExpire.Exists(other => game.BoostSecondsRemaining(other.uid) > 0),
            holder, combatLogCannotStackMessage);
    }

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        var game = PlayerData.instance;
        foreach (var other in boostsToExpire)
        {
            if (game.GetBoost(other.uid) is { } running)
                running.secondsRemaining = 0;
        }
        var quality = record.sourceItemQuality;
        game.StartBoost(boost.uid, QualityBasedEffectAmount(quality), QualityBasedDuration(quality));
        new EffectMessage(combatLogEffectAppliedMessage).Target(holder).Post(combatSession, spriteIcon.sprite);
    }
}
