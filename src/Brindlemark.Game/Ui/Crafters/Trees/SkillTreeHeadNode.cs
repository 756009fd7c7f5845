namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The root of a tree.</summary>
public sealed class SkillTreeHeadNode : Node
{
    public void Setup(string nodeName, DisplaySprite? headNodeDisplaySprite, Vector2 size, Action<SkillTreeHeadNode>? callback) { }
}
