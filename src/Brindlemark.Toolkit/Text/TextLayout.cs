using Topten.RichTextKit;

namespace Brindlemark.Toolkit;

/// <summary>
/// A rich text shaped and broken into lines once, to be painted many times. Each line has the middle of its capitals
/// in its own middle.
/// </summary>
public sealed partial class TextLayout
{
    private const float SMALLEST_TAG_SCALE = .85f;
    private const float LARGEST_TAG_SCALE = 1.75f;
    private const char SIGN_PLACEHOLDER = 'M';

    // The layout package shares its shapers and buffers.
    private static readonly Lock Gate = new();
    private static readonly TextBlock Block = new() { FontMapper = RunStyle.Mapper, Alignment = TextAlignment.Left };
    private static readonly Dictionary<(SKTypeface, float), SKFont> Fonts = [];

    private readonly List<TextLine> lines = [];
    private readonly List<(int Source, int Line, float Left, float Right)> characters = [];
    private readonly List<Run> runs = [];

    /// <param name="tagSize">
    /// The number in a size tag that stands for the font's own size; 0 for that size itself.
    /// </param>
    public TextLayout(
        string source, TextFont font, float maxWidth = float.PositiveInfinity, int maxLines = 0, float tagSize = 0)
    {
        Font = font;
        lock (Gate)
        {
            // A machine without fonts of its own has a default face without letters, which cannot be shaped.
            if (font.Family.Regular.GlyphCount == 0)
                return;
            Block.Clear();
            Block.MaxWidth = float.IsFinite(maxWidth) ? Math.Max(maxWidth, font.Size) + .5f : null;
            Block.MaxLines = maxLines > 0 ? maxLines : null;
            var sources = Feed(source, tagSize > 0 ? tagSize : font.Size);
            if (sources.Count == 0)
                return;
            foreach (var line in Block.Lines)
            {
                if (IsBreak(line.Start - 1))
                    Size += new Vector2(0, font.ParagraphGap);
                if (font.ParagraphGap == 0 || !IsBreak(line.Start))
                    Take(line, sources);
            }
            IsCut = Block.Truncated && Block.MeasuredLength < Block.Length;

            bool IsBreak(int at) => at >= 0 && at < sources.Count && source[sources[at]] == '\n';
        }
    }

    public TextFont Font { get; }

    public Vector2 Size { get; private set; }

    /// <summary>Whether it ends in dots.</summary>
    public bool IsCut { get; }

    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>
    /// Every character that shows: its index in the source, its line, and its edges from the line's start.
    /// </summary>
    public IReadOnlyList<(int Source, int Line, float Left, float Right)> Characters => characters;

    private static SKFont FontOf(SKTypeface face, float size)
    {
        if (!Fonts.TryGetValue((face, size), out var font))
            Fonts[(face, size)] = font = new(face, size) { Subpixel = true, Hinting = SKFontHinting.None };
        return font;
    }

    /// <summary>
    /// Gives the text to the layout package in runs of one style, and returns the source index of each code point.
    /// </summary>
    private List<int> Feed(string source, float tagSize)
    {
        var sources = new List<int>(source.Length);
        var pending = new System.Text.StringBuilder();
        foreach (var span in Markup.Parse(source))
        {
            var size = Font.Size * Math.Clamp((span.Size ?? tagSize) / tagSize, SMALLEST_TAG_SCALE, LARGEST_TAG_SCALE);
            RunStyle? style = null;
            for (var i = span.Start; i < span.Start + span.Length; i++)
            {
                var letter = source[i] == '\t' ? ' ' : Markup.Shown(source[i]);
                if (letter == '\r')
                    continue;
                var sign = letter > 127 && TextFont.Signs.ContainsKey(letter) ? letter : '\0';
                letter = sign != 0 ? SIGN_PLACEHOLDER : letter;
                var (face, scale) = CutFor(letter, span);
                if (style?.Face != face || style.FontSize != size * scale || sign != 0 || style.Sign != 0)
                {
                    Flush(style);
                    style = new RunStyle(face, size * scale, span.Colour, sign);
                }
                pending.Append(letter);
                if (!char.IsLowSurrogate(letter))
                    sources.Add(i);
            }
            Flush(style);
        }
        return sources;

        void Flush(RunStyle? style)
        {
            if (pending.Length > 0)
                Block.AddText(pending.ToString(), style);
            pending.Clear();
        }
    }

    private (SKTypeface Face, float Scale) CutFor(char letter, MarkupSpan span)
    {
        var family = Font.Family;
        if (family.Figures is { } figures && char.IsAsciiDigit(letter))
            return (figures, family.FiguresScale);
        var face = (span.IsBold ? family.Bold : null) ?? (span.IsItalic ? family.Italic : null) ?? family.Regular;
        var isMissing = letter > 127 && !char.IsSurrogate(letter) && !FontOf(face, Font.Size).ContainsGlyph(letter);
        return (isMissing ? family.Fallback ?? family.Figures ?? face : face, 1);
    }

    private void Take(Topten.RichTextKit.TextLine line, List<int> sources)
    {
        var size = line.Runs.Select(run => run.Style.FontSize).Append(Font.Size * SMALLEST_TAG_SCALE).Max();
        size = Math.Max(size, Font.Family.Figures is null ? 0 : Font.Size);
        var height = size * Font.Leading;
        var capitals = FontOf(Font.Family.Regular, size).Metrics.CapHeight;
        var baseline = Size.Y + (height + capitals) / 2;
        float width = 0;
        foreach (var run in line.Runs)
        {
            for (var i = run.Start; i < run.End && i < sources.Count && run.RunKind != FontRunKind.Ellipsis; i++)
                characters.Add(
                    (sources[i], lines.Count, run.GetXCoordOfCodePointIndex(i), run.GetXCoordOfCodePointIndex(i + 1)));
            if (run.RunKind == FontRunKind.TrailingWhitespace || run.Glyphs.Length == 0)
                continue;
            width = Math.Max(width, run.XCoord + run.Width);
            runs.Add(MakeRun(run, baseline - line.YCoord - line.BaseLine, baseline - capitals / 2));
        }
        lines.Add(new(sources[Math.Min(line.Start, sources.Count - 1)], Size.Y, height, width));
        Size = new(Math.Max(Size.X, width), Size.Y + height);
    }

    private Run MakeRun(FontRun run, float drop, float middle)
    {
        var style = run.Style as RunStyle;
        if (style is { Sign: not '\0' } && run.RunKind != FontRunKind.Ellipsis)
        {
            var box = SKRect.Create(run.XCoord, middle - run.Width / 2, run.Width, run.Width);
            return new(null, lines.Count, style.ColourName, style.Sign, box);
        }
        var positions = run.GlyphPositions.AsSpan().ToArray();
        for (var i = 0; i < positions.Length; i++)
            positions[i].Y += drop;
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(run.Glyphs.AsSpan(), FontOf(run.Typeface, run.Style.FontSize), positions);
        return new(builder.Build(), lines.Count, style?.ColourName, '\0', default);
    }

    private readonly record struct Run(SKTextBlob? Glyphs, int Line, string? ColourName, char Sign, SKRect SignBox);
}
