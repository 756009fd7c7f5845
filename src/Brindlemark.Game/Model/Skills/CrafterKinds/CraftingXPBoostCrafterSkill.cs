namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds percent to the experience that a job gives.</summary>
public sealed class CraftingXPBoostCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        if (PassesFilter(craftingRequest) && TryApplyTo(craftingRequest))
            craftingRequest.craftingSkillExperienceGainRate += skillFactor;
    }
}
