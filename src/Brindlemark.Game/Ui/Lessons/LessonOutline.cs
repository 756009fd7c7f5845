namespace Brindlemark.Game.Ui.Lessons;

/// <summary>
/// The flashing frame around a control that a lesson speaks of: green when touching it goes on, else yellow.
/// </summary>
public sealed class LessonOutline : Part
{
    private const float DISTANCE = 20;
    private const float CORNER = 44;
    private const float FLASH_SECONDS = .6f;
    private const float SECONDS_TO_FIRST_FLASH = 1;
    private const float SECONDS_BETWEEN_FLASHES = 4;

    private readonly Func<Node?> find;
    private string nameFound = "";

    public LessonOutline(Func<Node?> find, bool advances)
        : base(70) => (this.find, Advances, IsActive) = (find, advances, false);

    public bool Advances { get; }

    /// <summary>Of the control's upper left and lower right corner.</summary>
    public Vector2 MinOffset { get; init; }
    public Vector2 MaxOffset { get; init; }
    public bool IsRound { get; init; }

    /// <summary>Brings a control into sight that lies beyond the edge of its list.</summary>
    public bool Scrolls { get; init; } = true;

    /// <summary>None while the control is not on screen.</summary>
    public Node? Target { get; private set; }

    /// <summary>Where it lies in the column.</summary>
    public SKRect Frame { get; private set; }

    public float Radius => IsRound ? Frame.Width / 2 : CORNER;

    protected override object State => (Advances, IsRound);

    public void Follow()
    {
        if (Target is not { IsShown: true } || Target.Name != nameFound)
            Seek();
        IsActive = Target is not null;
        if (Target is null)
            return;

        // Measured without the control's own scale, so that the frame keeps still while it is pressed.
        var (centre, half) = (Parent!.WorldToLocal(Target.WorldCentre), Target.Size / 2 + new Vector2(DISTANCE));
        var (min, max) = (Vector2.Round(centre - half + MinOffset), Vector2.Round(centre + half + MaxOffset));
        Frame = new(min.X, min.Y, max.X, max.Y);
        Place = Place.At(Frame);
    }

    protected override void HandleEnabled() => CallRepeating(Flash, SECONDS_TO_FIRST_FLASH, SECONDS_BETWEEN_FLASHES);

    protected override void HandleDisabled() => CancelCalls();

    protected override void Paint(Painter painter, SKRect box)
    {
        var colour = Tone.Hex(Advances ? "9BE85A" : "FFEB3B");
        using var ring = Shapes.Round(box, IsRound ? box.Width / 2 : CORNER);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        using var glow = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 40, Color = colour.Fade(.7f),
            MaskFilter = blur,
        };
        using (new SKAutoCanvasRestore(painter.Canvas))
        {
            painter.Canvas.ClipPath(ring, SKClipOperation.Difference, antialias: true);
            painter.Canvas.DrawPath(ring, glow);
        }
        painter.Stroke(ring, Tone.Ink, 22);
        painter.Stroke(ring, colour, 12);
    }

    private void Seek()
    {
        Target = find() is { IsShown: true } found ? found : null;
        nameFound = Target?.Name ?? "";
        if (Scrolls)
            Target?.Parent?.Lineage().OfType<ScrollView>().FirstOrDefault()?.Reveal(Target, 2 * DISTANCE);
    }

    private void Flash() =>
        Tween(Tweens.FADE, FLASH_SECONDS, Ease.Linear, share => Opacity = 1 - .7f * MathF.Sin(share * MathF.PI));
}
