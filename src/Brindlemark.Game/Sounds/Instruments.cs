namespace Brindlemark.Game.Sounds;

/// <summary>
/// The things in the shop that make a sound. Times are seconds into the take, pitches note numbers or hertz.
/// </summary>
internal static class Instruments
{
    public static void Wood(this Take take, float at, float hertz, float level = 1)
    {
        take.Strike(at, hertz, .13f, level, [(1, 1), (1.58f, .45f), (2.71f, .3f), (4.2f, .12f)]);
        take.Noise(at, .018f, hertz * 3, hertz * 2, level * .7f);
    }

    public static void Thud(this Take take, float at, float hertz = 110, float level = 1)
    {
        take.Strike(at, hertz, .32f, level, [(1, 1), (1.59f, .55f), (2.14f, .35f), (3.3f, .15f)]);
        take.Noise(at, .05f, 500, 250, level);
    }

    public static void Marimba(this Take take, float at, float note, float level = 1) =>
        take.Strike(at, Take.Hertz(note), .7f, level, [(1, 1), (3.98f, .25f), (9.2f, .05f)]);

    public static void Bell(this Take take, float at, float note, float level = 1, float fade = 1.4f) =>
        take.Strike(at, Take.Hertz(note), fade, level, [(1, 1), (1.003f, .4f), (2, .3f), (2.76f, .22f), (5.4f, .07f)]);

    public static void Glass(this Take take, float at, float hertz, float level = 1) =>
        take.Strike(at, hertz, .4f, level, [(1, 1), (2.32f, .4f), (4.25f, .15f)]);

    public static void Anvil(this Take take, float at, float level = 1)
    {
        take.Strike(at, 820, .6f, level, [(1, .8f), (1.51f, .7f), (2.47f, .5f), (3.62f, .3f), (5.1f, .15f)]);
        take.Wood(at, 240, level * .7f);
    }

    public static void Coin(this Take take, float at, float level = 1)
    {
        take.Strike(
            at, take.Random.Range(2300f, 3100f), .3f, level, [(1, 1), (1.47f, .6f), (2.09f, .35f), (2.9f, .15f)]);
        take.Wood(at, 520, level * .25f);
    }

    public static void Coins(this Take take, float at, int count, float over)
    {
        for (var i = 0; i < count; i++)
            take.Coin(at + over * (i + take.Random.Range(0f, .7f)) / count, take.Random.Range(.4f, 1f));
    }

    /// <summary>A gut string plucked a fifth of the way along; its high partials die first.</summary>
    public static void Lute(this Take take, float at, float note, float level = 1, float fade = 1.6f)
    {
        for (var k = 1; k <= 9; k++)
        {
            var strength = MathF.Abs(MathF.Sin(k * MathF.PI * .21f)) / MathF.Pow(k, 1.35f);
            take.Ring(
                at, Take.Hertz(note) * k * (1 + .00012f * k * k), fade / (1 + .4f * (k - 1)), level * strength * 1.4f);
        }
        take.Noise(at, .012f, 1800, 900, level * .12f);
    }

    public static void Flute(this Take take, float at, float note, float length, float level = 1)
    {
        var hertz = Take.Hertz(note);
        take.Tone(at, length, hertz, hertz, level * .5f, .045f, .005f, .18f, .09f);
        take.Noise(at, Math.Min(length, .16f), hertz * 2, hertz * 2, level * .22f, .25f, 3);
        // A breath that lasts begins to tremble: two tones this close beat.
        if (length > 1.2f)
            take.Tone(at + .4f, length - .4f, hertz + 5, hertz + 5, level * .07f, .4f, 0);
    }

    public static void Concertina(this Take take, float at, float note, float length, float level = 1)
    {
        var hertz = Take.Hertz(note);
        take.Tone(at, length, hertz, hertz, level * .34f, .04f, 0, .32f, .56f, .2f, .13f, .12f, .09f);
        // A second reed, slower to speak, is a little sharp.
        take.Tone(at, length, hertz * 1.007f, hertz * 1.007f, level * .1f, .5f, 0, .32f, .56f);
    }

    public static void Bubbles(this Take take, float at, int count, float over, float hertz = 420)
    {
        for (var i = 0; i < count; i++)
        {
            var pitch = hertz * take.Random.Range(.7f, 1.5f);
            take.Tone(at + over * (i + take.Random.Range(0f, .6f)) / count, .055f, pitch, pitch * 1.9f, .45f, .004f, 0);
        }
    }

    public static void Paper(this Take take, float at, float length, float level = 1)
    {
        take.Noise(at, length, 1400, 3400, level, .45f, .9f);
        for (var i = 0; i < 5; i++)
            take.Noise(at + take.Random.Range(0, length * .8f), .015f, 4200, 3000, level * .45f);
    }

    /// <summary>Notes one after another on one instrument.</summary>
    public static void Run(this Take take, float at, float step, Action<Take, float, float> play, params float[] notes)
    {
        for (var i = 0; i < notes.Length; i++)
            play(take, at + i * step, notes[i]);
    }

    private static void Strike(
        this Take take, float at, float hertz, float fade, float level, ReadOnlySpan<(float Ratio, float Level)> modes)
    {
        foreach (var (ratio, share) in modes)
            take.Ring(at, hertz * ratio, fade / MathF.Pow(ratio, .7f), level * share);
    }
}
