using System.Text.RegularExpressions;

namespace Brindlemark.Game.Ui.Widgets;

/// <summary>
/// Which character and which word of a text lie under a point of the stage. Indexes count the tags too.
/// </summary>
public static partial class UITextUtilities
{
    /// <summary>The word under the point, perhaps with a blank before it; empty over a blank or over nothing.</summary>
    public static string FindIntersectingWord(Label textComp, Vector2 position)
    {
        var index = FindIntersectingCharacterIndex(textComp, position);
        return string.IsNullOrWhiteSpace(GetCharFromIndex(textComp.Text, index))
            ? "" : GetWordFromCharIndex(textComp.Text, index);
    }

    /// <summary>The character whose left edge is nearest; 0 above the text, and its length below.</summary>
    public static int FindIntersectingCharacterIndex(Label textComp, Vector2 position) =>
        GetCharacterIndexFromPosition(textComp, textComp.WorldToLocal(position));

    /// <summary>Whether a web address stands at the start of a line.</summary>
    public static bool hasLinkText(string str) => WebAddress().IsMatch(RemoveHtmlLikeTags(str));

    /// <summary>The text without its tags and without its blanks.</summary>
    public static string RemoveHtmlLikeTags(string str) => TagOrBlank().Replace(str, "").Trim();

    private static int GetCharacterIndexFromPosition(Label text, Vector2 point)
    {
        var layout = text.Layout;
        if (layout.Lines.Count == 0)
            return 0;
        var line = GetUnclampedCharacterLineFromPosition(text, point.Y);
        if (line < 0 || line >= layout.Lines.Count)
            return line < 0 ? 0 : text.Text.Length;

        var x = point.X - CornerOf(text, line).X;
        var afterPrevious = GetLineStartPosition(layout, line);
        var end = GetLineEndPosition(text, line);
        foreach (var (source, _, left, right) in layout.Characters.Where(found => found.Line == line))
        {
            // A tag takes no room: it begins where the character before it ends.
            if (x < (left + right) / 2)
                return Math.Min(x < left ? afterPrevious : source, end);
            afterPrevious = source + 1;
        }
        return Math.Min(afterPrevious, end);
    }

    private static int GetUnclampedCharacterLineFromPosition(Label text, float y) => y < CornerOf(text, 0).Y
        ? -1
        : text.Layout.Lines.TakeWhile((line, index) => y >= CornerOf(text, index).Y + line.Height).Count();

    private static int GetLineStartPosition(TextLayout layout, int line) => layout.Lines[line].FirstCharacter;

    private static int GetLineEndPosition(Label text, int line) =>
        line + 1 < text.Layout.Lines.Count ? GetLineStartPosition(text.Layout, line + 1) - 1 : text.Text.Length;

    private static Vector2 CornerOf(Label text, int line) =>
        text.Layout.CornerOf(line, text.Padding.Shrink(text.Box), text.Align, text.VerticalAlign);

    private static string GetCharFromIndex(string text, int index) =>
        index >= 0 && index < text.Length ? text[index..(index + 1)] : "";

    private static string GetWordFromCharIndex(string text, int index)
    {
        var start = Math.Max(0, text.AsSpan(0, index).LastIndexOfAny(' ', '\n'));
        var end = text.IndexOfAny([' ', '\n'], index);
        return text[start..(end < 0 ? text.Length : end)].Replace("\n", "").Replace("\r", "");
    }

    [GeneratedRegex("<[^>]+>| ")]
    private static partial Regex TagOrBlank();

    [GeneratedRegex("""(^|[\n ])(?<url>((www|ftp)\.|https?://)[^ ,"\s<]*)""", RegexOptions.IgnoreCase)]
    private static partial Regex WebAddress();
}
