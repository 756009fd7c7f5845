namespace Brindlemark.Game.Services;

/// <summary>How the picker of cloud copies was left.</summary>
public enum PickerStatus { SavedGameSelected, UserClosedUI, TimeoutError, AuthenticationError, InternalError }
