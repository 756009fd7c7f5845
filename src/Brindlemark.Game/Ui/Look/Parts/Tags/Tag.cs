/*
 * Centres a label on a shape that heirs paint in Colour, which is also part of the kept image's
 * key.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A small shape with a word or a figure on it.</summary>
public abstract class Tag : Part
{
    /// <summary>
    /// Label comes first, as setting Colour can call HandleColoured, which may use it.
    /// </summary>
    protected Tag(TextStyle style, SKColor colour, float overhang)
        : base(overhang) => (Label, Colour) = (Add(ThemedText.Centred(style)), colour);

    public ThemedText Label { get; }

    public string Text { get => Label.Text; set => Label.Text = value; }

    public SKColor Colour
    {
        get;
        set
        {
            if (SetAndRedraw(ref field, value))
                HandleColoured();
        }
    }

    protected override object State => Colour;

    protected virtual void HandleColoured() { }
}
