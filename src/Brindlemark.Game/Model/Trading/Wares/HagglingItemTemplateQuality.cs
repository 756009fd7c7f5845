namespace Brindlemark.Game.Model.Trading;

/// <summary>A ware that has been drawn for a selling customer and is not yet made.</summary>
public sealed class HagglingItemTemplateQuality(ItemTemplate template, int drawnQuality)
{
    public int quantity = 1;

    public ItemTemplate itemTemplate => template;

    public int quality => drawnQuality;

    public QualityLevel qualityLevel => QualitySystem.GetQuality(drawnQuality);
}
