/*
 * Draws a switch as two nested drawings, a track and a knob on it, both painted from IsOn. A state
 * change gives both a new key, which has them painted again, and slides the knob. The click
 * handler adds a sound and leaves the switching to the base class.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A switch whose brass knob slides to the right, onto green, when it is on.</summary>
public class ThemedToggle : Toggle
{
    private const float KNOB = 80;
    /// <summary>
    /// The knob's travel: the switch is 80 + 68 = 148 wide, so a shift of 68 brings the knob's
    /// right edge to the end.
    /// </summary>
    private const float WAY = 68;

    private readonly Drawing track;
    private readonly Drawing knob;

    public ThemedToggle()
    {
        (Width, Height, TouchMargin) = (KNOB + WAY, KNOB, 12);
        track = Add(new Drawing(("toggle", false), PaintTrack)
        {
            Overhang = 6, Place = Place.Centre(KNOB + WAY, KNOB),
        });
        knob = track.Add(new Drawing(("knob", false), PaintKnob)
        {
            Overhang = 20, Place = Place.At(0, -2, KNOB, KNOB),
        });
    }

    protected override void HandleClick()
    {
        SoundManager.instance?.DoButtonClick();
        base.HandleClick();
    }

    protected override void HandleStateChanged()
    {
        // Set before the early return, because IsEnabled can change while IsOn stays the same.
        Opacity = IsEnabled ? 1 : .5f;
        // The track's key records the state last shown; tuples compare by value, so an unchanged
        // state starts no second slide.
        if (track.Key.Equals(("toggle", IsOn)))
            return;
        (track.Key, knob.Key) = (("toggle", IsOn), ("knob", IsOn));
        knob.ShiftTo(new(IsOn ? WAY : 0, 0), .12f);
    }

    private void PaintTrack(Painter painter, SKRect box)
    {
        using var shape = Shapes.Round(box, KNOB / 2);
        painter.Gradient(shape, IsOn ? [Tone.Leaf.Darker(.3f), Tone.Leaf] : [Tone.Night, Tone.Hex("4A3A30")]);
        painter.Stroke(shape, Tone.Ink);
    }

    private void PaintKnob(Painter painter, SKRect box)
    {
        painter.Disc(box.MidX, box.MidY, KNOB / 2,
            IsOn ? [Tone.BrassLight, Tone.Brass] : [Tone.Hex("C9BBAA"), Tone.Hex("8F8072")]);
        if (IsOn)
            painter.Mark("check", Shapes.Inset(box, 16), Tone.Ink);
    }
}
