/*
 * Lays a mark and a caption side by side on the raised face that RaisedButton paints and moves,
 * and keeps both in step with state and size.
 */
namespace Brindlemark.Game.Ui.Look;

/// <summary>A button with a caption, a mark or both.</summary>
public class ThemedButton : RaisedButton
{
    private const float LIP = 14;

    public ThemedButton()
        : base(LIP)
    {
        (MinWidth, MinHeight) = (190, 136);
        MarkPicture.Width = MarkPicture.Height = 70;
        Label = new ThemedText
        {
            Name = "Caption", Style = TextStyle.Caption, SmallestScale = .65f, Align = Alignment.Centre,
        };
        Face.Add(new Row { Padding = (30, 0), Gap = 18, Justify = Alignment.Centre, Children = [MarkPicture, Label] });
        // Comes last, because the override reads Label, which the base constructor runs too early
        // to have.
        HandleStateChanged();
    }

    public ThemedText Label { get; }

    public string Caption { get => Label.Text; set => (Label.Text, Label.IsActive) = (value, value != ""); }

    protected override void HandleStateChanged()
    {
        base.HandleStateChanged();
        (Label.Colour, Label.Outline) = IsOff ? (Tone.TextSoft, 0) : (Tone.Text, 4);
        Label.IsActive = Label.Text != "";
    }

    protected override void HandleResized() =>
        MarkPicture.Width = MarkPicture.Height = Math.Min((Size.Y - LIP) * .58f, 80);

    /// <summary>
    /// Adding LIP back gives the height of the whole button. At 136 the radius is 40.8, capped at
    /// 36; the gloss, inset by 9, gets 27 and so follows the same curve.
    /// </summary>
    protected override SKPath Shape(SKRect box, float inset) =>
        Shapes.Round(Shapes.Inset(box, inset), Math.Min(36, (box.Height + LIP) * .3f) - inset);
}
