namespace Brindlemark.Game.Model.Items;

/// <summary>Remembers that loot has produced a one-of-a-kind item, and where it went.</summary>
public sealed class UniqueItemTracking(ItemInstance item)
{
    public int internalIndex;
    public ItemInstance itemDetails = item;
    public string owningNPCUID = "";
    public bool soldInShop;

    private UniqueItemTracking() : this(new ItemInstance())
    {
    }
}
