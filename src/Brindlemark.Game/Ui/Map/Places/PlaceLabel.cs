/*
 * Draws the name plate of a place and fits it to its text. Setting Text breaks the name, measures
 * the label and places the plate again; IsGate colours the letters at once and the wood when Paint
 * next runs.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>The plate with a place's name, on its parent's lower edge. A long name breaks near its middle.</summary>
public sealed class PlaceLabel : Part
{
    private const int LONGEST_LINE = 11;   // letters
    private const float RADIUS = 20;
    private const float INK = 6;
    private const float OVERLAP = 42;

    public PlaceLabel()
        : base(10) => (Padding, Label) = ((20, 5, 20, 7), Add(ThemedText.Centred(TextStyle.Label)));

    public ThemedText Label { get; }

    public string Text
    {
        set
        {
            Label.Text = Broken(value);
            var size = Measure();
            // The offset grows with the height: a plate 60 high gets 18, one 100 high gets 58, so
            // the overlap stays at 42.
            Place = Place.Anchored(Anchor.Bottom, 0, size.Y - OVERLAP, size.X + 2, size.Y);
        }
    }

    /// <summary>The place leads into a dungeon.</summary>
    public bool IsGate
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            Label.Colour = value ? Tone.Hex("FFD75E") : Tone.Text;
        }
    }

    protected override object State => IsGate;

    protected override void Paint(Painter painter, SKRect box)
    {
        var (wood, face) = (IsGate ? Tone.Hex("6A3A5A") : Tone.Plank, Shapes.Inset(box, INK));
        painter.Fill(box with { Top = 8, Bottom = box.Bottom + 8 }, RADIUS, Tone.Night.Fade(.3f));
        painter.Fill(box, RADIUS, Tone.Ink);
        painter.Fill(face, RADIUS - INK, wood.Lighter(.22f));
        painter.Fill(face with { Top = face.Top + 4 }, RADIUS - INK, wood);
    }

    private static string Broken(string name)
    {
        if (name.Length <= LONGEST_LINE || !name.Contains(' '))
            return name;
        // Doubled distances avoid halves. "Old Stone Bridge" has 16 letters and spaces at 3 and 9,
        // which score 9 and 3, so it breaks before "Bridge". On a tie the earlier space wins.
        var cut =
            Enumerable.Range(0, name.Length).Where(i => name[i] == ' ').MinBy(i => Math.Abs(2 * i + 1 - name.Length));
        return $"{name[..cut]}\n{name[(cut + 1)..]}";
    }
}
