namespace Brindlemark.Toolkit;

/// <summary>A rich text. One that is too long for its rectangle first shrinks, then ends in dots.</summary>
public class Label : Graphic
{
    private const float SHRINK_STEP = .05f;

    private TextLayout? unbroken;
    private (float Width, TextLayout Layout)? wrapped;
    private (Vector2 Size, TextLayout Layout)? fitted;

    public string Text { get; set => SetAndShape(ref field, value ?? ""); } = "";

    public TextFont Font { get => field ?? TextFont.Default; set => SetAndShape(ref field!, value); }

    /// <summary>Whether lines break at the rectangle's edge; they always do at a line break.</summary>
    public bool Wraps { get; set => SetAndShape(ref field, value); }

    /// <summary>A text that wraps first shrinks to this scale where that saves it from breaking.</summary>
    public float TightestLine { get; set => SetAndShape(ref field, value); } = 1;

    /// <summary>0: no limit.</summary>
    public int MaxLines { get; set => SetAndShape(ref field, value); }

    public float SmallestScale { get; set => SetAndShape(ref field, value); } = .8f;

    /// <summary>The number in this text's size tags that stands for its normal size; 0 for the font's size.</summary>
    public float TagSize { get; set => SetAndShape(ref field, value); }

    public Alignment Align { get; set => SetAndRedraw(ref field, value); }

    public Alignment VerticalAlign { get; set => SetAndRedraw(ref field, value); } = Alignment.Centre;

    /// <summary>What the names in colour tags look like.</summary>
    public Func<string, SKColor?>? Palette { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The text as it stands in the rectangle.</summary>
    public TextLayout Layout
    {
        get
        {
            var size = Size - Padding.Size;
            if (fitted?.Size != size)
                fitted = (size, Fit(size));
            return fitted.Value.Layout;
        }
    }

    protected override SKRect DrawnBox
    {
        get
        {
            var (layout, inside) = (Layout, Padding.Shrink(Box));
            if (layout.Lines.Count == 0)
                return default;
            var left = inside.Left + Align.Before(inside.Width - layout.Size.X);
            var top = inside.Top + VerticalAlign.Before(inside.Height - layout.Size.Y);
            var reach = Math.Max(Overhang, EffectsReach + Font.Size * .2f);
            return SKRect.Inflate(SKRect.Create(left, top, layout.Size.X, layout.Size.Y), reach, reach);
        }
    }

    /// <summary>
    /// The rectangle of a shown character, in the label's own units; the index counts the source, tags included.
    /// </summary>
    public SKRect? BoxOfCharacter(int sourceIndex) =>
        CharacterBoxes().Where(found => found.Source == sourceIndex)
            .Select(found => (SKRect?)found.Box).FirstOrDefault();

    /// <summary>The index in the source, tags included, of the character under a point of the stage; else -1.</summary>
    public int CharacterAt(Vector2 worldPoint)
    {
        var point = WorldToLocal(worldPoint);
        return CharacterBoxes().FirstOrDefault(found => found.Box.Contains(point), (-1, default)).Item1;
    }

    protected override Vector2 MeasureContent(float room)
    {
        var size = LayOutFor(room).Size;
        return size with { X = Math.Min(size.X, room) };
    }

    protected override void Draw(DrawContext context) =>
        Layout.Paint(context.Canvas, Padding.Shrink(Box), Colour, Align, VerticalAlign, Effects, Palette);

    private IEnumerable<(int Source, SKRect Box)> CharacterBoxes()
    {
        var layout = Layout;
        foreach (var (source, line, left, right) in layout.Characters)
        {
            var corner = layout.CornerOf(line, Padding.Shrink(Box), Align, VerticalAlign);
            yield return (source, SKRect.Create(corner.X + left, corner.Y, right - left, layout.Lines[line].Height));
        }
    }

    private TextLayout LayOutFor(float width)
    {
        unbroken ??= new(Text, Font, maxLines: MaxLines, tagSize: TagSize);
        if (!Wraps || unbroken.Size.X * TightestLine <= width + .5f)
            return unbroken;
        // Breaking at any width between the longest line and the room it had gives the same lines.
        if (wrapped is not { } known || width > known.Width || width < known.Layout.Size.X - .5f)
            wrapped = (width, new(Text, Font, width, MaxLines, TagSize));
        return wrapped.Value.Layout;
    }

    private TextLayout Fit(Vector2 room)
    {
        var layout = LayOutFor(room.X);
        var wantedLines = layout.Lines.Count;
        var width = layout == unbroken ? float.PositiveInfinity : room.X;
        for (var scale = 1 - SHRINK_STEP; !Fits(layout, room) && scale >= SmallestScale - .001f; scale -= SHRINK_STEP)
            layout = LayOutScaled(scale, width, MaxLines);
        if (Fits(layout, room))
            return layout;
        var lines = Math.Max(1, (int)(room.Y / (layout.Font.Size * Font.Leading) + .2f));
        lines = Math.Min(lines, !Wraps ? wantedLines : MaxLines > 0 ? MaxLines : lines);
        return LayOutScaled(layout.Font.Size / Font.Size, room.X, lines);
    }

    private TextLayout LayOutScaled(float scale, float width, int lines) =>
        new(Text, Font with { Size = Font.Size * scale }, width, lines, TagSize > 0 ? TagSize : Font.Size);

    private static bool Fits(TextLayout layout, Vector2 room) => !layout.IsCut && layout.Size.X <= room.X + 1
        && (layout.Lines.Count <= 1 || layout.Size.Y <= room.Y + layout.Font.Size * .25f);

    private void SetAndShape<T>(ref T store, T value)
    {
        if (SetAndLayOut(ref store, value))
            (unbroken, wrapped, fitted) = (null, null, null);
    }
}
