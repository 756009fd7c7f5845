/*
 * Carries out the cloud transfers of GenericCloudSaveSystem through callbacks of the game
 * services. Downloads and uploads first pass through Open, which hands the opened game to a read
 * or a commit; listings go through FetchList. Progress lives in static members of
 * GenericCloudSaveSystem, where isWorking and cloudGamesListLoaded also hold back the
 * synchronisation loop. Init must come before SaveToCloud, which takes its upload from the owner.
 */
using System.Text;
using Brindlemark.Game.Ui.Services;
using static Brindlemark.Game.Services.GenericCloudSaveSystem;

namespace Brindlemark.Game.Services;

/// <summary>Lists, uploads, downloads and deletes cloud copies through the game services.</summary>
public sealed class GPG_CloudSaveSystem : ICloudSaveSystem
{
    private GenericCloudSaveSystem genericCloudSaveSystem = null!;

    private static IGameServices Platform => GameServices.Current!;

    public void Init(GenericCloudSaveSystem owner) => genericCloudSaveSystem = owner;

    /// <summary>
    /// A failure here ends the synchronisation as Errored; its loop would otherwise keep waiting
    /// for a list that does not come.
    /// </summary>
    public void GetCloudSaveGameList() => FetchList(failsSynchronisation: true);

    public void DeleteCloudGame(ISavedGameMetadata game) => Platform.Delete(game, status =>
    {
        if (status != RequestStatus.Success)
            TellOfFailure("deleting", status);
    });

    public void LoadFromCloud(string name, CloudLoadOperation operation, bool isUnasked)
    {
        (isWorking, loadOperation) = (true, operation);
        CloudGameSynchronizeNotifier.RequestDisplayLoadGameNotifier?.Invoke(Persistence.PreferredLoadSlot);
        Open(name, isForWriting: false, game => Platform.Read(game, (status, data) =>
        {
            if (status != RequestStatus.Success)
            {
                Log.Warning($"Error reading game: {status}");
                TellOfFailure("loading", status);
                return;
            }
            // The data is handed over while loadOperation still names this download, and only then
            // are both values reset.
            Persistence.OnCloudDataLoaded(data, operation, name, isUnasked);
            (isWorking, loadOperation) = (false, CloudLoadOperation.ResetCurrentGame);
        }));
    }

    public void SaveToCloud()
    {
        isWorking = true;
        if (!Authenticated)
        {
            // Push has raised the flag before its JSON gets here. Left up after a sign-out, it
            // would keep CanCompare false and the synchronisation loop waiting.
            isWorking = false;
            return;
        }
        // SetCloudSaveDetails swaps in a new record, so this local keeps the upload unchanged
        // while the game is being opened.
        var upload = genericCloudSaveSystem.TransferInHand;
        Open(upload.Name, isForWriting: true, game => GameServices.WorkBesideLoop(() =>
        {
            var data = Encoding.UTF8.GetBytes(upload.Json);
            return () => Platform.Commit(game, data, upload.PlayTime, upload.Description, HandleCommitted);
        }));
    }

    private static void Open(string name, bool isForWriting, Action<ISavedGameMetadata> use) =>
        Platform.Open(name, isForWriting, (status, game) =>
        {
            if (status == RequestStatus.Success)
            {
                use(game!);
            }
            else
            {
                Log.Warning($"CloudSave(SaveGameOpened): Error opening game: {status}");
                TellOfFailure(isForWriting ? "saving" : "loading", status);
            }
            isWorking = false;
        });

    private static void HandleCommitted(RequestStatus status, ISavedGameMetadata? game)
    {
        if (status == RequestStatus.Success)
        {
            OnSaveGameUpdated?.Invoke(game!);
            // While entries are still being compared, a new list brings in the play time just
            // uploaded. If that fetch fails, the status is not set to Errored.
            if (initialCloudSyncStatus != CloudSyncStatus.Complete)
                FetchList(failsSynchronisation: false);
        }
        else
        {
            TellOfFailure("saving", status);
        }
        isWorking = false;
    }

    private static void TellOfFailure(string doing, RequestStatus status) =>
        FloatingTextManager.RequestShowText?.Invoke($"Error {doing} game '{status}'");

    /// <summary>
    /// The list counts as not loaded until the answer is in, which holds CanCompare back even after
    /// HandleCommitted has lowered isWorking.
    /// </summary>
    private static void FetchList(bool failsSynchronisation)
    {
        (isWorking, cloudGamesListLoaded) = (true, false);
        Platform.FetchAll((status, games) =>
        {
            if (status == RequestStatus.Success)
            {
                // A known name is replaced in place, so the index that Synchronise has reached
                // still fits after another fetch.
                games.ForEach(Remember);
                cloudGamesListLoaded = true;
            }
            else
            {
                FloatingTextManager.RequestShowText?.Invoke($"Error '{status}' loading save game list");
                if (failsSynchronisation && initialCloudSyncStatus != CloudSyncStatus.Complete)
                    initialCloudSyncStatus = CloudSyncStatus.Errored;
            }
            isWorking = false;
        });
    }
}
