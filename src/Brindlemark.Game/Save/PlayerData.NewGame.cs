using System.Globalization;

namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    // So long before the start that the first save of a new game is due for the cloud at once.
    private const int NEW_GAME_CLOUD_SAVE_SECONDS = -300;

    /// <summary>Year, day of the year, hour, minute and second of this moment in UTC, run together.</summary>
    public string deriveUID => UidAt(Clock.UtcNow);

    private static string currentStartDateTime => StartDateTimeAt(Clock.UtcNow);

    /// <summary>Turns a freshly constructed record into a brand-new game.</summary>
    public void ResetData(GameManager manager)
    {
        Log.Info("PlayerData(ResetData): Creating a new Game!");
        InitData();
        latestVersion = manager.latestVersion;
        bundleVersionCode = manager.bundleVersionCode;
        npcDatabaseVersion = NPCDatabase.instance.databaseVersion;
        _previousGold = 0;
        _gold = _newGoldAmount = _lastGoldChange = manager.startingGold;
        shopOwnedSlots = manager.initialShopSlots;
        inventoryOwnedSlots = manager.initialInventorySlots;
        HireStartingCrafters();
        PadShopInventoryToSize(shopOwnedSlots);
        inventory.PadInventory(inventoryOwnedSlots, false);
    }

    /// <summary>Adds one crafter of each profession that every shop starts with and this one lacks.</summary>
    internal void HireStartingCrafters()
    {
        foreach (var template in CrafterDatabase.instance.crafterTemplates)
        {
            if (template.isAssignedAtStartup && !hasCrafterOfType(template.crafterName))
                crafters.Add(new CrafterData(template.uid, template.crafterName));
        }
    }

    private void InitData()
    {
        VariableInit();
        _numberOfQuests = _numberOfCombats = _numberOfExpeditions = _shopRevenue = 0;
        secondsPlayed = sessionsPlayed = secondsElapsed = numberOfDefeats = numberOfVictories = 0;
        _lastStartedSeconds = _lastCheckpointSeconds = (float)Clock.RealTime; // not the hours spent in another game
        saveGameSlot = -1;
        isCloudSave = false;
        createdDevice = Device.Current.Name;
        createdDeviceId = Device.Current.UniqueId;
        lastCloudSaveSeconds = NEW_GAME_CLOUD_SAVE_SECONDS;
        startDateTime = currentStartDateTime;
        lastModified = Clock.UtcNow.ToString("g", CultureInfo.InvariantCulture);
        uid = UnusedUid();
        Log.Info($"New UID={uid}");
    }

    // Slots are told apart by uid, so a game made within the same second as a stored one takes the next second's.
    private static string UnusedUid()
    {
        var moment = Clock.UtcNow;
        while (Persistence.GetLocalMetadataForUID(UidAt(moment)) is not null)
            moment = moment.AddSeconds(1);
        return UidAt(moment);
    }

    private static string UidAt(DateTime moment) => StartDateTimeAt(moment).Replace(".", "").Replace(":", "");

    private static string StartDateTimeAt(DateTime moment) => FormattableString.Invariant(
        $"{moment.Year}.{moment.DayOfYear:000}.{moment.Hour:00}:{moment.Minute:00}:{moment.Second:00}");
}
