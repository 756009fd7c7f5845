namespace Brindlemark.Game.Services;

/// <summary>A leaderboard's id with the game services of one kind of device.</summary>
public sealed class PlatformSocialLeaderboardIDs
{
    public string leaderboardId = "";
    public string platform = "";
}
