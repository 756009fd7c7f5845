namespace Brindlemark.Game.Model.Effects;

/// <summary>Grants a share of the experience between its holder's level and the next.</summary>
public sealed class GainExperienceEffect : GameEffect
{
    public float levelingXPPercentGranted; // a fraction: 0.1 grants a tenth
    public int hardMinXPGranted;
    public int hardMaxXPGranted; // 0 for no limit

    public long CalculateExperience(long experienceForLevel)
    {
        var granted = Math.Max((long)MathF.Round(levelingXPPercentGranted * experienceForLevel), hardMinXPGranted);
        return hardMaxXPGranted > 0 ? Math.Min(granted, hardMaxXPGranted) : granted;
    }

    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose) =>
        RefuseWhen(holder is ISkillLearner { canEarnLevels: false }, holder, combatLogCannotStackMessage)
        ?? base.TakingRefusal(holder, dose);

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        var granted = holder switch
        {
            HeroData hero => CalculateExperience(hero.neededExperienceGainNextLevel),
            CrafterData crafter => CalculateExperience(crafter.neededExperienceGainNextLevel),
            _ => 0,
        };
        if (combatSession is null)
        {
            new EffectMessage(combatLogEffectAppliedMessage).Target(holder).Amount(granted).Source(source)
                .Toast(spriteIcon.sprite);
        }
        (holder as HeroData)?.IncrementExperience(granted, false);
        (holder as CrafterData)?.IncrementExperience(granted);
    }

    /// <summary>A grant is over when it has fired; it is never held.</summary>
    public override void CustomEffectWearsOffLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record,
        bool forcedByRevive)
    {
    }

    public override string Validate() =>
        effectAmount <= 0 ? $"GainExperience '{name}' has effect amount of Zero or below!" : base.Validate();
}
