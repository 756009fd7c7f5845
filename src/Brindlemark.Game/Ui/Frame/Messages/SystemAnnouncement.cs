namespace Brindlemark.Game.Ui.Frame;

/// <summary>A notice that stays until the player closes it; what is announced meanwhile is added below.</summary>
public sealed partial class SystemAnnouncement : InitializeableComponent
{
    public delegate void AnnouncementRequest(string message, string announcementHeader);

    public static AnnouncementRequest? RequestMakeAnnouncement;
    public static Action? RequestClose;
    public static Action? RequestDestroy;
    public static bool isShowing;
}
