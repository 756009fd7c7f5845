namespace Brindlemark.Game.Ui.Look;

/// <summary>Dresses a dialog panel as a <see cref="ThemedWindow"/> does a window.</summary>
public sealed class ThemedDialogPanel : ThemedWindow
{
    public ThemedWindowElements themedElements { get => themeElements; set => themeElements = value; }
}
