namespace Brindlemark.Game.App;

/// <summary>Whom a press of the back key is meant for: whatever lay on top when it went down.</summary>
public enum BackKeyTarget
{
    None, Video, Dialog, Inspector, Announcement, ServiceWindow, LevelUp, Overlay, Lesson, Screen,
}
