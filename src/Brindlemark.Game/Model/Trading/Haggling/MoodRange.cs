namespace Brindlemark.Game.Model.Trading;

/// <summary>A band of the mood scale, with its face and the greetings spoken in it.</summary>
public sealed class MoodRange
{
    public string name = "";

    /// <summary>Has no effect.</summary>
    public string guid = "";

    /// <summary>Both ends belong to the band.</summary>
    public int minRange;
    public int maxRange;
    public string description = "";
    public DisplaySprite displaySprite = new();

    /// <summary>What a customer's own portrait wears in this mood.</summary>
    public string expression = "";

    /// <summary>Multiplies what a bad deal does to somebody in this mood.</summary>
    public float negativeReactionFactor = 1;

    /// <summary>Multiplies what a good deal does to somebody in this mood.</summary>
    public float positiveReactionFactor = 1;
    public SKColor moodColor;

    /// <summary>Spoken greetings; only those with a voice are used.</summary>
    public List<NPCComment> greetings = [];

    public bool Holds(int mood) => mood >= minRange && mood <= maxRange;

    public string ColoredMoodString(int value) => HagglingSystem.Colored(moodColor, $"{name} ({value})");
}
