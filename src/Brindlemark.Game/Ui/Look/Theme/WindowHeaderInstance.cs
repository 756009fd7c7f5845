/*
 * Keeps the nodes of one header together for WindowHeaderSpecification.ApplyToInstance, which
 * reads the background, border and text.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The nodes of one header.</summary>
public sealed class WindowHeaderInstance
{
    public Picture? imageHeaderBackground;
    public EdgeEffect? imageHeaderOutline;
    public EdgeEffect? imageHeaderShadow;
    public ThemedText? textHeader;
    public EdgeEffect? textHeaderOutline;
    public EdgeEffect? textHeaderShadow;
    public Picture? imageHeaderBorder;

    public void AssignBackgroundImage(Picture? target)
    {
        // Setting the field directly would leave the outline and shadow of the previous picture
        // behind; this method replaces all three together.
        imageHeaderBackground = target;
        target.AssignShadowAndOutline(out imageHeaderShadow, out imageHeaderOutline);
    }

    public void AssignHeaderText(ThemedText? target)
    {
        textHeader = target;
        target.AssignShadowAndOutline(out textHeaderShadow, out textHeaderOutline);
    }
}
