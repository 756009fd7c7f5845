namespace Brindlemark.Game.Ui.Look;

/// <summary>The round action at the end of a list row, on the bar and beside a figure.</summary>
public class RoundButton : RaisedButton
{
    private const float LIP = 10;
    private const float FINGER = 120;
    private const float RIM = 7;

    private Gleam? gleam;

    public RoundButton()
        : base(LIP)
    {
        Diameter = 148;
        Face.Add(MarkPicture).Place = Place.Fractions(.21f, .21f, .79f, .79f);
        HandleStateChanged();
    }

    /// <summary>The size it asks for in a row, a column or a fitted place.</summary>
    public float Diameter { get => MinWidth; set => (MinWidth, MinHeight) = (value, value + LIP); }

    /// <summary>For a press that fetches what has been waiting for it.</summary>
    public bool Gleams
    {
        get => gleam is { IsActive: true };
        set
        {
            if (value && gleam is null)
            {
                gleam = Face.Add(new Gleam { Place = Place.Fill(RIM) });
                gleam.MoveToBack();   // the mark stays clear
            }
            gleam?.IsActive = value;
        }
    }

    protected override void HandleResized() => TouchMargin = Math.Max(0, (FINGER - Size.X) / 2);

    protected override SKPath Shape(SKRect box, float inset) =>
        Shapes.Circle(box.MidX, box.MidY, Math.Min(box.Width, box.Height) / 2 - inset);
}
