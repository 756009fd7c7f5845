namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// A large framed board that holds text or a grid. Boards come in every size, so all are cut from the four kept
/// sides of one frame.
/// </summary>
public class Board : Node
{
    /// <summary>The frame's width: a scrolled view inside is inset by this much.</summary>
    public const float FRAME = 29;

    private const float CORNER = 64;
    private const float SHADE = 36;

    private static readonly SKSize Usual = new(Painter.WIDTH, Painter.HEIGHT);

    public Board() => Overhang = SHADE;

    private enum Edge { Top, Left, Right, Bottom }

    /// <summary>In place of the theme's colour.</summary>
    public SKColor? Ground { get; set => SetAndRedraw(ref field, value); }

    public SKColor? Wood { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Paints a frame ahead of its first showing; may be called on any thread.</summary>
    public static void Prepare(SKColor wood, float pixelsPerUnit)
    {
        foreach (var edge in Enum.GetValues<Edge>())
        {
            var side = new Side(edge, Usual, wood, pixelsPerUnit);
            ImageCache.Prepare(side, side.Box.Size, SHADE, pixelsPerUnit, side.Paint);
        }
    }

    protected override void Draw(DrawContext context)
    {
        var ground = Ground ?? Skin.Board;
        new Painter(context.Canvas).Bands(Shapes.Inset(Box, 20), ground.Darker(.25f), ground);

        var whole = Vector2.Max(Size, new(Usual.Width, Usual.Height));
        var (all, seam) = (DrawnBox, Size - new Vector2(CORNER));
        DrawPiece(all with { Right = seam.X, Bottom = CORNER }, Edge.Top, Anchor.TopLeft);
        DrawPiece(all with { Top = CORNER, Right = CORNER, Bottom = seam.Y }, Edge.Left, Anchor.TopLeft);
        DrawPiece(all with { Left = seam.X, Bottom = seam.Y }, Edge.Right, Anchor.TopRight);
        DrawPiece(all with { Top = seam.Y, Right = seam.X }, Edge.Bottom, Anchor.BottomLeft);
        DrawPiece(all with { Left = seam.X, Top = seam.Y }, Edge.Bottom, Anchor.BottomRight);

        void DrawPiece(SKRect piece, Edge edge, Vector2 corner)
        {
            var side = new Side(edge, new(whole.X, whole.Y), Wood ?? Skin.BoardFrame, context.PixelsPerUnit);
            var place = side.Box;
            place.Offset((Size - whole) * corner);
            using var restore = new SKAutoCanvasRestore(context.Canvas);
            context.Canvas.ClipRect(piece);
            context.DrawKept(side, place, SHADE, side.Paint);
        }
    }

    private sealed record Side(Edge Edge, SKSize Frame, SKColor Wood, float PixelsPerUnit)
    {
        /// <summary>Its place in the frame. It begins on a whole pixel, or the sides would not meet.</summary>
        public SKRect Box => Edge switch
        {
            Edge.Top => new(0, 0, Frame.Width, CORNER),
            Edge.Left => new(0, 0, CORNER, Frame.Height),
            Edge.Right => new(OnPixel(Frame.Width - CORNER), 0, Frame.Width, Frame.Height),
            _ => new(0, OnPixel(Frame.Height - CORNER), Frame.Width, Frame.Height),
        };

        public void Paint(SKCanvas canvas, SKRect _)
        {
            canvas.Translate(-Box.Left, -Box.Top);
            new Painter(canvas).Frame(SKRect.Create(Frame), Wood);
        }

        private float OnPixel(float units) => MathF.Floor(units * PixelsPerUnit) / PixelsPerUnit;
    }
}
