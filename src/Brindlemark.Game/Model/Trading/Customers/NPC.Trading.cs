namespace Brindlemark.Game.Model.Trading;

public sealed partial class NPC
{
    private const int SECONDS_PER_HOUR = 3600;

    public bool isSeller => sellTradingProfiles.Count > 0;

    public bool isBuyer => buyTradingProfiles.Count > 0;

    public List<TradingProfile> sellingProfiles { get; } = [];

    public List<TradingProfile> buyingProfiles { get; } = [];

    public List<NPCItemListItem> sellingItems => [.. sellingProfiles.SelectMany(profile => profile.itemList)];

    public List<NPCItemListItem> buyingItems => [.. buyingProfiles.SelectMany(profile => profile.itemList)];

    /// <summary>The rules by which the customer buys on this visit.</summary>
    public List<NPCItemListItem> buyingList { get; set; } = [];

    /// <summary>The rules by which the customer's wares are drawn on this visit.</summary>
    public List<NPCItemListItem> sellingList { get; set; } = [];

    public bool isExcludedSellingItem(ItemTemplate item) =>
        sellingProfiles.Exists(profile => profile.isExcludedItem(item));

    /// <summary>Moves the last visit, if there was one, though never into the future.</summary>
    public void MoveLastVisit(int seconds)
    {
        if (lastVisitTime > 0)
            lastVisitTime = Math.Max(Math.Min(lastVisitTime + seconds, BrindlemarkUtils.currentTimeInSeconds), 1);
    }

    public void ProcessCompletedNPCTrade(SaleDetails sale)
    {
        gold += sale.IsCustomerBuying ? -sale.totalTransactionPrice : sale.totalTransactionPrice;
        tradeCount++;
    }

    /// <summary>Lets the time since the last visit pass: the mood settles and the purse fills.</summary>
    public void PrepareToShow()
    {
        long now = BrindlemarkUtils.currentTimeInSeconds;
        var away = Math.Max(0, now - lastVisitTime);
        if (moodCycleLength > 0 && away >= moodCycleLength)
            mood = baseMood;
        gold += Maths.RoundToInt(incomeGold * level * (away / SECONDS_PER_HOUR) * moodMultiplier);
        lastVisitTime = now;

        var wealth = (NPCTrading.additionalWealthPerLevel + 100) / 100.0;
        gold = Math.Max(gold, (long)Math.Round(minGold * level * wealth));
        gold = Math.Min(gold, (long)Math.Round(maxGold * level * wealth));
    }
}
