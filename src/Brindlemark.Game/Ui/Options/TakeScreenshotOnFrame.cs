namespace Brindlemark.Game.Ui.Options;

/// <summary>A developer's aid: attached to any node, it writes the stage of one frame into the data folder.</summary>
public sealed class TakeScreenshotOnFrame(Stage backgroundRender) : Behaviour
{
    public const string FILE_NAME = "Doorway.png";

    public int frameToCapture = 1;

    protected override void HandleFrame()
    {
        if (Clock.FrameCount == frameToCapture)
            StartRoutine(Capture());
    }

    private IEnumerable<Wait> Capture()
    {
        yield return Wait.EndOfFrame;
        using var picture = backgroundRender.Snapshot();
        using var pixels = picture.PeekPixels().WithAlphaType(SKAlphaType.Opaque);
        using var png = pixels.Encode(SKPngEncoderOptions.Default)!;
        Log.Info($"Writing to '{DataFolder.Current.Location}/{FILE_NAME}'");
        DataFolder.Current.WriteSafely(FILE_NAME, png.ToArray());
    }
}
