namespace Brindlemark.Game.Model.Skills;

/// <summary>Two facts about a node in one value: whether its skill can be learned, and whether it is held.</summary>
public enum SkillTreeNodeState
{
    DisabledNotAcquired = 0,
    DisabledAcquired = 1,
    EnabledNotAcquired = 2,
    EnabledAcquired = 3,
}
