/*
 * Rebuilds a job's boosts from nothing, so it can run again whenever CraftingDraft changes the
 * recipe, stacks or quantity. EvaluateRequest clears the totals, takes the global boosts, then
 * lets the crafter's skills, perks and active effects act on the request. The skillsApplied list
 * is shared by these steps and tells which skill uids have counted.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class CraftingRequest
{
    /// <summary>Sums afresh what global boosts, skills, perks and effects add to the job, each of them once.</summary>
    public void EvaluateRequest()
    {
        // The factors below are added to, so without this a second evaluation would count them
        // twice.
        ResetSkills();
        if (craftingRecipe is not null)
            craftingGoldCost = craftingRecipe.craftingCost;
        craftedItemGoldPriceBoostFactor +=
            TakeGlobalBoost(GlobalBoost.GOLD_BOOST_UID, CrafterSkill.GLOBAL_ITEM_PRICE_BOOST_UID);
        craftingTimeReductionFactor +=
            TakeGlobalBoost(GlobalBoost.MINOR_EFFICIENCY_BOOST_UID, CrafterSkill.MINOR_EFFICIENCY_BOOST_UID);
        // Without a crafter, the global boosts are all that counts.
        if (crafterData is not { } crafter)
            return;

        // Required skills the crafter has are noted before the hooks run, so a later
        // NoteSkillApplied for the same uid returns false.
        foreach (var skill in craftingRecipe?.requiredSkills ?? [])
        {
            if (crafter.HasSkill(skill, true))
                NoteSkillApplied(skill.uid);
        }
        foreach (var record in crafter.skills)
            record.crafterSkill?.OnCraftingConsidered(crafter, this);
        foreach (var record in crafter.perks)
            record.perk?.OnCraftingConsidered(crafter, this);
        crafter.activeEffects.ForEach(ConsiderEffect);
    }

    public void ResetSkills()
    {
        skillsApplied = [];
        perksApplied = [];
        activeEffectsApplied = [];
        // A new object rather than a cleared one, because Clone shares the attributes with the
        // copy a crafter works on.
        craftingBoostedAttributes = new GameAttributes();
        qualityProfileOverrideUID = "";
        ingredientSpecializationsFinalItemQualitySkillBoost = craftedItemTypeSpecializationsQualitySkillBoost = 0;
        craftingSkillExperienceGainRate = craftedItemGoldPriceBoostFactor = 0;
        craftingCostReductionFactor = craftingTimeReductionFactor = 0;
        crafterPerksQualityBoostFactor = crafterPerksPriceBoostFactor = 0;
        crafterPerksTimeReductionFactor = crafterPerksXPGainFactor = 0;
        crafterEffectsQualityBoostFactor = crafterEffectsItemPriceBoostFactor = 0;
        crafterEffectsCraftingTimeReductionBoostFactor = 0;
    }

    /// <summary>False when the skill has already counted in this evaluation.</summary>
    public bool NoteSkillApplied(string skillUID)
    {
        if (skillsApplied.Contains(skillUID))
            return false;
        skillsApplied.Add(skillUID);
        return true;
    }

    /// <summary>
    /// The time check comes first, so a boost that has run out adds 0 and leaves its skill uid
    /// unnoted.
    /// </summary>
    private float TakeGlobalBoost(string boostUID, string skillUID) =>
        PlayerData.instance.BoostSecondsRemaining(boostUID) > 0 && NoteSkillApplied(skillUID)
            ? PlayerData.instance.GetBoost(boostUID)!.amount
            : 0;

    private void ConsiderEffect(ActiveEffect effect) => effect.gameEffect?.ApplyToCraftingRequest(this, effect);
}
