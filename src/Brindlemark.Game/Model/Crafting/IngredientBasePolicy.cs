namespace Brindlemark.Game.Model.Crafting;

/// <summary>Whether an ingredient is the basis of the made item's attributes.</summary>
public enum IngredientBasePolicy
{
    /// <summary>Not at all.</summary>
    None = 0,

    /// <summary>They are added to the item's.</summary>
    AddAttributesToParent = 1,

    /// <summary>The item has at least as much of each, except armour.</summary>
    UseAttributesAsMinimum = 2,
}
