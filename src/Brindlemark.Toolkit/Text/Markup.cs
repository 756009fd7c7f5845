using System.Globalization;
using System.Text;

namespace Brindlemark.Toolkit;

/// <summary>
/// Rich text: nested b, i, color and size tags. Unknown tags are plain text, stray closing tags are dropped, and an
/// unclosed tag lasts to the end.
/// </summary>
public static class Markup
{
    // Private-use characters that show as these signs but mean nothing to tags or to composite formats.
    private const string SIGNS = "<{}";
    private const char FIRST_STAND_IN = '\uE000';

    /// <summary>Makes typed text show exactly as it was typed.</summary>
    public static string Literal(string text)
    {
        for (var i = 0; i < SIGNS.Length; i++)
            text = text.Replace(SIGNS[i], (char)(FIRST_STAND_IN + i));
        return text;
    }

    /// <summary>The text as it reads, without its tags.</summary>
    public static string Strip(string source)
    {
        var plain = new StringBuilder(source.Length);
        foreach (var span in Parse(source))
        {
            foreach (var letter in source.AsSpan(span.Start, span.Length))
                plain.Append(Shown(letter));
        }
        return plain.ToString();
    }

    public static List<MarkupSpan> Parse(string source)
    {
        var spans = new List<MarkupSpan>();
        var (colours, sizes) = (new Stack<string?>(), new Stack<float?>());
        var open = new MarkupSpan();
        var (bold, italic) = (0, 0);
        for (var at = source.IndexOf('<'); at >= 0; at = source.IndexOf('<', at + 1))
        {
            var end = source.IndexOf('>', at);
            if (end < 0)
                break;
            if (!Apply(source[(at + 1)..end]))
                continue;
            Close(at);
            colours.TryPeek(out var colour);
            sizes.TryPeek(out var size);
            open = new(end + 1, 0, bold > 0, italic > 0, colour, size);
            at = end;
        }
        Close(source.Length);
        return spans;

        void Close(int end)
        {
            if (end > open.Start)
                spans.Add(open with { Length = end - open.Start });
        }

        bool Apply(string tag)
        {
            switch (tag.ToLowerInvariant().Split('=', 2))
            {
                case ["b"]: bold++; break;
                case ["i"]: italic++; break;
                case ["/b"]: bold = Math.Max(0, bold - 1); break;
                case ["/i"]: italic = Math.Max(0, italic - 1); break;
                case ["/color"]: colours.TryPop(out _); break;
                case ["/size"]: sizes.TryPop(out _); break;
                case ["color", var name] when !name.Contains('<'): colours.Push(name.Trim('"', ' ')); break;
                case ["size", var number] when float.TryParse(number, CultureInfo.InvariantCulture, out var size):
                    sizes.Push(float.IsFinite(size) ? size : null);
                    break;
                default: return false;
            }
            return true;
        }
    }

    /// <summary>Reads a colour's name, "#RRGGBB" or "#RRGGBBAA".</summary>
    public static SKColor? ParseColour(string text)
    {
        if (text is ['#', ..] and { Length: 7 or 9 }
            && uint.TryParse(text.AsSpan(1), NumberStyles.HexNumber, null, out var hex))
            return new SKColor(text.Length == 7 ? hex | 0xFF000000 : BitOperations.RotateRight(hex, 8));
        return text switch
        {
            "white" => SKColors.White,
            "black" => SKColors.Black,
            "red" => SKColors.Red,
            "green" => SKColors.Green,
            "yellow" => SKColors.Yellow,
            "cyan" => SKColors.Cyan,
            "grey" => SKColors.Gray,
            "orange" => SKColors.Orange,
            _ => null,
        };
    }

    /// <summary>The "RRGGBB" of a colour, without the sign before it.</summary>
    public static string Digits(SKColor colour) => $"{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";

    internal static char Shown(char letter) =>
        (uint)(letter - FIRST_STAND_IN) < SIGNS.Length ? SIGNS[letter - FIRST_STAND_IN] : letter;
}
