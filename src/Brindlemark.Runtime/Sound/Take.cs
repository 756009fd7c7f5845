using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brindlemark.Runtime;

/// <summary>
/// A recording being made: sounds are added at their moments, then it is given a room and a loudness.
/// </summary>
/// <param name="seconds">All of it; if it is cut, its longest part and <see cref="LONGEST_RING"/>.</param>
public sealed partial class Take(float seconds, int seed)
{
    private const int RATE = SoundClip.SAMPLE_RATE;
    private const float ATTACK_SAMPLES = 40;

    private readonly float[] samples = new float[(int)MathF.Round(seconds * RATE)];

    public Generator Random { get; } = new(seed);

    /// <summary>Seconds over which a held tone dies away at most; otherwise that is a third of its length.</summary>
    public float LongestFade { get; init; } = float.PositiveInfinity;

    /// <summary>Hertz of a note by its number: 60 is middle C, each step a semitone.</summary>
    public static float Hertz(float note) => 440 * MathF.Pow(2, (note - 69) / 12);

    /// <summary>A sine that is struck and dies away: one mode of a bell, a coin or a block.</summary>
    /// <param name="fade">Seconds until it has sunk to a thousandth.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Ring(float at, float hertz, float fade, float level)
    {
        if (hertz > RATE * .45f)
            return;
        var span = From(at, fade);
        var (turn, keep) = (Math.Tau * hertz / RATE, Math.Pow(.001, 1.0 / (fade * RATE)));
        // A dying sine follows from its last two values at any spacing, so a whole vector of samples goes on at once.
        var (lanes, indices) = (Vector<float>.Count, Vector<float>.Indices);
        var leap = Math.Pow(keep, lanes);
        var (pull, drag) = (new Vector<float>((float)(2 * leap * Math.Cos(turn * lanes))), (float)(-leap * leap));
        var (now, before) = (Wave(indices), Wave(indices - new Vector<float>(lanes)));
        var (attack, rise) = (indices / ATTACK_SAMPLES, new Vector<float>(lanes / ATTACK_SAMPLES));
        foreach (ref var block in MemoryMarshal.Cast<float, Vector<float>>(span))
        {
            block += now * Vector.MinNative(attack, Vector<float>.One);
            (now, before, attack) = (Vector.MultiplyAddEstimate(pull, now, drag * before), now, attack + rise);
        }

        Vector<float> Wave(Vector<float> steps) =>
            level * Vector.Exp(steps * (float)Math.Log(keep)) * Vector.Sin((steps + Vector<float>.One) * (float)turn);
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
        var blocks = MemoryMarshal.Cast<float, Vector<float>>(From(at, length));
        var (lanes, one, phase) = (Vector<float>.Count, Vector<float>.One, 0f);
        var fall = Math.Max(3, length / LongestFade);
        for (var i = 0; i < blocks.Length; i++)
        {
            // The pitch is held for a vector of samples, which is a fraction of a millisecond.
            var now = i * lanes / (float)RATE;
            var waver = 1 + vibrato * Math.Min(1, now * 2.5f) * MathF.Sin(now * 32);
            var turn = MathF.Tau * float.Lerp(fromHertz, toHertz, now / length) * waver / RATE;
            var (sine, cosine) = Vector.SinCos(Vector.CreateSequence(phase + turn, turn));
            phase += turn * lanes;
            phase -= MathF.Tau * MathF.Floor(phase / MathF.Tau);
            var (wave, overtone, below) = (sine, sine, Vector<float>.Zero);
            foreach (var strength in overtones)
            {
                (overtone, below) = (2 * cosine * overtone - below, overtone);
                wave += strength * overtone;
            }
            var time = Vector.CreateSequence(now, 1f / RATE);
            blocks[i] += wave * level * Vector.Min(one, time / attack) * Vector.Min(one, (one - time / length) * fall);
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

    private Span<float> From(float at, float length)
    {
        var start = Math.Clamp((int)(at * RATE) - given, 0, samples.Length);
        return samples.AsSpan(start, Math.Min((int)(length * RATE), samples.Length - start));
    }
}
