namespace Brindlemark.Game.Model.Skills;

/// <summary>Changes how often customers come, how many, how rich and with what in their bags.</summary>
public sealed class NPCModifierCrafterSkill : CrafterSkill
{
    /// <summary>Customers are looked out for more often, by so many percent.</summary>
    public int percentReductionInNPCArrivalChecking;

    /// <summary>How many more people come to know the shop.</summary>
    public int additionalNPCSlots;

    /// <summary>Percent more gold in their purses.</summary>
    public int additionalWealthPerLevel;

    /// <summary>Has no effect.</summary>
    public int npcDesireItemCount;

    /// <summary>Has no effect.</summary>
    public int npcInventoryQuantityModifier;

    /// <summary>Points of quality that their wares have more.</summary>
    public int npcInventoryQualityModifier;

    /// <summary>Raises the most that a deal can teach.</summary>
    public float npcTradingXPUpperLimitIncrease;

    /// <summary>Raises the least that a deal teaches.</summary>
    public float npcTradingXPLowerLimitIncrease;

    /// <summary>Has no effect.</summary>
    public int npcItemWithRandomEffectChance;

    /// <summary>Has no effect.</summary>
    public int npcItemWithBonusAttribute;

    /// <summary>Adds this skill to the totals that the trading rules are summing.</summary>
    public void EvaluateSkillImpactOnNPCTrading()
    {
        NPCTrading.percentReductionInNPCArrivalChecking += percentReductionInNPCArrivalChecking;
        NPCTrading.additionalNPCSlots += additionalNPCSlots;
        NPCTrading.additionalWealthPerLevel += additionalWealthPerLevel;
        NPCTrading.npcDesireItemCount += npcDesireItemCount;
        NPCTrading.npcInventoryQuantityModifier += npcInventoryQuantityModifier;
        NPCTrading.npcInventoryQualityModifier += npcInventoryQualityModifier;
        NPCTrading.tradingUpperExperienceLimit += npcTradingXPUpperLimitIncrease;
        NPCTrading.tradingLowerExperienceLimit += npcTradingXPLowerLimitIncrease;
    }
}
