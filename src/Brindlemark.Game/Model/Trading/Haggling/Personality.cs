namespace Brindlemark.Game.Model.Trading;

/// <summary>A customer's character: how hard a deal is taken and how soon it is forgotten.</summary>
public sealed class Personality
{
    public string name = "";
    public string guid = "";
    public DisplaySprite displaySprite = new();
    public SKColor color;
    public string description = "";
    public float reactionFactorNegative = 1;
    public float reactionFactorPositive = 1;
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
