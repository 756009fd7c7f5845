namespace Brindlemark.Game.Ui.Look;

/// <summary>A coloured face on a dark foot: it brightens under the pointer and sinks when pressed.</summary>
public abstract class RaisedButton : Pressable
{
    private readonly Drawing foot;
    private readonly float lip;
    private bool isSunk;

    protected RaisedButton(float lip)
    {
        this.lip = lip;
        foot = Add(new Drawing("", PaintFoot) { Overhang = 26, Place = Place.Fill(0, lip, 0, 0) });
        Face = Add(new Drawing("", PaintFace) { Overhang = 5, Place = Place.Fill(0, 0, 0, lip) });
        MarkPicture = new Picture { Name = "Mark", IsActive = false };
    }

    /// <summary>A button that is not enabled looks <see cref="ButtonMood.Off"/> whatever its mood.</summary>
    public ButtonMood Mood { get; set => SetState(ref field, value); }

    /// <summary>In place of the mood's colour.</summary>
    public SKColor? Colour { get; set => SetState(ref field, value); }

    /// <summary>The name of an icon, shown flat and cream.</summary>
    public string Mark { get; set => SetState(ref field, value); } = "";

    /// <summary>A picture in its own colours, in place of a mark.</summary>
    public Sprite? Icon { get; set => SetState(ref field, value); }

    /// <summary>Shows the mark or the icon; it may be turned or shaken.</summary>
    public Picture MarkPicture { get; }

    protected Drawing Face { get; }

    protected bool IsOff => !IsEnabled || Mood == ButtonMood.Off;

    private SKColor Paint => IsOff ? Skin.Button(ButtonMood.Off) : Colour ?? Skin.Button(Mood);

    private bool IsLit => IsHovered && !IsOff;

    protected abstract SKPath Shape(SKRect box, float inset);

    protected override void HandleStateChanged()
    {
        foot.Key = (GetType(), Paint);
        Face.Key = (GetType(), Paint, IsPressed, IsLit);
        MarkPicture.Sprite = Icon ?? (Mark == ""
            ? null
            : new MarkSprite(Mark, IsOff ? Tone.TextSoft : Tone.Text, HasEcho: true));
        (MarkPicture.IsActive, MarkPicture.IsGrey) = (MarkPicture.Sprite is not null, IsOff && Icon is not null);
        ShowPress();
    }

    protected override void ShowPress()
    {
        if (isSunk == IsPressed)
            return;
        isSunk = IsPressed;
        Face.ShiftTo(new(0, isSunk ? lip * .72f : 0), isSunk ? .05f : .12f);
    }

    private void PaintFoot(Painter painter, SKRect box)
    {
        using var shape = Shape(box, 0);
        painter.Shade(shape, 8, 8, .4f);
        painter.Fill(shape, Paint.Darker(.45f));
        painter.Stroke(shape, Tone.Ink);
    }

    private void PaintFace(Painter painter, SKRect box)
    {
        var colour = Paint.Lighter(IsLit && !IsPressed ? .13f : 0);
        using var shape = Shape(box, 0);
        using var gloss = Shape(box, 9);
        painter.Gradient(shape,
            IsPressed ? [colour.Darker(.2f), colour] : [colour.Lighter(.22f), colour, colour.Darker(.08f)]);
        painter.Stroke(gloss, colour.Lighter(.6f).Fade(.5f), 4);
        painter.Stroke(shape, Tone.Ink);
    }
}
