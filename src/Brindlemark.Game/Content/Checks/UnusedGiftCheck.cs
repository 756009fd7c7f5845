/*
 * Reports plain hero skills that carry attribute boosts, and perks that are in none of the four
 * perk lists of SkillDatabase. Those lists must be filled before the check runs, or perks would be
 * reported wrongly.
 */
namespace Brindlemark.Game.Content;

/// <summary>Finds attributes that a skill's kind does not hand on, and perks that nobody can be given.</summary>
internal sealed class UnusedGiftCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        // All also returns records of derived classes, and the exact comparison of types leaves
        // those out.
        foreach (var skill in content.All<HeroSkill>().Where(skill => skill.GetType() == typeof(HeroSkill)))
        {
            if (!skill.baseAttributeBoost.isZero || !skill.perLevelAttributeBoost.isZero)
                report.Error(skill, $"gives no attributes: that takes the kind {nameof(GameAttributeBoostHeroSkill)}");
        }

        var catalogue = SkillDatabase.instance;
        var offered = catalogue.startingHeroPerks.Concat(catalogue.nonStartingHeroPerks)
            .Concat(catalogue.startingCrafterPerks).Concat(catalogue.nonStartingCrafterPerks);
        foreach (var perk in content.All<Perk>().Except(offered))
            report.Error(perk, "is for nobody: set isHeroPerk or isCrafterPerk, and isStartingPerk");
    }
}
