namespace Brindlemark.Game.Ui.Heroes;

/// <summary>What heroes leave lying about, on a shelf below the last of them.</summary>
public sealed class ArmsShelf : Part
{
    public ArmsShelf()
        : base(SHADE) => Grow = 1;

    protected override void Paint(Painter painter, SKRect box) => painter.Shelf(60, box.Bottom - 80, box.Width - 120,
        ("visored-helm", Dye.Steel), ("beer-stein", Dye.Timber), ("round-shield", Dye.Copper),
        ("candle-light", Dye.Paper), ("knapsack", Dye.Leather), ("round-potion", Dye.RedBrew), ("boots", Dye.Leather));
}
