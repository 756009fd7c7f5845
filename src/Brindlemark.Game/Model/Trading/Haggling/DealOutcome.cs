namespace Brindlemark.Game.Model.Trading;

/// <summary>What came of an offer: its refusal, or what the customer gained by the deal.</summary>
public sealed record DealOutcome(Refusal? Refusal = null)
{
    public long ExperienceGained { get; init; }

    public bool HasGainedLevel { get; init; }

    /// <summary>How far the mood has really moved; like goodwill, it stops at the ends of its scale.</summary>
    public int MoodChange { get; init; }

    public int GoodwillChange { get; init; }
}
