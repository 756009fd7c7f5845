namespace Brindlemark.Game.Ui.Look;

/// <summary>The papered wall of a screen, with its beam, its lanterns and, given a title, its sign.</summary>
public sealed class Room : Part
{
    public const float CONTENT_TOP = 286;
    public const float CONTENT_BOTTOM = 2296;

    public Room(RoomLook look, string title = "")
        : base(0)
    {
        (IsOpaque, BlocksPointer) = (true, true);
        Sign = Add(new Sign { Title = title, IsActive = title != "" });
        Look = look;
    }

    /// <summary>Between sign and bar, for rows and planks.</summary>
    public static Place Content => Place.Fill(40, CONTENT_TOP, 40, Painter.HEIGHT - CONTENT_BOTTOM);

    /// <summary>The same, a little wider: for framed boards.</summary>
    public static Place WideContent => Place.Fill(24, CONTENT_TOP, 24, Painter.HEIGHT - CONTENT_BOTTOM);

    public Sign Sign { get; }

    /// <summary>In place of a fixed title: its key in the language files.</summary>
    public string TitleKey
    {
        init
        {
            Sign.IsActive = true;
            Sign.Attach(new LocalizedText(value));
        }
    }

    public RoomLook Look
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            (Sign.Colour, Sign.Icon) = (value.Paint, value.Picture);
        }
    }

    public bool HasLanterns { get; set => SetAndRedraw(ref field, value); } = true;

    protected override object State => (Look.Wall, HasLanterns);

    protected override void Paint(Painter painter, SKRect box) => painter.Room(Look.Wall, HasLanterns);
}
