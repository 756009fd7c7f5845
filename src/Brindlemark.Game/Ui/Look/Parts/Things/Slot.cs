namespace Brindlemark.Game.Ui.Look;

/// <summary>An empty place for a tile, with a faint mark of what belongs there or of why nothing does.</summary>
public class Slot : Holder
{
    private ThemedText? price;

    public Slot()
        : base(10) => (MinWidth, MinHeight) = (160, 160);

    /// <summary>An icon's name: "padlock", "plus", "gauntlet".</summary>
    public string Mark { get; set => SetAndRedraw(ref field, value); } = "";

    /// <summary>What it costs to open, below the mark.</summary>
    public string Price
    {
        get => price?.Text ?? "";
        set
        {
            if (value == Price)
                return;
            price ??= Add(new ThemedText
            {
                Name = "Price", Style = TextStyle.Label, Colour = Tone.BrassLight, Align = Alignment.Centre,
                SmallestScale = .65f, IgnoresLayout = true, Place = Place.Bottom(56, 16, 8),
            });
            price.Text = value;
            Redraw();
        }
    }

    /// <summary>Something fits here.</summary>
    public bool IsGlowing { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Not on offer: two boards are nailed across it.</summary>
    public bool IsBoarded { get; set => SetAndRedraw(ref field, value); }

    /// <summary>In place of the theme's colour for an empty place.</summary>
    public SKColor? Colour { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (Mark, Price == "", IsGlowing, IsBoarded, Hollow, Skin.SlotBoards);

    private SKColor Hollow => IsBoarded ? Skin.BoardedSlot : Colour ?? Skin.Slot;

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Slot(box, Hollow, IsGlowing);
        if (IsBoarded)
            painter.Boards(box, Skin.SlotBoards);
        else if (Mark != "")
        {
            var (size, lift) = Price == "" ? (box.Width * .56f, 0) : (box.Width * .42f, 26);
            painter.Mark(Mark, SKRect.Create(box.MidX - size / 2, box.MidY - size / 2 - lift, size, size),
                Tone.TextSoft.Fade(.42f));
        }
    }
}
