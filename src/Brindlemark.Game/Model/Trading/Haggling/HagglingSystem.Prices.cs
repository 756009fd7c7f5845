namespace Brindlemark.Game.Model.Trading;

public sealed partial class HagglingSystem
{
    /// <summary>
    /// Lays the price bands around the deal's fair price and writes the lowest and highest offer into it.
    /// </summary>
    public static void SetupHagglingSlider(SaleDetails sale)
    {
        var (bands, fair) = (instance.haggleConfig, sale.fairValueItemPrice);
        bands.ForEach(band => band.SetValuesForItemPrice(fair, 1));

        // Outward from the middle each band starts next to its neighbour: no price is left without an opinion.
        var middle = (bands.Count - 1) / 2;
        for (var i = middle - 1; i >= 0; i--)
        {
            bands[i].maxValue = bands[i + 1].minValue - 1;
            bands[i].minValue = Math.Min(bands[i].minValue, bands[i].maxValue);
        }
        for (var i = middle + 1; i < bands.Count; i++)
        {
            bands[i].minValue = bands[i - 1].maxValue + 1;
            bands[i].maxValue = Math.Max(bands[i].minValue, bands[i].maxValue);
        }
        sale.minHagglePrice = Math.Min(Math.Max(bands[0].minValue, 1), fair);
        sale.maxHagglePrice = 2 * fair - sale.minHagglePrice;
        (bands[0].minValue, bands[^1].maxValue) = (sale.minHagglePrice, sale.maxHagglePrice);
    }

    /// <summary>Writes the customer's opinion of the offered unit price into the deal.</summary>
    public static void DetermineTradingFairness(SaleDetails sale)
    {
        var price = sale.attemptedUnitPrice;
        if (instance.haggleConfig.Find(band => price >= band.minValue && price <= band.maxValue) is not { } band)
        {
            Log.Error($"HagglingSystem(DetermineTradingFairness): Failed with haggleValue={price}");
            return;
        }
        (sale.saleOpinion, sale.saleOpinionColor, sale.saleExpression) = sale.IsCustomerBuying
            ? (band.npcBuyOpinion, band.npcBuyOpinionColor, band.npcBuyExpression)
            : (band.npcSellOpinion, band.npcSellOpinionColor, band.npcSellExpression);
    }
}
