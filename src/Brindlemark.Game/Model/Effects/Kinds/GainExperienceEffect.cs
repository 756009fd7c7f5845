namespace Brindlemark.Game.Model.Effects;

/// <summary>Grants a share of the experience between its holder's level and the next.</summary>
public sealed class GainExperienceEffect : GameEffect
{
    /// <summary>A share of the experience from this level to the next: 0.1 grants a tenth.</summary>
    public float levelingXPPercentGranted;

    /// <summary>The least that it grants.</summary>
    public int hardMinXPGranted;

    /// <summary>The most that it grants, which keeps its price fair to the end; 0 is no limit.</summary>
    public int hardMaxXPGranted;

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
