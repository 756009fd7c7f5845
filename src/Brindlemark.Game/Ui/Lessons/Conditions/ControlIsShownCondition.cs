namespace Brindlemark.Game.Ui.Lessons;

/// <summary>
/// Holds while a control or part of a page shows, since the pages of a screen share its game state. A button that is
/// grey, and would only say why, does not count.
/// </summary>
public sealed class ControlIsShownCondition : GameCondition
{
    public string controlName = "";

    public override bool EvaluateCondition() =>
        TutorialManager.instance?.Stage?.Root.Find(controlName) is not (null or ThemedButton { Mood: ButtonMood.Off });
}
