namespace Brindlemark.Toolkit;

/// <summary>A named animation, such as a window's opening: how a node looks at each share of the way.</summary>
public sealed record Motion(string Name, float Seconds, Ease Ease, Action<Node, float> Apply);
