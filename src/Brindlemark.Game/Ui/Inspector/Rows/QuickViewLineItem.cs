/*
 * Shows one tappable row whose content, index and action are set anew by each Setup. A tap runs
 * OnIconClick, which hands the stored index to the stored action. Setup also resets the title
 * colour and the quality frame, so SetTextColor and ShowQuality must follow it.
 */
namespace Brindlemark.Game.Ui.Inspector;

/// <summary>A row of a card that can be tapped: a picture, a title and, below it, the rest of its text.</summary>
public sealed class QuickViewLineItem : Pressable
{
    public const float DEFAULT_LINE_SPACING = 1;

    private readonly Tile imageItem = new() { Width = 118, Height = 118 };
    private readonly ThemedText textItem = new() { Name = "RowTitle", Style = TextStyle.Strong, Wraps = true };

    private readonly ThemedText remark = new()
    {
        Name = "RowRemark", Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true,
    };

    /// <summary>
    /// Null for a row that only informs; Setup then disables the row too.
    /// </summary>
    private Action<int>? OnClickAction;
    private int index;

    /// <summary>
    /// The click handler is bound once and reads the fields at the time of the tap, so a later
    /// Setup needs no rebinding.
    /// </summary>
    public QuickViewLineItem()
    {
        (IsSilent, MinHeight, OnClick) = (true, 148, OnIconClick);
        Add(new Plank
        {
            Children =
            [
                new Row
                {
                    Padding = (16, 14, 24, 16), Gap = 32,
                    Children = [imageItem, new Column { Grow = 1, Gap = 2, Children = [textItem, remark] }],
                },
            ],
        });
    }

    /// <summary>The first line of the text is the title, and names the row for lessons and tests.</summary>
    public void Setup(int index, string text, Sprite? icon, Action<int>? action)
    {
        // Splits at the first line break only: "Sword\nSharp\nOld" gives the title "Sword" and the
        // remark "Sharp\nOld". Trimming also takes off a carriage return before the break. An
        // empty text still yields one empty entry, so lines[0] exists.
        var lines = text.Split('\n', 2, StringSplitOptions.TrimEntries);
        (textItem.Text, textItem.Colour) = (lines[0], Tone.Text);
        remark.Text = lines.Length > 1 ? lines[1] : "";
        remark.IsActive = remark.Text.Length > 0;
        (imageItem.Icon, imageItem.IsActive, imageItem.Quality) = (icon, icon is not null, -1);
        // Closing marks are cut from the name, so "Ring *" becomes "CardRow Ring" and can be found
        // with or without its mark.
        Name = $"CardRow {Markup.Strip(lines[0]).TrimEnd(' ', '*', '†')}";
        (this.index, OnClickAction, IsEnabled) = (index, action, action is not null);
    }

    /// <summary>
    /// The colour tints the picture only; the title gets the usual text colour from the other
    /// Setup.
    /// </summary>
    public void Setup(int index, string text, Sprite? sprite, SKColor colour, Action<int>? action) =>
        Setup(index, text, Sprites.Tinted(sprite, colour), action);

    public void SetTextColor(SKColor colour) => textItem.Colour = colour;

    public void ShowQuality(int quality) => imageItem.Quality = QualitySystem.GetBandIndex(quality);

    public void OnIconClick() => OnClickAction?.Invoke(index);
}
