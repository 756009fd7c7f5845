namespace Brindlemark.Testing;

/// <summary>A test could not do what a player would have done next, or the game has shown a fault.</summary>
public sealed class VisitException(string message, Exception? cause = null) : Exception(message, cause);
