/*
 * Picks text colours for two grounds, wood and parchment. Names go through a fixed table; a
 * #colour is first checked for a glaring pure hue, which is swapped for its table name, and is
 * otherwise moved by Readable until Contrast is high enough.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// What the colours in the rules' texts look like on wood and on parchment. Free colours keep their hue, but are
/// lightened or darkened until they can be read.
/// </summary>
public static class Emphasis
{
    private const float READABLE = 4.5f;

    public static SKColor? OnWood(string name) => Colour(name, onParchment: false);

    public static SKColor? OnParchment(string name) => Colour(name, onParchment: true);

    /// <summary>
    /// A colour that already reaches the contrast comes back unchanged. Others move by .08 a step
    /// towards ink or white with their alpha kept; the limit of 40 steps ends the loop even if the
    /// goal is not met.
    /// </summary>
    public static SKColor Readable(SKColor colour, bool onParchment = false)
    {
        var (ground, away) = onParchment ? (Tone.Parchment, Tone.Ink) : (Tone.Plank, SKColors.White);
        for (var step = 0; step < 40 && Contrast(colour, ground) < READABLE; step++)
            colour = Tone.Mix(colour, away.WithAlpha(colour.Alpha), .08f);
        return colour;
    }

    /// <summary>
    /// The order of the colours does not matter, and alpha is ignored. Equal colours give 1, black
    /// on white 1.05 / .05 = 21.
    /// </summary>
    public static float Contrast(SKColor one, SKColor other)
    {
        var (first, second) = (Luminance(one), Luminance(other));
        return (Math.Max(first, second) + .05f) / (Math.Min(first, second) + .05f);
    }

    /// <summary>
    /// An unknown name or unparsable #text ends in the ground's plain text colour, so the result is
    /// never null.
    /// </summary>
    private static SKColor Colour(string name, bool onParchment)
    {
        if (name.StartsWith('#') && Markup.ParseColour(name) is { } free)
        {
            if (PureColourName(free) is not { } pure)
                return Readable(free, onParchment);
            name = pure;
        }
        return Tone.Hex(name switch
        {
            "yellow" => onParchment ? "8A5200" : "FFD75E",
            "green" or "lime" => onParchment ? "39701F" : "A5DC6E",
            "cyan" or "aqua" or "teal" => onParchment ? "156A70" : "86DDE0",
            "grey" or "gray" or "silver" => onParchment ? "73604E" : "C2AF9B",
            "red" => onParchment ? "A82A1E" : "FF9480",
            "orange" or "brown" => onParchment ? "A04E0C" : "FFB566",
            "blue" or "lightblue" => onParchment ? "2A5C9A" : "8FC3F0",
            "purple" or "magenta" => onParchment ? "6E3F8C" : "D1A9EA",
            _ => onParchment ? "2A1812" : "FFFFFF",
        });
    }

    /// <summary>A pure red, yellow, green or cyan would be too glaring, so it is shown as its name would be.</summary>
    private static string? PureColourName(SKColor colour)
    {
        // Brightness is ignored: #800000 has hue 0 and saturation 100, so it counts as red just
        // like #FF0000. Blue at hue 240 gives null and goes to Readable.
        colour.ToHsv(out var hue, out var saturation, out _);
        return saturation < 70 ? null : hue switch
        {
            < 6 or > 354 => "red",
            > 55 and < 65 => "yellow",
            > 100 and < 135 => "green",
            > 172 and < 188 => "cyan",
            _ => null,
        };
    }

    private static float Luminance(SKColor colour) =>
        .2126f * Linear(colour.Red) + .7152f * Linear(colour.Green) + .0722f * Linear(colour.Blue);

    private static float Linear(byte part) =>
        part < 11 ? part / 255f / 12.92f : MathF.Pow((part / 255f + .055f) / 1.055f, 2.4f);
}
