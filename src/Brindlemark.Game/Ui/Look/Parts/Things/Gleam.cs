namespace Brindlemark.Game.Ui.Look;

/// <summary>A gleam that passes over something which waits to be fetched: twice at each showing, then it rests.</summary>
public sealed class Gleam : Node
{
    private const float SECONDS_ACROSS = .9f;
    private const float SECONDS_BETWEEN = 4;

    // All gleams keep the same beat, so that many of them cost the frames of one.
    private readonly MoveImage sweep =
        new() { shineSpeed = 1 / SECONDS_ACROSS, shineTime = SECONDS_BETWEEN / SECONDS_ACROSS };

    public Gleam()
    {
        IsInteractive = false;
        Add(new Drawing(typeof(Gleam), PaintBand) { Behaviours = [sweep] });
    }

    /// <summary>The radius of what it passes over; round unless given.</summary>
    public float Corner { get; init; } = float.MaxValue;

    protected override void HandleEnabled()
    {
        sweep.IsEnabled = true;
        var untilNext = SECONDS_BETWEEN - (float)(Clock.GameTime % SECONDS_BETWEEN);
        CallLater(Rest, untilNext + 1.5f * SECONDS_BETWEEN);
    }

    protected override void HandleDisabled() => CancelCalls();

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

    private void Rest() => sweep.IsEnabled = false;
}
