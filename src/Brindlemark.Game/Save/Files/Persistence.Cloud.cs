using Brindlemark.Game.Ui.Options;
using Brindlemark.Game.Ui.Services;

namespace Brindlemark.Game.Save;

public static partial class Persistence
{
    /// <summary>Makes the text of <see cref="toJSONString"/> beside the loop, from the game as it is now.</summary>
    public static void ToJSONInBackground(PlayerData game, Action<SaveGame, string> use)
    {
        game.saveDescription = game.CreateSaveDescription();
        var snapshot = (PlayerData)SavedJson.Snapshot(game);
        GameServices.WorkBesideLoop(() =>
        {
            var json = SavedJson.ToText(snapshot);
            return () => use(snapshot, json);
        });
    }

    /// <summary>
    /// Reads a downloaded game beside the loop, takes it into a local slot and, when asked to, makes it the live one.
    /// </summary>
    /// <param name="cloudDataLoaded">Its text in UTF-8.</param>
    /// <param name="name">The uid under which the copy was kept; a text with any other is refused.</param>
    /// <param name="isUnasked">The player did not choose it, so it only replaces a live game played less.</param>
    public static void OnCloudDataLoaded(
        byte[] cloudDataLoaded, CloudLoadOperation loadOperation, string? name = null, bool isUnasked = false) =>
        GameServices.WorkBesideLoop(() =>
        {
            var game = SaveText.Read<PlayerData>(cloudDataLoaded);
            return () =>
            {
                if (game is null || (name is not null && game.uid != name))
                    RefuseCloudText(cloudDataLoaded.Length);
                else if (!isUnasked || IsAheadOfLiveGame(game))
                    ReceiveCloudGame(game, loadOperation == CloudLoadOperation.ResetCurrentGame);
                if (isUnasked && game is not null && game == PlayerData.instance)
                {
                    game.gold += LoyaltyBonus.PaidInThisRunTo(game.uid);
                    SaveInBackgroundIfChanged(game);
                }
                CloudGameSynchronizeNotifier.RequestHideNotifier?.Invoke();
            };
        });

    private static bool IsAheadOfLiveGame(PlayerData game) =>
        game.uid == PlayerData.instance.uid && game.secondsPlayed > PlayerData.instance.secondsPlayed;

    private static void RefuseCloudText(int length)
    {
        Log.Warning($"Unable to load the JSON format structure from a text of {length} bytes");
        ShowCloudFailure();
    }

    private static void ShowCloudFailure() =>
        FloatingTextManager.RequestShowText?.Invoke("Unable to load cloud save!");

    private static void ReceiveCloudGame(PlayerData game, bool becomesLive)
    {
        if (game.bundleVersionCode > GameManager.instance.bundleVersionCode)
            RefuseNewerCloudGame(game, becomesLive);
        else
            // A copy of the live game always replaces it: the live game's next save would overwrite it in the slot.
            TakeInCloudGame(game, becomesLive || game.uid == PlayerData.instance?.uid);
        // Once the game is written: reading the slots earlier would hold up the loop until then.
        WriteQueue.Add(() => () =>
        {
            RefreshLocalGameMetaData();
            SetupOptions.RequestDisplayGameList?.Invoke();
        });
    }

    private static void RefuseNewerCloudGame(PlayerData game, bool becomesLive)
    {
        GameManager.bPlayerDataVersionConflict = true;
        if (becomesLive)
            SystemAnnouncement.RequestMakeAnnouncement?.Invoke(
                ValidationManager.PlayerCloudDataVersionWarning(game), "Announcements");
        else
            GameManager.instance.RequestUpgrade();
    }

    private static void TakeInCloudGame(PlayerData game, bool becomesLive)
    {
        var slot = FindSlot(game.uid);
        if (slot == -1)
            slot = IsSlot(PreferredLoadSlot) && !saveFileExists(PreferredLoadSlot)
                ? PreferredLoadSlot
                : GetFirstEmptySlot();
        if (slot == -1)
        {
            ShowError(DisplayErrorMessage.ALL_SAVE_SLOTS_USED);
            return;
        }
        if ((becomesLive && !TryLeaveLiveGameFor(game)) || !TryKeepGameIn(slot))
            return;
        Prepare(game, becomesLive);
        game.saveGameSlot = slot;
        SaveAsQuittingInBackground(game);
        if (!becomesLive)
            return;
        GameManager.instance.ResetPlayerToLoaded(game, slot);
        if (PlayerData.instance == game)
            FloatingIconText.ShowFloatingIconText(FloatingIconText.SAVE_SPRITE, "Game Loaded!");
        else
            ShowCloudFailure();
    }

    /// <summary>Whatever is open holds things of the live game, so it is closed before that game goes.</summary>
    private static bool TryLeaveLiveGameFor(PlayerData next)
    {
        GameManager.instance.ReturnToMainMenu();
        // A game that gives way to its own cloud copy must not be uploaded in that one's place.
        return PlayerData.instance is not { } live
            || TrySaveNow(live, live.saveGameSlot, ignoreCallback: live.uid == next.uid);
    }

    /// <summary>Copies the slot's game aside, as the next saves replace both its file and its backup.</summary>
    private static bool TryKeepGameIn(int slot)
    {
        try
        {
            new SlotFile(GetFilePathForSlot(slot)).KeepReplaced();
            return true;
        }
        catch (IOException failure)
        {
            Log.Error($"Persistence(TryKeepGameIn): {failure.Message}");
            ShowError(DisplayErrorMessage.FILEOPERATION_ERRORWRITING);
            return false;
        }
    }
}
