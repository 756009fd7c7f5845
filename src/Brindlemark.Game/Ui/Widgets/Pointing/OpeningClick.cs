namespace Brindlemark.Game.Ui.Widgets;

/// <summary>When and where a window was opened, so that the second half of a double click can be ignored.</summary>
public readonly record struct OpeningClick(double Time, Vector2 Place)
{
    public const float DOUBLE_CLICK_SECONDS = .4f;

    private const float DOUBLE_CLICK_REACH = 24;

    public static OpeningClick Now => new(Clock.RealTime, Input.PointerPosition);

    /// <summary>Whether a click at this moment would make it a double click.</summary>
    public bool IsRepeated =>
        Clock.RealTime - Time < DOUBLE_CLICK_SECONDS
        && Vector2.Distance(Place, Input.PointerPosition) < DOUBLE_CLICK_REACH;
}
