/*
 * Draws a filled track and a round knob at the slider's share of it. Draw works out the places and
 * colours on each call, while the knob's picture is kept under a key and painted by PaintKnob.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A bar with a brass knob to pull.</summary>
public class ThemedSlider : Slider
{
    private const float KNOB = 46;

    public ThemedSlider()
    {
        MinHeight = 100;
        MinWidth = 300;
        // Insetting the track by the knob's radius keeps the knob within the control at both ends.
        TrackInset = KNOB;
        Overhang = 20;
    }

    /// <summary>In place of the theme's colour.</summary>
    public SKColor? Colour { get; set => SetAndRedraw(ref field, value); }

    protected override void Draw(DrawContext context)
    {
        var track = new SKRect(TrackInset, Box.MidY - 17, Size.X - TrackInset, Box.MidY + 17);
        var fill = !IsEnabled ? Tone.Off : Colour ?? Skin.SliderFill(IsPressed);
        Bar.DrawBar(context, track, Share, fill, Skin.SliderTrough, Tone.Ink);
        // At a width of 300 the track runs from 46 to 254; a share of .5 puts the knob from 104 to
        // 196.
        var knob = SKRect.Create(track.Left + track.Width * Share - KNOB, Box.MidY - KNOB, 2 * KNOB, 2 * KNOB);
        // The key must name every state that PaintKnob reads, or a kept picture would show the
        // wrong look.
        context.DrawKept((typeof(ThemedSlider), IsEnabled, IsHovered || IsPressed), knob, 20, PaintKnob);
    }

    private void PaintKnob(SKCanvas canvas, SKRect box)
    {
        var painter = new Painter(canvas);
        var brass = !IsEnabled ? Tone.Hex("A99A8A") : Tone.Brass.Lighter(IsHovered || IsPressed ? .3f : 0);
        painter.Disc(box.MidX, box.MidY, KNOB, brass.Lighter(.6f), brass, brass.Darker(.35f));
        // Three grip lines, at -14, 0 and 14; the bound of 15 lets the last one in.
        for (var x = box.MidX - 14; x < box.MidX + 15; x += 14)
            painter.Line(x, box.MidY - 14, x, box.MidY + 14, Tone.Ink.Fade(.6f), 5);
    }
}
