namespace Brindlemark.Game.Missions;

/// <summary>What a mission pays, saved with it.</summary>
public sealed class MissionReward
{
    public RewardScope rewardScope;
    public List<RewardItemQuantity> rewardItems = [];
    public int rewardGold;
    public int rewardExperience;
    public int rewardReputation;
    public int rewardPrestige;
    public string missionUID = "";
}
