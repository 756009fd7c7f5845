namespace Brindlemark.Game.Ui.Shop;

/// <summary>The evening clouds in the window behind the keeper, so slow that one has to look twice.</summary>
public sealed class WindowSky : Node
{
    private const float STEPS_A_SECOND = .5f;

    public WindowSky()
    {
        // The arch of the window's frame is all but round.
        (Place, ClipsChildren, ClipRadius, IsInteractive) = (Place.At(ShopScenery.WindowPane), true, 207, false);
        Children =
        [
            Cloud(350, 190, 640, .7f), Cloud(270, 230, 610, .2f), Cloud(150, 290, 560, .72f), Cloud(44, 350, 470, .4f),
        ];
    }

    /// <param name="top">The nearer to the hills, the farther away and the smaller.</param>
    /// <param name="width">Its own.</param>
    /// <param name="seconds">What it takes to cross the window.</param>
    /// <param name="start">The share of its way that lies behind it when the shop is first seen.</param>
    private static Picture Cloud(float top, float width, float seconds, float start) => new()
    {
        Sprite = new EveningCloud(), Place = Place.At(0, top, width, width / EveningCloud.ASPECT),
        Behaviours =
        [
            new CloudSprite
            {
                startPosition = new(-width, 0), targetPosition = new(ShopScenery.WindowPane.Width, 0),
                targetScale = Vector2.One, seconds = seconds, elapsed = start, isEndless = true,
                stepsASecond = STEPS_A_SECOND,
            },
        ],
    };

    /// <summary>Lit from below the hills: its foot melts into the glow.</summary>
    private sealed record EveningCloud : Sprite
    {
        public const float ASPECT = WIDTH / HEIGHT;

        private const float WIDTH = 340;
        private const float HEIGHT = 80;

        public override float Aspect => ASPECT;

        public override void Draw(SKCanvas canvas, SKRect box)
        {
            using var restore = new SKAutoCanvasRestore(canvas);
            canvas.Translate(box.Left, box.Top);
            canvas.Scale(box.Width / WIDTH);
            using var cloud = Shapes.Svg($@"M0 {HEIGHT} Q10 52 52 56 Q62 22 108 30 Q136 0 186 16 Q226 6 242 38
                Q288 30 300 58 Q332 58 {WIDTH} {HEIGHT}Z");
            new Painter(canvas).Gradient(cloud,
                [Tone.Hex("FFF6E4").Fade(.9f), Tone.Hex("FFDCB4").Fade(.8f), Tone.Hex("FFC48E").Fade(.3f)]);
        }
    }
}
