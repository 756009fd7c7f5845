namespace Brindlemark.Game.Ui.Look;

/// <summary>A picture with the outline and the shadow that were found on it.</summary>
public sealed class StyledImage(Picture? image = null)
{
    public Picture? image = image;
    public EdgeEffect? outline;
    public EdgeEffect? shadow;
}
