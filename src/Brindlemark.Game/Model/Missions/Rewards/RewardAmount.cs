namespace Brindlemark.Game.Model.Missions;

/// <summary>One amount of a reward: a drawn multiple of a basis, within two limits. Equal limits fix it.</summary>
internal readonly record struct RewardAmount(
    float MinMultiple, float MaxMultiple, RewardCalculationBasis Basis, GameParameterValue? Parameter,
    int Least, int Most)
{
    /// <summary>Rounded to a multiple of the step. Where the limits cross, the upper one wins.</summary>
    public int DrawFor(ActiveMission mission, int step = 1)
    {
        if (Least == Most)
            return Least;
        var multiple = Chance.Range(MinMultiple, MaxMultiple);
        var amount = Maths.RoundToInt(
            multiple * MissionRewardDefinition.RewardCalculationValue(mission, Basis, Parameter));
        var rounded = step == 1 ? amount : (long)step * Maths.RoundToInt((float)amount / step);
        return (int)Math.Min(Math.Max(rounded, Least), Most);
    }
}
