namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a location, or a row of its loot, is open to a party.</summary>
[ContentFolder("world/location-rules")]
public sealed class WorldLocationCondition : Asset
{
    public string guid = "";

    /// <summary>What it asks of the party.</summary>
    public List<HeroRuleRequirements> heroRuleRequirements = [];

    /// <summary>Percent, drawn anew each time that it is asked; 0 for no draw.</summary>
    public int pureRandomChance;

    /// <summary>Counts the victories at the place by so many; below 2 there is no such test.</summary>
    public int modValueToCheck;

    /// <summary>Which of them it is: 1 with a count of 2 is each second visit.</summary>
    public int modRemainderForTrue;

    /// <summary>Errands of all these kinds lead here.</summary>
    public List<MissionType> requiredALLActiveMissionType = [];

    /// <summary>An errand of one of these kinds leads here.</summary>
    public List<MissionType> requiredAnyActiveMissionType = [];

    /// <summary>One of the party has the place's level.</summary>
    public bool heroLevelEqualOrAbove;

    /// <summary>The place was won before.</summary>
    public bool previouslyExplored;

    /// <summary>One of these places was won.</summary>
    public List<string> anyLocationExploredUIDs = [];

    /// <summary>All of these places were won.</summary>
    public List<string> allLocationExploredUIDs = [];

    /// <summary>When this list is filled, it alone decides about crafters.</summary>
    public List<CrafterTemplate> hasAnyCrafterOfType = [];

    /// <summary>All of these professions are hired.</summary>
    public List<CrafterTemplate> hasAllCraftersOfType = [];

    /// <summary>
    /// What the rule asks of the heroes alone. What it asks of anybody may also be met by one of the company.
    /// </summary>
    public bool AdmitsParty(
        WorldLocation location, IReadOnlyList<HeroData?> heroes, IReadOnlyList<HeroData?>? company = null)
    {
        List<HeroData?> everybody = [.. heroes, .. company ?? []];
        return (!heroLevelEqualOrAbove || everybody.Exists(hero => hero?.level >= location.level))
            && heroRuleRequirements.TrueForAll(requirement => requirement.EvaluateConditions(
                requirement.ruleType == HeroRuleType.AnyHero ? everybody : heroes));
    }

    public bool EvaluateRule(
        WorldLocation location, IReadOnlyList<HeroData?> heroes, IReadOnlyList<HeroData?>? company = null)
    {
        if (PlayerData.instance is not { } game)
            return false;

        bool HasMission(MissionType type) =>
            game.activeMissions.Exists(mission =>
                mission.missionType == type && mission.worldLocationUID == location.uid);
        bool HasCrafter(CrafterTemplate profession) => game.hasCrafterOfType(profession.crafterName);

        return (!previouslyExplored || game.isLocationExplored(location.uid))
            && allLocationExploredUIDs.TrueForAll(game.isLocationExplored)
            && (anyLocationExploredUIDs.Count == 0 || anyLocationExploredUIDs.Exists(game.isLocationExplored))
            && AdmitsParty(location, heroes, company)
            && (pureRandomChance <= 0 || Chance.Range(0, 101) <= pureRandomChance)
            && (modValueToCheck < 2
                || game.GetWorldLocationVictoryCount(location.uid) % modValueToCheck == modRemainderForTrue)
            && (requiredAnyActiveMissionType.Count == 0 || requiredAnyActiveMissionType.Exists(HasMission))
            && requiredALLActiveMissionType.TrueForAll(HasMission)
            && (hasAnyCrafterOfType.Count > 0
                ? hasAnyCrafterOfType.Exists(HasCrafter)
                : hasAllCraftersOfType.TrueForAll(HasCrafter));
    }

    public void Validate(List<string> errors) =>
        heroRuleRequirements.ForEach(requirement => requirement.Validate(errors, this));
}
