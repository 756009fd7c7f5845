namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The odds and ends of the trades, on a shelf below the last bench.</summary>
public sealed class ToolShelf : Part
{
    public ToolShelf()
        : base(SHADE) => Grow = 1;

    protected override void Paint(Painter painter, SKRect box) => painter.Shelf(60, box.Bottom - 80, box.Width - 120,
        ("cauldron", Dye.Iron), ("standing-potion", Dye.GreenBrew), ("rolled-cloth", Dye.Awning),
        ("candle-light", Dye.Paper), ("wood-pile", Dye.Timber), ("covered-jar", Dye.Copper), ("anvil", Dye.Steel));
}
