namespace Brindlemark.Game.Model.Skills;

/// <summary>Where one skill stands in a tree.</summary>
public sealed class SkillTreeNodeDefinition
{
    public string skillName = "";
    public LearnableSkill? skill;
    public List<string> skillStack = [];
    public string sortName = "";
    public bool isRelativePosition;

    /// <summary>Fractions of the tree's area, from its top left corner.</summary>
    public Vector2 nodePositionRelative;

    /// <summary>Units from the middle of the tree's area.</summary>
    public Vector2 nodePosition;

    public Vector2 nodeSize = new(180, 180);
    public bool overrideNodeSize;
    public SkillNodeType skillNodeType;

    /// <summary>Hidden until its skill is held or can be learned.</summary>
    public bool isHiddenNode;
}
