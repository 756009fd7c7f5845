namespace Brindlemark.Game.Model.Skills;

/// <summary>The place and size of a tree's node, for a skill that is known by its name only.</summary>
public sealed class SkillPosition
{
    public string skillName = "";
    public Vector2 nodePosition;
    public Vector2 nodeSize = new(180, 180);
    public bool overrideNodeSize;
    public SkillNodeType skillNodeType;
}
