namespace Brindlemark.Game.Model.Missions;

/// <summary>The catalogue of missions: which kinds there are, and how often each is drawn.</summary>
[ContentFolder("missions/catalogue")]
public sealed class MissionDatabase : Asset
{
    public static MissionDatabase instance = null!;
    public static Dictionary<string, MissionDefinition> missionDictionary = [];

    /// <summary>Each kind once, with its weight. When a drawn one finds no target, nothing is pinned up.</summary>
    public List<MissionPossibility> missionPossibilities = [];

    [NotSaved] public List<MissionDefinition> missionDefinitions = [];
    [NotSaved] public int totalCumulativeProbability;

    public static int countOfNPCBuyingItemMissions =>
        PlayerData.instance.activeMissions.Count(mission => mission.isNPCBuyingMission);
    public static int countOfNPCSellingItemMissions =>
        PlayerData.instance.activeMissions.Count(mission => mission.isNPCSellingMission);

    /// <summary>Draws a definition by weight and asks it for a mission. When it has none, no other is asked.</summary>
    public void GenerateMission()
    {
        var roll = Chance.Range(0, totalCumulativeProbability + 1);
        var chosen = missionPossibilities.Find(entry => entry.cumulative > roll)
            ?? missionPossibilities.LastOrDefault();
        chosen?.missionDefinition?.CreateMission();
    }

    /// <summary>What is wrong with the definitions.</summary>
    public IEnumerable<(MissionDefinition Definition, string Fault)> Validate() =>
        from definition in missionDefinitions from fault in definition.Validate() select (definition, fault);

    protected internal override void HandleLoaded()
    {
        instance = this;
        totalCumulativeProbability = 0;
        foreach (var entry in missionPossibilities)
            entry.cumulative = totalCumulativeProbability += entry.probability;
        missionDefinitions = [.. ContentLibrary.Current.All<MissionDefinition>()];
        missionDictionary = missionDefinitions.DistinctBy(entry => entry.uid).ToDictionary(entry => entry.uid);
    }
}
