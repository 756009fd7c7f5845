namespace Brindlemark.Game.Model.World;

// The monsters waiting at a location. They are not saved: the same seed brings the same ones again.
public sealed partial class WorldLocation
{
    private List<MOBInstance> party = [];
    private WorldLocationLootDrop? chosenLoot;
    private int? drawnChance;

    public long partySeed { get; set; } = -1;
    public int chosenMOBGroupIndex { get; private set; } = -1;
    public LocationConditionalMOBGroup? chosenMOBGroup => possibleMOBGroups.ElementAtOrDefault(chosenMOBGroupIndex);

    /// <summary>The story override that brought the present monsters, or empty.</summary>
    public string locationOverrideUID { get; private set; } = "";

    public WorldLocationLootDrop? currentLootDrop => chosenLoot ?? loot;
    public CombatSessionEvaluator? combatSessionEvaluator { get; private set; }

    /// <summary>From 0 to 100, and the same for all rows of one visit's loot.</summary>
    public int randomChance => drawnChance ??= BrindlemarkUtils.RandomNumber0to100;

    public bool isEmptyParty => party.Count == 0;
    public int NPCCount => party.Count;
    public int locationHP => party.Sum(monster => monster.maxHealth);
    public float locationDamage => party.Sum(monster => monster.damage);
    public float locationAccuracy => party.Sum(monster => monster.accuracy);
    public float locationDefense => party.Sum(monster => monster.defense);

    public List<LocationWarning> locationWarnings =>
    [
        .. party.SelectMany(monster => monster.template?.mobActionTemplates ?? [])
            .SelectMany(entry => entry.actionTemplate?.locationWarnings ?? []).Distinct(),
    ];

    private int victoryCount => PlayerData.instance?.GetWorldLocationVictoryCount(uid) ?? 0;

    public List<MOBInstance> GetLocationMOBs(IReadOnlyList<HeroData?> heroes)
    {
        if (isEmptyParty)
            CreateLocationMOBs(heroes, 0);
        return party;
    }

    public void CheckMOBs(IReadOnlyList<HeroData?> heroes, long seed)
    {
        if (isEmptyParty && !isDungeonLocation && dungeonToEnter is null)
            CreateLocationMOBs(heroes, seed);
    }

    /// <summary>
    /// To be asked while nobody is on the way: who waits by the hour, or for heroes in certain clothes, is drawn anew.
    /// </summary>
    public void RefreshMOBs(IReadOnlyList<HeroData?> heroes)
    {
        if (!isEmptyParty && possibleMOBGroups.Count > 1)
            CreateLocationMOBs(heroes, 0);
        CheckMOBs(heroes, 0);
    }

    /// <param name="heroes">Who is coming; some monsters only show themselves to heroes with certain items.</param>
    /// <param name="seed">0 stands for the number of victories here.</param>
    public void CreateLocationMOBs(IReadOnlyList<HeroData?> heroes, long seed)
    {
        partySeed = seed == 0 ? victoryCount : seed > int.MaxValue ? seed % int.MaxValue : seed;
        var draws = new Generator((int)partySeed);
        var percentage = draws.Range(0, 101);
        if (PlayerData.instance?.GetActiveStoryLocation(uid) is { isComplete: true } story)
        {
            Populate(story.uid, story.group, story.lootDrop, story.evaluator, draws);
            return;
        }

        var minute = (int)Clock.LocalNow.TimeOfDay.TotalMinutes;
        var chosen = possibleMOBGroups.SkipLast(1)
            .FirstOrDefault(candidate => candidate.EvaluateCondition(minute, victoryCount, percentage, heroes))
            ?? possibleMOBGroups.LastOrDefault();
        Populate("", chosen?.mobGroup, chosen?.mobGroup?.loot, chosen?.mobGroup?.combatEvaluator, draws);
        chosenMOBGroupIndex = chosen is null ? -1 : possibleMOBGroups.IndexOf(chosen);
    }

    /// <summary>
    /// Puts a story's monsters here. It draws as <see cref="CreateLocationMOBs"/> does, which makes the same monsters
    /// once more after a load.
    /// </summary>
    public void SetMOBsLootAndEvaluator(string overrideUID, LocationConditionalMOBGroup? group,
        WorldLocationLootDrop? lootDrop, CombatSessionEvaluator? evaluator)
    {
        partySeed = victoryCount;
        var draws = new Generator(victoryCount);
        draws.Range(0, 101);
        Populate(overrideUID, group?.mobGroup, lootDrop, evaluator, draws);
    }

    /// <summary>Releases the place after an expedition. A story's monsters come back until they are beaten.</summary>
    public void ClearLocation(bool isWon)
    {
        // After a load the place has forgotten its monsters, which were those of the story that holds it.
        var game = PlayerData.instance;
        if (isWon)
            game.SetLocationClear(partySeed == -1 ? game.GetActiveStoryLocation(uid)?.uid : locationOverrideUID);
        DestroyParty();
    }

    public void DestroyParty()
    {
        party = [];
        partySeed = chosenMOBGroupIndex = -1;
        locationOverrideUID = "";
        (chosenLoot, combatSessionEvaluator, drawnChance) = (null, null, null);
    }

    private void Populate(string overrideUID, MOBGroup? group, WorldLocationLootDrop? lootDrop,
        CombatSessionEvaluator? evaluator, Generator draws)
    {
        (party, locationOverrideUID, chosenMOBGroupIndex) = ([], overrideUID, -1);
        (chosenLoot, combatSessionEvaluator) = (lootDrop, evaluator ?? combatEvaluator);
        var row = 0;
        foreach (var member in group?.mobs ?? [])
        {
            var count = draws.Range(member.minQuantity, member.maxQuantity + 1);
            if (count > 0)
                row++;
            for (var column = 0; column < count; column++)
            {
                var monster = member.mobTemplate.CreateInstance(CountNamed(member.mobTemplate.MOBName) + 1);
                (monster.row, monster.column) = (row, column);
                party.Add(monster);
            }
        }

        foreach (var loner in party.Where(monster => CountNamed(monster.MOBTemplateName) == 1))
            loner.mobInstanceName = loner.MOBTemplateName;
    }

    private int CountNamed(string monsterName) => party.Count(monster => monster.MOBTemplateName == monsterName);
}
