using System.Globalization;

namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    private float _lastStartedSeconds;
    private float _lastCheckpointSeconds;

    /// <summary>Real time since the program started at which this game was loaded.</summary>
    public float lastStartedSeconds { get => _lastStartedSeconds; set => _lastStartedSeconds = value; }

    /// <summary>Real time since the program started up to which the play time is counted.</summary>
    public float lastCheckpointSeconds { get => _lastCheckpointSeconds; set => _lastCheckpointSeconds = value; }

    /// <summary>The bundle code written in a save description, or 0.</summary>
    public static int GetSaveDescriptionBundleVersionCode(string description)
    {
        var parts = description.Split(", " + SAVEDESCRIPTION_VER_PREFIX, 2);
        return parts.Length == 2 && int.TryParse(parts[1].Split(", ")[0], CultureInfo.InvariantCulture, out var code)
            ? code
            : 0;
    }

    public string CreateSaveDescription() => string.Create(CultureInfo.InvariantCulture,
        $"{uid} Heroes:{heroes.Count}, Crafters:{crafters.Count}, Gold:{_gold}, " +
        $"{SAVEDESCRIPTION_VER_PREFIX}{bundleVersionCode}, {SAVEDESCRIPTION_DEVICE_PREFIX}{Device.Current.Name}");

    /// <summary>
    /// Counts the time played since the last checkpoint and stamps the moment from which time away runs.
    /// </summary>
    public void CheckPoint()
    {
        var now = (float)Clock.RealTime;
        var played = (long)(now - _lastCheckpointSeconds);
        secondsElapsed = Math.Max(secondsElapsed + played, 0);
        secondsPlayed = Math.Max(secondsPlayed + played, 0);
        if (secondsElapsed < secondsPlayed)
            (secondsElapsed, secondsPlayed) = (secondsPlayed, secondsElapsed);
        _lastCheckpointSeconds = now;
        lastStopEpochTime = BrindlemarkUtils.currentTimeInSeconds;
        StampModified();
        saveDescription = CreateSaveDescription();
    }

    /// <summary>
    /// Makes a game that was just read playable: counts the session and catches up with the time away.
    /// </summary>
    public void DoPostLoadProcessing()
    {
        _lastStartedSeconds = _lastCheckpointSeconds = (float)Clock.RealTime;
        sessionsPlayed++;
        if (string.IsNullOrEmpty(createdDevice))
            createdDevice = Device.Current.Name;
        if (string.IsNullOrEmpty(createdDeviceId))
            createdDeviceId = Device.Current.UniqueId;
        if (string.IsNullOrEmpty(uid))
            uid = UnusedUid();
        if (startFileTime == 0)
            startFileTime = Clock.UtcNow.ToFileTimeUtc();
        if (lastStopEpochTime != -1)
            AddInactiveSecondsToAllTimers(
                int.CreateSaturating((long)BrindlemarkUtils.currentTimeInSeconds - lastStopEpochTime));
        inventory.PadInventory(inventoryOwnedSlots, false);
        CountKills();
    }

    /// <summary>Applies time away at once. A clock that was set back takes nothing away.</summary>
    public void AddInactiveSecondsToAllTimers(int seconds)
    {
        FollowClock(seconds);
        seconds = Math.Max(seconds, 0);
        foreach (var crafter in crafters)
        {
            if (crafter.isCrafting)
                crafter.IncrementCrafting(seconds, 1);
            PostponeRecurringPerks(crafter.perks, seconds);
        }
        foreach (var shelf in shopInventory)
        {
            if (shelf.itemDetails is not null)
                shelf.secondsOnSale += seconds;
        }
        foreach (var hero in heroes)
            PostponeRecurringPerks(hero.heroPerks, seconds);
        DecrementBoosts(seconds);
        secondsElapsed += seconds;
        lastStopEpochTime = -1;
        // Real time runs on through a pause; the next checkpoint must not count it again, and as time played.
        _lastCheckpointSeconds = (float)Clock.RealTime;
    }

    /// <summary>Moves the noted times with a clock that was set back, so that they stay as long ago.</summary>
    /// <param name="jump">By how many seconds the clock has moved; only those below 0 count.</param>
    public void FollowClock(double jump)
    {
        jump = Math.Min(jump, 0);
        activeExpeditions.ForEach(expedition => expedition.FollowClock(jump));
        var seconds = (int)Math.Round(jump);
        npcs.ForEach(npc => npc.MoveLastVisit(seconds));
        foreach (var hero in heroes)
            Follow(hero.heroPerks, hero.activeEffects);
        foreach (var crafter in crafters)
            Follow(crafter.perks, crafter.activeEffects);

        void Follow(List<PerkAcquiredDetails> perks, List<ActiveEffect> effects)
        {
            perks.ForEach(perk => perk.MoveLastFiring(seconds));
            effects.ForEach(effect => effect.MoveCreation(seconds));
        }
    }

    internal void StampModified()
    {
        lastModifiedFileTime = Clock.UtcNow.ToFileTimeUtc();
        lastModified = Clock.UtcNow.ToString(CultureInfo.InvariantCulture);
    }

    // Time away never fires a recurring perk, except those that reward idleness.
    private static void PostponeRecurringPerks(List<PerkAcquiredDetails> perks, int seconds)
    {
        foreach (var acquired in perks)
        {
            if (acquired.perk is RecurringTimePerk and not IdleTimePerk)
                acquired.MoveLastFiring(seconds);
        }
    }
}
