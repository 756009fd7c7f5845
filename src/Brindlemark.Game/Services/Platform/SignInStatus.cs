namespace Brindlemark.Game.Services;

/// <summary>How a sign-in ended; the options show the name of a failure.</summary>
public enum SignInStatus { Success, InternalError, Canceled }
