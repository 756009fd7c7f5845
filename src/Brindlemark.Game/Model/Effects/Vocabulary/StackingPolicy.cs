namespace Brindlemark.Game.Model.Effects;

/// <summary>What a second application of a stacking class does to the record already held.</summary>
public enum StackingPolicy
{
    /// <summary>The new one is refused.</summary>
    None = 0,

    /// <summary>The held one lasts longer by the new one's duration.</summary>
    AddToDuration = 1,

    /// <summary>The longer duration holds, at the held one's strength.</summary>
    TakesLargestDuration = 2,

    /// <summary>The amounts add up; the duration stays.</summary>
    IncreasesMagnitude = 4,

    /// <summary>The larger amount holds; the duration stays.</summary>
    TakesLargestMagnitude = 8,

    /// <summary>The larger amount and the longer duration hold.</summary>
    TakesLargestMagnitudeAndDuration = 16,
}
