namespace Brindlemark.Game.App;

public static partial class BrindlemarkUtils
{
    /// <summary>Every percentage from 0 to 100 once, shuffled at the first draw of a run.</summary>
    public static List<int>? randomNumbers;

    /// <summary>Where in the deck the last value was drawn.</summary>
    public static int randomNumberPointer;

    /// <summary>The next card of the deck: over 101 draws, luck evens out exactly.</summary>
    public static int RandomNumber0to100
    {
        get
        {
            // By draws of its own, since the first card may be drawn in the middle of a fight.
            randomNumbers ??= Enumerable.Range(0, 101).ToList().Shuffle(new(Clock.UtcNow.GetHashCode()));
            randomNumberPointer = (randomNumberPointer + 1) % randomNumbers.Count;
            return randomNumbers[randomNumberPointer];
        }
    }

    public static bool RandomNumberInRange(int minRangeInclusive, int maxRangeInclusive)
    {
        var drawn = RandomNumber0to100;
        return drawn >= minRangeInclusive && drawn <= maxRangeInclusive;
    }

    /// <summary>A colour of any hue, with a saturation and a value from 0 to 1.</summary>
    public static SKColor RandomColor(float s, float v) =>
        SKColor.FromHsv(Chance.Range(0f, 1f) * 360, s * 100, v * 100);
}
