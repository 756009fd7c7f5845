namespace Brindlemark.Game.Model.World;

// The way through a dungeon, the bag that the party carries there, and the way home.
public sealed partial class ExpeditionData
{
    public const int DUNGEON_INVENTORY_SIZE = 30;

    public List<ItemQuantity> expeditionInventoryItems => _expeditionInventoryItems ??= [];
    public IEnumerable<ItemQuantity> carriedStacks => expeditionInventoryItems.Where(slot => slot.quantity > 0);

    public int usedInventoryCount => carriedStacks.Count();

    /// <summary>How many of the stacks that the party can carry would find no room at home.</summary>
    public int expeditionOverflowCount => SlotsMissingAtHome([.. carriedStacks.Take(carryingCapacity)]);

    public bool hasExpeditionOverflow => expeditionOverflowCount > 0;

    /// <summary>How many stacks the party would have to leave behind; below 0 while it could carry more.</summary>
    public int carryingOverflow => usedInventoryCount - carryingCapacity;

    /// <summary>
    /// Behind the gate, not on the way to it. A trip that set out to a place before it became a room stays on the road.
    /// </summary>
    public bool isInsideDungeon => _isDungeon && worldLocation is { isDungeonLocation: true };

    /// <summary>Every room was cleared. The list also holds the gate outside, so it is longer by one.</summary>
    public bool isDungeonCleared => _isDungeon && clearedLocationUIDs.Count > world?.worldLocationDetails.Count;

    /// <summary>In stacks; heroes who cannot move carry nothing.</summary>
    public int carryingCapacity
    {
        get
        {
            var party = heroes.Select(hero => hero.shown).ToList();
            var isWhole = party.TrueForAll(hero => hero.isMobile);
            if (isWhole && _baseCarryCapacity > 0)
                return _baseCarryCapacity;
            var capacity = GameManager.instance.minimumDungeonCarryCapacity + party
                .Where(hero => hero.isMobile)
                .Sum(hero => GameManager.instance.additionalCarryPerHero + hero.bonusCarryingCapacity);
            _baseCarryCapacity = isWhole ? capacity : 0;
            return capacity;
        }
    }

    /// <summary>Pads the bag with empty slots.</summary>
    public void CheckInventory()
    {
        while (expeditionInventoryItems.Count < DUNGEON_INVENTORY_SIZE)
            expeditionInventoryItems.Add(new ItemQuantity { internalIndex = expeditionInventoryItems.Count });
    }

    /// <summary>Moves a party that has won at a gate into the entrance behind it.</summary>
    public void EnterDungeon()
    {
        if (worldLocation?.dungeonToEnter is not { } dungeon || dungeon.locations.FirstOrDefault() is not { } entrance)
        {
            ReportInvalidLocation(". NO DUNGEON to ENTER specified!");
            return;
        }

        CheckInventory();
        expeditionLeader?.lastWorldViewed = dungeon.uid;
        (_worldUID, _worldLocationUID, _lootDropUID) = (dungeon.uid, entrance.uid, "");
        epochTimeExpeditionStarted = BrindlemarkUtils.currentTime - entrance.secondsToComplete;
        ContinueDungeon();
    }

    /// <summary>Counts the present room as cleared, and waits to be told the next.</summary>
    public void ContinueDungeon()
    {
        if (worldLocation is not { dungeonToEnter: null })
            ReportInvalidLocation(worldLocation is null ? "" : ". DUNGEON to ENTER specified!");
        if (expeditionLeader is null)
            Log.Error($"Missing leader for expedition {_expeditionId}");
        if (!clearedLocationUIDs.Contains(_worldLocationUID))
            clearedLocationUIDs.Add(_worldLocationUID);
        (_lootItems, _combatSession, secondsToCompleteExpedition) = ([], null, 0);
        _isClaimed = isWaitingForDirections = true;
    }

    /// <summary>Ends the expedition; only a party that is still standing brings its bag and its gold home.</summary>
    public void ReturnToTown()
    {
        if (isVictory && !_isReturned)
            Unpack(PlayerData.instance);
        AbandonExpedition();
    }

    /// <summary>Releases the heroes. What has not been brought home is lost.</summary>
    public void AbandonExpedition()
    {
        if (_isReturned)
            return;

        _isReturned = true;
        LootSystem.Discard(_isClaimed ? expeditionInventoryItems : expeditionInventoryItems.Concat(lootItems));
        expeditionInventoryItems.Clear();
        foreach (var hero in heroes)
            hero.ClearExpeditionData(_expeditionId, true);
        if (world is { isDungeon: true } dungeon)
            dungeon.ResetAllLocations();
    }

    private void ReportInvalidLocation(string reason) =>
        Log.Error($"Invalid location '{_worldLocationUID}' specified for expedition {_expeditionId}{reason}");

    private void Unpack(PlayerData game)
    {
        foreach (var stack in carriedStacks.Take(carryingCapacity).ToList())
        {
            expeditionInventoryItems.Remove(stack);
            game.inventory.AddOrPutInStorage(stack.itemDetails, stack.quantity);
        }

        if (expeditionKitty <= 0)
            return;
        (var kitty, expeditionKitty) = (expeditionKitty, 0);
        game.gold += kitty;
        SoundManager.instance?.DoGoldComingIn();
    }
}
