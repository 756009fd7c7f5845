namespace Brindlemark.Game.Model.Skills;

/// <summary>Adds quality points, once, to whatever is made with an ingredient it lists.</summary>
public sealed class IngredientExpertiseCrafterSkill : CrafterSkill
{
    public override void OnCraftingConsidered(CrafterData crafter, CraftingRequest craftingRequest)
    {
        var ingredients = craftingRequest.craftingRecipe?.ingredients ?? [];
        if (ingredients.Exists(ingredient => MeetsCriteria(ingredient.template)) && TryApplyTo(craftingRequest))
            craftingRequest.ingredientSpecializationsFinalItemQualitySkillBoost += qualityPoints;
    }
}
