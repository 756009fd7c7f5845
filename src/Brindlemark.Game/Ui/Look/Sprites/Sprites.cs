using System.Reflection;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Ui.Look;

/// <summary>Sprites from the short texts that content and layouts name them by.</summary>
public static class Sprites
{
    public const string PORTRAIT = "portrait-";
    public const string FACE = "face-";
    public const string MARK = "mark-";
    public const string SURFACE = "surface-";
    public const string LANDSCAPE = "landscape-";

    /// <summary>
    /// An icon: "anvil", "anvil #RRGGBB", "anvil #main #accent" or "anvil Steel". A person: "portrait-12". With one
    /// colour: "face-smile", "mark-plus", "surface-plank". A map: "landscape-fen". No drawing is read until it is
    /// shown.
    /// </summary>
    /// <exception cref="FormatException">A word after the name is neither a colour nor a dye.</exception>
    public static Sprite Parse(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var name = words.FirstOrDefault("");
        Dye? dye = words switch
        {
            [] or [_] => null,
            [_, ['#', ..] main] => Dye.Of(Colour(main)),
            [_, var named] =>
                typeof(Dye).GetField(named, BindingFlags.Public | BindingFlags.Static)?.GetValue(null) as Dye?
                ?? throw new FormatException($"'{named}' is neither a colour nor a dye"),
            [_, var main, var accent] => new Dye(Colour(main), Colour(accent)),
            _ => throw new FormatException($"'{text}' has more than two colours"),
        };
        if (After(PORTRAIT) is { } digits && int.TryParse(digits, out var number) && number >= 0)
            return PortraitSprite.Of(number);
        if (After(SURFACE) is { } kind && Enum.TryParse<Surface>(kind, ignoreCase: true, out var surface))
            return new SurfaceSprite(surface, dye?.Main ?? Tone.Plank);
        if (After(LANDSCAPE) is { } landscape)
            return LandscapeSprite.Of(landscape);
        if (After(MARK) is { } mark)
            return new MarkSprite(mark, dye?.Main ?? Tone.Text);
        // The icon package has a few names that begin like a mood's.
        if (After(FACE) is { } expression && !expression.Contains('-'))
            return new FaceSprite(expression, dye?.Main ?? FaceSprite.Moods[2].Colour);
        return new IconSprite(name, dye ?? Roles.UsualDye(name));

        string? After(string prefix) =>
            name.StartsWith(prefix, StringComparison.Ordinal) ? name[prefix.Length..] : null;
    }

    /// <summary>An icon is dyed in the tint, which keeps its highlights; anything else is multiplied by it.</summary>
    public static Sprite? Tinted(Sprite? sprite, SKColor tint) => sprite switch
    {
        _ when sprite is null || tint == SKColors.White => sprite,
        IconSprite icon when tint.Alpha == 255 => icon with { Dye = Dye.Of(tint) },
        _ => new TintedSprite(sprite, tint),
    };

    /// <summary>Gives a picture a sprite in a tint.</summary>
    public static void Show(this Picture picture, Sprite? sprite, SKColor tint) => (picture.Sprite, picture.Colour) =
        sprite is IconSprite
            ? (Tinted(sprite, tint.WithAlpha(255)), SKColors.White.WithAlpha(tint.Alpha)) : (sprite, tint);

    /// <summary>The name a sprite is saved by; empty for one that was not made from a text.</summary>
    public static string NameOf(Sprite? sprite) => sprite switch
    {
        ArtSprite art => art.Name,
        TintedSprite tinted => NameOf(tinted.Sprite),
        _ => "",
    };

    /// <summary>The icon behind a sprite, to show it as a flat mark; empty if it is none.</summary>
    public static string IconOf(Sprite? sprite) => sprite switch
    {
        IconSprite icon => icon.Icon,
        MarkSprite mark => mark.Icon,
        TintedSprite tinted => IconOf(tinted.Sprite),
        _ => "",
    };

    /// <summary>The colour that a sprite mostly has under a tint.</summary>
    public static SKColor ColourOf(Sprite? sprite, SKColor tint)
    {
        var own = sprite switch
        {
            SurfaceSprite surface => surface.Colour,
            MarkSprite mark => mark.Colour,
            IconSprite icon => icon.Dye.Main,
            _ => SKColors.White,
        };
        return new(Times(own.Red, tint.Red), Times(own.Green, tint.Green), Times(own.Blue, tint.Blue),
            Times(own.Alpha, tint.Alpha));

        static byte Times(byte one, byte other) => (byte)(one * other / 255);
    }

    private static SKColor Colour(string word) =>
        Markup.ParseColour(word) ?? throw new FormatException($"'{word}' is not a colour like #RRGGBB");
}
