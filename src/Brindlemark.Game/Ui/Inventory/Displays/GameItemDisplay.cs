/*
 * Holds a stack or an amount of gold for one tile: setting the gold drops the stack, and setting a
 * stack zeroes the gold. Both setters write to the same imageItem. A tap passes the stored stack's
 * item to ItemCards, which ignores null, so a tap on gold opens nothing.
 */
namespace Brindlemark.Game.Ui.Inventory;

/// <summary>A tile that shows something gained: a stack of items, or gold. A tap opens the item's card.</summary>
public sealed class GameItemDisplay : Pressable
{
    private ItemQuantity? _item;
    private int _goldValue;

    public GameItemDisplay()
    {
        imageItem = Add(new Tile { Edge = GUITheme.instance.inventorySlotOverlay.Colour });
        OnClick = ShowItemQuickView;
    }

    public Tile imageItem { get; }

    public ItemQuantity? item
    {
        get => _item;
        set
        {
            _item = value;
            if (value is not null)
            {
                _goldValue = 0;
                value.itemDetails.DisplayItem(imageItem);
                imageItem.Count = $"x{value.quantity}";
            }

            ApplyTheme();
        }
    }

    public int goldValue
    {
        get => _goldValue;
        set
        {
            (_item, _goldValue) = (null, value);
            (imageItem.Icon, imageItem.Quality, imageItem.Count) =
                (GUITheme.instance.goldCoinSpriteDetails, -1, $"x{value}");
        }
    }

    public void ApplyTheme() => imageItem.Ground =
        Sprites.ColourOf(GUITheme.instance.rewardSlotBackground, GUITheme.instance.rewardSlotBackgroundColor);

    /// <summary>
    /// Goes through the gold setter, which also forgets the stack; the count then reads x0.
    /// </summary>
    public void Clear() => goldValue = 0;

    public void ShowItemQuickView() => ItemCards.Show(_item?.itemDetails);
}
