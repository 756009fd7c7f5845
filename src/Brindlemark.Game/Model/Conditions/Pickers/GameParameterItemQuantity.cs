namespace Brindlemark.Game.Model.Conditions;

/// <summary>Makes a new stack of a picked kind at every reading.</summary>
public sealed class GameParameterItemQuantity : GameParameterItemInstance
{
    public GameParameterValue? itemQuantity;

    public ItemQuantity? itemQuantityValue =>
        itemInstanceValue is { } item
            ? new ItemQuantity { itemDetails = item, quantity = itemQuantity?.value ?? 0 }
            : null;
}
