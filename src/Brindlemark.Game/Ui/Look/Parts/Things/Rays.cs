namespace Brindlemark.Game.Ui.Look;

/// <summary>Rays behind something to be glad about: they turn slowly for a while, then rest.</summary>
public sealed class Rays() : Part(0)
{
    private const int COUNT = 12;
    private const float DEGREES_A_SECOND = 20;
    private const float STEPS_A_SECOND = 30;
    private const float BRAKING_SECONDS = 3;

    /// <summary>A window may be left open all night, and a waiting game paints nothing.</summary>
    private const float TURNING_SECONDS = 8;

    /// <summary>Off for many or very large rays, whose turning would repaint the whole screen.</summary>
    public bool Turns { get; set; } = true;

    protected override void HandleEnabled() => StartRoutine(Turn());

    protected override void Paint(Painter painter, SKRect box)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), Math.Min(box.Width, box.Height) / 2);
        using var rays = Shapes.Build(path =>
        {
            for (var i = 0; i < COUNT; i++)
                path.AddPoly([middle, Tip(i), Tip(i + .5f)], true);
        });
        // Thin yellow turns olive on dark wood, so the rays redden as they fade.
        SKColor[] light = [Tone.Lamplight, Tone.Hex("FFC555").Fade(.8f), Tone.Hex("FF8A2A").Fade(0)];
        using var shader = SKShader.CreateRadialGradient(middle, radius, light,
            [0, .6f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        painter.Canvas.DrawPath(rays, paint);

        SKPoint Tip(float ray)
        {
            var (sine, cosine) = MathF.SinCos(ray * MathF.Tau / COUNT);
            return middle + new SKPoint(cosine * radius, sine * radius);
        }
    }

    private IEnumerable<Wait> Turn()
    {
        yield return Wait.Frame;
        var end = Clock.GameTime + TURNING_SECONDS;
        for (var last = Clock.GameTime; Turns && last < end; last = Clock.GameTime)
        {
            // All rays keep the same beat, so that many of them cost one frame.
            yield return Wait.Seconds((float)((Math.Floor(last * STEPS_A_SECOND + .01) + 1) / STEPS_A_SECOND - last));
            var speed = DEGREES_A_SECOND * Maths.Clamp01((float)(end - last) / BRAKING_SECONDS);
            Rotation = (Rotation + speed * (float)(Clock.GameTime - last)) % 360;
        }
    }
}
