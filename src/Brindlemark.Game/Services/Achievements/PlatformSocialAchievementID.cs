namespace Brindlemark.Game.Services;

/// <summary>An achievement's id with the game services of one kind of device.</summary>
public sealed class PlatformSocialAchievementID
{
    public string achievementID = "";
    public string platform = "";
}
