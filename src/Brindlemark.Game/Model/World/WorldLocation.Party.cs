/*
 * Chooses, creates and discards the monsters of a location, along with the loot table and
 * evaluator that go with them. GetLocationMOBs and CheckMOBs create a party only when there is
 * none, while CreateLocationMOBs always replaces it. Creation starts from DestroyParty, then picks
 * either an active story override or one of possibleMOBGroups, and Populate fills the party. The
 * seed fixes the random draws, but the group conditions also receive the time of day, the
 * victories and the heroes.
 */
namespace Brindlemark.Game.Model.World;

// The monsters waiting at a location. They are not saved: the same seed brings the same ones again.
public sealed partial class WorldLocation
{
    private List<MOBInstance> party = [];
    private WorldLocationLootDrop? chosenLoot;

    public long partySeed { get; private set; } = -1;
    public int chosenMOBGroupIndex { get; private set; } = -1;

    /// <summary>The story override that brought the present monsters, or empty.</summary>
    public string locationOverrideUID { get; private set; } = "";

    public WorldLocationLootDrop? currentLootDrop => chosenLoot ?? loot;
    public CombatSessionEvaluator? combatSessionEvaluator { get; private set; }

    /// <summary>
    /// Hands out the list itself, not a copy. DestroyParty assigns a new list instead of clearing
    /// this one, so a list fetched earlier keeps its monsters.
    /// </summary>
    public List<MOBInstance> GetLocationMOBs(IReadOnlyList<HeroData?> heroes)
    {
        if (party.Count == 0)
            CreateLocationMOBs(heroes, 0);
        return party;
    }

    public void CheckMOBs(IReadOnlyList<HeroData?> heroes, long seed)
    {
        if (party.Count == 0 && !isDungeonLocation && dungeonToEnter is null)
            CreateLocationMOBs(heroes, seed);
    }

    /// <param name="heroes">Who is coming; some monsters only show themselves to heroes with certain items.</param>
    /// <param name="seed">0 stands for the number of victories here.</param>
    public void CreateLocationMOBs(IReadOnlyList<HeroData?> heroes, long seed)
    {
        DestroyParty();
        var victories = PlayerData.instance.GetWorldLocationVictoryCount(uid);
        // The remainder makes a long seed fit the int cast below: 2147483648 becomes 1.
        partySeed = seed == 0 ? victories : seed % int.MaxValue;
        var draws = new Generator((int)partySeed);
        // Drawn before the branch, even if a story override leaves it unused, so the quantities
        // always come from the draws after it.
        var percentage = draws.Range(0, 101);

        // An override lacking its group, loot or evaluator is passed over for the ordinary groups.
        // One that applies leaves chosenMOBGroupIndex at -1, which makes CanRepeatExpedition
        // refuse.
        if (PlayerData.instance.GetActiveStoryLocation(uid) is { group: { } told, lootDrop: { } toldLoot,
            evaluator: { } scoring } story)
        {
            locationOverrideUID = story.uid;
            Populate(told, toldLoot, scoring, draws);
        }
        else if (!isEmptyLocation)
        {
            var minute = (int)Clock.LocalNow.TimeOfDay.TotalMinutes;
            // The last group is left out of the search because it is the fallback, whatever its
            // condition. Of three groups, 0 and 1 are tested in order, and 2 is taken if both
            // fail.
            var passing = possibleMOBGroups.FindIndex(0, possibleMOBGroups.Count - 1,
                candidate => candidate.EvaluateCondition(minute, victories, percentage, heroes));
            chosenMOBGroupIndex = passing >= 0 ? passing : possibleMOBGroups.Count - 1;
            var group = possibleMOBGroups[chosenMOBGroupIndex].mobGroup;
            Populate(group, group?.loot, group?.combatEvaluator, draws);
        }
    }

    /// <summary>Releases the place after an expedition, and marks the story override that held it as done.</summary>
    public void ClearLocation()
    {
        // Must come before DestroyParty, which blanks locationOverrideUID.
        PlayerData.instance.SetLocationClear(locationOverrideUID);
        DestroyParty();
    }

    public void DestroyParty()
    {
        party = [];
        partySeed = chosenMOBGroupIndex = -1;
        locationOverrideUID = "";
        chosenLoot = null;
        combatSessionEvaluator = null;
    }

    private void Populate(
        MOBGroup? group, WorldLocationLootDrop? lootDrop, CombatSessionEvaluator? evaluator, Generator draws)
    {
        chosenLoot = lootDrop;
        combatSessionEvaluator = evaluator ?? combatEvaluator;
        var row = 0;
        foreach (var member in group?.mobs ?? [])
        {
            var count = draws.Range(member.minQuantity, member.maxQuantity + 1);
            // Only members that turn up take a row. Counts of 2, 0 and 1 give the places (1,0),
            // (1,1) and (2,0).
            if (count > 0)
                row++;
            for (var column = 0; column < count; column++)
            {
                var monster = member.mobTemplate.CreateInstance(CountNamed(member.mobTemplate.MOBName) + 1);
                (monster.row, monster.column) = (row, column);
                party.Add(monster);
            }
        }

        // Waits until the party is complete, since a later member may bring another monster of the
        // same name. A monster alone under its name gets the plain name.
        foreach (var loner in party.Where(monster => CountNamed(monster.MOBTemplateName) == 1))
            loner.mobInstanceName = loner.MOBTemplateName;
    }

    private int CountNamed(string monsterName) => party.Count(monster => monster.MOBTemplateName == monsterName);
}
