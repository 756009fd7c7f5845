namespace Brindlemark.Game.Ui.Frame;

/// <summary>Throws authored sparks in a glow that swells and dies, and then hides itself.</summary>
public sealed class SparkShower : Node
{
    private const float SECONDS = 1.4f;

    private readonly Sparks sparks;
    private readonly Sketch glow;
    private readonly Particles particles;

    public SparkShower(Sparks sparks)
    {
        this.sparks = sparks;
        IsActive = false;
        glow = Add(new Sketch
        {
            Key = (nameof(SparkShower), sparks.glow),
            Painting = (canvas, box) =>
                new Painter(canvas).Glow(box.MidX, box.MidY, box.Width / 2, sparks.glow.Fade(.8f)),
        });
        particles = Add(new Particles
        {
            Sprites = sparks.sprite is null ? [] : [sparks.sprite], ParticleSize = sparks.size, Seconds = SECONDS,
            Speed = sparks.speed, Spread = sparks.spread, Gravity = sparks.gravity, Scatter = sparks.scatter,
            Spin = sparks.spin,
        });
    }

    public void Play()
    {
        IsActive = true;
        glow.Tween(Tweens.FADE, SECONDS * .7f, Ease.Out, share => glow.Opacity = MathF.Sin(share * MathF.PI));
        particles.Burst(sparks.count, () => IsActive = false);
    }
}
