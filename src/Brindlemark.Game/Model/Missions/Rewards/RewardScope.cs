namespace Brindlemark.Game.Model.Missions;

/// <summary>Who gets a reward's experience: "All" gives each the whole amount, "Among" splits it.</summary>
public enum RewardScope
{
    /// <summary>Nobody.</summary>
    NonTargettedReward = 0,
    LeadHero = 2,
    AllHeroes,
    LeadCrafter,
    AllCrafters,
    AllPartyMembers,
    AllNPCs,
    AllParticipatingNPCs,
    AmongAllCrafters,
    AmongAllPartyMembers,
    AmongAllHeroes,
    AmongAllNPCs,
    AmongAllParticipatingNPCs,
}
