namespace Brindlemark.Game.Model.Skills;

public partial class LearnableSkill
{
    /// <summary>
    /// Rich text that names what stands between a learner and a skill not yet held; empty if nothing.
    /// </summary>
    public virtual string CannotLearnReason(ISkillLearner learner)
    {
        var lacksPoints = learner.learningPointsAvailable < skillCost;
        if (learner.learningLevel < minSkillHolderLevel)
        {
            var points = $" +{skillCost}LP";
            var (red, green) = lacksPoints ? (points, "") : ("", points);
            return $"<color=red>Level {minSkillHolderLevel}{red}</color><color=#00FF00FF>{green}</color>";
        }

        var missingPrerequisite = FirstMissingPrerequisite(learner);
        var missingDependency = FirstMissingDependency(learner);
        var lacksLastPrerequisite = preRequisiteSkills.Count > 0 && !learner.HasSkill(preRequisiteSkills[^1], false);
        if (lacksLastPrerequisite || missingDependency is not null)
            return MissingSkillText(missingPrerequisite ?? missingDependency!);
        if (lacksPoints)
            return $"<color=red>{skillCost} LP</color>";
        if (PlayerData.instance.gold < skillGoldCost)
            return $"<color=red>{skillGoldCost:N0} gp</color>";
        return missingPrerequisite is null ? "" : MissingSkillText(missingPrerequisite);
    }

    /// <summary>Skills lent by worn items count for nothing here, neither as held nor as prerequisites.</summary>
    public virtual bool CanLearnSkill(ISkillLearner learner) =>
        !learner.HasSkill(skillName, false)
        && learner.learningPointsAvailable >= skillCost
        && PlayerData.instance.gold >= skillGoldCost
        && learner.learningLevel >= minSkillHolderLevel
        && FirstMissingPrerequisite(learner) is null
        && FirstMissingDependency(learner) is null;

    /// <summary>Why a learner cannot have it for this much gold, whatever its level and its place in the tree.</summary>
    public Refusal? LearningRefusal(ISkillLearner learner, int price) =>
        Refusal.When(learner.HasSkill(this, true), DisplayErrorMessage.SKILLS_ALREADY_KNOW_SKILL)
        ?? Refusal.When(learner.learningPointsAvailable < skillCost, DisplayErrorMessage.SKILLS_NOT_ENOUGH_LP)
        ?? Refusal.When(PlayerData.instance.gold < price, DisplayErrorMessage.NOT_ENOUGH_GOLD);

    private string? FirstMissingPrerequisite(ISkillLearner learner) =>
        preRequisiteSkills.Find(skill => !learner.HasSkill(skill, false))?.uid;

    private string? FirstMissingDependency(ISkillLearner learner) =>
        learner.LearnerSkillDependencies(uid).Find(needed => !learner.HasSkill(needed, false));

    private static string MissingSkillText(string skillUID) =>
        $"<color=red>{SkillDatabase.instance.GetSkillByUID(skillUID)?.skillName ?? skillUID}</color>";
}
