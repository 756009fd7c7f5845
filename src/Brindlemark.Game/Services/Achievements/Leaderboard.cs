namespace Brindlemark.Game.Services;

/// <summary>One figure of the live game, whose best the game services keep.</summary>
[ContentFolder("honours/leaderboards")]
public class Leaderboard : Asset
{
    public string guid = "";
    public string leaderboardName = "";
    public Sprite? spriteLeaderboard;
    public string description = "";

    /// <summary>What has it checked, besides a pause and quitting.</summary>
    public AchievementEvent triggeringEvent;
    public List<PlatformSocialLeaderboardIDs> platformSocialLeaderboardIDs = [];
    public LeaderboardType leaderboardType;

    /// <summary>The kinds of item or monster that count; all of them while it is empty.</summary>
    public List<string> leaderboardTypeGUIDs = [];

    /// <summary>The last score that was accepted in this run.</summary>
    public long currentScore { get; private set; }

    /// <summary>Null when it has no id on this kind of device, and so is never reported.</summary>
    public string? PlatformID =>
        platformSocialLeaderboardIDs.Find(record => record.platform == Device.Current.Kind)?.leaderboardId;

    /// <summary>True when there was a higher score to report.</summary>
    public bool CheckScoreboard(AchievementEvent trigger, bool ignoreTrigger)
    {
        if (PlayerData.instance is null || (trigger != triggeringEvent && !ignoreTrigger))
            return false;
        var score = calculateScore();
        if (currentScore >= score)
            return false;
        RecordNewScore(score);
        return true;
    }

    public void RecordNewScore(long score)
    {
        if (PlayerData.instance is null || PlatformID is not { } id)
            return;
        Log.Info($"Leaderboard(RecordNewScore): Recording score of {score} for {leaderboardName}");
        GameServices.Current?.ReportScore(score, id, isAccepted =>
        {
            if (isAccepted)
                AnnounceNewScore(currentScore = score);
        });
    }

    public void AnnounceNewScore(long score) =>
        Log.Info($"Leaderboard(AnnounceNewScore): Score {score} is the new high for leaderboard {leaderboardName}");

    public virtual long calculateScore() => PlayerData.instance is not { } game ? 0 : leaderboardType switch
    {
        LeaderboardType.Gold => game.gold,
        LeaderboardType.MOBsSlain when CountsAll => game.numberDefeatedMOBS,
        LeaderboardType.MOBsSlain => leaderboardTypeGUIDs.Sum(uid => (long)game.countMOBTemplateKills(uid)),
        LeaderboardType.LocationsExplored => game.locationsExplored.Count(place => place.victories > 0),
        LeaderboardType.ItemCountCrafted when CountsAll => game.numberOfItemsCrafted,
        LeaderboardType.ItemCountCrafted => CountedItems(game).Sum(history => history.craftedCount),
        LeaderboardType.ItemValueCrafted => CountedItems(game).Sum(history => history.craftedValue),
        LeaderboardType.ItemAvgQualityCrafted => AverageQuality(game),
        _ => ReportUnknownType(),
    };

    private bool CountsAll => leaderboardTypeGUIDs.Count == 0;

    private IEnumerable<ItemTemplateHistory> CountedItems(PlayerData game) =>
        game.itemTemplateHistory.Where(history => CountsAll || leaderboardTypeGUIDs.Contains(history.itemTemplateUID));

    /// <summary>A recipe that was only looked at has a history too, which says nothing of quality.</summary>
    private static long AverageQuality(PlayerData game) => (long)MathF.Round(game.crafters
        .SelectMany(crafter => crafter.crafterTemplateHistory).Where(history => history.craftedItemCount > 0)
        .Select(history => history.averageQuality).DefaultIfEmpty().Average());

    private long ReportUnknownType()
    {
        Log.Error($"Unknown type of leaderboard '{leaderboardType}'");
        return 0;
    }
}
