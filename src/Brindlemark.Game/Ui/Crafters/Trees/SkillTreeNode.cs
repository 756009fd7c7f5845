/*
 * Carries the acquired and enabled state of one skill as two independent settable flags; writing
 * either runs no other code here, so neither flag ever changes the other.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>One skill of a tree.</summary>
public sealed class SkillTreeNode : Node
{
    public bool isAcquired { get; set; }
    public bool isEnabled { get; set; }

    public void SetPosition(Vector3 absolutePosition) { }
    public void SetPosition(Vector2 relativePosition) { }

    public void Setup(SkillNodeType nodeType, LearnableSkill skillToLearn, SkillTreeDefinition.DisplaySpriteResolver? displaySpriteResolver,
        SkillTreeDefinition.NodeStateResolver nodeStateResolver, Vector2 size, Action<SkillTreeNode>? clickCallback) { }
}
