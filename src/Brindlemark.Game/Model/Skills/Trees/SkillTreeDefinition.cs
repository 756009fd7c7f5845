namespace Brindlemark.Game.Model.Skills;

/// <summary>The layout of one skill tree: a head, the skills around it and the lines between them.</summary>
[ContentFolder("abilities/skill-trees")]
public sealed partial class SkillTreeDefinition : Asset
{
    public const string HEAD_NODE_NAME = "headnode";

    /// <summary>The size of the area that the tree was laid out for.</summary>
    public Vector2 referenceDimensions;

    /// <summary>Has no effect.</summary>
    public Vector2 referencePivot;

    /// <summary>The size of a skill's picture.</summary>
    public Vector2 skillNodeSize = new(180, 180);

    /// <summary>A help for whoever lays the tree out; the drawing does not snap to it.</summary>
    public Vector2 gridSize = new(100, 100);

    /// <summary>Off, the tree has no picture at its root.</summary>
    public bool hasHeadNode = true;

    /// <summary>Units from the middle of the tree's area.</summary>
    public Vector2 headNodePosition;

    public DisplaySprite? headNodeDisplaySprite;
    public Vector2 headNodeSize = new(300, 300);
    public List<SkillTreeNodeDefinition> nodePositions = [];

    /// <summary>The lines between them; draw one from the head to each first skill.</summary>
    public List<SkillConnector> skillLines = [];

    /// <summary>Units from the middle of the tree's area.</summary>
    public Vector2 PositionOf(SkillTreeNodeDefinition node) => node.isRelativePosition
        ? (node.nodePositionRelative - Anchor.Centre) * referenceDimensions
        : node.nodePosition;

    /// <summary>The mistakes in the tree's lines.</summary>
    public IEnumerable<string> Validate() => skillLines.SelectMany((line, number) => line.Validate(name, number));
}
