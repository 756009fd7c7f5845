using Topten.RichTextKit;

namespace Brindlemark.Toolkit;

/// <summary>A style that carries its own typeface, so that the layout never asks the system for a font.</summary>
internal sealed class RunStyle : Style
{
    static RunStyle() => FontFallback.CharacterMatcher = new NoFallback();

    public RunStyle(SKTypeface face, float size, string? colourName, char sign)
    {
        Face = face;
        FontSize = size;
        ColourName = colourName;
        Sign = sign;
        // Neighbouring runs whose plain fields agree are shaped as one, so each face needs a name of its own.
        FontFamily = face.Handle.ToString();
    }

    public static FontMapper Mapper { get; } = new OwnFace();

    public SKTypeface Face { get; }

    public string? ColourName { get; }

    /// <summary>The drawn sign that the run keeps room for, or 0.</summary>
    public char Sign { get; }

    private sealed class OwnFace : FontMapper
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
            (style as RunStyle)?.Face ?? SKTypeface.Default;
    }

    private sealed class NoFallback : ICharacterMatcher
    {
        public SKTypeface? MatchCharacter(
            string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) => null;
    }
}
