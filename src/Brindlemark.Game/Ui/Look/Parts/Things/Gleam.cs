namespace Brindlemark.Game.Ui.Look;

/// <summary>A gleam that now and then passes over something that waits to be fetched.</summary>
public sealed class Gleam : Node
{
    private const float SECONDS_ACROSS = .9f;
    private const float SECONDS_BETWEEN = 9;

    /// <summary>The radius of what it passes over; round unless given.</summary>
    public float Corner { get; init; } = float.MaxValue;

    public Gleam()
    {
        IsInteractive = false;
        Add(new Drawing(typeof(Gleam), PaintBand)
        {
            Behaviours =
            [
                new MoveImage { shineSpeed = 1 / SECONDS_ACROSS, shineTime = SECONDS_BETWEEN / SECONDS_ACROSS },
            ],
        });
    }

    protected override void HandleResized() => ClipRadius = Math.Min(Corner, Math.Min(Size.X, Size.Y) / 2);

    private static void PaintBand(Painter painter, SKRect box)
    {
        var (half, slant) = (box.Width * .14f, box.Width * .1f);
        using var band = Shapes.Build(path => path.AddPoly(
            [
                new(box.MidX - half + slant, box.Top), new(box.MidX + half + slant, box.Top),
                new(box.MidX + half - slant, box.Bottom), new(box.MidX - half - slant, box.Bottom),
            ], true));
        painter.Fill(band, Tone.Text.Fade(.45f));
    }
}
