namespace Brindlemark.Game.Ui.Look;

/// <summary>A short note with a picture in a brass rim, as large as its words.</summary>
public class Toast : Notice
{
    public Toast()
        : base(92) => (MinHeight, Padding) = (112, (30, 10, 46, 10));

    protected override void Paint(Painter painter, SKRect box)
    {
        using var shape = Shapes.Round(box, 56);
        painter.Shade(shape);
        painter.Gradient(shape, [Tone.Hex("5E4030"), Tone.Board]);
        painter.Rim(shape, Tone.Brass, 7);
    }
}
