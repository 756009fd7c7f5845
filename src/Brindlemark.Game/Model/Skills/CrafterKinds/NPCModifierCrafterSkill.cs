namespace Brindlemark.Game.Model.Skills;

/// <summary>Changes how often customers come, how many, how rich and with what in their bags.</summary>
public sealed class NPCModifierCrafterSkill : CrafterSkill
{
    public int percentReductionInNPCArrivalChecking;
    public int additionalNPCSlots;
    public int additionalWealthPerLevel;
    public int npcDesireItemCount;
    public int npcInventoryQuantityModifier;
    public int npcInventoryQualityModifier;
    public float npcTradingXPUpperLimitIncrease;
    public float npcTradingXPLowerLimitIncrease;
    public int npcItemWithRandomEffectChance;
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
