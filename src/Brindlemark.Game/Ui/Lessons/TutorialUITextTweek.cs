namespace Brindlemark.Game.Ui.Lessons;

/// <summary>The size and the left margin of a lesson's words in a window of so many pixels.</summary>
public sealed class TutorialUITextTweek
{
    public int screenWidth = 1080;
    public int screenHeight = 2310;
    public int overrideFontSize = 60;
    public int overrideLeftOffset = 50;
}
