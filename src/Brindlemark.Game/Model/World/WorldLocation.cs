/*
 * Describes a location and answers whether it is visible, how long it takes, what it can drop and
 * whether its expedition can be repeated. The fields are content data, while world is filled in by
 * WorldDatabase.Init through SetWorld. CanRepeatExpedition leans on the party half of the class,
 * which picks the monster group.
 */
namespace Brindlemark.Game.Model.World;

/// <summary>A place that heroes can be sent to.</summary>
[ContentFolder("world/locations")]
public sealed partial class WorldLocation : Asset
{
    public string uid = "";
    public string displayName = "";
    public string shortDescription = "";
    public string longDescription = "";
    public bool excludeFromJournal;
    public bool excludeFromRandomMissions;
    public List<WorldLocationVisibilityCondition> visibilityRules = [];
    public List<LocationEquipmentRequirement> requireEquipment = [];
    public WorldData? dungeonToEnter;
    public DisplaySprite displaySprite = new();
    public List<WorldLocationCondition> unlockConditions = [];
    public int level = 1;
    public int minPartySize = 1;
    public int maxPartySize = 1;
    public long locationXP;
    public int questCost;
    public int secondsToComplete = 10;
    /// <summary>
    /// Order matters: the first group whose condition passes is taken, and the last one serves when
    /// none does.
    /// </summary>
    public List<LocationConditionalMOBGroup> possibleMOBGroups = [];
    /// <summary>
    /// Used when the chosen group brings no evaluator of its own.
    /// </summary>
    public CombatSessionEvaluator? combatEvaluator;
    public WorldLocationLootDrop? loot;

    public WorldData? world { get; private set; }
    public bool isDungeonLocation => world is { isDungeon: true };
    public bool isDungeonEntrance => isDungeonLocation && world!.locations.FirstOrDefault() == this;
    public bool isEmptyLocation => possibleMOBGroups.Count == 0;

    /// <summary>
    /// Setting a world with the same uid again is accepted, so a reload can swap in the new object.
    /// A different uid is logged and the first world stays.
    /// </summary>
    public void SetWorld(WorldData owner)
    {
        if (world is not null && world.uid != owner.uid)
            Log.Error($"Attempting to set World twice - to a different value for location '{name}'!");
        else
            world = owner;
    }

    /// <summary>
    /// With no rules the location is visible.
    /// </summary>
    public bool isVisibleLocation(HeroData leadHero) =>
        visibilityRules.TrueForAll(rule => rule.EvaluateRule(this, leadHero));

    /// <param name="speed">The party's bonus in percent; a penalty of 100 or more counts as 99.</param>
    public int secondsToCompleteAtSpeed(int speed) =>
        Maths.RoundToInt(secondsToComplete / (Math.Max(speed, -99) / 100f + 1));

    public bool canDropItem(string itemTemplateUID) =>
        possibleMOBGroups.Select(group => group.mobGroup?.loot).Append(loot)
            .Any(table => table is not null && table.canDropItem(itemTemplateUID));

    public bool CanRepeatExpedition(IReadOnlyList<HeroData?> party)
    {
        if (isDungeonLocation || dungeonToEnter is not null || PlayerData.instance.gold < questCost)
            return false;

        // Empty places in the party are null and do not count towards its size.
        var heroes = party.OfType<HeroData>().ToList();
        if (heroes.Count < minPartySize || heroes.Count > maxPartySize
            || heroes.Exists(hero => hero.currentHealth <= 0 || (hero.isOnExpedition && !hero.isAtLocation(this))))
        {
            return false;
        }

        if (isEmptyLocation)
            return true;
        // Called for its side effect: chosenMOBGroupIndex stays -1 until a party has been created.
        // A party already present is kept.
        GetLocationMOBs(party);
        return chosenMOBGroupIndex >= 0 && !possibleMOBGroups[chosenMOBGroupIndex].isRepeatStopper;
    }

    public override string ToString() => $"WorldLocation - UID:{uid}, Name:{name}, DisplayName:{displayName}";
}
