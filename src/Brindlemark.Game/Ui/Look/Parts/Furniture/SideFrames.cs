/*
 * Splits the width left over beside the main column into two equal sides, each painted from one
 * design that is mirrored for the left.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>Fills a wide window beside the main column with the rest of the shop. Lies above the column.</summary>
public sealed class SideFrames : Node
{
    private readonly Side left;
    private readonly Side right;

    public SideFrames() => (left, right) = (Add(new Side(isLeft: true)), Add(new Side(isLeft: false)));

    protected override void ArrangeChildren(SKRect inside)
    {
        // A window 400 wider than the column gives each side 200; a narrower one gives 0.
        var width = Math.Max(0, (inside.Width - Painter.WIDTH) / 2);
        // Less than one unit is dropped, so no sliver is shown.
        width = width < 1 ? 0 : width;
        left.Arrange(inside with { Right = inside.Left + width });
        right.Arrange(inside with { Left = inside.Right - width });
    }

    private sealed class Side : Part
    {
        private readonly bool isLeft;

        public Side(bool isLeft)
            : base(18) => (this.isLeft, BlocksPointer, IsOpaque) = (isLeft, true, true);

        /// <summary>
        /// Keeps the mirrored picture apart from the plain one.
        /// </summary>
        protected override object State => isLeft;

        protected override void Paint(Painter painter, SKRect box)
        {
            if (isLeft)
                painter.Canvas.Scale(-1, 1, box.MidX, 0);
            painter.Side(box.Width + Overhang);
        }
    }
}
