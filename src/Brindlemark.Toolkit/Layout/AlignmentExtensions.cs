namespace Brindlemark.Toolkit;

/// <summary>Turns an alignment into a distance.</summary>
internal static class AlignmentExtensions
{
    /// <summary>How much of the spare room goes before the thing aligned.</summary>
    public static float Before(this Alignment alignment, float spare) =>
        alignment switch { Alignment.Centre => spare / 2, Alignment.End => spare, _ => 0 };
}
