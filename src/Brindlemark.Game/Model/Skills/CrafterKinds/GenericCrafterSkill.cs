namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds quality points and its base attributes to the kinds of item it lists.</summary>
public sealed class GenericCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        if (!MeetsCriteria(craftingRequest.template) || !TryApplyTo(craftingRequest))
            return;
        craftingRequest.craftedItemTypeSpecializationsQualitySkillBoost += qualityPoints;
        craftingRequest.craftingBoostedAttributes.AddAttributes(baseAttributeBoost, true, true);
    }
}
