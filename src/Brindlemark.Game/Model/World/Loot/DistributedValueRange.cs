namespace Brindlemark.Game.Model.World;

/// <summary>A quantity or quality that depends on how well the fight went; both ends are included.</summary>
public sealed class DistributedValueRange
{
    /// <summary>How a score from 0 to 100 picks a value from the range.</summary>
    public ValueDeterminationPolicy valuationMethod;

    /// <summary>For the lowest score.</summary>
    public int min;

    /// <summary>For the highest score.</summary>
    public int max;

    public int GetValue(int score, int minScore, int maxScore) => valuationMethod switch
    {
        ValueDeterminationPolicy.Random => Chance.Range(min, max + 1),
        ValueDeterminationPolicy.HundredLinear => At(score / 100f),
        _ when score < minScore || score > maxScore => 0,
        _ => minScore == maxScore ? max : At((float)(score - minScore) / (maxScore - minScore)),
    };

    private int At(float share) => Maths.RoundToInt(min + Maths.Clamp01(share) * (max - min));
}
