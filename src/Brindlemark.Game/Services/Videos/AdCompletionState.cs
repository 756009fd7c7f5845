namespace Brindlemark.Game.Services;

/// <summary>How a video ended.</summary>
public enum AdCompletionState
{
    Skipped,
    Completed,
    Unknown,
}
