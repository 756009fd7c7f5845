using System.Numerics;
using System.Runtime.CompilerServices;

namespace Brindlemark.Runtime;

/// <summary>What a small wooden room gives back, which goes on from one part of a recording to the next.</summary>
public sealed class Echoes(float wetness, float liveliness = .68f)
{
    private (Delay Left, Delay Right, Delay Front, Delay Back) walls = (new(1117), new(1361), new(1559), new(1867));
    private Delay scatter = new(347);
    private Vector4 damped;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddTo(Span<float> samples)
    {
        // Locals stay in the processor's registers, fields do not.
        var ((left, right, front, back), scatter, damped) = (walls, this.scatter, this.damped);
        foreach (ref var sample in samples)
        {
            damped += (new Vector4(left.Oldest, right.Oldest, front.Oldest, back.Oldest) - damped) * .45f;
            // The tiny offset keeps dying echoes out of the range in which processors compute slowly.
            var heard = new Vector4(sample + 1e-12f) + damped * liveliness;
            left.Push(heard.X);
            right.Push(heard.Y);
            front.Push(heard.Z);
            back.Push(heard.W);
            var echo = Vector4.Sum(damped);
            var spread = scatter.Oldest - echo * .5f;
            scatter.Push(echo + spread * .5f);
            sample += spread * wetness * .25f;
        }
        (walls, this.scatter, this.damped) = ((left, right, front, back), scatter, damped);
    }

    /// <summary>Gives back what it was given so many samples ago.</summary>
    private struct Delay(int length)
    {
        private readonly float[] line = new float[length];
        private int place;

        public readonly float Oldest => line[place];

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public void Push(float sample)
        {
            line[place] = sample;
            if (++place == line.Length)
                place = 0;
        }
    }
}
