namespace Brindlemark.Game.Ui.Look;

/// <summary>An icon in one flat colour; on a button it has a dark echo below.</summary>
public sealed record MarkSprite(string Icon, SKColor Colour, bool HasEcho = false) : ArtSprite
{
    public override string Name => Sprites.MARK + Icon;

    public override float Overhang => .1f;

    protected override void Paint(Painter painter, SKRect box)
    {
        if (HasEcho)
            painter.Mark(
                Icon, box with { Location = box.Location + new SKPoint(0, box.Height * .055f) }, Tone.Ink.Fade(.58f));
        painter.Mark(Icon, box, Colour);
    }
}
