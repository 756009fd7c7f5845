namespace Brindlemark.Game.Model.World;

/// <summary>A place that heroes can be sent to.</summary>
[ContentFolder("world/locations")]
public sealed partial class WorldLocation : Asset
{
    public const int MAX_COMPLETION_TIME = 86400;   // seconds

    public string uid = "";
    public string displayName = "";
    public string shortDescription = "";
    public string longDescription = "";
    public List<string> emptyLocationDescriptions = [];

    /// <summary>On a map of 1440 by 2560; it only stands in for a missing <see cref="locationPercent"/>.</summary>
    public Vector3 location;
    public Vector2 locationPercent;   // fractions of the map, from its lower left
    public Vector2 locationSize = new(180, 180);
    public Vector3 labelOffset;
    public bool isTemporaryLocation;
    public int locationRemoveTime = -1;   // game-clock second
    public bool blockRepeats;
    public bool excludeFromJournal;
    public bool excludeFromRandomMissions;
    public List<WorldLocationVisibilityCondition> visibilityRules = [];
    public bool isTimeSensitive;
    public bool isEquipmentDependant;
    public bool isClassDependant;
    public List<LocationEquipmentRequirement> requireEquipment = [];
    public WorldData? dungeonToEnter;
    public LevelDisplaySide levelDisplaySide;
    public WorldLocationDisplayType mapDisplayType = WorldLocationDisplayType.Location;

    /// <summary>On the map; without one the place shows its <see cref="displaySprite"/> there too.</summary>
    public DisplaySprite locationSprite = new();
    public DisplaySprite locationBackgroundSprite = new();
    public WorldLocationDisplayType displayType = WorldLocationDisplayType.Location;
    public DisplaySprite displaySprite = new();
    public DisplaySprite displayBackground = new();
    public DisplaySprite heroExploringSprite = new();
    public ExploringIconDisplayType heroExploringType = ExploringIconDisplayType.Location;
    public List<WorldLocationCondition> unlockConditions = [];
    public bool heroCanBeBelowLocationLevel;

    /// <summary>Uids; the content may give names, which become uids as it is loaded.</summary>
    public List<string> preceedingLocations = [];
    public int level = 1;
    public int minPartySize = 1;
    public int maxPartySize = 1;
    public long locationXP;
    public int questCost;
    public int secondsToComplete = 10;
    public List<LocationConditionalMOBGroup> possibleMOBGroups = [];
    public int worldLocationLootItemLimit = 4;
    public CombatSessionEvaluator? combatEvaluator;
    public WorldLocationLootDrop? loot;

    [NotSaved] public int lastVisibleVictoryCount;

    public WorldData? world { get; private set; }
    public bool isDungeonLocation => world is { isDungeon: true };
    public bool isDungeonEntrance => isDungeonLocation && world!.locations.FirstOrDefault() == this;
    public bool isEmptyLocation => possibleMOBGroups.Count == 0;
    public bool isValidLocation => !isTemporaryLocation || locationRemoveTime > 0;

    public string emptyLocationDescription => emptyLocationDescriptions.Count == 0
        ? "This location appears deserted ..."
        : emptyLocationDescriptions[Chance.Range(0, emptyLocationDescriptions.Count)];

    public DisplaySprite mapLocationSprite =>
        mapDisplayType == WorldLocationDisplayType.MOB ? AsFirstMonster(locationSprite.Clone()) : locationSprite;

    /// <summary>The icon of a hero who is away here.</summary>
    public DisplaySprite heroExploringDisplaySprite => heroExploringType switch
    {
        ExploringIconDisplayType.MOB => AsFirstMonster(
            new() { minOffset = heroExploringSprite.minOffset, maxOffset = heroExploringSprite.maxOffset }),
        ExploringIconDisplayType.Exploring => heroExploringSprite,
        _ => locationSprite,
    };

    /// <summary>The place's own table and those of its monsters.</summary>
    public IEnumerable<WorldLocationLootDrop> lootTables => possibleMOBGroups.Select(group => group.mobGroup?.loot)
        .Prepend(loot).OfType<WorldLocationLootDrop>().Distinct();

    public void SetWorld(WorldData owner)
    {
        if (world is not null && world.uid != owner.uid)
            Log.Error($"Attempting to set World twice - to a different value for location '{name}'!");
        else
            world = owner;
    }

    public bool canDropItem(string itemTemplateUID) => lootTables.Any(table => table.hasItemTemplate(itemTemplateUID));

    public override string ToString() => $"WorldLocation - UID:{uid}, Name:{name}, DisplayName:{displayName}";

    protected internal override void HandleLoaded()
    {
        preceedingLocations =
            preceedingLocations.ConvertAll(key => ContentLibrary.Current.Find<WorldLocation>(key)?.uid ?? key);
        if (locationSprite.sprite is null)
            locationSprite = displaySprite;
    }

    private DisplaySprite AsFirstMonster(DisplaySprite frame)
    {
        if (party.FirstOrDefault()?.template?.displaySprite is not { } monster)
            return locationSprite;
        (frame.sprite, frame.spriteColor) = (monster.sprite, monster.spriteColor);
        return frame;
    }
}
