namespace Brindlemark.Game.Ui.Map;

/// <summary>
/// A picture on a hexagon of its own colour. The box is two rows high, the hexagon a row and a third.
/// </summary>
public sealed record HexSprite(Sprite Picture) : ArtSprite
{
    public override string Name => Sprites.NameOf(Picture);

    public override float Aspect => 0;

    protected override void Paint(Painter painter, SKRect box)
    {
        var (side, ground) = (box.Height / 3, Sprites.ColourOf(Picture, SKColors.White));
        using var hexagon = Shapes.Svg($@"M{box.MidX} {box.MidY - side} L{box.Right} {box.MidY - side / 2} v{side}
            L{box.MidX} {box.MidY + side} L{box.Left} {box.MidY + side / 2} v{-side}Z");
        painter.Gradient(hexagon, [ground.Lighter(.45f), ground.Lighter(.15f)]);
        painter.Stroke(hexagon, Tone.Ink, 6);
        Picture.Draw(painter.Canvas, Shapes.Box(box.MidX - side / 2, box.MidY - side / 2, side, side));
    }
}
