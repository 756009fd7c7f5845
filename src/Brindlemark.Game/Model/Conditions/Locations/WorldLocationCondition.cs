namespace Brindlemark.Game.Model.Conditions;

/// <summary>Whether a location, or a row of its loot, is open to a party.</summary>
[ContentFolder("world/location-rules")]
public sealed class WorldLocationCondition : Asset
{
    public string guid = "";
    public List<HeroRuleRequirements> heroRuleRequirements = [];
    public int pureRandomChance;   // percent; 0: no draw
    public int modValueToCheck;   // the victories here are divided by this; below 2: no such test
    public int modRemainderForTrue;
    public List<MissionType> requiredALLActiveMissionType = [];
    public List<MissionType> requiredAnyActiveMissionType = [];
    public bool heroLevelEqualOrAbove;
    public bool previouslyExplored;
    public List<string> anyLocationExploredUIDs = [];
    public List<string> allLocationExploredUIDs = [];

    /// <summary>When this list is filled, it alone decides about crafters.</summary>
    public List<CrafterTemplate> hasAnyCrafterOfType = [];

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
