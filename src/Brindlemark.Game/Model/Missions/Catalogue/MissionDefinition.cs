namespace Brindlemark.Game.Model.Missions;

/// <summary>The authored pattern of a mission. Each kind finds targets of its own in the live game.</summary>
[ContentFolder("missions/definitions")]
public partial class MissionDefinition : Asset
{
    public const string IN_PROGRESS = "In Progress ({0}/{1})";

    public string uid = "";

    /// <summary>The goal, which belongs to the kind: Bounty for KillMOBsMissionDefinition, and so on.</summary>
    public MissionType missionType;

    /// <summary>Offered, accepted and unclaimed missions all count.</summary>
    public int maxConcurrentMissionsOfThisType = 1;

    /// <summary>Whose friend is missing. Only MissingPersonMissionDefinition asks.</summary>
    public List<SocialStatusEnum> npcGiverClasses = [];

    /// <summary>Who is missing. Only MissingPersonMissionDefinition asks.</summary>
    public List<SocialStatusEnum> npcTargetClasses = [];

    /// <summary>
    /// Its wordings, of which one is drawn. Four or more, since a busy evening meets a kind several times.
    /// </summary>
    public List<MissionDescription> missionDescriptions = [];

    /// <summary>{0} is the progress and {1} the goal.</summary>
    public string inProgressDescriptionString = IN_PROGRESS;

    /// <summary>One is drawn.</summary>
    public List<MissionRewardDefinition> possibleRewards = [];

    /// <summary>The wordings that came in this run, the latest last.</summary>
    private readonly List<MissionDescription> told = [];

    public bool isSellingMission => missionType is MissionType.SellSpecificItemToNPC or MissionType.SellXItemsToNPC
        or MissionType.SellYGoldWorthOfItemsInShop or MissionType.SellXItemsInShop;
    public bool isBuyingMission => missionType is MissionType.BuyXItemsFromNPC;

    protected static PlayerData game => PlayerData.instance;

    /// <summary>
    /// For each mission that wants an item sold to a customer, the first place in the inventory that holds one.
    /// </summary>
    public static List<int> SellMissionInventoryOrdinals() =>
    [
        .. from mission in game.activeMissions
           where mission.missionType == MissionType.SellSpecificItemToNPC
           let place = game.inventory.FindInventoryOrdinal(mission.itemTemplateUID)
           where place >= 0
           select place,
    ];

    public static int CountMissionsOfType(MissionType type) =>
        game.activeMissions.Count(mission => mission.missionType == type);

    /// <summary>Puts one mission on the board, unless there are enough of its kind or no target is found.</summary>
    public virtual void CreateMission() =>
        Log.Error("Subclass of mission definition has not overriden the CreateMission method!");

    /// <summary>
    /// Without authored texts the mission keeps those that its kind wrote. None hangs on the board twice, nor comes back
    /// before the others were told, if it can be helped.
    /// </summary>
    public void AssignNameAndDescription(ActiveMission mission)
    {
        var fresh = missionDescriptions.FindAll(text => !game.activeMissions.Exists(other =>
            other.missionDefinitionUID == uid && other.description == text.GetDescription(other)));
        if (fresh.Count == 0)
            fresh = missionDescriptions;
        if ((Picking.Draw(fresh.Except(told).ToList()) ?? fresh.MinBy(told.IndexOf)) is not { } words)
            return;
        told.Remove(words);
        told.Add(words);
        (mission.description, mission.missionName) = (words.GetDescription(mission), words.GetTitle(mission));
    }

    /// <summary>What an author should mend; a faulty definition is used all the same.</summary>
    public IEnumerable<string> Validate()
    {
        if (possibleRewards.Count == 0)
            yield return $"Invalid configuration for mission '{name}'. No rewards provided!";
        if (missionDescriptions.Count == 0)
            yield return $"Invalid configuration for mission '{name}'. No descriptions provided!";
    }

    /// <summary>Whether a game is live and holds fewer missions of these types, taken together, than allowed.</summary>
    protected bool HasRoomFor(params MissionType[] types) =>
        PlayerData.instance is not null && types.Sum(CountMissionsOfType) < maxConcurrentMissionsOfThisType;

    /// <summary>Gives a mission its reward and its authored texts, and pins it to the board.</summary>
    protected void Offer(ActiveMission mission)
    {
        if (mission.missionUID.Length == 0)
            mission.missionUID = Guid.NewGuid().ToString();
        mission.reward ??= new MissionReward();
        mission.reward.missionUID = mission.missionUID;
        (mission.missionCreatedAtGameSeconds, mission.missionDefinitionUID) = (game.secondsElapsed, uid);
        Picking.Draw(possibleRewards)?.AssignRewardToMission(mission);
        AssignNameAndDescription(mission);
        game.activeMissions.Add(mission);
    }
}
