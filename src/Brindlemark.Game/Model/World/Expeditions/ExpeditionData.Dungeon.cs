namespace Brindlemark.Game.Model.World;

// The bag that a party carries through a dungeon, and the way home.
public sealed partial class ExpeditionData
{
    public const int DUNGEON_INVENTORY_SIZE = 30;

    public List<ItemQuantity> expeditionInventoryItems => _expeditionInventoryItems ??= [];
    public int usedInventoryCount => expeditionInventoryItems.Count(slot => slot.quantity > 0);

    /// <summary>How many of the carried stacks would find no room at home.</summary>
    public int expeditionOverflowCount => Math.Max(0,
        PlayerData.instance.inventory.countSlotsRequiredForItems(expeditionInventoryItems)
        - PlayerData.instance.inventory.FreeSlotsCount());

    /// <summary>In stacks; heroes who cannot move carry nothing.</summary>
    public int carryingCapacity
    {
        get
        {
            if (_baseCarryCapacity == 0 || heroes.Any(hero => !hero.isMobile))
            {
                _baseCarryCapacity = GameManager.instance.minimumDungeonCarryCapacity + heroes
                    .Where(hero => hero.isMobile)
                    .Sum(hero => GameManager.instance.additionalCarryPerHero + hero.bonusCarryingCapacity);
            }

            return _baseCarryCapacity;
        }
    }

    /// <summary>Pads the bag with empty slots.</summary>
    public void CheckInventory()
    {
        while (expeditionInventoryItems.Count < DUNGEON_INVENTORY_SIZE)
            expeditionInventoryItems.Add(new ItemQuantity { internalIndex = expeditionInventoryItems.Count });
    }

    /// <summary>Ends the expedition; only a party that is still standing brings its bag and its gold home.</summary>
    public void ReturnToTown()
    {
        if (isVictory)
        {
            foreach (var stack in expeditionInventoryItems.Where(slot => slot.quantity > 0).Take(carryingCapacity))
                PlayerData.instance.inventory.AddToInventory(stack.itemDetails, stack.quantity, false);
            expeditionInventoryItems.Clear();
            if (expeditionKitty > 0)
            {
                PlayerData.instance.gold += expeditionKitty;
                expeditionKitty = 0;
                SoundManager.instance.DoGoldComingIn();
            }
        }

        AbandonExpedition();
    }

    public void AbandonExpedition()
    {
        _isReturned = true;
        var dungeon = world is { isDungeon: true } ? world : null;
        foreach (var hero in heroes)
        {
            hero.ClearExpeditionData(_expeditionId, true);
            if (dungeon is not null && hero.lastWorldViewed == dungeon.uid)
                hero.lastWorldViewed = dungeon.exitLastViewedWorld?.uid ?? "";
        }

        dungeon?.ResetAllLocations();
    }
}
