/*
 * Draws a brass stamp on a pool of wax and plays its one press. HandleClick sets IsPressedHome,
 * starts the sound, the stars and the lifting of the stamp, and leaves GoOn to call the handler
 * after SECONDS_TO_READ. Enabling puts everything back for the next press, and disabling cancels a
 * call still waiting. The words are part of the wax from the start and come to light when the
 * stamp fades.
 */
using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>
/// The shop's seal, standing in warm wax. Pressed, it lifts off and leaves its words; the note goes on once they were
/// read.
/// </summary>
public sealed class SealButton : Pressable
{
    /// <summary>
    /// Counts from the click, so it includes the .45 seconds of lifting; about 2.35 seconds remain
    /// with the words uncovered.
    /// </summary>
    public const float SECONDS_TO_READ = 2.8f;

    private const float DIAMETER = 520;
    private const float HEIGHT = 54;   // of the brass above the wax
    private const float POOL = 60;   // of wax around the brass
    private const float LIFT_SECONDS = .45f;
    private const string WORDS = "PAID IN FULL";

    private readonly Action handlePressed;
    private readonly Rays rays;
    private readonly Drawing stamp;

    private readonly Particles stars = new()
    {
        Sprites = [new IconSprite("polar-star", Dye.Gold)], ParticleSize = 80, Speed = 1200, Gravity = 1000,
        Seconds = 1.3f, Scatter = .8f,
    };

    public SealButton(Action handlePressed)
    {
        this.handlePressed = handlePressed;
        // 520 of brass and 60 of wax on either side make 640.
        Width = Height = DIAMETER + 2 * POOL;
        // HandleClick plays the seal's own sound instead.
        IsSilent = true;
        rays = Add(new Rays { Place = Place.Fill(-110) });
        Add(new Drawing("wax", PaintWax) { Overhang = 30 });
        // Added after the wax so that it covers the words. Its box is taller than wide by HEIGHT,
        // 574 to 520, which gives PaintStamp the room for the side of the brass.
        stamp = Add(new Drawing("stamp", PaintStamp)
        {
            Overhang = 40, Place = Place.Fill(POOL, POOL - HEIGHT, POOL, POOL),
        });
        Add(stars);
    }

    /// <summary>
    /// True from the first click until the seal is enabled again; it blocks further clicks and the
    /// press movement.
    /// </summary>
    public bool IsPressedHome { get; private set; }

    protected override void HandleEnabled()
    {
        // Undoes all that HandleClick animates; otherwise a seal shown again would have no visible
        // stamp and would ignore clicks.
        base.HandleEnabled();
        (IsPressedHome, stamp.Opacity, stamp.Scale, stamp.Shift, rays.Opacity) = (false, 1, 1, default, 1);
    }

    protected override void HandleDisabled()
    {
        // A seal hidden while its words are being read must not move the lesson on afterwards.
        CancelCall(nameof(GoOn));
        base.HandleDisabled();
    }

    protected override void ShowPress()
    {
        // The stamp sinks by 54 * .8 = 43.2 and rises more slowly than it sinks. After the click
        // this must stay out of the way, or the release would pull the lifting stamp back. The
        // null check covers a call made before the constructor has set stamp.
        if (!IsPressedHome)
            stamp?.ShiftTo(new(0, IsPressed ? HEIGHT * .8f : 0), IsPressed ? .06f : .14f);
    }

    protected override void HandleClick()
    {
        // Keeps a second click from starting the effects and the wait again.
        if (IsPressedHome)
            return;
        IsPressedHome = true;
        SoundManager.instance?.PlaySoundEffect(SoundLibrary.Find("waxSeal"));
        stars.Burst(26);
        rays.FadeTo(0, SECONDS_TO_READ);
        stamp.ShiftTo(new(0, -DIAMETER * .5f), LIFT_SECONDS);
        stamp.ScaleTo(1.3f, LIFT_SECONDS);
        stamp.FadeTo(0, LIFT_SECONDS);
        CallLater(GoOn, SECONDS_TO_READ);
    }

    private static void PaintWax(Painter painter, SKRect box)
    {
        var (x, y, radius) = (box.MidX, box.MidY, box.Width / 2);
        var wax = Tone.Hex("B23A48");
        using var pool = Pool(x, y, radius);
        painter.Shade(pool, 12, 12, .4f);
        painter.Gradient(pool, [wax.Lighter(.18f), wax, wax.Darker(.25f)]);
        painter.Clipped(pool, () => Brindle(painter, x, y, radius, wax.Darker(.35f).Fade(.5f)));
        painter.Stroke(pool, Tone.Ink);
        // Slightly smaller than the brass, radius 248 to 260, so the standing stamp hides its
        // edge.
        using var print = Circle(x, y, DIAMETER / 2 - 12);
        painter.Gradient(print, [wax.Darker(.32f), wax.Darker(.08f)]);
        painter.Stroke(print, wax.Lighter(.4f).Fade(.8f), 7);
        using var ring = Circle(x, y, DIAMETER / 2 - 34);
        painter.Stroke(ring, wax.Darker(.5f), 5);
        // The text of WORDS broken into two lines; change both together. Each line is drawn twice,
        // the dark copy 5 lower, so that the letters look pressed in.
        foreach (var (word, height, size) in new[] { ("PAID", -74f, 180f), ("IN FULL", 82f, 126f) })
        {
            var style = TextStyle.Banner with { Size = size };
            painter.Text(word, x, y + height + 5, style, wax.Darker(.55f), Alignment.Centre);
            painter.Text(word, x, y + height, style, Tone.Hex("FFD9C2"), Alignment.Centre);
        }
    }

    /// <summary>A round pool that ran a little further here and there.</summary>
    private static SKPath Pool(float x, float y, float radius)
    {
        const int DRIPS = 11;
        return Build(path =>
        {
            // Each of the 11 curves starts and ends at .92 of the radius, and the last ends where
            // the first began. Their control points reach .98 to 1.10, but a quadratic curve goes
            // only about halfway to its control point, so the wax stays just within the radius, at
            // about .99.
            path.MoveTo(Rim(0, .92f));
            for (var drip = 0; drip < DRIPS; drip++)
                path.QuadTo(Rim(drip + .5f, 1.04f + .06f * MathF.Sin(drip * 2.3f)), Rim(drip + 1, .92f));
            path.Close();
        });

        SKPoint Rim(float drip, float reach)
        {
            var (sine, cosine) = MathF.SinCos(drip * MathF.Tau / DRIPS);
            return new(x + cosine * radius * reach, y + sine * radius * reach);
        }
    }

    private static void PaintStamp(Painter painter, SKRect box)
    {
        var (x, radius) = (box.MidX, box.Width / 2);
        // Centres of the foot and of the top face, which lie HEIGHT apart.
        var (low, high) = (box.Bottom - radius, box.Top + radius);
        using var side = Build(path =>
        {
            path.AddCircle(x, low, radius);
            path.AddRect(new(x - radius, high, x + radius, low));
            path.AddCircle(x, high, radius);
        });
        // Merges the two circles and the rectangle into one shape, so that the stroke follows only
        // the outer edge; if that fails, the unmerged path serves.
        using var outline = side.Simplify() ?? side;
        painter.Shade(outline, 10, 14, .5f);
        painter.Fill(outline, Tone.Brass.Darker(.45f));
        painter.Stroke(outline, Tone.Ink);
        using var face = Circle(x, high, radius);
        painter.Gradient(face, [Tone.BrassLight.Lighter(.35f), Tone.BrassLight, Tone.Brass]);
        painter.Stroke(face, Tone.Ink);
        using var rim = Circle(x, high, radius - 12);
        painter.Stroke(rim, Tone.BrassLight.Lighter(.6f).Fade(.7f), 5);
        Engrave(painter, x, high, radius * .81f);
        using var knob = Circle(x, high, radius * .62f);
        painter.Shade(knob, 12, 10, .5f);
        var wood = Tone.Hex("9A5E34");
        painter.Gradient(knob, [wood.Lighter(.3f), wood, wood.Darker(.3f)]);
        painter.Clipped(knob, () => Brindle(painter, x, high, radius * .62f, Tone.Hex("4A2816").Fade(.75f)));
        painter.Stroke(knob, Tone.Ink);
        var cat = radius * .66f;
        painter.Mark("cat", Box(x - cat / 2, high - cat / 2, cat, cat), Tone.BrassLight);
        using var gleam = Circle(x, high, radius * .62f - 14);
        painter.Stroke(gleam, SKColors.White.Fade(.25f), 6);
    }

    /// <summary>The words around the brass, twice, with the feet of the letters toward the middle.</summary>
    private static void Engrave(Painter painter, float x, float y, float radius)
    {
        // Both copies end in a separator, so the ring closes evenly: 30 characters, 12 degrees
        // each.
        var (letters, style) = ($"{WORDS} • {WORDS} • ", TextStyle.Strong with { Size = 52 });
        for (var i = 0; i < letters.Length; i++)
        {
            using var restore = new SKAutoCanvasRestore(painter.Canvas);
            // Turns the canvas about the centre and draws each letter at the top. The start of -72
            // degrees brings the N of the first IN, at i = 6, upright to the top. Without the
            // restore in each round the turns would add up.
            painter.Canvas.RotateDegrees(360f * i / letters.Length - 72, x, y);
            painter.Text($"{letters[i]}", x, y - radius, style, Tone.Ink, Alignment.Centre);
        }
    }

    /// <summary>Streaks like those of a brindled cat.</summary>
    private static void Brindle(Painter painter, float x, float y, float radius, SKColor colour)
    {
        for (var i = 0; i < 9; i++)
        {
            // Streaks start a quarter radius apart, from edge to edge. i * 5 % 7 runs 0, 5, 3, 1,
            // 6, 4, 2, 0, 5, which scatters their heights without chance, so each repaint looks
            // the same. The outer ones leave the circle, so callers clip.
            var (left, top) = (x - radius + i * radius / 4, y - radius * (.9f - .13f * (i * 5 % 7)));
            using var streak = Svg($"M{left} {top}q{radius * .12f} {radius * .3f} {-radius * .04f} {radius * .62f}");
            painter.Stroke(streak, colour, radius * .07f);
        }
    }

    /// <summary>
    /// HandleDisabled cancels the wait by this method's name, so schedule this method and not
    /// handlePressed itself.
    /// </summary>
    private void GoOn() => handlePressed();
}
