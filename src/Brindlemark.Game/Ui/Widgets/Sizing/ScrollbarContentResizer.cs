namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Makes a list leave room on its right for as long as the scroll bar it is attached to shows.</summary>
public sealed class ScrollbarContentResizer : Behaviour
{
    public required Node layoutGroup;
    public int width = 48;

    protected override void HandleEnabled() => Widen(width);

    protected override void HandleDisabled() => Widen(-width);

    private void Widen(int by) =>
        layoutGroup.Padding = layoutGroup.Padding with { Right = layoutGroup.Padding.Right + by };
}
