namespace Brindlemark.Game.Ui.Look;

/// <summary>How the theme paints one room.</summary>
public sealed class RoomColours
{
    public SKColor? wall;
    public SKColor? paint;   // of its sign, its drawer and its chosen tab
}
