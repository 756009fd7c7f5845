namespace Brindlemark.Game.Ui.Look;

/// <summary>The game's colours. One name, one role.</summary>
public static class Tone
{
    public static readonly SKColor Ink = Hex("2A1812");          // outlines, text on parchment
    public static readonly SKColor Night = Hex("1E120E");        // deepest shade, dimming

    public static readonly SKColor Board = Hex("33211A");        // ground under rows
    public static readonly SKColor Plank = Hex("4C3327");        // rows and text panels
    public static readonly SKColor PlankOdd = Hex("432C21");
    public static readonly SKColor Wood = Hex("8A5A38");         // frames, counter
    public static readonly SKColor WoodLight = Hex("B67C4B");
    public static readonly SKColor WoodDark = Hex("5E3A25");

    public static readonly SKColor Parchment = Hex("F6E7C6");
    public static readonly SKColor ParchmentShade = Hex("DDC190");

    public static readonly SKColor Brass = Hex("EDB84A");
    public static readonly SKColor BrassLight = Hex("FFE39A");
    public static readonly SKColor BrassDark = Hex("A66A26");

    public static readonly SKColor Text = Hex("FFF4DF");
    public static readonly SKColor TextSoft = Hex("D2BA9C");

    public static readonly SKColor Leaf = Hex("6FA542");         // confirm, gain
    public static readonly SKColor Brick = Hex("C8503C");        // refuse, loss
    public static readonly SKColor Teal = Hex("3E8F8A");         // selection, information
    public static readonly SKColor Plum = Hex("84559E");         // boosts, magic
    public static readonly SKColor Sky = Hex("4C83B8");
    public static readonly SKColor Amber = Hex("E08A2E");

    public static readonly SKColor Health = Hex("D9483F");
    public static readonly SKColor Experience = Hex("4A9FC4");
    public static readonly SKColor Progress = Hex("F0A63A");
    public static readonly SKColor Off = Hex("7B6A5C");          // controls that cannot be used now
    public static readonly SKColor Gain = Hex("A5DC6E");         // texts on wood: enough, more, good
    public static readonly SKColor Loss = Hex("FF9480");         // texts on wood: too little, less, bad
    public static readonly SKColor Lamplight = Hex("FFE58A");    // rays, banners
    public static readonly SKColor Stripe = SKColors.White.WithAlpha(14);
    public static readonly SKColor Thumb = Brass.WithAlpha(170);

    private static readonly SKColor Highlight = Hex("FFF3D0");
    private static readonly SKColor Shadow = Hex("22100F");

    public static SKColor Hex(string rgb) => SKColor.Parse(rgb);

    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share),
        (byte)(from.Green + (to.Green - from.Green) * share),
        (byte)(from.Blue + (to.Blue - from.Blue) * share),
        (byte)(from.Alpha + (to.Alpha - from.Alpha) * share));

    public static SKColor Lighter(this SKColor colour, float share) =>
        Mix(colour, Highlight.WithAlpha(colour.Alpha), share);

    public static SKColor Darker(this SKColor colour, float share) =>
        Mix(colour, Shadow.WithAlpha(colour.Alpha), share);

    public static SKColor Fade(this SKColor colour, float opacity) => colour.WithAlpha((byte)(colour.Alpha * opacity));
}
