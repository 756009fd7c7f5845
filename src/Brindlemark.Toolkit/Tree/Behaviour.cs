namespace Brindlemark.Toolkit;

/// <summary>Something a node does, attached to it and living as long as it is shown.</summary>
public abstract class Behaviour : Component
{
    public Node Node { get; internal set; } = null!;

    public bool IsEnabled
    {
        get;
        set
        {
            field = value;
            FollowNode();
        }
    } = true;

    internal void FollowNode() => SetShown(IsEnabled && Node is { IsShown: true }, Node?.Stage);
}
