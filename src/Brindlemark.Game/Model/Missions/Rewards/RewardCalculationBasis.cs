namespace Brindlemark.Game.Model.Missions;

/// <summary>The figure, of a mission or of the player's progress, that a reward is a multiple of.</summary>
public enum RewardCalculationBasis
{
    TargetWorldLocationLevel,
    LowestCrafterLevel,
    AverageCrafterLevel,
    HighestCrafterLevel,
    CrafterCount,
    LowestHeroLevel,
    AverageHeroLevel,
    HighestHeroLevel,
    HeroCount,
    HighestExploredLocationlevel,

    /// <summary>Is 1, so that the amount is the drawn multiple itself.</summary>
    Random,
    TargetWorldLocationCost,
    TargetWorldLocationExperience,
    TargetMOBLevel,
    TargetMOBLevelAndQuantity,
    TargetMOBSuggestedBounty,
    TargetMOBSuggestedBountyAndQuantity,
    LowestCrafterLevelUPXP,
    HighestCrafterLevelUPXP,
    LowestNPCLevelUPXP,
    AverageNPCLevelUPXP,
    TargetItemLevel,
    TargetItemValue,
    TargetItemCraftingXP,
    TargetItemCraftingCost,
    MissionQuantity,
    SuppliedGameParameterValue,
}
