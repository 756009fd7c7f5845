namespace Brindlemark.Game.Services;

/// <summary>Notifications that wait in memory, until the host takes those that are due and shows them.</summary>
public sealed class NotificationSchedule : INotificationService
{
    private readonly List<NotificationChannel> channels = [];
    private readonly List<(Notification Notification, string ChannelId)> pending = [];
    private int lastId;

    /// <summary>Whatever the host still shows is to go.</summary>
    public event Action? OnCancelled;

    public IReadOnlyList<(Notification Notification, string ChannelId)> Pending => pending;

    public void RegisterChannel(NotificationChannel channel) => channels.Add(channel);

    public int Send(Notification notification, string channelId)
    {
        if (channels.Exists(channel => channel.Id == channelId))
            pending.Add((notification, channelId));
        return ++lastId;
    }

    public void CancelAll()
    {
        pending.Clear();
        OnCancelled?.Invoke();
    }

    /// <summary>Gives each notification once.</summary>
    public List<Notification> TakeDue()
    {
        var now = Clock.LocalNow;
        var due = pending.FindAll(entry => entry.Notification.FireTime <= now);
        pending.RemoveAll(due.Contains);
        return due.ConvertAll(entry => entry.Notification);
    }
}
