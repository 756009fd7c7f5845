namespace Brindlemark.Game.Ui.Look;

/// <summary>A small dark tag with a number like "x12"; it sits in its parent's lower right corner.</summary>
public sealed class CountTag : Tag
{
    public CountTag()
        : base(TextStyle.Label, Tone.Ink, 2)
    {
        Height = 52;
        MinWidth = 52;
        Padding = (13, 0);
        Place = Place.Anchored(Anchor.BottomRight, 4, 4);
        GUITheme.instance?.itemQuantityText.ApplyToText(Label);
    }

    protected override void Paint(Painter painter, SKRect box) => painter.Fill(box, 16, Colour);
}
