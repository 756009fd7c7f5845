namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The window sizes that the game has been seen in; any other is reported once a run.</summary>
[ContentFolder("frame/screen-sizes")]
public sealed class KnownScreenSizes : Asset
{
    public List<Vector2> screenSizes = [];   // pixels

    public void CheckScreen()
    {
        var (width, height) = Device.Current.ScreenSize;
        if (hasSize(width, height))
            return;
        AnalyticsUtils.RecordNewScreenSizeDetected();
        screenSizes.Add(new(width, height));
    }

    public bool hasSize(int width, int height) => screenSizes.Contains(new(width, height));
}
