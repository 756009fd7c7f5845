namespace Brindlemark.Game.Ui.Look;

/// <summary>A thing on a square of parchment; frame and seal show its quality, a tag its count.</summary>
public class Tile : Holder
{
    private readonly Seal seal = new() { IgnoresLayout = true, IsActive = false };
    private CountTag? count;

    public Tile()
        : base(22)
    {
        (MinWidth, MinHeight) = (160, 160);
        Picture = Add(new Picture { Place = Place.Fractions(.15f, .15f, .85f, .85f), IgnoresLayout = true });
        Add(seal);
    }

    public Picture Picture { get; }

    public Sprite? Icon { get => Picture.Sprite; set => Picture.Sprite = value; }

    /// <summary>The band from 0 to 7; -1 for a tile without a frame.</summary>
    public int Quality
    {
        get;
        set
        {
            if (SetAndRedraw(ref field, value))
                (seal.Quality, seal.IsActive) = (value, value >= 0);
        }
    } = -1;

    /// <summary>Like "x12"; no tag while empty.</summary>
    public string Count
    {
        get => count?.Text ?? "";
        set
        {
            if (value != "")
                count ??= Add(new CountTag { Name = "Count", IgnoresLayout = true });
            count?.Text = value;
            count?.IsActive = value != "";
        }
    }

    /// <summary>The parchment and its edge, on a screen for which the theme has entries of its own.</summary>
    public SKColor? Paper { get; init; }

    /// <inheritdoc cref="Paper"/>
    public SKColor? Edge { get; init; }

    /// <summary>A colour that says something about the thing, in place of the parchment.</summary>
    public SKColor? Ground { get; set => SetAndRedraw(ref field, value); }

    /// <summary>For what is unknown, missing or out of reach.</summary>
    public bool IsGrey
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            Picture.IsGrey = value;
        }
    }

    protected override object State => (Face, Edge ?? Skin.TileEdge, Quality);

    /// <summary>The chosen tile lies in lamplight: its pale frame alone is too like that of plain quality.</summary>
    private SKColor Face => IsGrey ? Tone.Hex("A39A8F") : Ground ?? (IsSelected ? Tone.Lamplight : Paper ?? Skin.Tile);

    protected override void HandleResized()
    {
        var size = Math.Clamp(Size.X * .3f, 48, 84);
        seal.Place = Place.Around(size * .36f, size * .36f, size, size);
    }

    protected override void Paint(Painter painter, SKRect box) =>
        painter.Tile(box, Face, Quality, Edge ?? Skin.TileEdge);
}
