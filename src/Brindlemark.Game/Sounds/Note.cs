namespace Brindlemark.Game.Sounds;

/// <summary>A note of a melody. Start and length count in beats.</summary>
internal readonly record struct Note(int Start, int Length, int Pitch)
{
    public int End => Start + Length;
}
