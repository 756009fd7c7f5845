namespace Brindlemark.Game.Model.Trading;

/// <summary>A named set of item rules that says what a customer sells; one for buying is only described.</summary>
[ContentFolder("shop/trading-profiles")]
public sealed class TradingProfile : Asset
{
    public string UID = "";

    /// <summary>A word for it, on cards.</summary>
    public string description = "";

    /// <summary>What belongs to it: whatever fits one of these rules.</summary>
    public List<NPCItemListItem> itemList = [];

    /// <summary>What does not belong to it, whatever fits.</summary>
    public List<ItemTemplate> itemsToExclude = [];

    public bool isExcludedItem(ItemTemplate item) => itemsToExclude.Contains(item);
}
