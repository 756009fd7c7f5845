using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Staff;

/// <summary>A screen that shows somebody's skill trees, and the note beside the skill that was pressed.</summary>
public abstract class SkillTreeDisplayBase : InitializeableComponent
{
    private static readonly Vector2 TreeArea = new(1320, 1520);

    private readonly Node skillTreeContainer = new()
    {
        Name = "SkillTree", Place = Place.Centre(TreeArea.X, TreeArea.Y),
    };

    private LearnSkill? showingLearnSkillWindow;

    protected SkillTreeDisplayBase() =>
        treeScenery = new() { OnClick = KillExistingLearnSkillWindow, Children = [skillTreeContainer] };

    /// <summary>The whole page; the screen gives it its place.</summary>
    protected SkillTreeScenery treeScenery { get; }

    protected abstract ISkillLearner Learner { get; }

    private IEnumerable<SkillTreeNode> nodes => skillTreeContainer.Children.OfType<SkillTreeNode>();

    /// <summary>What a skill does, and then its flavour.</summary>
    public static string Describe(LearnableSkill skill) =>
        $"<color=white><b>{skill.briefImpactSummary}</b></color>\n{skill.displayableShortDescription}"
            .Replace("%CRLF%", "\n");

    /// <summary>Draws a tree one element a frame; hiding the screen ends the drawing where it stands.</summary>
    public void DrawTreeOverFrames(SkillTreeDrawRequest request) => StartRoutine(DrawSkillTreeOverFrames(request));

    /// <summary>The first press opens the note beside the node, the second the skill's card.</summary>
    public void OnSkillTreeNodeClicked(SkillTreeNode node)
    {
        var skill = node.skill;
        if (showingLearnSkillWindow?.skillName == skill.skillName)
        {
            ShowCard(skill);
            return;
        }

        SoundManager.instance.DoButtonClick();
        KillExistingLearnSkillWindow();
        var isLearnable = skill.CanLearnSkill(Learner);
        var cost = isLearnable
            ? $"<color=white>Cost: </color><color=#00FF00FF>{skill.skillGoldCost:N0} gp + {skill.skillCost} LP</color>"
            : $"<color=#CCCCCCFF>Required: <i>{skill.CannotLearnReason(Learner)}</i></color>";
        showingLearnSkillWindow = new LearnSkill { Name = "LearnSkill" };
        showingLearnSkillWindow.Setup(skill.skillName, Describe(skill), cost, isLearnable, Holds(skill),
            LevelLearned(skill), _ => HandleLearn(skill), node.position, TreeArea, _ => ShowCard(skill));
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

    /// <summary>The key closes an open note and does no more; the bar's arrow always leaves.</summary>
    public bool CloseNoteOnBackKey()
    {
        var closes = showingLearnSkillWindow is not null && GameManager.backKeyTarget == BackKeyTarget.Screen;
        if (closes)
            KillExistingLearnSkillWindow();
        return closes;
    }

    /// <summary>-1 for a skill that is not held.</summary>
    protected abstract int LevelLearned(LearnableSkill skill);

    /// <summary>Learns the skill and draws the screen anew, or says why not.</summary>
    protected abstract bool Learn(LearnableSkill skill);

    protected virtual void ShowCard(LearnableSkill skill) => QuickView.instance.Show(skill);

    protected virtual void OnSkillTreeDrawingComplete(SkillTreeDrawRequest request)
    {
    }

    /// <param name="calling">The class or profession: its name, picture and card.</param>
    protected void DrawSkillTrees(
        List<SkillTreeDefinition> trees, (string Name, DisplaySprite Picture, Action ShowCard) calling,
        bool showInstantly = true)
    {
        KillExistingLearnSkillWindow();
        skillTreeContainer.Clear();
        treeScenery.Show(calling.Name, calling.Picture.Colour, trees);
        foreach (var request in trees.Select(tree => RequestFor(tree, calling.Picture, calling.ShowCard)))
        {
            if (showInstantly || !IsShown)
                SkillTreeDefinition.DrawTree(request);
            else
                DrawTreeOverFrames(request);
        }
    }

    private SkillTreeDrawRequest RequestFor(SkillTreeDefinition tree, DisplaySprite head, Action showCard) => new()
    {
        skillTreeDefinition = tree,
        target = skillTreeContainer,
        displaySpriteResolver = PaintNode,
        nodeEnabledResolver = skill =>
            SkillTreeNode.StateOf(Holds(skill) || skill.CanLearnSkill(Learner), Holds(skill)),
        nodeAcquiredCallback = node => Holds(node.skill),
        nodeClickCallback = OnSkillTreeNodeClicked,
        headNodeCallback = _ => showCard(),
        headNodeOverride = head,
    };

    // A skill that waits for a level shows which one.
    private void PaintNode(SkillTreeNode node, LearnableSkill skill)
    {
        (node.imageIcon.Sprite, node.imageIcon.IsGrey) = (skill.displaySprite, !node.isEnabled);
        node.SetSkillPower(
            skill.minSkillHolderLevel, hide: node.isAcquired || skill.minSkillHolderLevel <= Learner.learningLevel);
    }

    private bool Holds(LearnableSkill skill) => LevelLearned(skill) != -1;

    private void HandleLearn(LearnableSkill skill)
    {
        if (Learn(skill))
            nodes.First(node => node.skill == skill).Pop(1.35f);
    }

    private IEnumerable<Wait> DrawSkillTreeOverFrames(SkillTreeDrawRequest request)
    {
        foreach (var wait in SkillTreeDefinition.DrawSkillTreeOverFrames(request))
            yield return wait;
        OnSkillTreeDrawingComplete(request);
    }
}
