/*
 * Paints as many beads as the larger of total and spent points, so overspending shows as extra red
 * beads at the end. Paint fits the row to its box and leaves each bead to PaintBead, which Bead
 * also uses for the single bead behind a move's price.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>A row of beads, one for each action point: blue when spent, hollow when free, red when overspent.</summary>
public sealed class ActionPoints() : Part(6)
{
    public int Total { get; set => SetAndRedraw(ref field, value); }

    public int Spent { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (Total, Spent);

    private static SKColor[] Blue => [Tone.Experience.Lighter(.6f), Tone.Experience.Darker(.15f)];

    /// <summary>One blue bead, on which a price can stand.</summary>
    public static Drawing Bead() =>
        new(typeof(ActionPoints), (painter, box) => PaintBead(painter, box.MidX, box.MidY, box.Height / 2, Blue))
        {
            Overhang = 6,
        };

    protected override void Paint(Painter painter, SKRect box)
    {
        var count = Math.Max(Total, Spent);
        // In a box of 600 by 60, ten points stand 60 apart with radius 25.2; four stand 90 apart,
        // not 150, with radius 30.
        var pitch = Math.Min(box.Width / Math.Max(count, 1), box.Height * 1.5f);
        var radius = Math.Min(box.Height / 2, pitch * .42f);
        for (var i = 0; i < count; i++)
        {
            // The test against Total comes first, because an overspent bead also lies below Spent:
            // with Total 3 and Spent 5, beads 3 and 4 are red.
            PaintBead(painter, box.Left + radius + i * pitch, box.MidY, radius,
                i >= Total ? [Tone.Loss, Tone.Brick] : i < Spent ? Blue : [Tone.Night, Tone.WoodDark]);
        }
    }

    private static void PaintBead(Painter painter, float x, float y, float radius, SKColor[] colours)
    {
        using var bead = Shapes.Circle(x, y, radius);
        painter.Gradient(bead, colours);
        painter.Stroke(bead, Tone.Ink, Math.Min(6, radius / 4));
    }
}
