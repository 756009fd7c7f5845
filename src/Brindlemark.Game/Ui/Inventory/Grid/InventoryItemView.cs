/*
 * Serves as one reusable place of the grid: at each drawing the window calls Setup, SetupLocked or
 * SetupUnavailable to give it an ordinal, a stack and callbacks. The isEmpty setter switches
 * between imageItem and imageBackground and wipes the padlock, price and boards. The locked and
 * unavailable forms are therefore an empty Setup with their marks added afterwards.
 * HandlePointerDown takes the taps and calls one of the two callbacks, judging by the time of the
 * last single tap.
 */
namespace Brindlemark.Game.Ui.Inventory;

/// <summary>
/// One place of an item grid: a stack, an empty hollow, a padlock or boards. It tells taps from double taps.
/// </summary>
public sealed class InventoryItemView : Pressable
{
    private const double DOUBLE_TAP_SECONDS = 1;

    public int inventoryOrdinal;
    public ItemQuantity? itemQuantity;
    public Action<InventoryItemView>? CallbackOnClick;
    public Action<InventoryItemView>? CallbackOnDoubleClick;

    /// <summary>
    /// Minus infinity makes the gap to the next tap infinite, so a first tap cannot count as the
    /// second of a pair.
    /// </summary>
    private double timeLastClickUp = double.NegativeInfinity;

    public InventoryItemView()
    {
        imageBackground = Add(new Slot());
        imageItem = Add(new Tile { Paper = GUITheme.instance.inventorySlotBackground.Colour, IsActive = false });
        (IsSilent, OnClick) = (true, HandlePointerDown);
    }

    /// <summary>The hollow, shown while there is no item.</summary>
    public Slot imageBackground { get; }
    public Tile imageItem { get; }

    public bool isEmpty
    {
        get => !imageItem.IsActive;
        set
        {
            (imageItem.IsActive, imageBackground.IsActive) = (!value, value);
            (imageBackground.Mark, imageBackground.Price, imageBackground.IsBoarded) = ("", "", false);
            imageBackground.Colour = null;
        }
    }

    public bool isLocked
    {
        get => imageBackground.Mark != "";
        set
        {
            // Must come before the lines below, since the isEmpty setter wipes the mark and colour
            // that they set.
            if (value) isEmpty = true;
            imageBackground.Mark = value ? Sprites.IconOf(GUITheme.instance.inventorySlotLockedSymbol) : "";
            imageBackground.Colour = value ? GUITheme.instance.inventorySlotLockedBackground.Colour : null;
        }
    }

    public bool isSelected { get => imageItem.IsSelected; set => imageItem.IsSelected = value; }

    /// <summary>A single piece that could never stack needs no count.</summary>
    public static string CountOf(ItemQuantity stack) =>
        stack is { quantity: 1, itemDetails.isGeneric: false } ? "" : $"x{stack.quantity}";

    /// <summary>A stack that would join one at home lies on green, one that cannot be used on red.</summary>
    public void Setup(
        int ordinal, ItemQuantity? stack, bool isUsable, bool showStack, Action<InventoryItemView>? clickCallback,
        Action<InventoryItemView>? doubleClickCallback)
    {
        // The view is reused across pages: taps at ordinals 3 and 33 within a second hit the same
        // view but different places, and must not make a double tap.
        if (ordinal != inventoryOrdinal) ForgetTap();
        (inventoryOrdinal, itemQuantity) = (ordinal, stack);
        (CallbackOnClick, CallbackOnDoubleClick) = (clickCallback, doubleClickCallback);
        isEmpty = stack is not { isEmpty: false };
        if (stack is not { isEmpty: false }) return;

        stack.itemDetails.DisplayItem(imageItem);
        imageItem.Count = CountOf(stack);
        // showStack is tested first, so green wins over red.
        imageItem.Ground = showStack ? Tone.Mix(Skin.Tile, Tone.Leaf, .5f)
            : isUsable ? null : Tone.Mix(Skin.Tile, Tone.Brick, .5f);
    }

    public void SetupLocked(
        int ordinal, Action<InventoryItemView>? clickCallback, Action<InventoryItemView>? doubleClickCallback)
    {
        Setup(ordinal, null, true, false, clickCallback, doubleClickCallback);
        isLocked = true;
    }

    public void SetupUnavailable(
        int ordinal, Action<InventoryItemView>? clickCallback = null,
        Action<InventoryItemView>? doubleClickCallback = null)
    {
        Setup(ordinal, null, true, false, clickCallback, doubleClickCallback);
        SetStyleUnAccessable();
    }

    public void SetStyleUnAccessable() => imageBackground.IsBoarded = true;

    public void DoQuickView() => ItemCards.Show(itemQuantity?.itemDetails);

    public void HandlePointerDown()
    {
        // Without a double-tap callback each tap counts as single. The return leaves the time as
        // it was, so the gap is measured from the last single tap: of taps at 0, 0.4 and 0.8
        // seconds, both later ones are double.
        if (Clock.RealTime - timeLastClickUp < DOUBLE_TAP_SECONDS && CallbackOnDoubleClick is not null)
        {
            CallbackOnDoubleClick(this);
            return;
        }

        SoundManager.instance.DoButtonClick();
        CallbackOnClick?.Invoke(this);
        timeLastClickUp = Clock.RealTime;
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        ForgetTap();
    }

    private void ForgetTap() => timeLastClickUp = double.NegativeInfinity;
}
