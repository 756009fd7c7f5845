/*
 * Pairs the main and the accent colour with which an icon is painted. The named pairs are fixed
 * and parsed from hex when the type is initialised. Where only one colour is known, Of works out
 * the accent as a darker, stronger shade of the same hue, so such dyes need no entry here.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>The two colours an icon is painted with.</summary>
public readonly record struct Dye(SKColor Main, SKColor Accent)
{
    public static readonly Dye Steel = Of("D3DCE4", "6C7D8D");
    public static readonly Dye Iron = Of("8592A0", "414D59");
    public static readonly Dye Gold = Of("F5C64A", "A8641F");
    public static readonly Dye Copper = Of("E0915A", "8A4528");
    public static readonly Dye Timber = Of("C68A52", "74462A");
    public static readonly Dye Leather = Of("B8774A", "6B3E26");
    public static readonly Dye Cloth = Of("5E8FC0", "F2DDB0");
    public static readonly Dye Paper = Of("F8EBCB", "C0883F");
    public static readonly Dye Leaf = Of("86BC4C", "3F6D2E");
    public static readonly Dye Moss = Of("A9B35A", "5A6A2A");
    public static readonly Dye Fire = Of("F5772E", "FFD860");
    public static readonly Dye Frost = Of("ADE2F5", "4C93C8");
    public static readonly Dye Shock = Of("FFDF5A", "7A5AC0");
    public static readonly Dye Poison = Of("A6CF4A", "5A3A7A");
    public static readonly Dye Magic = Of("A77BD0", "F5DC9A");
    public static readonly Dye Blood = Of("DE4F45", "7E1F24");
    public static readonly Dye Ruby = Of("E8505A", "FFC9B0");
    public static readonly Dye Sapphire = Of("5AA5E5", "BFE6FF");
    public static readonly Dye Emerald = Of("4FBF8C", "C4F2D0");
    public static readonly Dye Bone = Of("F1E6D0", "A8906E");
    public static readonly Dye Stone = Of("B3AAA0", "6A615C");
    public static readonly Dye RedBrew = Of("E6F0F2", "DE4458");
    public static readonly Dye GreenBrew = Of("E6F0F2", "6DB546");
    public static readonly Dye BlueBrew = Of("E6F0F2", "4592D8");
    public static readonly Dye PlumBrew = Of("E6F0F2", "9460C8");
    public static readonly Dye Jewel = Of("F5C64A", "4592D8");
    public static readonly Dye Awning = Of("FBEFD3", "D9573F");
    public static readonly Dye Cap = Of("E0604A", "FBEFD3");

    /// <summary>For wares and creatures, which are authored in one colour only.</summary>
    public static Dye Of(SKColor main)
    {
        // The accent gains colour as it darkens; a pale ware would otherwise have grey gaps.
        main.ToHsv(out var hue, out var saturation, out var value);
        // Saturation and value run from 0 to 100. The first term of Min rules below a saturation
        // of about 22, the second above it, and the second reaches exactly 100 at 100, so the
        // result stays in range. A main colour with saturation 40 and value 80 gets an accent of
        // min(76, 55) = 55 and 48; with saturation 10 it gets 19. Pure grey stays grey, since 0
        // times 1.9 is 0.
        return new(main, SKColor.FromHsv(hue, Math.Min(saturation * 1.9f, 25 + saturation * .75f), value * .6f));
    }

    /// <summary>
    /// The accent is computed from the one colour given; use the overload with two strings to set
    /// it by hand.
    /// </summary>
    public static Dye Of(string main) => Of(Tone.Hex(main));

    public static Dye Of(string main, string accent) => new(Tone.Hex(main), Tone.Hex(accent));
}
