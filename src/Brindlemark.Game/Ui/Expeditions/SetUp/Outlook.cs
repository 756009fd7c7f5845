using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>
/// A framed piece of the map around a place, with the monsters that stand there or a word that none do.
/// </summary>
public sealed class Outlook : Node
{
    private const int MOST_FIGURES = 6;

    private readonly Picture landscape = new();
    private readonly Pool<Picture> figures;
    private readonly Scroll note;
    private readonly ThemedText words = new()
    {
        Name = "EmptyLocation", OnParchment = true, Wraps = true, Align = Alignment.Centre, Style = TextStyle.Aside,
    };

    public Outlook()
    {
        var line = new Row { Justify = Alignment.Centre, Gap = 10, Grow = 1 };
        figures = new(line, () => new Picture());
        Children =
        [
            new Board { IgnoresLayout = true },
            new Node
            {
                Place = Place.Fill(Board.FRAME), ClipsChildren = true, ClipRadius = 22, IgnoresLayout = true,
                Children =
                [
                    landscape, new Wash { Colour = Tone.Lamplight.Fade(.3f) }, new Drawing("outlook", PaintLight),
                ],
            },
            new Column
            {
                Padding = (60, 30, 60, 56), IgnoresLayout = true,
                Children = [line, note = new Scroll { Padding = (40, 26), Children = [words] }],
            },
        ];
    }

    public void ShowMonsters(WorldLocation location, MOBTemplate kind, int count)
    {
        Show(location, kind.displaySprite, Math.Min(count, MOST_FIGURES), count > 4 ? 180 : 220);
        note.IsActive = false;
    }

    public void ShowDeserted(WorldLocation location, string text)
    {
        Show(location, location.displaySprite, 1, 290);
        (note.IsActive, words.Text) = (true, text);
    }

    private static void PaintLight(Painter painter, SKRect box) =>
        painter.Glow(box.MidX, box.MidY, box.Width * .42f, Tone.Lamplight.Fade(.8f), box.Height / box.Width / .84f);

    private void Show(WorldLocation location, Sprite? figure, int count, float size)
    {
        var spot = MapSheet.PointOf(location.locationPercent);
        landscape.Sprite = location.world?.mapSprite;
        landscape.Place = Place.Anchored(
            Anchor.Centre, 0, Painter.HEIGHT / 2 - Math.Clamp(spot.Y, 400, 2000), Painter.WIDTH, Painter.HEIGHT);
        figures.Show(Enumerable.Repeat(figure, count),
            (picture, sprite) => (picture.Sprite, picture.Width, picture.Height) = (sprite, size, size));
    }
}
