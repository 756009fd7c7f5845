namespace Brindlemark.Game.Model.Missions;

/// <summary>What holds for missions of a <see cref="MissionType"/>: its row in <see cref="MissionGoals"/>.</summary>
/// <param name="Label">Names the type on cards and in the journal.</param>
/// <param name="Count">What the mission counts, as the live game has it now.</param>
/// <param name="Baseline">
/// The same count as it was noted when the mission was accepted; by default that of
/// <see cref="ActiveMission.progressCountAtAcceptance"/>, which is noted for every type.
/// </param>
public sealed record MissionGoal(
    string Label, Func<ActiveMission, long> Count, Func<ActiveMission, long>? Baseline = null)
{
    /// <summary>The progress that completes it, if that is not the mission's own quantity.</summary>
    public int? Needed { get; init; }

    public MissionFallBack FallsBack { get; init; }

    /// <summary>No mission of this type can be completed, so none should be authored.</summary>
    public bool IsOutOfReach { get; init; }

    /// <summary>For a type that asks for levels, the last one there is.</summary>
    public int? LastLevel { get; init; }

    /// <summary>Whether a party that came home, from a won fight or a lost one, has taken part in it.</summary>
    public Func<ActiveMission, ExpeditionData, bool, bool> IsHelpedBy { get; init; } = (_, _, _) => false;

    /// <summary>What it is about, whose card a tap on its picture opens.</summary>
    public Func<ActiveMission, object?> Subject { get; init; } = _ => null;

    /// <summary>What the customers do of whom it brings more into the shop.</summary>
    public NPCTradingOperation? Customers { get; init; }

    public string WordsWhenDone { get; init; } = "Complete!";

    /// <summary>By default its definition's line, with the numbers.</summary>
    public string? WordsUntilThen { get; init; }
}
