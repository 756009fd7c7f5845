namespace Brindlemark.Game.Model.Crafting;

/// <summary>Whether an ingredient is the basis of the made item's attributes.</summary>
public enum IngredientBasePolicy
{
    None = 0,
    AddAttributesToParent = 1,
    UseAttributesAsMinimum = 2,
}
