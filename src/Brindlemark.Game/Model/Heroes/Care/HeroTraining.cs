using static Brindlemark.Game.Ui.Frame.DisplayErrorMessage;

namespace Brindlemark.Game.Model.Heroes;

/// <summary>Levels, skills and perks: when a hero may take them, and the taking.</summary>
public static class HeroTraining
{
    /// <summary>Why an earned level cannot be claimed just now; <see cref="LevelGain.Claim"/> claims it.</summary>
    public static Refusal? LevelRefusal(HeroData hero) => HeroReach.WhenAwayOrFallen(
        hero, new(HERO_CANNOT_LEVELUP_WHILE_QUESTING), HERO_CANNOT_LEVELUP_WHILE_UNCONSCIOUS);

    /// <summary>Pays for a skill of the hero's tree and puts it to work.</summary>
    public static Refusal? Learn(HeroData hero, LearnableSkill skill)
    {
        var refusal = HeroReach.WhenAwayOrFallen(
            hero, new(LEARNSKILL_WHILE_HERO_IS_QUESTING, Refusal.LONG), LEARNSKILL_WHILE_HERO_IS_UNCONSCIOUS)
            ?? skill.LearningRefusal(hero, skill.skillGoldCost);
        if (refusal is not null)
            return refusal;
        if (!skill.CanLearnSkill(hero))
            return new($"Required: {skill.CannotLearnReason(hero)}");

        hero.LearnSkill(skill.uid, -1, "", 0);
        hero.RecalculateHeroDetails(null, expireTimeEffects: true, returnExtraBeltItems: false);
        return null;
    }

    /// <summary>One for being hired and those that skills bring, less what the perks held have cost.</summary>
    public static int PerkPoints(HeroData hero) =>
        1 + hero.skills.Sum(record => record.heroSkill?.perkPointsBestowed ?? 0)
        - hero.heroPerks.Sum(record => record.perk is { isStartingPerk: true } ? 1 : record.perkPointCost);

    public static Refusal? PerkRefusal(HeroData hero) =>
        Refusal.When(hero.isOnExpedition, ACQUIREPERK_WHILE_HERO_IS_QUESTING);

    public static List<Perk> PerksOnOffer(HeroData hero) => hero.heroPerks.Count == 0
        ? SkillDatabase.instance.startingHeroPerks
        : SkillDatabase.instance.nonStartingHeroPerks;

    /// <summary>Spends a perk point, if there is one. A first perk counts from level 1.</summary>
    public static void TakePerk(HeroData hero, Perk perk)
    {
        if (PerkPoints(hero) <= 0)
            return;

        var level = hero.heroPerks.Count == 0 ? 1 : hero.level;
        hero.heroPerks.Add(new PerkAcquiredDetails(hero.uniqueUnitId, perk.uid, level, "", ""));
        hero.RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: false);
    }
}
