namespace Brindlemark.Game.Services;

/// <summary>Achievements are not kept yet: the game reports its triggers here, and nothing listens.</summary>
public static class AchievementManager
{
    /// <summary>The trigger, and the uid of what it concerns or "".</summary>
    public static Action<AchievementEvent, string>? CheckAchievements;
}
