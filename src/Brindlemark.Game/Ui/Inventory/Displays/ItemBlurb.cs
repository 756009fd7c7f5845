using System.Text.RegularExpressions;

namespace Brindlemark.Game.Ui.Inventory;

/// <summary>An item's short card in a narrow place: the remark in italics, so that the facts stand out.</summary>
public sealed partial class ItemBlurb : ThemedText
{
    private readonly Vector2 room;

    public ItemBlurb(float width, float greatestHeight)
    {
        room = new(width, greatestHeight);
        (Colour, Wraps, VerticalAlign) = (Tone.TextSoft, true, Alignment.Start);
    }

    /// <summary>When there is no room for everything, the facts stay and the remark goes.</summary>
    public void Show(string card, ItemTemplate? kind)
    {
        if (kind?.shortDescription is not { Length: > 0 } remark) TryText(card);
        else if (!TryText(card.Replace(remark, $"<i>{remark}</i>"))) TryText(card.Replace($"{remark}\n", ""));
    }

    /// <summary>A label of one or two words with its figure.</summary>
    [GeneratedRegex(@"((?:Action |Life )?[\w.]+):((?:<color=\w+>)?[+-]?\d[^ \n]*) +")]
    private static partial Regex Figure();

    /// <summary>Lines break between figures only. A text that does not fit is made to shrink.</summary>
    private bool TryText(string text)
    {
        Text = Figure().Replace(text, figure => figure.Result("$1: $2").Replace(' ', '\u00A0') + "  ");
        Height = null;
        var height = Measure(room.X).Y;
        Height = Math.Min(height, room.Y);
        return height <= room.Y;
    }
}
