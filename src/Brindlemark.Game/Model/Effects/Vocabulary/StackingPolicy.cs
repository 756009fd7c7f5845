namespace Brindlemark.Game.Model.Effects;

/// <summary>What a second application of a stacking class does to the record already held.</summary>
public enum StackingPolicy
{
    None = 0,
    AddToDuration = 1,
    TakesLargestDuration = 2,
    IncreasesMagnitude = 4,
    TakesLargestMagnitude = 8,
    TakesLargestMagnitudeAndDuration = 16,
}
