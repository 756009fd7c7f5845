/*
 * Selects which figure of the live game Leaderboard.calculateScore returns.
 */
namespace Brindlemark.Game.Services;

/// <summary>What a leaderboard counts.</summary>
public enum LeaderboardType
{
    Gold,
    MOBsSlain,
    LocationsExplored,
    ItemCountCrafted,
    ItemValueCrafted,
    ItemAvgQualityCrafted,
}
