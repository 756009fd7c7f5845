using System.Text;

namespace Brindlemark.Game.Save;

public static partial class Persistence
{
    // More than anybody can buy. A count in the millions, from an edited saved game, would use up the memory.
    private const int MOST_OWNED_SLOTS = 5000;

    /// <summary>
    /// The slot's game, or else its backup's, or else a new one; what could not be read is kept aside.
    /// </summary>
    /// <param name="doPostLoadProcessing">The game is going to be played. Without it no file is touched.</param>
    public static PlayerData LoadFromSaveSlot(
        int saveSlot, bool doPostLoadProcessing, ref bool loadedBackup, ref bool loadedNewGame)
    {
        WaitForPendingWrites();
        var file = new SlotFile(GetFilePathForSlot(saveSlot));
        var wasInterrupted = file.WasInterrupted;
        if (wasInterrupted && doPostLoadProcessing)
            ShowError(DisplayErrorMessage.FILEOPERATION_ERRORSAVING);

        var game = file.Read<PlayerData>(wasInterrupted, out var isBackup);
        loadedBackup = game is not null && isBackup;
        loadedNewGame = game is null;
        game ??= CreateNewGame();
        if (doPostLoadProcessing)
            LockedSlots.Remove(saveSlot);
        if (file.IsLocked)
            Shield(saveSlot);
        // A newer build's game may be whole although this one cannot read it. With that build's number on the game that
        // takes its place, the version check forbids all saves, which keeps the file.
        else if ((loadedBackup || loadedNewGame) && file.Build is var build
            && build > GameManager.instance.bundleVersionCode)
            game.bundleVersionCode = build;
        else if (doPostLoadProcessing && loadedBackup)
            file.RestoreBackup();
        else if (doPostLoadProcessing && loadedNewGame)
            file.SetAside();

        try
        {
            Prepare(game, doPostLoadProcessing);
        }
        catch (Exception failure)
        {
            if (!doPostLoadProcessing || !TryGiveUpGame(saveSlot, failure))
                throw;
            return LoadFromSaveSlot(saveSlot, true, ref loadedBackup, ref loadedNewGame);
        }
        game.saveGameSlot = saveSlot;
        if (PlayerData.instance is { } live)
            live.gold = live.gold;
        return game;
    }

    /// <summary>From now on the game that the slot gives counts as unreadable. False when it gives none.</summary>
    /// <param name="saveSlot">Any number; only a slot holds a game.</param>
    /// <param name="failure">What made it impossible to play.</param>
    public static bool TryGiveUpGame(int saveSlot, Exception failure)
    {
        WaitForPendingWrites();
        if (!new SlotFile(GetFilePathForSlot(saveSlot)).TryGiveUpGame())
            return false;
        Log.Error($"Persistence(TryGiveUpGame): The game in slot {saveSlot} cannot be played: {failure}");
        return true;
    }

    /// <summary>Reads clear or enciphered text; null when it is not a whole game.</summary>
    /// <param name="refreshDetails">Also makes the game playable.</param>
    public static PlayerData? CreateFromJSONString(string? JSONString, bool refreshDetails)
    {
        var game = SaveText.Read<PlayerData>(Encoding.UTF8.GetBytes(JSONString ?? ""));
        if (game is not null)
            Prepare(game, refreshDetails);
        return game;
    }

    /// <summary>The whole text of a file; empty when it cannot be read.</summary>
    public static string LoadPath(string path)
    {
        WaitForPendingWrites();
        return Encoding.UTF8.GetString(new SlotFile(path).TextOf(path));
    }

    public static PlayerData CreateNewGame()
    {
        var game = new PlayerData();
        game.ResetData(GameManager.instance);
        return game;
    }

    private static void Prepare(PlayerData game, bool isToBePlayed)
    {
        game.VariableInit();
        game.shopOwnedSlots = Math.Min(game.shopOwnedSlots, MOST_OWNED_SLOTS);
        game.inventoryOwnedSlots = Math.Min(game.inventoryOwnedSlots, MOST_OWNED_SLOTS);
        if (!isToBePlayed)
            return;
        game.saveDescription = game.CreateSaveDescription();
        game.DoPostLoadProcessing();
    }
}
