namespace Brindlemark.Game.Model.Trading;

/// <summary>What came of an offer: the reason why it was refused, or what the customer gained by the deal.</summary>
public sealed record DealOutcome(string? Refusal = null, float RefusalSeconds = 0)
{
    public long ExperienceGained { get; init; }

    public bool HasGainedLevel { get; init; }
}
