/*
 * Draws a share as a filled trough with a caption over it. Setting Share and gliding both end in
 * Show, which clamps and stores the value and asks for a redraw if the visible end moves. Draw
 * rounds the share by the same pixel rule and passes it to DrawBar, which works from its arguments
 * alone.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>How much, how far: a filled trough with a caption.</summary>
public class Bar : Node
{
    private const string GLIDE = "glide";

    private float share;

    public Bar()
    {
        (MinHeight, Overhang) = (58, 8);
        Label = Add(ThemedText.Centred(TextStyle.Label, outline: 4));
        (Label.IgnoresLayout, Label.Place) = (true, Place.Fill((15, 0)));
        // Kind starts as Progress and its setter skips an unchanged value, so the first text look
        // is applied here.
        Skin.BarText(Kind)?.ApplyToText(Label);
    }

    public ThemedText Label { get; }

    public string Caption { get => Label.Text; set => Label.Text = value; }

    public BarKind Kind
    {
        get;
        set
        {
            if (SetAndRedraw(ref field, value))
                Skin.BarText(value)?.ApplyToText(Label);
        }
    }

    /// <summary>In place of the kind's colour.</summary>
    public SKColor? Colour { get; set => SetAndRedraw(ref field, value); }

    /// <summary>From 0 to 1. It may be set every frame: the bar is drawn only when its end moves by a pixel.</summary>
    public float Share
    {
        get => share;
        set
        {
            // A running glide would overwrite the new value on its next step.
            StopTween(GLIDE);
            Show(value);
        }
    }

    public void GlideTo(float target, float seconds = .5f)
    {
        var from = share;
        // Each step calls Show, not Share, whose setter would stop this very tween.
        Tween(GLIDE, seconds, Ease.Out, way => Show(float.Lerp(from, target, way)));
    }

    protected override void Draw(DrawContext context)
    {
        var (fill, trough, frame) = Skin.Bar(Kind);
        DrawBar(context, Box, ToPixel(share), Colour ?? fill, trough, frame);
    }

    /// <summary>Shows a kept full bar up to the share, and its round end there.</summary>
    internal static void DrawBar(
        DrawContext context, SKRect box, float share, SKColor fill, SKColor trough, SKColor frame)
    {
        var radius = Painter.BarRadius(box);
        context.DrawKept((typeof(Bar), trough, frame), box, 8, (canvas, place) =>
        {
            var painter = new Painter(canvas);
            using var hollow = Shapes.Round(place, radius);
            painter.Lip(hollow);
            painter.Fill(hollow, trough);
            painter.Stroke(hollow, frame, 6);
        });
        if (share <= 0)
            return;
        var inside = Shapes.Inset(box, 3);
        // The fill is at least two radii long, so its round ends stay whole at tiny shares.
        var end = inside.Left + Math.Max(inside.Width * share, radius * 2);
        // The same full bar is drawn twice, clipped at this seam: in place on the left, shifted on
        // the right so that its round end lands on the end. With an inside from 3 to 303, a share
        // of .5 and a radius of 20, the end is 153, the seam 133, and the second copy starts at
        // -147.
        var seam = MathF.Round(end - radius);
        DrawFill(box with { Right = seam }, inside);
        DrawFill(box with { Left = seam }, inside with { Location = new(end - inside.Width, inside.Top) });

        void DrawFill(SKRect clip, SKRect place)
        {
            using var restore = new SKAutoCanvasRestore(context.Canvas);
            context.Canvas.ClipRect(clip);
            context.DrawKept((typeof(Bar), fill), place, 0, (canvas, full) => new Painter(canvas).BarFill(full, fill));
        }
    }

    private void Show(float value)
    {
        var before = share;
        share = Maths.Clamp01(value);
        // The exact share is stored even when nothing is redrawn, so small steps add up.
        if (ToPixel(before) != ToPixel(share))
            Redraw();
    }

    private float ToPixel(float exact)
    {
        // At least one pixel, so a bar without a size does not divide by zero.
        var pixels = Math.Max(1, MathF.Round(Size.X * (Stage?.PixelsPerUnit ?? 1)));
        // Rounds up, so a share above 0 shows at once: on 200 pixels, .501 becomes 101 / 200 =
        // .505.
        return MathF.Ceiling(exact * pixels) / pixels;
    }
}
