namespace Brindlemark.Game.Model.World;

/// <summary>A place that heroes can be sent to.</summary>
[ContentFolder("world/locations")]
public sealed partial class WorldLocation : Asset
{
    public const int MAX_COMPLETION_TIME = 86400;   // seconds

    public string uid = "";

    /// <summary>What players read.</summary>
    public string displayName = "";

    /// <summary>The line under its name in lists and when a party sets out.</summary>
    public string shortDescription = "";

    /// <summary>The text of its card; without one, the short one.</summary>
    public string longDescription = "";

    /// <summary>Read in place of monsters when a party sets out to a place that has none.</summary>
    public List<string> emptyLocationDescriptions = [];

    /// <summary>On a map of 1440 by 2560; it only stands in for a missing <see cref="locationPercent"/>.</summary>
    public Vector3 location;

    /// <summary>Its spot in fractions of the map, from the lower left corner.</summary>
    public Vector2 locationPercent;

    /// <summary>Its size on a map of 1440 by 2560.</summary>
    public Vector2 locationSize = new(180, 180);

    /// <summary>Moves its name.</summary>
    public Vector3 labelOffset;

    /// <summary>It counts as gone unless it has a time of removal.</summary>
    public bool isTemporaryLocation;

    /// <summary>Any time above 0 keeps a temporary place.</summary>
    public int locationRemoveTime = -1;

    /// <summary>Never offers "Again". A place that comes and goes needs this.</summary>
    public bool blockRepeats;

    /// <summary>Keeps the journal silent about it.</summary>
    public bool excludeFromJournal;

    /// <summary>Keeps errands away.</summary>
    public bool excludeFromRandomMissions;

    /// <summary>Shows on the map only while all of them pass.</summary>
    public List<WorldLocationVisibilityCondition> visibilityRules = [];

    /// <summary>Says at departure that the hour matters. The rules alone decide whether it does.</summary>
    public bool isTimeSensitive;

    /// <summary>Says at departure that clothes matter.</summary>
    public bool isEquipmentDependant;

    /// <summary>Says at departure that the class matters.</summary>
    public bool isClassDependant;

    /// <summary>What a party must wear to go there.</summary>
    public List<LocationEquipmentRequirement> requireEquipment = [];

    /// <summary>Makes it a gate: who wins here is in the dungeon.</summary>
    public WorldData? dungeonToEnter;

    /// <summary>Where the map writes its level.</summary>
    public LevelDisplaySide levelDisplaySide;

    /// <summary>The map shows the place itself, or the first monster that waits there.</summary>
    public WorldLocationDisplayType mapDisplayType = WorldLocationDisplayType.Location;

    /// <summary>On the map; without one the place shows its <see cref="displaySprite"/> there too.</summary>
    public DisplaySprite locationSprite = new();

    /// <summary>Lies under its picture on the map.</summary>
    public DisplaySprite locationBackgroundSprite = new();

    /// <summary>Has no effect.</summary>
    public WorldLocationDisplayType displayType = WorldLocationDisplayType.Location;

    /// <summary>Its picture at departure, on cards and in the journal.</summary>
    public DisplaySprite displaySprite = new();

    /// <summary>Lies under its picture at departure.</summary>
    public DisplaySprite displayBackground = new();

    /// <summary>The icon of a hero who is away here, where the next field asks for it.</summary>
    public DisplaySprite heroExploringSprite = new();

    /// <summary>
    /// What a hero who is away here has for an icon: the place, its first monster or a picture of its own.
    /// </summary>
    public ExploringIconDisplayType heroExploringType = ExploringIconDisplayType.Location;

    /// <summary>Locked until all of them pass.</summary>
    public List<WorldLocationCondition> unlockConditions = [];

    /// <summary>Lets heroes below its level come.</summary>
    public bool heroCanBeBelowLocationLevel;

    /// <summary>Names of the places that must be won before, which become uids as the content is loaded.</summary>
    public List<string> preceedingLocations = [];

    /// <summary>What its leader needs, and what errands and the scoring of the fight go by.</summary>
    public int level = 1;

    /// <summary>How many must go. In a dungeon, as few as its gate lets in.</summary>
    public int minPartySize = 1;

    /// <summary>How many can go. In a dungeon, as many as its gate lets in.</summary>
    public int maxPartySize = 1;

    /// <summary>The experience of the trip, shared by those who are left standing.</summary>
    public long locationXP;

    /// <summary>What setting out costs in gold. Rooms of a dungeon are free.</summary>
    public int questCost;

    /// <summary>How long the trip takes.</summary>
    public int secondsToComplete = 10;

    /// <summary>
    /// Who may wait there: the first group that passes its tests, else the last. Without any there is no fight.
    /// </summary>
    public List<LocationConditionalMOBGroup> possibleMOBGroups = [];

    /// <summary>How many stacks of finds are kept.</summary>
    public int worldLocationLootItemLimit = 4;

    /// <summary>How well the fight went, where the monsters bring no measure of their own.</summary>
    public CombatSessionEvaluator? combatEvaluator;

    /// <summary>What is found, where the monsters bring no table of their own.</summary>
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
