/*
 * Compares the live game with the listed cloud copies, one entry per pass of a routine that wakes
 * each second. CheckCloudGamesSynchronization starts the routine, TryBringIntoLine judges an
 * entry, and Pull or Push starts the transfer. The passes are paced by isWorking and
 * cloudGamesListLoaded, which the platform's callbacks change, while initialCloudSyncStatus
 * decides when the loop ends.
 */
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Services;

public sealed partial class GenericCloudSaveSystem
{
    public const string CLOUDSYNC_LATERGAME =
        "<b><color=#FFFFFF>\nOne of your cloud game versions is more recent than this App version.\n\n</color>"
        + "<i><color=white>Cloud game loading has been disabled to prevent possible version conflicts.</color></i>"
        + "\n\n<color=yellow>Please upgrade as soon as possible.</color></b>";

    public static CloudSyncStatus initialCloudSyncStatus;
    public static bool isRunningSyncCheck;

    public static bool IsSynchronisationOver =>
        initialCloudSyncStatus is CloudSyncStatus.Complete or CloudSyncStatus.Errored;

    // Not during a video: its reward belongs to the game in which it was started.
    private static bool CanCompare =>
        !isWorking && cloudGamesListLoaded && PlayerData.instance is not null && !AdManager.showingInterstitial;

    /// <summary>Once a run: brings the live game and its cloud copy into line; the one played longer wins.</summary>
    public void CheckCloudGamesSynchronization()
    {
        if (initialCloudSyncStatus != CloudSyncStatus.NotDone)
            Log.Info("GPG_CloudSaveSystem(CheckCloudSynchronization): Cloud Sync has already been done.");
        // The status stays NotDone while the routine waits for the game or the list, so
        // isRunningSyncCheck is what stops a second routine then.
        if (initialCloudSyncStatus != CloudSyncStatus.NotDone || isRunningSyncCheck)
            return;
        if (!cloudGamesListLoaded)
            GetCloudSaveGameList();
        if (Authenticated)
            StartRoutine(Synchronise());
    }

    private IEnumerable<Wait> Synchronise()
    {
        isRunningSyncCheck = true;
        // The pattern also fails on a null instance, so the loop waits for the manager to exist as
        // well as to start.
        while (GameManager.instance is not { hasStarted: true })
            yield return Wait.Seconds(1);
        ShowListNotice();

        var hasMetNewerBuild = false;
        for (var index = 0; !IsSynchronisationOver && !hasMetNewerBuild;)
        {
            if (CanCompare)
            {
                if (cloudSaveMetadata.ElementAtOrDefault(index) is { } entry)
                    hasMetNewerBuild = !TryBringIntoLine(entry, index);
                // With three entries the third pass makes index 3 and completes; an empty list
                // completes on its first pass, as 1 >= 0. Complete means that the entries were
                // gone through: it overwrites the status of a transfer begun in this same pass,
                // which may still be under way.
                if (++index >= cloudSaveMetadata.Count)
                    initialCloudSyncStatus = CloudSyncStatus.Complete;
            }
            yield return Wait.Seconds(1);
        }
        CloudGameSynchronizeNotifier.RequestHideNotifier?.Invoke();
        isRunningSyncCheck = false;
    }

    /// <summary>False for a copy from a newer build, after telling the player.</summary>
    private bool TryBringIntoLine(LocalSavedGameMetadata entry, int index)
    {
        var live = PlayerData.instance;
        var isLive = entry.name == live.uid;
        if (entry.version > GameManager.instance.bundleVersionCode)
        {
            // Cloud saving is switched off only if the newer copy is the live game's own; for
            // another game's copy the setting keeps its value.
            live.isCloudSave &= !isLive;
            SystemAnnouncement.RequestMakeAnnouncement?.Invoke(CLOUDSYNC_LATERGAME, "Announcements");
            return false;
        }
        // With 600 seconds in the cloud, a live game at 500 is pulled and one at 700 is pushed; at
        // 600 nothing moves.
        if (isLive && live.secondsPlayed < entry.playtimeSeconds)
            Pull(live, index);
        else if (isLive && live.secondsPlayed > entry.playtimeSeconds)
            Push(live, index);
        return true;
    }

    private void Pull(PlayerData live, int index)
    {
        ShowListNotice();
        initialCloudSyncStatus = CloudSyncStatus.SynchronizingPullFromCloud;
        CloudGameSynchronizeNotifier.RequestDisplayLoadGameNotifier?.Invoke(index);
        LoadFromCloud(live.uid, CloudLoadOperation.ResetCurrentGame, isUnasked: true);
    }

    private void Push(PlayerData live, int index)
    {
        initialCloudSyncStatus = CloudSyncStatus.SynchronizingPushToCloud;
        // Raised before the JSON exists, so that CanCompare holds the next pass back while it is
        // being made. Pull needs no such line, as LoadFromCloud raises the flag itself.
        isWorking = true;
        CloudGameSynchronizeNotifier.RequestDisplayPushGameNotifier?.Invoke(index);
        Persistence.ToJSONInBackground(live, Upload);
    }

    private static void ShowListNotice() => CloudGameSynchronizeNotifier.RequestDisplayNotifier?.Invoke(
        CloudGameSynchronizeNotifier.messageLoadInitialGameList);
}
