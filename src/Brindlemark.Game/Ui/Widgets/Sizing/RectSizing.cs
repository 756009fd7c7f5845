namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Makes a sliding panel as wide as the window, with a neighbour one width away on each side.</summary>
public sealed class RectSizing : Behaviour
{
    public required Node leftRect;
    public required Node rightRect;
    public required Node centreRect;

    protected override void HandleStarted()
    {
        var screen = Device.Current.ScreenSize;
        var width = screen.Width * (int)Stage.HEIGHT / screen.Height;
        centreRect.UpdateLayout();
        var growth = (width - centreRect.Size.X) / 2;
        centreRect.SetLeftAndRight(centreRect.Place.OffsetMin.X - growth, -centreRect.Place.OffsetMax.X - growth);
        leftRect.SetLeftAndRight(-width, width);
        rightRect.SetLeftAndRight(width, -width);
    }
}
