namespace Brindlemark.Game.Ui.Frame;

/// <summary>A line of praise across the screen that glows for two seconds, or until the player moves on.</summary>
public sealed partial class TextCelebrator : InitializeableComponent
{
    public static Action<string>? RequestCelebrator;

    // Seconds, but for the speed in canvas units a second.
    public float displayTime = 2;
    public float fadeInTime = 0.2f;
    public float fadeOutTime = 0.3f;
    public float risingSpeed = 50;

    private float timeSoFar;

    public override void Init()
    {
        IsActive = IsInteractive = false;
        BuildTree();
        RequestCelebrator += OnShowCelebrator;
        GameManager.OnGameStateChange += (_, _) => IsActive = false;
    }

    protected override void HandleFrame()
    {
        timeSoFar += Clock.FrameTime;
        Shift = new(0, -risingSpeed * timeSoFar);
        Opacity = Math.Min(timeSoFar / fadeInTime, (displayTime - timeSoFar) / fadeOutTime);
        IsActive = timeSoFar < displayTime;
    }

    private void OnShowCelebrator(string message)
    {
        (timeSoFar, Opacity, Shift) = (0, 0, default);
        IsActive = true;
        Show(message);
    }
}
