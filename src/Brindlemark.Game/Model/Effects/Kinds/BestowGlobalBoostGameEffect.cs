namespace Brindlemark.Game.Model.Effects;

/// <summary>Starts a global boost with the effect's amount, for its duration in seconds.</summary>
public sealed class BestowGlobalBoostGameEffect : GameEffect
{
    public GlobalBoost boost = null!;
    public List<GlobalBoost> boostsToExpire = [];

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
    }
}
