namespace Brindlemark.Game.Services;

/// <summary>Shows notifications when their time has come.</summary>
public interface INotificationService
{
    void RegisterChannel(NotificationChannel channel);

    /// <summary>Gives the notification's id.</summary>
    int Send(Notification notification, string channelId);

    /// <summary>Those that wait, and those that show.</summary>
    void CancelAll();
}
