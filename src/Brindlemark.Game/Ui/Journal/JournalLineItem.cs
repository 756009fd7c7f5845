namespace Brindlemark.Game.Ui.Journal;

/// <summary>One entry of the journal: a picture with a level, a title, what it is, and a few words.</summary>
public sealed class JournalLineItem : Pressable
{
    private const float HEIGHT = 262;
    private const float ICON_SIZE = 210;
    private const float TEXT_LEFT = 290;

    private readonly Plank plank;
    private readonly Likeness icon = new() { Place = Place.At(24, 22, ICON_SIZE, ICON_SIZE) };
    private readonly ThemedText subtitle = new() { Style = TextStyle.Small, Colour = Tone.TextSoft };

    private readonly ThemedText title = new()
    {
        Style = TextStyle.Heading with { Size = 64 }, SmallestScale = .62f, Grow = 1,
    };

    private readonly ThemedText description = new()
    {
        Style = TextStyle.Small, Wraps = true, MaxLines = 3, SmallestScale = 1, VerticalAlign = Alignment.Start,
        Place = Place.Fill(TEXT_LEFT, 100, 30, 8),
    };

    public JournalLineItem()
    {
        Height = HEIGHT;
        var top = new Row { Place = Place.Fill(TEXT_LEFT, 20, 30, 158), Gap = 24, Children = [title, subtitle] };
        plank = Add(new Plank { Children = [icon, top, description] });
    }

    public void Setup(int index, JournalEntry entry)
    {
        (Name, OnClick) = ($"Entry {entry.Title}", entry.Open);
        (title.Text, subtitle.Text, description.Text) = (entry.Title, entry.Subtitle, entry.Description);
        icon.Show(entry.Icon, $"{entry.Level}");
        icon.IsGrey = entry.IsUnknown;
        (plank.IsOdd, plank.Colour) = (index % 2 == 1, entry.IsUnknown ? Tone.Hex("3A302B") : null);
        title.Colour = description.Colour = entry.IsUnknown ? Tone.TextSoft : Tone.Text;
    }
}
