namespace Brindlemark.Game.Services;

/// <summary>There are no notifications yet: the game tells of its pauses here, and nothing listens.</summary>
public static class NotificationsManager
{
    public static Action? SetupApplicationQuitNotification;
    public static Action? ResumingGame;
}
