namespace Brindlemark.Game.Ui.Look;

/// <summary>A cloth ribbon with a title, across the upper edge of its parent.</summary>
public sealed class Ribbon : Part
{
    private const float HEIGHT = 170;

    public Ribbon()
        : base(90)
    {
        (Place, IgnoresLayout, Padding) = (Place.Top(HEIGHT, -HEIGHT / 2, 60), true, (40, 0, 40, 12));
        Label = Add(ThemedText.Centred(TextStyle.Title with { Size = 100 }, outline: 6));
        (Label.Name, Label.SmallestScale) = ("Title", .6f);
        GUITheme.instance?.dialogHeader.headerTextSpecification.ApplyToText(Label);
    }

    public ThemedText Label { get; }

    public string Title { get => Label.Text; set => Label.Text = value; }

    /// <summary>In place of the theme's colour.</summary>
    public SKColor? Colour { get; set => SetAndRedraw(ref field, value); }

    protected override object State => Colour ?? Skin.Ribbon;

    protected override void Paint(Painter painter, SKRect box) => painter.Ribbon(box, Colour ?? Skin.Ribbon);
}
