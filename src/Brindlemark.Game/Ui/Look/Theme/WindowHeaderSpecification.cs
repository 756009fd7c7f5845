namespace Brindlemark.Game.Ui.Look;

/// <summary>The look of a window's or a dialog's header.</summary>
public sealed partial class WindowHeaderSpecification
{
    public DisplaySprite imageHeaderBackground = new();
    public DisplaySprite imageHeaderBorder = new();
    public TextSpecification headerTextSpecification = new();
}
