/*
 * Shows a title, with an optional picture, on a painted sign that is as wide as its content within
 * limits. Measuring sets the width, painting uses the sign's colour and the theme's wood, and each
 * enabling starts the drop.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// The painted sign that names a screen. It hangs from the beam and drops into place when it is shown.
/// </summary>
public sealed class Sign : Part
{
    private const float TOP = 74;
    private const float DROP = 40;
    private const float WIDEST = 1090;

    private readonly Picture picture = new() { Width = 128, Height = 128 };

    public Sign()
        : base(TOP + 10)
    {
        (Place, MinWidth, Padding) = (Place.Anchored(Anchor.Top, 0, TOP, Place.FIT, 172), 700, (66, 0));
        Text = new ThemedText { Name = "Title", Style = TextStyle.Title, Outline = 6, SmallestScale = .6f };
        GUITheme.instance?.windowHeader.headerTextSpecification.ApplyToText(Text);
        Add(new Row { Gap = 26, Justify = Alignment.Centre, Children = [picture, Text] });
    }

    public ThemedText Text { get; }

    public string Title { get => Text.Text; set => Text.Text = value; }

    public Sprite? Icon
    {
        get => picture.Sprite;
        // Without a sprite the picture is switched off, so the title is centred alone.
        set => (picture.Sprite, picture.IsActive) = (value, value is not null);
    }

    public SKColor Colour { get; set => SetAndRedraw(ref field, value); } = Tone.Teal;

    protected override object State => (Colour, Skin.SignWood);

    protected override void HandleEnabled() =>
        Tween(Tweens.MOVE, .22f, Ease.OutBack, share => Shift = new(0, DROP * (share - 1)));

    protected override Vector2 MeasureContent(float room)
    {
        var size = base.MeasureContent(room);
        // Padding is taken off because this measures the content alone. A title too long for the
        // widest sign is written smaller, down to .6.
        return size with { X = Math.Min(size.X + 20, WIDEST - Padding.Size.X) };
    }

    protected override void Paint(Painter painter, SKRect box) => painter.Sign(box, Colour, Skin.SignWood, Overhang);
}
