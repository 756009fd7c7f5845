/*
 * Turns game events into checks of achievements and leaderboards. Create subscribes the one
 * instance to the static CheckAchievements delegate, which other code invokes.
 * CheckCurrentAchievements then picks a path: a fresh start for a new game, everything at once on
 * shutdown, or a routine spread over frames. isChecking is true while that routine runs and keeps
 * other checks out.
 */
namespace Brindlemark.Game.Services;

/// <summary>Hears of the moments that may earn an achievement or raise a score, and has them reported.</summary>
public sealed class AchievementManager : Scheduler
{
    public static AchievementManager? instance;

    /// <summary>The trigger, and the uid of what it concerns or "".</summary>
    public static Action<AchievementEvent, string>? CheckAchievements;

    public readonly IReadOnlyList<Achievement> achievements = ContentLibrary.Current.All<Achievement>();
    public readonly IReadOnlyList<Leaderboard> leaderboards = ContentLibrary.Current.All<Leaderboard>();

    private bool isChecking;
    private string currentPlayerdataUID = "";

    /// <summary>Becomes the manager, unless there is one.</summary>
    public void Create()
    {
        // A second manager returns before subscribing, so an event is not handled twice.
        if (instance is not null)
            return;
        instance = this;
        CheckAchievements += CheckCurrentAchievements;
    }

    /// <summary>The first event of a game checks every achievement anew. An event during a check is dropped.</summary>
    public void CheckCurrentAchievements(AchievementEvent trigger, string focusUID)
    {
        if (isChecking || PlayerData.instance is not { } game)
            return;
        // A game with another uid takes this path whatever the trigger. The event goes no further,
        // so the leaderboards are first checked at a later one.
        if (currentPlayerdataUID == "" || currentPlayerdataUID != game.uid)
            Init();
        else if (trigger == AchievementEvent.AppShutdown)
            CheckAchievementsOnShutdown();
        else
            StartRoutine(CheckAllAchievements(trigger, focusUID));
    }

    public void Init()
    {
        if (PlayerData.instance is not { } game)
            return;
        currentPlayerdataUID = game.uid;
        foreach (var achievement in achievements)
            achievement.Init();
    }

    /// <summary>Everything at once, whatever its trigger.</summary>
    public void CheckAchievementsOnShutdown()
    {
        // Also guards direct calls: while the routine is part way through, this does nothing.
        if (isChecking)
            return;
        foreach (var achievement in achievements)
            achievement.CheckRecordSpecificAchievementDetails();
        foreach (var leaderboard in leaderboards)
            leaderboard.CheckScoreboard(AchievementEvent.AppShutdown, ignoreTrigger: true);
    }

    public void LoadSocialAchievements() => GameServices.Current?.LoadAchievements(progress =>
    {
        foreach (var (id, percent) in progress)
            SetSocialAchievementStatus(id, percent);
    });

    /// <summary>
    /// An unknown id is ignored. The value set here decides later reports: after 100,
    /// RecordOnPlatform finds 100 &lt;= 100 and sends nothing.
    /// </summary>
    public void SetSocialAchievementStatus(string id, double percent) => Find(id)?.currentAchievementValue = percent;

    /// <summary>
    /// Matches an id of any platform, not just that of this device, and takes the first achievement
    /// that has it.
    /// </summary>
    public Achievement? Find(string id) => achievements.FirstOrDefault(achievement =>
        achievement.platformSocialAchievementIDs.Exists(record => record.achievementID == id));

    private IEnumerable<Wait> CheckAllAchievements(AchievementEvent trigger, string focusUID)
    {
        // The body of an iterator starts when it is first advanced, so the flag goes up then and
        // not when the method is called.
        isChecking = true;
        try
        {
            foreach (var achievement in achievements.Reverse())
            {
                // A frame is given up only after an achievement that listens to this event: with 2
                // matches among 30, this loop takes 2 frames.
                if (achievement.CheckAchievementOnTrigger(trigger, focusUID))
                    yield return Wait.EndOfFrame;
            }
            foreach (var leaderboard in leaderboards)
            {
                leaderboard.CheckScoreboard(trigger, ignoreTrigger: false);
                // Each leaderboard costs a frame, whether or not its trigger matched.
                yield return Wait.EndOfFrame;
            }
        }
        finally
        {
            // Runs when a check throws or the started routine is disposed, too. A flag left true
            // would drop every later event.
            isChecking = false;
        }
    }
}
