namespace Brindlemark.Game.Ui.Look;

/// <summary>A round scrap of parchment with a small picture: a profession, a skill, an effect.</summary>
public class Emblem : Holder
{
    public Emblem()
        : base(18)
    {
        (MinWidth, MinHeight) = (116, 116);
        Picture = Add(new Picture { Place = Place.Fractions(.15f, .15f, .85f, .85f), IgnoresLayout = true });
    }

    public Picture Picture { get; }

    public Sprite? Icon { get => Picture.Sprite; set => Picture.Sprite = value; }

    protected override bool IsRound => true;

    protected override void Paint(Painter painter, SKRect box) =>
        painter.Disc(
            box.MidX, box.MidY, Math.Min(box.Width, box.Height) / 2, Tone.Parchment.Lighter(.2f), Tone.ParchmentShade);
}
