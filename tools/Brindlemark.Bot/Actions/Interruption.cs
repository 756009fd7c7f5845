namespace Brindlemark.Bot;

/// <summary>A lesson began between two presses. The bot follows it, and then decides anew what to do.</summary>
public sealed class Interruption : Exception;
