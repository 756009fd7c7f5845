/*
 * Shows one place of the player's shop inventory and offers its touches to the owner through three
 * callbacks. Refresh reads the record once and switches the parts to match: the slot for a locked
 * or bare place, the tile for goods on sale, the takings for goods sold. The view keeps no copy of
 * the record, so Refresh has to be called for a change, or the passing of sale time, to show.
 */
namespace Brindlemark.Game.Ui.Shop;

/// <summary>One place on the shelves: locked, bare, selling, or heaped with the money for what has sold.</summary>
public sealed partial class ShopItemView : Node
{
    /// <summary>Seconds of sale that pass in one second.</summary>
    public static float ShopSellingSpeed = 1;

    /// <summary>A selling shelf was held for long enough; a sold one was touched; any other was pressed.</summary>
    public Action<ShopItemView>? CallbackOnClickWhenSelling;
    public Action<ShopItemView>? CallbackOnClickWhenSold;
    /// <summary>
    /// Raised for bare and locked places alike, since neither has a record; IsLocked tells them
    /// apart.
    /// </summary>
    public Action<ShopItemView>? CallbackOnClickWhenEmpty;

    private readonly Slot slot = new();
    private readonly Tile tile = new()
    {
        Paper = GUITheme.instance.shopItemsBackground.Colour, Edge = GUITheme.instance.shopItemsFrame.Colour,
    };
    private readonly Node takings;
    private readonly CountTag soldCount = new();
    private readonly Gleam gleam = new() { IgnoresLayout = true, Place = Place.Fill(3), Corner = 10 };
    private readonly PriceTag tag = new() { Name = "Tag", Place = Place.Centre(), Label = { SmallestScale = .6f } };

    public ShopItemView(int ordinal)
    {
        Ordinal = ordinal;
        takings = new Node
        {
            Children =
            [
                new Picture { Sprite = GUITheme.instance.shopSlotSoldOverlay, Place = Place.Centre(340, 340) },
                new Picture { Sprite = GUITheme.instance.shopSoldDisplaySprite, Place = Place.Fill(14, 22, 14, 2) },
                soldCount,
            ],
        };
        // Moved behind the label so that the gleam does not cover the text.
        tag.Add(gleam).MoveToBack();

        // Room for a tag that is wider than the goods; the next one begins behind it.
        var tagPlace = new Node { Place = Place.Anchored(Anchor.Bottom, 0, 70, 262, 58), Children = [tag] };
        Children = [slot, tile, takings, tagPlace];
        (Pointer.OnPress, Pointer.OnEnter, TouchMargin) = (_ => HandlePress(), _ => HandleEnter(), 28);
    }

    /// <summary>
    /// Counted from zero; also the index into shopInventory.
    /// </summary>
    public int Ordinal { get; }

    /// <summary>
    /// With 10 owned slots, 0 to 9 are open and 10 is the first locked one.
    /// </summary>
    public bool IsLocked => Ordinal >= PlayerData.instance.shopOwnedSlots;

    /// <summary>The shelf's record while something is on it.</summary>
    public ShopInventoryData? shopInventoryData =>
        !IsLocked && PlayerData.instance.shopInventory.ElementAtOrDefault(Ordinal) is { IsFree: false } shelf
            ? shelf
            : null;

    public void Refresh()
    {
        var shelf = shopInventoryData;
        Name = shelf is null && !IsLocked ? $"BareShelf_{Ordinal}" : $"Shelf_{Ordinal}";
        // Has to come before the parts are switched: a tile still showing means the goods have
        // sold since the last refresh, so the pop plays once and not on every refresh.
        if (shelf is { IsSold: true } && tile.IsShown)
            takings.Pop(1.4f, .35f);
        (slot.IsActive, tag.IsActive) = (shelf is null, shelf is not null);
        (tile.IsActive, takings.IsActive) = (shelf is { IsSelling: true }, shelf is { IsSold: true });
        gleam.IsActive = takings.IsActive;
        if (shelf is null)
        {
            // The empty values for an open place wipe the lock, colour and price that it showed
            // before it was bought.
            slot.Mark = IsLocked ? Sprites.IconOf(GUITheme.instance.inventorySlotLockedSymbol) : "";
            slot.Colour = IsLocked ? GUITheme.instance.shopLockedSlotBackground.Colour : null;
            slot.Price = IsLocked ? $"{BrindlemarkUtils.MoneyString(GameManager.instance.priceNextShopSlot)} gp" : "";
            // Only the next place to be bought stands out: with 10 owned slots, 10 is fully opaque
            // and 11 onwards are faded.
            slot.Opacity = Ordinal > PlayerData.instance.shopOwnedSlots ? .65f : 1;
        }
        else if (shelf.IsSold)
        {
            HasBeenSold(shelf);
        }
        else
        {
            shelf.itemDetails.DisplayItem(tile);
            tile.Count = $"x{shelf.quantity}";
            (tag.Text, tag.Colour) = (BrindlemarkUtils.SecondsToTimeString(shelf.SecondsLeft), Tone.Parchment);
        }
    }

    private void HasBeenSold(ShopInventoryData shelf) =>
        (tag.Text, tag.Colour, soldCount.Text) = ("Sold!", Tone.Leaf, $"x{shelf.quantity}");
}
