/*
 * Draws a selectable chip whose look follows IsOn. It does not switch itself on when pressed: the
 * owner sets IsOn and handles the click.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>One choice of several: a dark chip with an empty ring, or a lit one with a tick.</summary>
public sealed class ChoiceToggle : Pressable
{
    private const float RING = 28;

    private readonly Drawing chip;
    private readonly ThemedText label = new() { Style = TextStyle.Strong, Place = Place.Fill(104, 0, 16, 0) };

    public ChoiceToggle()
    {
        chip = Add(new Drawing((typeof(ChoiceToggle), false), PaintChip) { Overhang = 6 });
        Add(label);
    }

    public string Caption { get => label.Text; set => label.Text = value; }

    public bool IsOn
    {
        get;
        // The state is part of the drawing's key, so both must change together; with the old key,
        // nothing here would tell the drawing that its look has changed.
        set => (field, chip.Key) = (value, (typeof(ChoiceToggle), value));
    }

    private void PaintChip(Painter painter, SKRect box)
    {
        using var shape = Shapes.Round(box, 30);
        painter.Gradient(shape, IsOn ? [Tone.Teal.Darker(.1f), Tone.Teal.Darker(.35f)] : [Tone.Board, Tone.Board]);
        painter.Stroke(shape, Tone.Ink);

        // Centred 56 from the left, a disc of radius 28 reaches from 28 to 84, which leaves 20
        // before the label at 104.
        var centre = new SKPoint(box.Left + 56, box.MidY);
        if (IsOn)
        {
            painter.Disc(centre.X, centre.Y, RING, Tone.BrassLight, Tone.Brass);
            painter.Mark("check", SKRect.Create(centre.X - 20, centre.Y - 20, 40, 40), Tone.Ink);
            // Stops here so that the empty ring is not painted over the tick.
            return;
        }

        using var ring = Shapes.Circle(centre.X, centre.Y, RING - 4);
        painter.Fill(ring, Tone.Night);
        painter.Stroke(ring, Tone.BrassDark, 6);
    }
}
