using System.Runtime.CompilerServices;

namespace Brindlemark.Runtime;

/// <summary>
/// A recording being made: sounds are added at their moments, then it is given a room and a loudness.
/// </summary>
public sealed class Take(float seconds, int seed)
{
    private const int RATE = SoundClip.SAMPLE_RATE;
    private const float HIGHEST_PEAK = .7f;
    private const float LOUDNESS_WINDOW = .1f;

    private readonly float[] samples = new float[(int)(seconds * RATE)];

    public Generator Random { get; } = new(seed);

    /// <summary>Hertz of a note by its number: 60 is middle C, each step a semitone.</summary>
    public static float Hertz(float note) => 440 * MathF.Pow(2, (note - 69) / 12);

    /// <summary>The mean level of the loudest tenth of a second, which is roughly how loud a sound seems.</summary>
    public static float Loudness(float[] samples)
    {
        var window = (int)(LOUDNESS_WINDOW * RATE);
        double sum = 0, most = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            sum += samples[i] * samples[i] - (i >= window ? samples[i - window] * samples[i - window] : 0);
            most = Math.Max(most, sum);
        }
        return (float)Math.Sqrt(most / window);
    }

    /// <summary>A sine that is struck and dies away: one mode of a bell, a coin or a block.</summary>
    /// <param name="fade">Seconds until it has sunk to a thousandth.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Ring(float at, float hertz, float fade, float level)
    {
        if (hertz > RATE * .45f)
            return;
        var span = From(at, fade);
        var (turn, keep) = (Math.Tau * hertz / RATE, Math.Pow(.001, 1.0 / (fade * RATE)));
        var (pull, drag, now, before) = (2 * keep * Math.Cos(turn), keep * keep, level * Math.Sin(turn), 0.0);
        for (var i = 0; i < span.Length; i++)
        {
            span[i] += (float)now * Math.Min(1, i / 40f);
            (now, before) = (pull * now - drag * before, now);
        }
    }

    /// <summary>Noise through a band whose middle glides: breath, paper, a scrape.</summary>
    /// <param name="rise">The share of its length over which it swells.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Noise(
        float at, float length, float fromHertz, float toHertz, float level, float rise = .02f, float narrowness = 1)
    {
        var span = From(at, length);
        var band = new Band();
        for (var i = 0; i < span.Length; i++)
        {
            var share = i / (length * RATE);
            var swell = share < rise ? share / rise : (1 - share) / (1 - rise);
            span[i] += level * swell * swell * band.Pass(
                Random.Range(-1f, 1f), float.Lerp(fromHertz, toHertz, share), narrowness);
        }
    }

    /// <summary>A held tone that glides, with overtones of the given strengths.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Tone(

            float at, float length, float fromHertz, float toHertz, float level, float attack, float vibrato,
        params float[] overtones)
    {
        var span = From(at, length);
        float phase = 0;
        for (var i = 0; i < span.Length; i++)
        {
            var (time, share) = (i / (float)RATE, i / (length * RATE));
            var waver = 1 + vibrato * Math.Min(1, time * 2.5f) * MathF.Sin(time * 32);
            phase = (phase + MathF.Tau * float.Lerp(fromHertz, toHertz, share) * waver / RATE) % MathF.Tau;
            var wave = MathF.Sin(phase);
            for (var k = 0; k < overtones.Length; k++)
                wave += overtones[k] * MathF.Sin(phase * (k + 2));
            span[i] += wave * level * Math.Min(1, time / attack) * Math.Min(1, (1 - share) * 3);
        }
    }

    /// <summary>A buzz through two resonances: a hummed vowel, or at a few dozen hertz a creak or a purr.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Buzz(float at, float length, float fromHertz, float toHertz, (float Low, float High) mouth, float level)
    {
        var span = From(at, length);
        var (low, high, phase) = (new Band(), new Band(), 0f);
        for (var i = 0; i < span.Length; i++)
        {
            var share = i / (length * RATE);
            phase = (phase + float.Lerp(fromHertz, toHertz, share) * Random.Range(.8f, 1.2f) / RATE) % 1;
            var saw = 1 - 2 * phase;
            var voiced = low.Pass(saw, mouth.Low, 5) + .45f * high.Pass(saw, mouth.High, 7);
            span[i] += level * voiced * MathF.Sin(MathF.PI * MathF.Pow(share, .6f));
        }
    }

    /// <summary>Adds the echoes of a small wooden room.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddRoom(float wetness, float liveliness = .68f)
    {
        float[][] walls = [new float[1117], new float[1361], new float[1559], new float[1867]];
        var (damped, scatter) = (new float[walls.Length], new float[347]);
        for (var i = 0; i < samples.Length; i++)
        {
            float echo = 0;
            for (var k = 0; k < walls.Length; k++)
            {
                ref var heard = ref walls[k][i % walls[k].Length];
                echo += damped[k] += (heard - damped[k]) * .45f;
                // The tiny offset keeps dying echoes out of the range in which processors compute slowly.
                heard = samples[i] + damped[k] * liveliness + 1e-12f;
            }
            ref var delayed = ref scatter[i % scatter.Length];
            var spread = delayed - echo * .5f;
            delayed = echo + spread * .5f;
            samples[i] += spread * wetness / walls.Length;
        }
    }

    /// <summary>
    /// The samples at this <see cref="Loudness"/>, or as near as their peak allows, silent at both ends.
    /// </summary>
    public float[] Finish(float loudness)
    {
        var peak = samples.Max(Math.Abs);
        var gain = peak > 0 ? Math.Min(loudness / Loudness(samples), HIGHEST_PEAK / peak) : 0;
        var tail = Math.Min(samples.Length / 4f, .15f * RATE);
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= gain * Math.Min(1, i / 24f) * Math.Min(1, (samples.Length - 1 - i) / tail);
        return samples;
    }

    private Span<float> From(float at, float length)
    {
        var start = Math.Clamp((int)(at * RATE), 0, samples.Length);
        return samples.AsSpan(start, Math.Min((int)(length * RATE), samples.Length - start));
    }

    /// <summary>A state-variable band-pass filter.</summary>
    private struct Band
    {
        private float low;
        private float middle;

        public float Pass(float input, float hertz, float narrowness)
        {
            var step = Math.Min(.9f, MathF.Tau * hertz / RATE);
            low += step * middle;
            middle += step * (input - low - middle / narrowness);
            return middle / narrowness;
        }
    }
}
