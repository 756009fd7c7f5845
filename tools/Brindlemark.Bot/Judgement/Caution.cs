namespace Brindlemark.Bot;

/// <summary>Where parties were beaten, so that the next ones are stronger. It fades with time.</summary>
public sealed class Caution
{
    private const double LEVELS_A_DEFEAT = .4;
    private const double LEFT_AFTER_A_SITTING = .93;

    private readonly Dictionary<string, double> margins = [];

    /// <summary>By how many levels a party should outweigh what the map shows.</summary>
    public double MarginAt(WorldLocation place) => margins.GetValueOrDefault(place.uid);

    /// <summary>Makes the player more careful there.</summary>
    /// <param name="share">1 after a defeat, less after a victory with losses.</param>
    public void NoteLosses(WorldLocation place, double share) =>
        margins[place.uid] = MarginAt(place) + share * (1 + LEVELS_A_DEFEAT * place.level);

    public void Fade()
    {
        foreach (var place in margins.Keys)
            margins[place] *= LEFT_AFTER_A_SITTING;
    }
}
