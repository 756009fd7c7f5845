namespace Brindlemark.Game.Sounds;

/// <summary>How a tune is played this time: who has the melody, and what else is different.</summary>
[Flags]
internal enum Round
{
    Lute = 0,
    Flute = 1,
    Marimba = 2,
    Concertina = 4,

    /// <summary>An octave lower.</summary>
    Low = 8,

    /// <summary>The lute goes with the melody an octave lower.</summary>
    Octaves = 16,

    /// <summary>Long notes run on into the next.</summary>
    Runs = 32,

    /// <summary>A second voice below the melody: the flute, or the lute when the flute leads.</summary>
    Second = 64,

    Drum = 128,

    /// <summary>The bass keeps out.</summary>
    Thin = 256,
}
