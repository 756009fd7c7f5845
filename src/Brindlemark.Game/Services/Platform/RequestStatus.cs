namespace Brindlemark.Game.Services;

/// <summary>How a request for a saved game ended; messages show the name.</summary>
public enum RequestStatus { Success, TimeoutError, AuthenticationError, BadInputError, InternalError }
