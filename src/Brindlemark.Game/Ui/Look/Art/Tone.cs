namespace Brindlemark.Game.Ui.Look;

/// <summary>The colours of the theme's palette, and ways to mix them.</summary>
public static class Tone
{
    private static readonly ThemePalette BeforeTheme = new();
    private static readonly SKColor Highlight = Hex("FFF3D0");
    private static readonly SKColor Shadow = Hex("22100F");

    public static SKColor Ink => Palette.ink;
    public static SKColor Night => Palette.night;
    public static SKColor Board => Palette.board;
    public static SKColor Plank => Palette.plank;
    public static SKColor Wood => Palette.wood;
    public static SKColor WoodLight => Palette.woodLight;
    public static SKColor WoodDark => Palette.woodDark;
    public static SKColor Parchment => Palette.parchment;
    public static SKColor ParchmentShade => Palette.parchmentShade;
    public static SKColor Brass => Palette.brass;
    public static SKColor BrassLight => Palette.brassLight;
    public static SKColor BrassDark => Palette.brassDark;
    public static SKColor Text => Palette.text;
    public static SKColor TextSoft => Palette.textSoft;
    public static SKColor Leaf => Palette.leaf;
    public static SKColor Brick => Palette.brick;
    public static SKColor Teal => Palette.teal;
    public static SKColor Plum => Palette.plum;
    public static SKColor Sky => Palette.sky;
    public static SKColor Amber => Palette.amber;
    public static SKColor Health => Palette.health;
    public static SKColor Experience => Palette.experience;
    public static SKColor Progress => Palette.progress;
    public static SKColor Off => Palette.off;
    public static SKColor Gain => Palette.gain;
    public static SKColor Loss => Palette.loss;
    public static SKColor Lamplight => Palette.lamplight;
    public static SKColor Stripe => SKColors.White.WithAlpha(14);
    public static SKColor Thumb => Brass.WithAlpha(170);

    private static ThemePalette Palette => GUITheme.instance?.palette ?? BeforeTheme;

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
