using System.Runtime.CompilerServices;

namespace Brindlemark.Runtime;

public sealed partial class Take
{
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
