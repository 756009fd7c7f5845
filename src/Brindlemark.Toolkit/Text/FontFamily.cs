namespace Brindlemark.Toolkit;

/// <summary>The cuts that plain, bold and italic text are set in.</summary>
public sealed record FontFamily(SKTypeface Regular, SKTypeface? Bold = null, SKTypeface? Italic = null)
{
    /// <summary>Another cut for digits, for a face whose own do not stand on the line.</summary>
    public SKTypeface? Figures { get; init; }

    public float FiguresScale { get; init; } = 1;

    /// <summary>The cut for letters that this family lacks.</summary>
    public SKTypeface? Fallback { get; init; }

    /// <summary>Whether none of these letters would be drawn as a box.</summary>
    public bool CanDraw(string text)
    {
        using var font = new SKFont(Regular);
        return font.ContainsGlyphs(text);
    }

    /// <summary>Reads a font file; one that is missing or unreadable is logged and gives none.</summary>
    public static SKTypeface? Open(string name, Stream? file)
    {
        if (file is not null && SKTypeface.FromStream(file) is { GlyphCount: > 0 } face)
            return face;
        Log.Error($"FontFamily(Open): '{name}' is unreadable.");
        return null;
    }
}
