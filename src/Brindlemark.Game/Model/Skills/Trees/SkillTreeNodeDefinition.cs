namespace Brindlemark.Game.Model.Skills;

/// <summary>Where one skill stands in a tree.</summary>
public sealed class SkillTreeNodeDefinition
{
    /// <summary>Has no effect.</summary>
    public string skillName = "";
    public LearnableSkill? skill;

    /// <summary>Has no effect.</summary>
    public List<string> skillStack = [];

    /// <summary>Has no effect.</summary>
    public string sortName = "";

    /// <summary>Goes by the next field, in place of the one after it.</summary>
    public bool isRelativePosition;

    /// <summary>Fractions of the tree's area, from its top left corner.</summary>
    public Vector2 nodePositionRelative;

    /// <summary>Units from the middle of the tree's area.</summary>
    public Vector2 nodePosition;

    /// <summary>Its own size, if the next field is on.</summary>
    public Vector2 nodeSize = new(180, 180);
    public bool overrideNodeSize;

    /// <summary>Has no effect.</summary>
    public SkillNodeType skillNodeType;

    /// <summary>Hidden until its skill is held or can be learned.</summary>
    public bool isHiddenNode;
}
