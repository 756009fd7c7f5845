namespace Brindlemark.Game.Model.Trading;

/// <summary>A band of prices around the fair one, and what a customer says to a price in it.</summary>
public sealed class HaggleRange
{
    private static readonly SKColor Amber = new(255, 181, 0);

    /// <summary>Has no effect.</summary>
    public string name = "";

    /// <summary>Has no effect.</summary>
    public string guid = "";

    /// <summary>Shares of the fair price.</summary>
    public float rangeMin;
    public float rangeMax;

    /// <summary>What a customer who buys says to such a price.</summary>
    public string npcBuyOpinion = "";
    public SKColor npcBuyOpinionColor = Amber;

    /// <summary>What a customer who sells says to such a price.</summary>
    public string npcSellOpinion = "";
    public SKColor npcSellOpinionColor = Amber;

    /// <summary>The face that the customer makes with each opinion.</summary>
    public string npcBuyExpression = "smile";
    public string npcSellExpression = "smile";

    /// <summary>The band's unit prices in the deal at hand, both included.</summary>
    public long minValue { get; set; }

    public long maxValue { get; set; }

    public void SetValuesForItemPrice(long itemPrice, float bargainingFactor)
    {
        minValue = Maths.RoundToInt((1 - (1 - rangeMin) * bargainingFactor) * itemPrice);
        maxValue = Maths.FloorToInt((1 - (1 - rangeMax) * bargainingFactor) * itemPrice);
    }
}
