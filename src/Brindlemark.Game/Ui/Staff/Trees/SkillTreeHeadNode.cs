namespace Brindlemark.Game.Ui.Staff;

/// <summary>The profession or class that a tree grows from.</summary>
public sealed class SkillTreeHeadNode : Pressable
{
    private readonly SkillDisc disc;

    public SkillTreeHeadNode() => disc = Add(new SkillDisc { Standing = SkillDiscState.Held });

    public string headNodeName => Name;

    /// <param name="position">Units from the middle of the tree's area.</param>
    public void Setup(string nodeName, DisplaySprite? headNodeDisplaySprite, Vector2 position, Vector2 size,
        Action<SkillTreeHeadNode>? callback)
    {
        Name = nodeName;
        Place = Place.Anchored(Anchor.Centre, position.X, position.Y, size.X, size.Y);
        disc.Icon = headNodeDisplaySprite;
        OnClick = () => callback?.Invoke(this);
    }
}
