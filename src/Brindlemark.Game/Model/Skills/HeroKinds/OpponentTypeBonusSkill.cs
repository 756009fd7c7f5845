/*
 * On learning, turns the listed sizes, classes and kinds into one bonus per matching monster and
 * hands these to the hero; other learners get only the base handling.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>Gives a hero a combat bonus against each monster of the listed sizes, classes and kinds.</summary>
public sealed class OpponentTypeBonusSkill : HeroSkill
{
    public const string OPPONENT_BONUS_TYPE_SOURCE = "HeroSkill";

    public CombatOpponentTypeBonus bonus = new();

    public override void OnSkillAcquired(ISkillLearner learner, long pricePaid)
    {
        base.OnSkillAcquired(learner, pricePaid);
        if (learner is not HeroData hero)
            return;
        var catalogue = MOBDatabase.instance.mobTemplates;
        // A monster may match by size, class and kind at once; DistinctBy on the uid keeps it from
        // getting the bonus twice.
        var opponents = catalogue.Where(mob => mobTemplateSizes.Contains(mob.mobTemplateSize))
            .Concat(catalogue.Where(mob => mobTemplateClasses.Contains(mob.mobTemplateClass)))
            .Concat(mobTemplates)
            .DistinctBy(mob => mob.uid);
        foreach (var mob in opponents)
            hero.AddOpponentTypeBonus(bonus.CopyForTemplate(mob.uid, OPPONENT_BONUS_TYPE_SOURCE, uid));
    }
}
