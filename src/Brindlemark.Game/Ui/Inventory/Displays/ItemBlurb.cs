using System.Text.RegularExpressions;

namespace Brindlemark.Game.Ui.Inventory;

/// <summary>Sets an item's short card for a narrow place.</summary>
public static partial class ItemBlurb
{
    /// <summary>
    /// The remark goes into italics, so that the facts stand out, and no figure is parted from its label.
    /// </summary>
    public static string Set(string card, ItemTemplate? kind)
    {
        if (kind?.shortDescription is { Length: > 0 } remark) card = card.Replace(remark, $"<i>{remark}</i>");
        return Figure().Replace(card, ":\u00A0$1  ");
    }

    [GeneratedRegex(@":((?:<color=\w+>)?[+-]?\d[^ \n]*) +")]
    private static partial Regex Figure();
}
