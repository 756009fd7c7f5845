namespace Brindlemark.Game.Ui.Map;

/// <summary>The plate with a place's name, on its parent's lower edge. A long name breaks near its middle.</summary>
public sealed class PlaceLabel : Node
{
    private const int LONGEST_LINE = 11;   // letters
    private const float RADIUS = 20;
    private const float INK = 6;
    private const float OVERLAP = 42;

    public PlaceLabel()
    {
        (Padding, Overhang) = ((20, 5, 20, 7), 10);
        Label = Add(ThemedText.Centred(TextStyle.Label));
    }

    public ThemedText Label { get; }

    public string Text
    {
        set
        {
            Label.Text = Broken(value);
            var size = Measure();
            Place = Place.Anchored(Anchor.Bottom, 0, size.Y - OVERLAP, size.X + 2, size.Y);
        }
    }

    /// <summary>The place leads into a dungeon.</summary>
    public bool IsDoor
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            Label.Colour = value ? Tone.Hex("FFD75E") : Tone.Text;
        }
    }

    protected override void Draw(DrawContext context)
    {
        var (wood, face) = (IsDoor ? Tone.Hex("6A3A5A") : Tone.Plank, Shapes.Inset(Box, INK));
        context.Fill(Box with { Top = 8, Bottom = Size.Y + 8 }, Tone.Night.Fade(.3f), RADIUS);
        context.Fill(Box, Tone.Ink, RADIUS);
        context.Fill(face, wood.Lighter(.22f), RADIUS - INK);
        context.Fill(face with { Top = face.Top + 4 }, wood, RADIUS - INK);
    }

    private static string Broken(string name)
    {
        if (name.Length <= LONGEST_LINE || !name.Contains(' '))
            return name;
        var cut = Enumerable.Range(0, name.Length).Where(i => name[i] == ' ').MinBy(i => Math.Abs(2 * i + 1 - name.Length));
        return $"{name[..cut]}\n{name[(cut + 1)..]}";
    }
}
