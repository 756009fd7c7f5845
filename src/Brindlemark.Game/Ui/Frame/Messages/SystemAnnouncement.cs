/*
 * Shows notices that other code requests through static delegates, which Init connects.
 * MakeAnnouncement sets the text and activates the node; HandleEnabled and HandleDisabled then
 * keep isShowing and the game manager's flag in step with it. The close button and going back both
 * end in CloseButtonClick, which only deactivates the node, so it can be used again.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Frame;

/// <summary>A notice that stays until the player closes it; what is announced meanwhile is added below.</summary>
public sealed partial class SystemAnnouncement : InitializeableComponent, IOverlay
{
    private const float FADE_IN_SECONDS = 0.4f;

    public delegate void AnnouncementRequest(string message, string announcementHeader);

    public static AnnouncementRequest? RequestMakeAnnouncement;
    public static Action? RequestDestroy;
    public static bool isShowing;

    public BackKeyTarget Target => BackKeyTarget.Announcement;

    public bool IsOpen => isShowing;

    public override void Init()
    {
        IsActive = false;
        BuildTree();
        RequestMakeAnnouncement += MakeAnnouncement;
        RequestDestroy += Destroy;
    }

    public void CloseButtonClick() => IsActive = false;

    public void Close() => CloseButtonClick();

    protected override void HandleEnabled()
    {
        isShowing = GameManager.instance.isShowingAnnouncements = true;
        Opacity = 0;
        this.FadeTo(1, FADE_IN_SECONDS);
    }

    protected override void HandleFrame()
    {
        // Stays above whatever opens later, but leaves an open QuickView on top.
        if (!QuickView.isShowing)
            MoveToFront();
    }

    protected override void HandleDisabled() => isShowing = GameManager.instance.isShowingAnnouncements = false;

    protected override void HandleDestroyed()
    {
        // The delegates are static and outlive this node; left connected, they would keep calling
        // a destroyed one.
        RequestMakeAnnouncement -= MakeAnnouncement;
        RequestDestroy -= Destroy;
    }

    private void MakeAnnouncement(string message, string announcementHeader)
    {
        // An empty message keeps the present text and changes only the header. Otherwise an open
        // notice gets the message after a blank line, and a closed one starts afresh.
        var text = message == "" ? textAnnouncement.Text : IsActive ? $"{textAnnouncement.Text}\n\n{message}" : message;
        Show(announcementHeader, text);
        IsActive = true;
        MoveToFront();
    }
}
