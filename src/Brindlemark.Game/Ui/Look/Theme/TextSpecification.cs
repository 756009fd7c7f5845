/*
 * Sets style and colour on a text, then replaces its effects only if a flag calls for it;
 * otherwise the earlier effects stay.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The look of a text.</summary>
public sealed class TextSpecification
{
    /// <summary>
    /// Null means Typeface.Book.
    /// </summary>
    public Typeface? font;
    public SKColor textColor;
    public FontStyle fontStyle;
    public int fontSize = 40;
    public bool outlined;
    public SKColor outlineColor;
    public Vector2 outlineDistance;
    public bool shadowed;
    public SKColor shadowColor;
    public Vector2 shadowDistance;   // upward is positive

    /// <summary>Only an outlined text takes a shadow.</summary>
    public void ApplyToText(ThemedText? text)
    {
        if (text is null)
            return;
        (text.Style, text.Colour) = (new(font ?? Typeface.Book, fontStyle, fontSize), textColor);
        // A distance of (2, -3) gives a width of 3. Without an outline of its own, the last one
        // already on the text is kept and can carry the shadow.
        var outline = outlined
            ? Edges.Outline(outlineColor, outlineDistance) : text.Effects.LastOrDefault(effect => effect.IsOutline);
        if (outline.IsOutline && shadowed)
            text.Effects = [Edges.Shadow(shadowColor, shadowDistance) with { Width = outline.Width }, outline];
        else if (outlined)
            text.Effects = [outline];
    }
}
