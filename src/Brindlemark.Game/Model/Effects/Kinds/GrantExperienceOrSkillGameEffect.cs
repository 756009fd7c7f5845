/*
 * Turns one use of an effect outside combat into progress for a hero or a crafter. TakingRefusal
 * works out beforehand whether anything would change, and CustomEffectLogic does the work: an
 * Advance overload handles resets or experience, then, for heroes, Teach adds skills and perks,
 * and a notice follows. Both overloads share ExperienceFor, which turns levels into an experience
 * difference by the holder's own level table. With a reset flag set, Advance returns before it
 * grants experience.
 */
using Brindlemark.Game.Ui.Heroes;

namespace Brindlemark.Game.Model.Effects;

/// <summary>Outside combat, grants experience, levels, skills or perks, or resets level or skills.</summary>
public sealed class GrantExperienceOrSkillGameEffect : GameEffect
{
    /// <summary>The picture beside the notice.</summary>
    public Sprite? messageSprite;

    /// <summary>The effect's amount is experience.</summary>
    public bool magnitudeIsExperienceToGrant;

    /// <summary>The effect's amount is whole levels.</summary>
    public bool magnitudeIsLevelsToGrant;

    /// <summary>Has no effect.</summary>
    public int roundExperienceToNearest;

    /// <summary>Names or uids; only heroes learn them.</summary>
    public List<string> skillsToGrant = [];

    /// <summary>Only heroes acquire them.</summary>
    public List<HeroPerk> perksToGrant = [];

    /// <summary>Its reader forgets all skills that were learned; nothing is granted besides.</summary>
    public bool isResettingSkills;

    /// <summary>Its reader begins again at level 1; nothing is granted besides.</summary>
    public bool isResettingLevel;

    public bool DoesAnything => magnitudeIsExperienceToGrant || magnitudeIsLevelsToGrant || IsResetting
        || skillsToGrant.Count > 0 || perksToGrant.Count > 0;

    private bool IsResetting => isResettingLevel || isResettingSkills;

    public override void CustomEffectLogic(
        CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
    {
        if (combatSession is not null)
        {
            var fault = $"of Game Effect '{name}' as it should not be used in combat!";
            EffectMessage.Float($"Error with the configureation {fault}", keepOnTop: true);
            Log.Error($"Error with the configuration {fault}");
            return;
        }

        // Advance comes first because it may reset skills; in the other order the reset would run
        // over what Teach had just added.
        if (holder is HeroData hero)
        {
            Advance(hero, record.effectMagnitude);
            Teach(hero);
        }
        else if (holder is CrafterData crafter)
        {
            Advance(crafter, record.effectMagnitude);
        }
        new EffectMessage(combatLogEffectAppliedMessage).Source(source).Target(holder).Amount(record.effectMagnitude)
            .Toast(messageSprite);
    }

    /// <summary>Turned down when nothing that it grants, teaches or resets would change its reader.</summary>
    public override Refusal? TakingRefusal(IGameEffectTarget holder, ActiveEffect dose)
    {
        var hero = holder as HeroData;
        // One entry for each listed skill that SkillOf finds: null means that the hero can learn
        // it, anything else is the reason why not. Names that are not found drop out, and a holder
        // that is no hero gets an empty list.
        List<Refusal?> refusals = hero is null ? [] : [.. skillsToGrant.Select(SkillOf).OfType<LearnableSkill>()
            .Select(skill => skill.LearningRefusal(hero, skill.skillGoldCost))];
        var isUseful = refusals.Contains(null)
            || (hero is not null && perksToGrant.Exists(perk => !hero.HasPerk(perk.uid)))
            || (holder is ISkillLearner learner && WouldAdvance(learner));
        // When nothing is useful, the first skill's own reason is given; without one the general
        // message stands in.
        return isUseful
            ? base.TakingRefusal(holder, dose)
            : refusals.FirstOrDefault() ?? RefuseWhen(true, holder, combatLogCannotStackMessage);
    }

    protected internal override void HandleLoaded()
    {
        if (!DoesAnything)
            Log.Error($"Invalid configuration of GrantExperienceOrSkillGameEffect effect '{name}'");
    }

    /// <summary>
    /// Mirrors Advance: once a reset flag is set the grant flags do not count, so a level 1 learner
    /// with nothing to forget would not advance.
    /// </summary>
    private bool WouldAdvance(ISkillLearner learner) => IsResetting
        ? (isResettingLevel && learner.learningLevel > 1) || (isResettingSkills && learner.hasSkillsToForget)
        : (magnitudeIsExperienceToGrant || magnitudeIsLevelsToGrant) && learner.canEarnLevels;

    private void Advance(HeroData hero, int magnitude)
    {
        if (isResettingLevel)
            hero.ResetLevel();
        if (isResettingSkills)
        {
            hero.ResetSkills();
            EquippingUtils.ReturnItemsBeyondSkill(hero);
        }
        if (IsResetting || hero.heroClass is not { } heroClass)
            return;

        // A hero's own level moves only when the player claims it; the grant goes by the level earned.
        var levelBefore = heroClass.GetLevelForXP(hero.experience);
        // A level starts at what XPForNextLevel gives for the level below, so the start of level 5
        // is looked up with 4. Fractions are cut off here but rounded for crafters.
        var granted = ExperienceFor(
            magnitude, levelBefore, heroClass.heroMaxLevel, hero.experience,
            level => heroClass.XPForNextLevel(level - 1), MathF.Truncate);
        hero.IncrementExperience(granted, false);
        if (heroClass.GetLevelForXP(hero.experience) > levelBefore
            && HeroDetailsView.instance is { IsShown: true } page && page.currentHero == hero)
            page.CheckLevelUp();
    }

    private void Advance(CrafterData crafter, int magnitude)
    {
        if (isResettingLevel)
            crafter.ResetLevel();
        if (isResettingSkills)
            crafter.ResetSkills();
        if (IsResetting)
            return;

        var levelBefore = crafter.level;
        crafter.IncrementExperience(ExperienceFor(
            magnitude, crafter.level, CrafterTemplate.CRAFTER_MAX_LEVEL, crafter.experience,
            crafter.crafterTemplate.GetXPForLevel, MathF.Round));
        if (crafter.level > levelBefore)
            CrafterLevelupCelebrator.RequestCelebrator?.Invoke(crafter.crafterTemplateUID, levelBefore + 1, true, 0.1f);
    }

    /// <summary>Granted levels keep the progress within the level; the top level has no progress to keep.</summary>
    private long ExperienceFor(
        int magnitude, int level, int topLevel, long experience, Func<int, long> startOf, Func<float, float> toWhole)
    {
        if (magnitudeIsExperienceToGrant)
            return magnitude;
        // Levels beyond the top are cut off, so a holder already there, or a magnitude of zero or
        // less, yields 0.
        var goal = Math.Min(level + magnitude, topLevel);
        if (!magnitudeIsLevelsToGrant || goal <= level)
            return 0;
        // Leaving here also keeps the lookups of goal + 1 below from reaching past the top level.
        if (goal == topLevel)
            return startOf(goal) - experience;

        // If levels 3, 4 and 5 start at 300, 500 and 900, a holder with 350 is a quarter through
        // level 3. One level granted gives 500 + 100 - 350 = 250, which ends at 600, a quarter
        // through level 4.
        var progress = (float)(experience - startOf(level)) / (startOf(level + 1) - startOf(level));
        return startOf(goal) + (long)toWhole(progress * (startOf(goal + 1) - startOf(goal))) - experience;
    }

    private static LearnableSkill? SkillOf(string nameOrUID) =>
        SkillDatabase.instance.GetSkillByName(nameOrUID) ?? SkillDatabase.instance.GetSkillByUID(nameOrUID);

    private void Teach(HeroData hero)
    {
        var hasLearned = false;
        // The filter runs lazily, so each entry is checked just before its turn, after the earlier
        // ones were learned.
        foreach (var skill in skillsToGrant.Where(skill => !hero.HasSkill(skill, true)))
        {
            hero.LearnSkill(SkillOf(skill)?.uid ?? skill, -1, "", 0);
            hasLearned = true;
        }
        foreach (var perk in perksToGrant.Where(perk => !hero.HasPerk(perk.uid)))
        {
            hero.AcquirePerk(perk, "", false);
            hasLearned = true;
        }
        // Recalculates once for everything gained, and not at all when the hero already had it.
        if (hasLearned)
            hero.RecalculateHeroDetails(null, false, false);
    }
}
