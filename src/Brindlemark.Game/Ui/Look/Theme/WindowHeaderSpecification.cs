/*
 * Describes a header's look and puts it on nodes, taken from a WindowHeaderInstance or passed one
 * by one.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The look of a window's or a dialog's header.</summary>
public sealed class WindowHeaderSpecification
{
    public DisplaySprite imageHeaderBackground = new();
    public DisplaySprite imageHeaderBorder = new();
    public TextSpecification headerTextSpecification = new();

    public void ApplyToInstance(WindowHeaderInstance instance) =>
        ApplyToElements(instance.imageHeaderBackground, instance.imageHeaderBorder, instance.textHeader);

    /// <summary>
    /// A missing node arrives as null and is handed on unchecked; outlines and shadows are not
    /// passed here.
    /// </summary>
    public void ApplyToElements(Picture? background, Picture? border, ThemedText? text)
    {
        imageHeaderBackground.ApplyToImage(background);
        imageHeaderBorder.ApplyToImage(border);
        headerTextSpecification.ApplyToText(text);
    }
}
