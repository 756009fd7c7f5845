namespace Brindlemark.Game.Services;

/// <summary>When an achievement was reached, announced and acknowledged, in seconds of the game clock.</summary>
public sealed class AchievementAttainment
{
    public string guid = "";
    public int timeAchieved;
    public int timeAchievementAnnounced;
    public int timeAchievementConfirmed;

    public bool isAchieved => timeAchieved > 0;
    public bool isConfirmed => timeAchievementConfirmed > 0;
}
