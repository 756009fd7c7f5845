namespace Brindlemark.Bot;

/// <summary>A lesson has come between two presses; the player follows it and then thinks again.</summary>
public sealed class Interruption : Exception;
