/*
 * Turns a calculation basis into the number that a reward's drawn multiple is applied to.
 * RewardAmount uses it for amounts, quantity and quality, and DecideRewardLevel for item levels.
 * Some figures come from the mission, others from the player's progress at the moment of the call,
 * so the same definition can yield more later in the game.
 */
using static Brindlemark.Game.Model.Missions.RewardCalculationBasis;

namespace Brindlemark.Game.Model.Missions;

public sealed partial class MissionRewardDefinition
{
    /// <summary>
    /// A floor for places that cost less, but not for a missing place: a cost of 3 counts as 5,
    /// while no location at all counts as 1.
    /// </summary>
    private const int LEAST_LOCATION_COST = 5;
    private const int LEAST_LOCATION_XP = 20;

    private static PlayerData game => PlayerData.instance;

    /// <summary>
    /// The result is long, and one factor of each product is long, so that a large quantity does
    /// not overflow an int. The bounty with quantity draws once and then multiplies: a draw of 14
    /// for three monsters gives 42, not three separate draws.
    /// </summary>
    public static long RewardCalculationValue(
        ActiveMission mission, RewardCalculationBasis basis, GameParameterValue? parameter) => basis switch
        {
            LowestCrafterLevel => game.minCrafterLevel,
            AverageCrafterLevel => game.averageCrafterLevel,
            HighestCrafterLevel => game.maxCrafterLevel,
            CrafterCount => game.crafterCount,
            LowestHeroLevel => game.heroMinLevel,
            AverageHeroLevel => game.heroAverageLevel,
            HighestHeroLevel => game.heroMaxLevel,
            HeroCount => game.heroCount,
            HighestExploredLocationlevel => game.exploredMaxLevel,
            LowestCrafterLevelUPXP => game.minCrafterXPRequiredForLevel,
            HighestCrafterLevelUPXP => game.maxCrafterXPRequiredForLevel,
            LowestNPCLevelUPXP => game.lowestNPCLevelUpXP,
            AverageNPCLevelUPXP => game.averageNPCLevelUpXP,

            TargetWorldLocationLevel => AtLeast(1, mission.worldLocation?.level),
            TargetWorldLocationCost => AtLeast(LEAST_LOCATION_COST, mission.worldLocation?.questCost),
            TargetWorldLocationExperience => AtLeast(LEAST_LOCATION_XP, mission.worldLocation?.locationXP),

            TargetMOBLevel => mission.mobTemplate?.level ?? 0,
            TargetMOBLevelAndQuantity => (long)mission.quantity * (mission.mobTemplate?.level ?? 1),
            TargetMOBSuggestedBounty => DrawBounty(mission.mobTemplate),
            TargetMOBSuggestedBountyAndQuantity => DrawBounty(mission.mobTemplate) * mission.quantity,

            TargetItemLevel => Either(mission.missionTargetItemLevel, mission.itemTemplateLevel),
            TargetItemValue => Either(mission.missionTargetItemPrice, mission.itemTemplatePrice),
            TargetItemCraftingXP => Either(mission.missionTargetItemCraftingXP, mission.itemTemplateCraftingXP),
            TargetItemCraftingCost => Either(mission.missionTargetItemCraftingCost, mission.itemTemplateCraftingCost),

            RewardCalculationBasis.Random => 1,
            MissionQuantity => mission.quantity,
            SuppliedGameParameterValue => parameter?.value ?? 0,
            _ => Complain(basis),
        };

    /// <summary>1 for a mission without a place.</summary>
    private static long AtLeast(int least, long? figure) => figure is { } known ? Math.Max(known, least) : 1;

    /// <summary>
    /// A figure of 0 for the item means that none is set, and the figure of its kind is used
    /// instead.
    /// </summary>
    private static long Either(int ofItem, int ofKind) => ofItem != 0 ? ofItem : ofKind;

    private static long DrawBounty(MOBTemplate? monster) =>
        monster is null ? 0 : Chance.Range(monster.minBounty, monster.maxBounty + 1);

    /// <summary>
    /// With 0 as the basis the drawn multiple no longer matters, and RewardAmount ends at 0 held
    /// within its limits.
    /// </summary>
    private static long Complain(RewardCalculationBasis basis)
    {
        Log.Error($"Unknown value for basis='{basis}'");
        return 0;
    }
}
