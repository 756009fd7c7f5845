namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Keeps two side paddings in a wide window, and gives their room to the main area in any other.</summary>
public sealed class ScreenSizer : Behaviour
{
    public required Node leftPadding;
    public required Node mainArea;
    public required Node rightPadding;

    protected override void HandleCreated()
    {
        if (Device.Current.ScreenSize is var (width, height) && height < width)
        {
            leftPadding.IsActive = rightPadding.IsActive = true;
            return;
        }
        leftPadding.Destroy();
        rightPadding.Destroy();
        mainArea.Place = mainArea.Place with { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        mainArea.SetLeftAndRight(0, 0);
    }
}
