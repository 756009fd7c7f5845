namespace Brindlemark.Toolkit;

/// <summary>Small sprites thrown from the node's rectangle that fly, turn, shrink away and are gone.</summary>
public class Particles : Node
{
    private readonly Generator random = new(1);
    private readonly List<Particle> flying = [];
    private Job? flight;

    public IReadOnlyList<Sprite> Sprites { get; set; } = [];

    public float ParticleSize { get; set; } = 60;

    public float Seconds { get; set; } = 1;

    /// <summary>Units a second at the start; each gets between half and all of it.</summary>
    public float Speed { get; set; } = 500;

    /// <summary>Degrees to either side of straight up.</summary>
    public float Spread { get; set; } = 180;

    /// <summary>Units a second, each second; negative for what rises.</summary>
    public float Gravity { get; set; } = 600;

    /// <summary>The fastest turn, in degrees a second.</summary>
    public float Spin { get; set; } = 180;

    /// <summary>The share of the rectangle, around its middle, that they start from.</summary>
    public float Scatter { get; set; }

    public bool IsPlaying => flying.Count > 0;

    protected override SKRect DrawnBox => !IsPlaying ? default : SKRect.Inflate(
        flying.Select(particle => SKRect.Create(PositionOf(particle), default)).Aggregate(SKRect.Union),
        ParticleSize, ParticleSize);

    public void Burst(int count, Action? done = null)
    {
        for (var i = 0; i < count && Sprites.Count > 0 && IsShown; i++)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(random.Range(-Spread, Spread)));
            flying.Add(new(
                Sprites[random.Range(0, Sprites.Count)], Clock.GameTime, Seconds * random.Range(.7f, 1f),
                Scatter * new Vector2(random.Range(-.5f, .5f), random.Range(-.5f, .5f)),
                new Vector2(sine, -cosine) * Speed * random.Range(.5f, 1f), random.Range(-Spin, Spin)));
        }
        flight?.Stop();
        flight = StartRoutine(Fly(done));
    }

    protected override void HandleDisabled() => flying.Clear();

    protected override void Draw(DrawContext context)
    {
        var box = SKRect.Create(-ParticleSize / 2, -ParticleSize / 2, ParticleSize, ParticleSize);
        foreach (var particle in flying)
        {
            var share = particle.Age / particle.Seconds;
            using var restore = new SKAutoCanvasRestore(context.Canvas);
            context.Canvas.Translate(PositionOf(particle));
            context.Canvas.RotateDegrees(particle.Spin * particle.Age);
            context.Canvas.Scale(Maths.Clamp01(Math.Min(.4f + share * 6, (1 - share) * 3)));
            context.DrawKept(particle.Sprite, box, ParticleSize * particle.Sprite.Overhang, particle.Sprite.Draw);
        }
    }

    private Vector2 PositionOf(Particle particle) => Size * (particle.Start + Anchor.Centre)
        + (particle.Velocity + new Vector2(0, Gravity * particle.Age / 2)) * particle.Age;

    private IEnumerable<Wait> Fly(Action? done)
    {
        Redraw();
        do
        {
            yield return Wait.Frame;
            flying.RemoveAll(particle => particle.Age >= particle.Seconds);
            Redraw();
        }
        while (IsPlaying);
        done?.Invoke();
    }

    private readonly record struct Particle(
        Sprite Sprite, double Born, float Seconds, Vector2 Start, Vector2 Velocity, float Spin)
    {
        public float Age => (float)(Clock.GameTime - Born);
    }
}
