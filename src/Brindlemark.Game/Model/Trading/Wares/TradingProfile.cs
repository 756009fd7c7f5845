namespace Brindlemark.Game.Model.Trading;

/// <summary>A named set of item rules that says what a customer buys or sells.</summary>
[ContentFolder("shop/trading-profiles")]
public sealed class TradingProfile : Asset
{
    public string UID = "";
    public string description = "";
    public List<NPCItemListItem> itemList = [];
    public List<ItemTemplate> itemsToExclude = [];

    public bool isExcludedItem(ItemTemplate item) => itemsToExclude.Contains(item);
}
