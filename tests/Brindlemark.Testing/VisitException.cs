namespace Brindlemark.Testing;

/// <summary>A visit could not do what a player would have done next.</summary>
public sealed class VisitException(string message, Exception? cause = null) : Exception(message, cause);
