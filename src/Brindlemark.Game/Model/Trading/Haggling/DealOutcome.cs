namespace Brindlemark.Game.Model.Trading;

/// <summary>What came of an offer: its refusal, or what the customer gained by the deal.</summary>
public sealed record DealOutcome(Refusal? Refusal = null)
{
    public long ExperienceGained { get; init; }

    public bool HasGainedLevel { get; init; }

    /// <summary>What is left of it at the end of the scale, as for goodwill.</summary>
    public int MoodChange { get; init; }

    public int GoodwillChange { get; init; }
}
