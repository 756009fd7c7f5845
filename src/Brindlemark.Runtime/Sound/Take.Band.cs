namespace Brindlemark.Runtime;

public sealed partial class Take
{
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
