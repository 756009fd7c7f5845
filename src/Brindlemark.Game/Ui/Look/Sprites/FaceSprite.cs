namespace Brindlemark.Game.Ui.Look;

/// <summary>A round face that shows how somebody feels.</summary>
public sealed record FaceSprite(string Expression, SKColor Colour) : ArtSprite
{
    /// <summary>From the worst mood to the best.</summary>
    public static readonly FaceSprite[] Moods =
    [
        new("veryAngry", Tone.Hex("D9573F")), new("solemn", Tone.Hex("E89A4A")), new("calm", Tone.Hex("EBD06A")),
        new("smile", Tone.Hex("B5D160")), new("lovingGrin1", Tone.Hex("7FBF5A")),
    ];

    public override string Name => Sprites.FACE + Expression;

    public override float Overhang => .16f;

    protected override void Paint(Painter painter, SKRect box) =>
        painter.Face(box.MidX, box.MidY, box.Width / 2, Expression, Colour);
}
