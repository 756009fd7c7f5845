namespace Brindlemark.Game.Model.Items;

/// <summary>What an ingredient passes on to the attributes of the item made from it.</summary>
public enum IngredientBasePolicy
{
    None = 0,
    AddAttributesToParent = 1,
    UseAttributesAsMinimum = 2,
}
