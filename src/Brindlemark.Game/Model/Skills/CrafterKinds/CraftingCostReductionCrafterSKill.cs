namespace Brindlemark.Game.Model.Skills;

/// <summary>Takes a fraction off the labour cost: a factor of 0.1 is a tenth.</summary>
public sealed class CraftingCostReductionCrafterSKill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        if (PassesFilter(craftingRequest) && TryApplyTo(craftingRequest))
            craftingRequest.craftingGoldCost -= Maths.RoundToInt(skillFactor * craftingRequest.craftingGoldCost);
    }
}
