namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds quality points to the kinds of item it lists.</summary>
public sealed class CraftingItemExpertiseCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        if (MeetsCriteria(craftingRequest.template) && TryApplyTo(craftingRequest))
            craftingRequest.ingredientSpecializationsFinalItemQualitySkillBoost += qualityPoints;
    }
}
