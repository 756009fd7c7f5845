namespace Brindlemark.Game.Ui.Lessons;

/// <summary>Holds while a control or part of a page shows; the pages of a screen share its game state.</summary>
public sealed class ControlIsShownCondition : GameCondition
{
    public string controlName = "";

    public override bool EvaluateCondition() => TutorialManager.instance?.Stage?.Root.Find(controlName) is not null;
}
