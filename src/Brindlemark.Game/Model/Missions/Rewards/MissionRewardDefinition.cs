namespace Brindlemark.Game.Model.Missions;

/// <summary>
/// The authored recipe of a reward. Each amount is a multiple, drawn between a "min" and a "max", of its basis, held
/// within its absolute limits; the parameter is read only by the basis that asks for one.
/// </summary>
[ContentFolder("missions/rewards")]
public sealed partial class MissionRewardDefinition : Asset
{
    private const int ROUND_SUM = 5;

    public string uid = "";

    /// <summary>The missions that may pay it.</summary>
    public List<MissionType> supportedMissionTypes = [];

    /// <summary>Who gets the experience and the prestige.</summary>
    public RewardScope rewardScope;

    /// <summary>
    /// Only for the basis SuppliedGameParameterValue, which is this number; so with the others below.
    /// </summary>
    public GameParameterValue? experienceRewardValue;

    /// <summary>The experience is a multiple of its basis, drawn between this and the next.</summary>
    public float minXPAmount;
    public float maxXPAmount;

    /// <summary>What the experience is a multiple of.</summary>
    public RewardCalculationBasis experienceCalculationBasis;

    /// <summary>
    /// The least experience and, in the next field, the most. Set them always: equal limits fix the amount, and both
    /// are 0. So with the other limits.
    /// </summary>
    public int absoluteMinXPLimit;
    public int absoluteMaxXPLimit;

    public GameParameterValue? goldRewardValue;

    /// <summary>The gold is a multiple of its basis, drawn between this and the next.</summary>
    public float minGold;
    public float maxGold;

    /// <summary>What the gold is a multiple of.</summary>
    public RewardCalculationBasis goldCalculationBasis;
    public int absoluteMinGoldLimit;
    public int absoluteMaxGoldLimit;

    public GameParameterValue? reputationRewardValue;

    /// <summary>The reputation is a multiple of its basis, drawn between this and the next.</summary>
    public float minReputation;
    public float maxReputation;

    /// <summary>What the reputation is a multiple of.</summary>
    public RewardCalculationBasis reputationCalculationBasis;
    public int absoluteMinReputationLimit;
    public int absoluteMaxReputationLimit;

    public GameParameterValue? prestigeRewardValue;

    /// <summary>
    /// The prestige is a multiple of its basis, drawn between this and the next. Only heroes have any.
    /// </summary>
    public float minPrestige;
    public float maxPrestige;

    /// <summary>What the prestige is a multiple of.</summary>
    public RewardCalculationBasis prestigeCalculationBasis;
    public int absoluteMinPrestigeLimit;
    public int absoluteMaxPrestigeLimit;

    /// <summary>One stack of items.</summary>
    public RewardItemTypeSpecification? rewardItemsSpecification;

    /// <summary>Fixes the mission's reward; it does not grow with the player afterwards.</summary>
    public void AssignRewardToMission(ActiveMission mission)
    {
        if (!supportedMissionTypes.Contains(mission.missionType))
        {
            Log.Error($"MissionRewardDefinition(AssignRewardToMission): Invalid mission type '{mission.missionType}' "
                + $"({mission.missionName} - {mission.missionDefinition}) asking for reward '{name}'");
        }

        var reward = mission.reward ??= new MissionReward(mission.missionUID);
        reward.rewardScope = rewardScope;
        reward.rewardReputation = CalculateRewardReputation(mission);
        reward.rewardPrestige = CalculateRewardPrestige(mission);
        reward.rewardGold = CalculateRewardGold(mission);
        reward.rewardExperience = CalculateRewardExperience(mission);
        reward.rewardItems = rewardItemsSpecification?.SelectedRewardItems(mission) ?? [];
        if (reward is { rewardGold: 0, rewardPrestige: 0, rewardExperience: 0, rewardItems: [] })
        {
            Log.Warning($"*** Error creating EMPTY REWARD for definition '{name}' "
                + $"of mission definition '{mission.missionDefinition}'");
        }
    }

    public int CalculateRewardExperience(ActiveMission mission) => new RewardAmount(
        minXPAmount, maxXPAmount, experienceCalculationBasis, experienceRewardValue,
        absoluteMinXPLimit, absoluteMaxXPLimit).DrawFor(mission);

    public int CalculateRewardGold(ActiveMission mission) => new RewardAmount(
        minGold, maxGold, goldCalculationBasis, goldRewardValue,
        absoluteMinGoldLimit, absoluteMaxGoldLimit).DrawFor(mission, ROUND_SUM);

    public int CalculateRewardReputation(ActiveMission mission) => new RewardAmount(
        minReputation, maxReputation, reputationCalculationBasis, reputationRewardValue,
        absoluteMinReputationLimit, absoluteMaxReputationLimit).DrawFor(mission, ROUND_SUM);

    public int CalculateRewardPrestige(ActiveMission mission) => absoluteMaxPrestigeLimit == 0 ? 0 : new RewardAmount(
        minPrestige, maxPrestige, prestigeCalculationBasis, prestigeRewardValue,
        absoluteMinPrestigeLimit, absoluteMaxPrestigeLimit).DrawFor(mission, ROUND_SUM);
}
