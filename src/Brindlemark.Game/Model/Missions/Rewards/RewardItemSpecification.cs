namespace Brindlemark.Game.Model.Missions;

/// <summary>An item yet to be made, with the ranges that its quantity and quality are drawn from.</summary>
public sealed class RewardItemSpecification
{
    public ItemTemplate? itemTemplate;
    public int minQuantity = 1;
    public int maxQuantity = 1;
    public int minQuality;
    public int maxQuality;

    /// <summary>The quality is a multiple of this.</summary>
    public int rounding = 1;

    private int? drawnQuantity;
    private int? drawnQuality;

    public RewardItemSpecification()
    {
    }

    public RewardItemSpecification(
        string templateUID, int minQuality, int maxQuality, int minQuantity, int maxQuantity, int rounding)
        : this(ItemDatabase.GetTemplateByUID(templateUID), minQuality, maxQuality, minQuantity, maxQuantity, rounding)
    {
    }

    public RewardItemSpecification(ItemTemplate? itemTemplate, int minQuality, int maxQuality, int minQuantity,
        int maxQuantity, int rounding)
    {
        this.itemTemplate = itemTemplate;
        this.minQuality = Math.Max(minQuality, 0);
        this.maxQuality = Math.Min(maxQuality, 100);
        this.minQuantity = Math.Max(minQuantity, 1);
        this.maxQuantity = maxQuantity;
        this.rounding = Math.Max(rounding, 1);
    }

    // The plain readers draw once and keep the result; the random ones draw anew each time.
    public int quantity => drawnQuantity ??= randomQuantity;
    public int quality => drawnQuality ??= randomQuality;
    public int randomQuantity => Chance.Range(minQuantity, maxQuantity + 1);
    public int randomQuality => Chance.Range(minQuality, maxQuality + 1) / rounding * rounding;

    public RewardItemSpecification Clone() =>
        new(itemTemplate, minQuality, maxQuality, minQuantity, maxQuantity, rounding);
}
