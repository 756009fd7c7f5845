namespace Brindlemark.Game.Ui.Inventory;

/// <summary>Lies behind the open options and closes them on a tap elsewhere.</summary>
public sealed class RuzizuDropDownOptionsBackground : Node
{
    /// <summary>For this many frames a tap still belongs to the one that opened the options.</summary>
    private const int GRACE_FRAMES = 5;

    /// <summary>A lesson sets this to keep the options open; the next opening clears it.</summary>
    public static bool disableCloseDetection;

    private int frameCountShow;

    public RuzizuDropDownOptionsBackground(Action close) => OnClick = () =>
    {
        if (!disableCloseDetection && frameCountShow + GRACE_FRAMES < Clock.FrameCount) close();
    };

    protected override void HandleEnabled() => (frameCountShow, disableCloseDetection) = (Clock.FrameCount, false);
}
