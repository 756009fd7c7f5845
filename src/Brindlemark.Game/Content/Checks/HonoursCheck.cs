namespace Brindlemark.Game.Content;

/// <summary>Every achievement can be earned and reported, and every leaderboard counts things that exist.</summary>
public sealed class HonoursCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var achievement in content.All<Achievement>())
        {
            if (achievement.PlatformID is null)
                report.Error(achievement, $"has no id for the {Device.Current.Kind}");
            if (achievement is Achievement_CrafterRank { crafterTemplate: null })
                report.Error(achievement, "names no profession");
            if (achievement.triggerEventUID is not "" and var uid && content.Find<Asset>(uid) is null)
                report.Error(achievement, $"listens to '{uid}', which does not exist");
        }
        foreach (var board in content.All<Leaderboard>())
        {
            if (board.PlatformID is null)
                report.Error(board, $"has no id for the {Device.Current.Kind}");
            foreach (var uid in board.leaderboardTypeGUIDs.Where(uid => content.Find<Asset>(uid) is null))
                report.Error(board, $"counts '{uid}', which does not exist");
        }
    }
}
