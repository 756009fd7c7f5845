using System.Runtime.InteropServices;
using Brindlemark.Game.Services;

namespace Brindlemark.Desktop;

/// <summary>Shows the game's notifications as the desktop's own, and takes them back when the player returns.</summary>
internal sealed partial class DesktopNotifications
{
    private readonly NotificationSchedule schedule;
    private readonly List<uint> shown = [];
    private bool hasToldOfFailure;

    public DesktopNotifications(NotificationSchedule schedule)
    {
        this.schedule = schedule;
        schedule.OnCancelled += RemoveAll;
    }

    public void ShowDue()
    {
        foreach (var notification in schedule.TakeDue())
        {
            if (SDL_ShowNotification(notification.Title, notification.Text, 0, 0, 0) is not 0 and var id)
            {
                shown.Add(id);
            }
            else if (!hasToldOfFailure)
            {
                hasToldOfFailure = true;
                Log.Info($"DesktopNotifications: this desktop shows no notifications: {SDL_GetError()}");
            }
        }
    }

    private void RemoveAll()
    {
        shown.ForEach(id => SDL_RemoveNotification(id));
        shown.Clear();
    }

    // The native library has these two, but the package has no binding for them.
    [LibraryImport("SDL3", StringMarshalling = StringMarshalling.Utf8)]
    private static partial uint SDL_ShowNotification(string title, string message, nint image, nint actions, int count);

    [LibraryImport("SDL3")]
    [return: MarshalAs(UnmanagedType.U1)]
    private static partial bool SDL_RemoveNotification(uint id);
}
