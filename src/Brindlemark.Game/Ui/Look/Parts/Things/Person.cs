namespace Brindlemark.Game.Ui.Look;

/// <summary>Somebody in an arched niche, with a level, a level to claim and rays for points to spend.</summary>
public class Person : Node
{
    private readonly Drawing niche;
    private LevelShield? shield;
    private LevelUpMark? levelUp;
    private Rays? rays;

    public Person()
    {
        (MinWidth, MinHeight) = (188, 212);
        niche = Add(new Drawing(Look, PaintNiche) { Overhang = 26 });
    }

    /// <summary>A portrait; any other sprite stands in the niche's middle.</summary>
    public Sprite? Portrait { get; set => Change(ref field, value); }

    /// <summary>In place of the portrait's own: "smileBig", "suspicious", "awe", "veryAngry" …</summary>
    public string? Expression { get; set => Change(ref field, value); }

    public SKColor? Ground { get; set => Change(ref field, value); }

    /// <summary>A pale rim.</summary>
    public bool IsSelected { get; set => Change(ref field, value); }

    /// <summary>For somebody who is taken, unknown or fallen.</summary>
    public bool IsGrey { get; set => Change(ref field, value); }

    public string Level
    {
        get => shield?.Text ?? "";
        set
        {
            Switch(ref shield, value != "");
            shield?.Text = value;
            FitShield();
        }
    }

    public bool HasLevelUp { get => levelUp is { IsActive: true }; set => Switch(ref levelUp, value); }

    public bool HasPoints
    {
        get => rays is { IsActive: true };
        set
        {
            Switch(ref rays, value);
            rays?.Place = Place.Fractions(-.42f, -.32f, 1.42f, 1.32f);
            rays?.Turns = false; // a list full of them would turn anew at every visit
            rays?.MoveToBack();
        }
    }

    private object Look => (typeof(Person), Portrait, Expression, Ground ?? Skin.Niche, Rim, IsGrey);

    private SKColor Rim => IsSelected ? Skin.Selection : Skin.NicheRim;

    protected override void HandleResized() => FitShield();

    /// <summary>On a small portrait the shield gives way, or it would cover the mouth.</summary>
    private void FitShield() => shield?.Place = Size.X < 260
        ? Place.Anchored(Anchor.BottomRight, 14, 22, 74, 84)
        : Place.Anchored(Anchor.BottomRight, 16, 30, 84, 98);

    private void Change<T>(ref T store, T value)
    {
        store = value;
        niche.Key = Look;
    }

    private void Switch<T>(ref T? part, bool isOn) where T : Node, new()
    {
        if (isOn)
            part ??= Add(new T { IgnoresLayout = true });
        part?.IsActive = isOn;
    }

    private void PaintNiche(Painter painter, SKRect box)
    {
        using var grey = IsGrey
            ? SKColorFilter.CreateHighContrast(true, SKHighContrastConfigInvertStyle.NoInvert, -.15f) : null;
        using var layer = new SKPaint { ColorFilter = grey };
        if (IsGrey)
            painter.Canvas.SaveLayer(layer);
        painter.NicheWith(box, Ground ?? Skin.Niche, Rim, () =>
        {
            var size = box.Width * .74f;
            if (Portrait is PortraitSprite { Appearance: var look })
                painter.Bust(box, look with { Expression = Expression ?? look.Expression });
            else
                Portrait?.Draw(painter.Canvas, Portrait.Aspect == 0
                    ? box
                    : SKRect.Create(box.MidX - size / 2, box.MidY - size * .42f, size, size));
        });
        if (IsGrey)
            painter.Canvas.Restore();
    }
}
