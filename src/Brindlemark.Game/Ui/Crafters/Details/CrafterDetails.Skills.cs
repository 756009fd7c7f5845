/*
 * Answers the skill tree base class's questions about the current crafter and carries out the
 * learning it asks for.
 */
namespace Brindlemark.Game.Ui.Crafters;

// The second page: the profession's trees, and learning from them.
public sealed partial class CrafterDetails
{
    protected override ISkillLearner Learner => crafter;

    public void DrawCraftersSkillTree() => DrawSkillTrees(crafter.crafterTemplate.skillTrees,
        (crafter.crafterTemplate.crafterName, crafter.crafterTemplate.displaySprite, ShowQuickViewForClass));

    protected override int LevelLearned(LearnableSkill skill) => crafter.LevelSkillLearned(skill.uid, false);

    protected override bool Learn(LearnableSkill skill)
    {
        // A refusal returns before the sound and the redraw, leaving the page as it is.
        if (!crafter.LearnSkill(skill.skillName))
            return false;

        SoundManager.instance.DoGoldComingIn();
        // Refreshes header and tree alike, since learning changes both.
        DisplayCrafterDetails();
        return true;
    }
}
