namespace Brindlemark.Game.Model.Skills;

/// <summary>How a node of a skill tree presents itself.</summary>
public enum SkillNodeType
{
    normal = 0,
    anon = 1,
}
