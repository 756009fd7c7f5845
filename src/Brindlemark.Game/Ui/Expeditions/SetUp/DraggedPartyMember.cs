namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>The portrait that follows the pointer; its rim tells what letting go would do.</summary>
public sealed class DraggedPartyMember : Part
{
    private Sprite? portrait;

    public DraggedPartyMember()
        : base(26) => IsActive = false;

    public SKColor Border { get; set => SetAndRedraw(ref field, value); }

    protected override object State => (portrait, Border);

    /// <summary>Appears exactly over the place that the hero is lifted from.</summary>
    public void Setup(HeroData hero, Node source)
    {
        var corner = Parent!.WorldToLocal(source.LocalToWorld(Vector2.Zero));
        (portrait, Border, Shift) = (hero.sprite, Tone.Text, Vector2.Zero);
        (Place, IsActive) = (Place.At(corner.X, corner.Y, source.Size.X, source.Size.Y), true);
    }

    public void Hide() => IsActive = false;

    protected override void Paint(Painter painter, SKRect box) => painter.NicheWith(box, Skin.Niche, Border, () =>
    {
        if (portrait is PortraitSprite { Appearance: var look })
            painter.Bust(box, look with { Expression = "awe" });
    });
}
