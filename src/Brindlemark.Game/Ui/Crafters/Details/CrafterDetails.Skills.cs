using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Crafters;

// The second page: the profession's trees, and learning from them.
public sealed partial class CrafterDetails
{
    private LearnSkill? showingLearnSkillWindow;

    private IEnumerable<SkillTreeNode> nodes => skillTreeContainer.Children.OfType<SkillTreeNode>();

    public void DrawCraftersSkillTree()
    {
        skillTreeContainer.Clear();
        treeScenery.Profession = crafter.crafterTemplate;
        foreach (var tree in crafter.crafterTemplate.skillTrees)
            DisplaySkillTree(tree);

        // A skill that waits for a level shows which one.
        foreach (var node in nodes)
        {
            var level = node.skill.minSkillHolderLevel;
            node.SetSkillPower(level, hide: node.isAcquired || level <= crafter.learningLevel);
        }
    }

    /// <summary>The first press opens the note beside the node, the second the skill's card.</summary>
    public void OnSkillTreeNodeClicked(SkillTreeNode node)
    {
        var skill = node.skill;
        if (showingLearnSkillWindow?.skillName == skill.skillName)
        {
            QuickView.instance.Show(skill);
            return;
        }

        SoundManager.instance.DoButtonClick();
        KillExistingLearnSkillWindow();
        var isLearnable = skill.CanLearnSkill(crafter);
        var cost = isLearnable
            ? $"<color=white>Cost: </color><color=#00FF00FF>{skill.skillGoldCost:N0} gp + {skill.skillCost} LP</color>"
            : $"<color=#CCCCCCFF>Required: <i>{skill.CannotLearnReason(crafter)}</i></color>";
        showingLearnSkillWindow = new LearnSkill { Name = "LearnSkill" };
        showingLearnSkillWindow.Setup(skill.skillName, Describe(skill), cost, isLearnable, Holds(skill),
            crafter.LevelSkillLearned(skill.uid, false), Learn, node.position, TreeArea,
            _ => QuickView.instance.Show(skill));
        skillTreeContainer.Add(showingLearnSkillWindow);
        node.IsSelected = true;
    }

    public void KillExistingLearnSkillWindow()
    {
        showingLearnSkillWindow?.FadeOut();
        showingLearnSkillWindow = null;
        foreach (var node in nodes)
            node.IsSelected = false;
    }

    // The short description is flavour; the summary before it says what the skill does.
    private static string Describe(LearnableSkill skill) =>
        $"<color=white><b>{skill.briefImpactSummary}</b></color>\n{skill.displayableShortDescription}"
            .Replace("%CRLF%", "\n");

    private void DisplaySkillTree(SkillTreeDefinition tree) => SkillTreeDefinition.DrawTree(new SkillTreeDrawRequest
    {
        skillTreeDefinition = tree,
        target = skillTreeContainer,
        displaySpriteResolver = (node, skill) =>
            (node.imageIcon.Sprite, node.imageIcon.IsGrey) = (skill.displaySprite, !node.isEnabled),
        nodeEnabledResolver = skill =>
            SkillTreeNode.StateOf(Holds(skill) || skill.CanLearnSkill(crafter), Holds(skill)),
        nodeAcquiredCallback = node => Holds(node.skill),
        nodeClickCallback = OnSkillTreeNodeClicked,
        headNodeCallback = _ => ShowQuickViewForClass(),
        headNodeOverride = crafter.crafterTemplate.displaySprite,
    });

    private bool Holds(LearnableSkill skill) => crafter.HasSkill(skill, false);

    private void Learn(string skillName)
    {
        if (!crafter.LearnSkill(skillName))
            return;

        SoundManager.instance.DoGoldComingIn();
        DisplayCrafterDetails();
        nodes.First(node => node.skill.skillName == skillName).Pop(1.35f);
    }
}
