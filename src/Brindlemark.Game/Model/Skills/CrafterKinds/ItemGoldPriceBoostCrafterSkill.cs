namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds percent to the lowest price that a crafted item can have.</summary>
public sealed class ItemGoldPriceBoostCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        if (PassesFilter(craftingRequest) && !craftingRequest.skillsApplied.Contains(skillName)
            && TryApplyTo(craftingRequest))
        {
            craftingRequest.craftedItemGoldPriceBoostFactor += skillFactor;
        }
    }
}
