namespace Brindlemark.Game.Ui.Look;

/// <summary>A text with the outline and the shadow that were found on it.</summary>
public sealed class StyledText(ThemedText? text = null)
{
    public ThemedText? text = text;
    public EdgeEffect? outline;
    public EdgeEffect? shadow;
}
