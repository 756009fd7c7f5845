/*
 * Holds the amounts that a mission will pay and words them for display. MissionRewardDefinition
 * fills the fields in when it assigns a reward, and CollectReward later reads them without drawing
 * again. The descriptions are worked out from the fields at each reading and are empty for an
 * amount of 0 or less.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>What a mission pays, saved with it.</summary>
public sealed partial class MissionReward
{
    /// <summary>
    /// Governs experience and prestige only; gold, reputation and items go to the player whatever
    /// the scope.
    /// </summary>
    public RewardScope rewardScope;
    /// <summary>
    /// Holds template ids, quantities and qualities; the items themselves are made when the reward
    /// is collected.
    /// </summary>
    public List<RewardItemQuantity> rewardItems = [];
    public int rewardGold;
    public int rewardExperience;
    public int rewardReputation;
    public int rewardPrestige;
    public string missionUID = "";

    public MissionReward()
    {
    }

    public MissionReward(string missionUID) => this.missionUID = missionUID;

    public static DisplaySprite goldSprite => GUITheme.instance.rewardTreasure;
    public static DisplaySprite experienceSprite => GUITheme.instance.rewardExperience;

    public string rewardDescriptionXP =>
        rewardExperience > 0 ? $" {rewardExperience:N0} XP {rewardScopeDescription}" : "";

    public string rewardDescriptionReputation => rewardReputation > 0 ? $" +{rewardReputation:N0} Reputation" : "";

    public string rewardDescriptionPrestige =>
        rewardPrestige > 0 ? $" +{rewardPrestige:N0} Prestige {rewardScopeDescription}" : "";

    public string rewardScopeDescription => rewardScope switch
    {
        RewardScope.LeadHero => "for the Lead Hero",
        RewardScope.AllHeroes => "for all Heroes",
        RewardScope.LeadCrafter => "for the lead Crafter",
        RewardScope.AllCrafters => "for all Crafters",
        RewardScope.AllPartyMembers => "for all Party Members",
        RewardScope.AllNPCs or RewardScope.AllParticipatingNPCs => "all customers",
        RewardScope.AmongAllCrafters => "split among all Crafters",
        RewardScope.AmongAllPartyMembers => "split among all Party Members",
        _ => "",
    };
}
