using System.Runtime.CompilerServices;

namespace Brindlemark.Runtime;

public sealed partial class Take
{
    /// <summary>Seconds that anything may ring on after the part in which it was played.</summary>
    public const float LONGEST_RING = 4;

    // What is larger than 85,000 bytes lies about as garbage for minutes.
    private const int PART = 42000;

    private const float HIGHEST_PEAK = .7f;
    private const float LOUDNESS_WINDOW = .1f;

    private float[]? ringing;
    private int given;

    /// <summary>The mean level of the loudest so many seconds, which is roughly how loud a sound seems.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Loudness(ReadOnlySpan<float> samples, float seconds = LOUDNESS_WINDOW)
    {
        const int STEP = RATE / 100;
        var (steps, window) = (new double[samples.Length / STEP + 1], (int)MathF.Round(seconds * RATE / STEP));
        var low = 0f;
        double sum = 0, most = 0;
        for (var i = 0; i < steps.Length; i++)
        {
            var energy = 0f;
            foreach (var sample in samples[(i * STEP)..Math.Min((i + 1) * STEP, samples.Length)])
            {
                // To the ear, what lies above some 1500 hertz is half as loud again.
                low += (sample - low) * .2f;
                var heard = 1.58f * sample - .58f * low;
                energy += heard * heard;
            }
            steps[i] = energy;
            sum += energy - (i >= window ? steps[i - window] : 0);
            most = Math.Max(most, sum);
        }
        return (float)Math.Sqrt(most / (window * STEP));
    }

    public void AddRoom(float wetness) => new Echoes(wetness).AddTo(samples);

    /// <summary>
    /// The samples at this <see cref="Loudness"/>, or as near as their peak allows, silent at both ends.
    /// </summary>
    public short[] Finish(float loudness)
    {
        Balance(samples, loudness, LOUDNESS_WINDOW);
        var tail = Math.Min(samples.Length / 4f, .15f * RATE);
        for (var i = 0; i < Math.Min(24, samples.Length); i++)
            samples[i] *= i / 24f;
        for (var i = 0; i < tail; i++)
            samples[^(i + 1)] *= i / tail;
        return Pack(samples);
    }

    /// <summary>
    /// Gives what lies before this moment, in small parts, and goes on from there. What was played since the last time
    /// gets this <see cref="Loudness"/> over so many seconds, and keeps it while it rings on.
    /// </summary>
    public List<short[]> CutAt(float end, float loudness, float over, Echoes echoes)
    {
        ringing ??= new float[(int)(LONGEST_RING * RATE)];
        var length = (int)(end * RATE) - given;
        var played = samples.AsSpan(0, length + ringing.Length);
        Balance(played, loudness, over);
        for (var i = 0; i < ringing.Length; i++)
            played[i] += ringing[i];
        echoes.AddTo(played[..length]);
        List<short[]> parts = [];
        for (var start = 0; start < length; start += PART)
            parts.Add(Pack(played[start..Math.Min(start + PART, length)]));
        played[length..].CopyTo(ringing);
        played.Clear();
        given += length;
        return parts;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static short[] Pack(ReadOnlySpan<float> samples)
    {
        var packed = new short[samples.Length];
        for (var i = 0; i < samples.Length; i++)
            packed[i] = (short)float.ConvertToIntegerNative<int>(float.ClampNative(samples[i], -1, 1) * short.MaxValue);
        return packed;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Balance(Span<float> samples, float loudness, float over)
    {
        float peak = 0;
        foreach (var sample in samples)
            peak = float.MaxNative(peak, Math.Abs(sample));
        var gain = peak > 0 ? Math.Min(loudness / Loudness(samples, over), HIGHEST_PEAK / peak) : 0;
        foreach (ref var sample in samples)
            sample *= gain;
    }
}
