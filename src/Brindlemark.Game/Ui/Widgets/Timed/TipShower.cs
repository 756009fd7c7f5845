namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Shows one tip after another in a text.</summary>
public sealed class TipShower : Behaviour
{
    public float timeToDisplayTips = 4;
    public Label? textTips;   // its own node unless given
    public TipDatabase? tipDatabase;
    public double timeOfLastShow;

    public void ShowNextTip() => Show(tipDatabase?.nextTip);

    public void ShowPreviousTip() => Show(tipDatabase?.previousTip);

    protected override void HandleStarted() => CallRepeating(ShowNextTip, .01f, timeToDisplayTips);

    private void Show(string? tip)
    {
        (textTips ?? (Label)Node).Text = tip ?? "";
        timeOfLastShow = Clock.RealTime;
    }
}
