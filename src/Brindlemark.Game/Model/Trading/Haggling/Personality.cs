namespace Brindlemark.Game.Model.Trading;

/// <summary>A customer's character: how hard a deal is taken and how soon it is forgotten.</summary>
public sealed class Personality
{
    public string name = "";

    /// <summary>Has no effect.</summary>
    public string guid = "";
    public DisplaySprite displaySprite = new();
    public SKColor color;
    public string description = "";

    /// <summary>Multiplies what a bad deal does to the mood.</summary>
    public float reactionFactorNegative = 1;

    /// <summary>Multiplies what a good deal does to the mood.</summary>
    public float reactionFactorPositive = 1;

    /// <summary>A mood is forgotten within minutes between this and the next.</summary>
    public int minMoodCycleMinutes;
    public int maxMoodCycleMinutes;

    /// <summary>The most that one deal moves the mood.</summary>
    public int maxMoodChange = 25;

    /// <summary>Drawn anew each time.</summary>
    public int moodCycleSeconds => Chance.Range(minMoodCycleMinutes * 60, maxMoodCycleMinutes * 60);

    public string colorNameString => HagglingSystem.Colored(color, name);

    /// <summary>The factor for a situation that is bad below 1 and good above it.</summary>
    public float GetReactionFactor(float situation) => situation switch
    {
        < 1 => reactionFactorNegative,
        > 1 => reactionFactorPositive,
        _ => (reactionFactorNegative + reactionFactorPositive) / 2,
    };
}
