namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// A large framed board that holds text or a grid. Boards come in every size, so all are cut from one kept frame.
/// </summary>
public class Board() : Part(SHADE)
{
    /// <summary>The frame's width: a scrolled view inside is inset by this much.</summary>
    public const float FRAME = 29;

    private const float CORNER = 64;

    /// <summary>In place of the theme's colour.</summary>
    public SKColor? Ground { get; set => SetAndRedraw(ref field, value); }

    public SKColor? Wood { get; set => SetAndRedraw(ref field, value); }

    protected override object State => Wood ?? Skin.BoardFrame;

    protected override Type PaintedAs => typeof(Board);

    protected override void Draw(DrawContext context)
    {
        var ground = Ground ?? Skin.Board;
        new Painter(context.Canvas).Bands(Shapes.Inset(Box, 20), ground.Darker(.25f), ground);

        var whole = Vector2.Max(Size, new(Painter.WIDTH, Painter.HEIGHT));
        var (all, seam) = (DrawnBox, Size - new Vector2(CORNER));
        DrawPiece(all with { Right = seam.X, Bottom = CORNER }, Anchor.TopLeft);
        DrawPiece(all with { Top = CORNER, Right = CORNER, Bottom = seam.Y }, Anchor.TopLeft);
        DrawPiece(all with { Left = seam.X, Bottom = seam.Y }, Anchor.TopRight);
        DrawPiece(all with { Top = seam.Y, Right = seam.X }, Anchor.BottomLeft);
        DrawPiece(all with { Left = seam.X, Top = seam.Y }, Anchor.BottomRight);

        void DrawPiece(SKRect piece, Vector2 corner)
        {
            using var restore = new SKAutoCanvasRestore(context.Canvas);
            context.Canvas.ClipRect(piece);
            DrawImage(context, SKRect.Create((Size - whole) * corner, new SKSize(whole.X, whole.Y)));
        }
    }

    protected sealed override void Paint(Painter painter, SKRect box) => painter.Frame(box, Wood ?? Skin.BoardFrame);
}
