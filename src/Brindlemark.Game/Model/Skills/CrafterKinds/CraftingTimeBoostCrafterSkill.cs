namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds percent points to the crafter's efficiency; the request only notes them for display.</summary>
public sealed class CraftingTimeBoostCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        if (PassesFilter(craftingRequest) && TryApplyTo(craftingRequest))
            craftingRequest.craftingTimeReductionFactor += skillFactor;
    }
}
