namespace Brindlemark.Game.Ui.Heroes;

/// <summary>What one hand holds, and the accuracy, damage and defense that the hero has with it.</summary>
public sealed class HandCard : Part
{
    private readonly Tile tile = new() { Width = 180, Height = 180 };
    private readonly ThemedText textHeld = new() { Style = TextStyle.Name, Align = Alignment.Centre, Height = 72 };
    private readonly ThemedText[] lines = [Line(), Line(), Line()];

    public HandCard()
        : base(8)
    {
        (Width, Grow) = (0, 1);
        var figures = new Column { Children = lines };
        Add(new Column
        {
            Padding = (24, 20), Gap = 20,
            Children = [textHeld, new Row { Gap = 32, Justify = Alignment.Centre, Children = [tile, figures] }],
        });
    }

    public void Show(HeroData hero, EquipmentSlotType hand, string[] figures)
    {
        var item = EquippingUtils.GetItemInSlot(hero, hand);
        (tile.Icon, tile.Quality, textHeld.Text) = (Sprites.Parse("fist #E0A878"), -1, item?.itemName ?? "Bare Hand");
        item?.DisplayItem(tile);
        foreach (var (line, text) in lines.Zip(figures))
            line.Text = text;
    }

    protected override void Paint(Painter painter, SKRect box) => painter.Chip(box);

    private static ThemedText Line() => new() { Colour = Tone.TextSoft, Width = 380, Height = 66 };
}
