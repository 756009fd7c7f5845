namespace Brindlemark.Game.Ui.Inventory;

/// <summary>An item with a plain number on it, for screens that decide themselves what a press does.</summary>
public sealed class ItemDisplay : Pressable
{
    public string itemName = "";
    public int quantity;
    public int quality;
    public Action<ItemDisplay>? CallbackOnClick;

    /// <summary>Its clip, if it has one, plays whenever the tile appears.</summary>
    public SoundSource? audioSource;

    public ItemDisplay()
    {
        imageItem = Add(new Tile());
        OnClick = () => CallbackOnClick?.Invoke(this);
    }

    public Tile imageItem { get; }

    public void Setup(ItemInstance item, int itemQuantity, Action<ItemDisplay>? clickCallback)
    {
        itemName = item.itemName;
        quantity = itemQuantity;
        quality = item.itemQualityInt;
        CallbackOnClick = clickCallback;
        item.DisplayItem(imageItem);
        imageItem.Count = $"{itemQuantity}";
    }

    protected override void HandleEnabled()
    {
        base.HandleEnabled();
        if (audioSource?.Clip is not { } clip) return;

        audioSource.Pitch = Chance.Range(.9f, 1.1f);
        audioSource.PlayOneShot(clip);
    }
}
