namespace Brindlemark.Game.Model.Trading;

/// <summary>One deal with a customer, or one listing on a shelf, while it is being agreed.</summary>
public sealed class SaleDetails
{
    public string saleOpinion = "Fair";
    public SKColor saleOpinionColor = SKColors.White;
    public string saleExpression = "smile";
    public NPCTradingOperation tradingOperation;
    public string NPCreaction = "";
    public int reputationChange;
    public int moodChange;
    public int goodwillChange;
    public int quantityOfItems;

    /// <summary>The stack's place in the list that it comes from.</summary>
    public int ordinal;

    /// <summary>The offered unit price as a share of the fair one.</summary>
    public float hagglingValue = 0.5f;
    public long minHagglePrice;
    public long maxHagglePrice;
    public long fairValueItemPrice;
    public string templateName = "";
    public int quality;
    public long baseExperience = 10;

    /// <summary>Empty when none of the player's crafters made the item.</summary>
    public string itemCraftedByUID = "";
    public long attemptedUnitPrice;

    /// <summary>Seconds on a shelf for each item.</summary>
    public int baseSellTime;

    public bool IsCustomerBuying => tradingOperation == NPCTradingOperation.NPCisBuying;

    public long totalTransactionPrice => quantityOfItems * attemptedUnitPrice;

    /// <summary>What haggling wins the player in all; negative for what is given away.</summary>
    public long playerGain => (attemptedUnitPrice - fairValueItemPrice) * quantityOfItems * (IsCustomerBuying ? 1 : -1);

    /// <summary>What the customer learns from the deal: more, the lower the price.</summary>
    public int experience => Maths.RoundToInt(1 / hagglingValue * baseExperience);

    /// <summary>
    /// How much better than fair the price is for the customer, as a share; negative when it is worse.
    /// </summary>
    public float customerAdvantage => IsCustomerBuying ? 1 - hagglingValue : hagglingValue - 1;
}
