namespace Brindlemark.Game.Model.Items;

/// <summary>One ingredient that went into an item.</summary>
public sealed class ItemIngredientDetails
{
    public string itemTemplateName = "";
    public int qualityInt;
    public int quantity;

    public ItemIngredientDetails Clone() => (ItemIngredientDetails)MemberwiseClone();
}
