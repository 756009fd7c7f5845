namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// A place on the trading counter: a stack on offer, a bare place, or one that this customer does not use.
/// </summary>
public sealed class TradingSlot : Pressable
{
    private readonly Slot slot = new() { Colour = GUITheme.instance.emptyNPCSlotBackground.Colour };
    private readonly Tile tile = new() { Paper = GUITheme.instance.inventorySlotBackground.Colour };
    private readonly PriceTag price = new() { Name = "Price", Place = Place.Anchored(Anchor.BottomLeft, -6, 10) };

    public TradingSlot() => Children = [slot, tile, price];

    /// <summary>Without a stack the place is boarded up.</summary>
    public void Show(ItemQuantity? stack, bool isSelected, bool hasRoomForPrice)
    {
        var isStocked = stack is { quantity: > 0 };
        (tile.IsActive, slot.IsActive, IsEnabled) = (isStocked, !isStocked, stack is not null);
        (slot.IsBoarded, slot.Opacity, tile.IsSelected) = (stack is null, stack is null ? .35f : 1, isSelected);
        price.IsActive = isStocked && hasRoomForPrice;
        if (!isStocked)
            return;
        stack!.itemDetails.DisplayItem(tile);
        (tile.Count, price.Text) =
            ($"x{stack.quantity}", $"{BrindlemarkUtils.MoneyString(stack.itemDetails.itemPrice)} gp");
    }
}
