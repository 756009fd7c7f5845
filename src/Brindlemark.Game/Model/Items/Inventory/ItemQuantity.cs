namespace Brindlemark.Game.Model.Items;

/// <summary>One slot: an item and how many of it. A free slot holds a blank item and the quantity 0.</summary>
public class ItemQuantity
{
    /// <summary>The position in the inventory where that matters; -1 for goods that are not the player's.</summary>
    public int internalIndex;
    public ItemInstance itemDetails = new();
    public int quantity;

    /// <summary>The id of the container that holds this entry, if one does.</summary>
    public string containerID = "";

    public ItemQuantity()
    {
    }

    public ItemQuantity(ItemInstance item, int quantity)
    {
        itemDetails = item;
        this.quantity = quantity;
    }

    public bool isEmpty => quantity <= 0;

    public void Empty()
    {
        quantity = 0;
        itemDetails = new ItemInstance();
    }
}
