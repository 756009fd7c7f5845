namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Authored distances from a rectangle's four edges.</summary>
public sealed class RectOffset
{
    public int left;
    public int right;
    public int top;
    public int bottom;
}
