namespace Brindlemark.Game.Ui.Look;

/// <summary>An icon as an inked picture in two colours.</summary>
public sealed record IconSprite(string Icon, Dye Dye) : ArtSprite
{
    public IconSprite(string icon)
        : this(icon, Roles.UsualDye(icon))
    {
    }

    public override string Name => Icon;

    protected override void Paint(Painter painter, SKRect box) => painter.Icon(Icon, box, Dye);
}
