namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Shows one tip after another in a text.</summary>
public sealed class TipShower : Behaviour
{
    public float timeToDisplayTips = 4;
    public Label? textTips;   // its own node unless given
    public TipDatabase? tipDatabase;
    public double timeOfLastShow;

    public void ShowNextTip()
    {
        (textTips ?? (Label)Node).Text = tipDatabase?.nextTip ?? "";
        timeOfLastShow = Clock.RealTime;
    }

    public void ShowPreviousTip()
    {
        tipDatabase?.GoBackOneTip();
        tipDatabase?.GoBackOneTip();
        ShowNextTip();
    }

    protected override void HandleStarted() => CallRepeating(ShowNextTip, .01f, timeToDisplayTips);
}
