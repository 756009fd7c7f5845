/*
 * Keeps achievements and best scores in the record under home. Each request is queued on
 * homeRequests and reads the file anew, so reports that read, raise and write it follow one
 * another and none overwrites another's change. Answers and windows run on the main loop; if the
 * work fails, reports answer false and readers get an empty record.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Services;

public sealed partial class LocalGameServices
{
    public void ShowAchievements() =>
        ReadRecord(nameof(ShowAchievements), record => HonoursWindow.instance.ShowAchievements(record));

    public void ShowLeaderboards() =>
        ReadRecord(nameof(ShowLeaderboards), record => HonoursWindow.instance.ShowLeaderboards(record));

    public void LoadAchievements(Action<IReadOnlyDictionary<string, double>> answer) =>
        ReadRecord(nameof(LoadAchievements), record => answer(record.Progress));

    public void ReportProgress(string achievementID, double percent, Action<bool> answer) =>
        Ask(homeRequests, nameof(ReportProgress), () =>
        {
            // Raise must stand first, or partial progress would never be stored. A second report
            // of a completed achievement raises nothing, so it is not announced again.
            var isEarned = Raise(record => record.Progress, achievementID, Math.Min(percent, Achievement.COMPLETE))
                && percent >= Achievement.COMPLETE;
            return () =>
            {
                if (isEarned)
                    HonoursWindow.Announce(achievementID);
                answer(true);
            };
        }, () => answer(false));

    public void ReportScore(long score, string leaderboardId, Action<bool> answer) =>
        Ask(homeRequests, nameof(ReportScore), () =>
        {
            // The result is dropped: a score below the best still answers true.
            Raise(record => record.Scores, leaderboardId, score);
            return () => answer(true);
        }, () => answer(false));

    private void ReadRecord(string request, Action<HonoursRecord> answer) => Ask(homeRequests, request, () =>
    {
        var record = HonoursRecord.ReadFrom(home);
        return () => answer(record);
    }, () => answer(new([], [])));

    /// <summary>False when the record holds as much already.</summary>
    private bool Raise<T>(Func<HonoursRecord, Dictionary<string, T>> list, string id, T value)
        where T : struct, INumber<T>
    {
        var record = HonoursRecord.ReadFrom(home);
        // A missing id counts as zero, so a first score of 0 writes nothing. With 500 stored, 400
        // and 500 change nothing and 501 is written.
        if (list(record).GetValueOrDefault(id) >= value)
            return false;
        list(record)[id] = value;
        record.WriteTo(home);
        return true;
    }
}
