namespace Brindlemark.Game.Services;

/// <summary>There are no cloud copies yet, so there is no notice of a synchronisation to hide.</summary>
public static class CloudGameSynchronizeNotifier
{
    public static Action? RequestHideNotifier;
}
