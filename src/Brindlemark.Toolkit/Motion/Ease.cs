namespace Brindlemark.Toolkit;

/// <summary>How a tween spreads its way over its time; OutBack overshoots and returns.</summary>
public enum Ease { Linear, In, Out, InOut, OutBack }
