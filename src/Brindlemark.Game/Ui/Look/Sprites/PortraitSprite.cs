namespace Brindlemark.Game.Ui.Look;

/// <summary>Somebody's head and shoulders, made to stand in a <see cref="Person"/>'s niche.</summary>
/// <param name="Number">Which of the <see cref="People"/> it is; -1 for somebody dressed by hand.</param>
public sealed record PortraitSprite(Appearance Appearance, int Number = -1) : ArtSprite
{
    public override string Name => Sprites.PORTRAIT + Number;

    public override float Aspect => 0;

    public override float Overhang => 0;

    public static PortraitSprite Of(int number) => new(People.Number(number), number);

    protected override void Paint(Painter painter, SKRect box) => painter.Bust(box, Appearance);
}
