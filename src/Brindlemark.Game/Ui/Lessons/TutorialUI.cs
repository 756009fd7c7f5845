namespace Brindlemark.Game.Ui.Lessons;

/// <summary>The flag of the lesson overlay; no lesson runs yet, so it never shows.</summary>
public static partial class TutorialUI
{
    public static bool isShowingUI;
}
