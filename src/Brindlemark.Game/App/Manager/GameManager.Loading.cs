using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.App;

public sealed partial class GameManager
{
    /// <summary>
    /// Makes the game of the slot written last the live one; the very first is made, saved and read back.
    /// </summary>
    public void LoadInitialPlayerData()
    {
        if (Persistence.hadProblemSavingData)
            DisplayErrorMessage.Request(DisplayErrorMessage.FILEOPERATION_ERRORSAVING, 5);

        var slot = CURRENT_GAME_SAVE_SLOT = Persistence.MostRecentSaveSlot();
        Log.Info($"GameManager(LoadInitialPlayerData): Most recent slot is '{slot}'");
        if (!Persistence.saveFileExists(slot))
        {
            isFirstTimeEver = true;
            Log.Info("*** First run on new install!");
            SaveInto(Persistence.CreateNewGame(), slot);
        }

        var game = Persistence.LoadFromSaveSlot(slot, true, ref loadedBackup, ref loadedNewGame);
        currentPlayer = MakeLive(game, out var isUpgraded);
        if (Persistence.IsLocked(slot))
            ValidationManager.playerDataValidationErors.Insert(0, Persistence.LockedWarning(slot));
        else if (isUpgraded)
            SaveInto(currentPlayer, slot);

        Persistence.RefreshLocalGameMetaData();
        RealtimeEffectManager.InitRealWorldTracking();
    }

    /// <summary>Starts a new game in the given slot, else in the first empty one.</summary>
    /// <returns>False, after telling the player, when no slot was given and none is free.</returns>
    public bool ResetPlayerToStart(int slot = -1) => ResetPlayerToLoaded(null, slot);

    /// <summary>Makes a game, or a brand-new one, the live game and saves it once.</summary>
    /// <param name="slot">Where it is kept; by default the slot that holds it, or the first empty one.</param>
    /// <returns>False, after telling the player, when there is no slot for it; the live game then stays.</returns>
    public bool ResetPlayerToLoaded(PlayerData? loaded, int slot = -1)
    {
        if (!Persistence.IsSlot(slot) && loaded is not null)
            slot = Persistence.GetLocalSlot(loaded);
        if (!Persistence.IsSlot(slot))
            slot = Persistence.GetFirstEmptySlot();
        if (!Persistence.IsSlot(slot))
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.ALL_SAVE_SLOTS_USED, 3);
            return false;
        }

        SwapLiveGame(loaded ?? Persistence.CreateNewGame());
        CURRENT_GAME_SAVE_SLOT = currentPlayer.saveGameSlot = slot;
        if (!hasStarted)
        {
            CallLater(Init, START_DELAY);
            return true;
        }

        npcPanelManager?.ResetPlayer();
        SaveInto(currentPlayer, slot);
        CraftersList.RefreshCraftersList?.Invoke();
        HeroesList.RefreshList?.Invoke(true);
        CheckMainMenuOverlays();
        NPCPanelManager.ToggleNPCs?.Invoke(true);
        RealtimeEffectManager.InitRealWorldTracking();
        StartClocks();
        TutorialManager.instance.LoadTutorialIndex(true);
        TutorialManager.instance.CheckPlayNextTutorial();
        InventoryWindow.ResetInventoryWindowPaging();
        AnnouncePlayerData();
        return true;
    }

    private void SwapLiveGame(PlayerData game)
    {
        TutorialManager.instance?.PauseTutorial();
        OnLeavingGame?.Invoke();
        CancelCalls();
        boostTick = 0;
        NPCPanelManager.ToggleNPCs?.Invoke(false);
        npcPanelManager?.ResetPlayer();

        currentPlayer = MakeLive(game, out _);
        currentPlayer.gold = currentPlayer.gold; // makes the last change 0, so that no display counts up or down to it
    }

    /// <summary>
    /// Upgrades and repairs a game for play. One that cannot be repaired counts as unreadable: its slot gives another.
    /// </summary>
    private PlayerData MakeLive(PlayerData game, out bool isUpgraded)
    {
        while (true)
        {
            try
            {
                var savedBy = game.bundleVersionCode;
                // The upgrade asks the live game about expeditions. Only the current player is saved, so a repair that
                // fails halfway never reaches the file.
                PlayerData.instance = game;
                ValidationManager.ValidatePlayerDataVersion(game, true);
                ValidationManager.ValidateCurrentPlayerDataSetup();
                isUpgraded = game.bundleVersionCode != savedBy;
                return game;
            }
            catch (Exception failure)
            {
                if (!Persistence.TryGiveUpGame(game.saveGameSlot, failure))
                    throw;
                game = Persistence.LoadFromSaveSlot(game.saveGameSlot, true, ref loadedBackup, ref loadedNewGame);
            }
        }
    }

    private static void SaveInto(PlayerData game, int slot)
    {
        game.saveGameSlot = slot;
        Persistence.SavePlayerData(game, false, slot, true);
    }

    /// <summary>Tells the player when the last load could not use the slot's own file.</summary>
    public void ReportLoadFallback()
    {
        if (Persistence.IsLocked(CURRENT_GAME_SAVE_SLOT))
            return;
        if (loadedBackup)
            DisplayErrorMessage.Request("Error loading game!\n\nRecovered from Backup", 10);
        else if (loadedNewGame)
            DisplayErrorMessage.Request("Error loading game!\n\nRestarting!", 10);
    }
}
