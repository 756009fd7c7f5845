using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Save;

public static partial class Persistence
{
    private const float CLOUD_NOTICE_SECONDS = 3;

    /// <summary>Takes a downloaded game into a local slot and, when asked to, makes it the live one.</summary>
    public static void OnCloudDataLoaded(string cloudDataLoaded, CloudLoadOperation loadOperation)
    {
        var becomesLive = loadOperation == CloudLoadOperation.ResetCurrentGame;
        if (CreateFromJSONString(cloudDataLoaded, becomesLive) is { } game)
        {
            if (game.bundleVersionCode > GameManager.instance.bundleVersionCode)
                RefuseNewerCloudGame(game, becomesLive);
            else
                TakeInCloudGame(game, becomesLive);
            RefreshLocalGameMetaData();
            SetupOptions.RequestDisplayGameList?.Invoke();
        }
        else
        {
            Log.Warning($"Unable to load the JSON format structure from a text of {cloudDataLoaded.Length} characters");
            FloatingTextManager.RequestShowText?.Invoke("Unable to load cloud save!", null, false, false,
                CLOUD_NOTICE_SECONDS);
        }
        CloudGameSynchronizeNotifier.RequestHideNotifier?.Invoke();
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
        if (becomesLive && PlayerData.instance is { } live && live.uid != game.uid
            && !TrySaveNow(live, live.saveGameSlot))
            return;
        game.saveGameSlot = slot;
        SavePlayerData(game, true, slot, false);
        if (becomesLive)
            GameManager.instance.ResetPlayerToLoaded(game, slot);
    }
}
