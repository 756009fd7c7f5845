/*
 * Lays out one card in the constructor, with a tile and name above three rows of figures, and
 * refills it on each call of Show. The rows are made in the order accuracy, damage, defense, which
 * must stay the order of the texts from HeroSheet.Hand, because Show pairs the two by position
 * alone.
 */
namespace Brindlemark.Game.Ui.Heroes;

/// <summary>What one hand holds, and the accuracy, damage and defense that the hero has with it.</summary>
public sealed class HandCard : Part
{
    private const float WIDTH = 580;

    private readonly Tile tile = new() { Width = 124, Height = 124, MinWidth = 0, MinHeight = 0 };
    private readonly ThemedText textHeld = new()
    {
        Style = TextStyle.Name, Width = 0, Grow = 1, Height = 132, Wraps = true, MaxLines = 2,
        SmallestScale = .7f,
    };

    private readonly List<ThemedText> lines = [];

    public HandCard()
        : base(8)
    {
        (Width, Grow) = (0, 1);
        var card = Add(new Column
        {
            Place = Place.Anchored(Anchor.Top, 0, 22, WIDTH),
            Children = [new Row { Gap = 26, Padding = (0, 0, 0, 12), Children = [tile, textHeld] }],
        });
        foreach (var figure in (string[])["Accuracy", "Damage", "Defense"])
        {
            var icon = new Picture { Sprite = AttributeIcons.Of(figure), Width = 58, Height = 58 };
            lines.Add(new ThemedText { Name = figure, Colour = Tone.TextSoft, Width = 0, Grow = 1 });
            card.Add(new Row { Height = 68, Gap = 22, Children = [icon, lines[^1]] });
        }
    }

    public void Show(HeroData hero, EquipmentSlotType hand)
    {
        // The look of a bare hand is written first on each call, so a hand that is now empty
        // doesn't keep the icon and quality of the hero shown before; an item then draws over it.
        var item = hero.ItemIn(hand);
        (tile.Icon, tile.Quality, textHeld.Text) = (Sprites.Parse("fist #E0A878"), -1, item?.itemName ?? "Bare Hand");
        item?.DisplayItem(tile);
        foreach (var (line, text) in lines.Zip(new HeroSheet(hero).Hand(hand)))
            line.Text = text;
    }

    protected override void Paint(Painter painter, SKRect box) => painter.Chip(box);
}
