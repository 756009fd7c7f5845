/*
 * Paints the sign for Quality, which is also the State, so a new band gets its own image.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The round sign of a quality band.</summary>
public sealed class Seal() : Part(4)
{
    public int Quality { get; set => SetAndRedraw(ref field, value); }

    protected override object State => Quality;

    protected override void Paint(Painter painter, SKRect box) =>
        painter.Seal(box.MidX, box.MidY, box.Height / 2, Quality);
}
