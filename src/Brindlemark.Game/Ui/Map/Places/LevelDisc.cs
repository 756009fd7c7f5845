namespace Brindlemark.Game.Ui.Map;

/// <summary>A place's level, on a disc in the colour of its difficulty.</summary>
public sealed class LevelDisc() : Tag(TextStyle.Label, Tone.Parchment, 6)
{
    protected override void HandleCreated() => Label.Colour = Tone.Ink;

    protected override void Paint(Painter painter, SKRect box)
    {
        using var disc = Shapes.Oval(box);
        painter.Gradient(disc, [Colour.Lighter(.2f), Colour.Darker(.12f)]);
        painter.Stroke(disc, Colour.Darker(.7f), 6);
    }
}
