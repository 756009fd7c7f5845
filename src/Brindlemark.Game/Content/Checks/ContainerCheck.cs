namespace Brindlemark.Game.Content;

/// <summary>Opening pays: no container sells for more shut than what it usually holds.</summary>
internal sealed class ContainerCheck : IContentCheck
{
    private const int ROLLS = 1001;
    private const int VARIATION = 20;

    private static readonly int[] qualities = [0, 25, 50, 75, 100];

    public void Check(ContentLibrary content, ContentReport report)
    {
        // The same draws each time, so that a container near the limit does not fail only now and then.
        var drawsOfOthers = Chance.Exchange(new Generator(1));
        try
        {
            foreach (var kind in content.All<ItemTemplateContainer>())
            {
                foreach (var quality in qualities)
                {
                    var shut = QualitySystem.GetPriceForQuality(quality, kind.itemPrice);
                    var inside = UsualWorth(kind, quality);
                    if (shut > inside)
                        report.Error(kind, $"sells for {shut} shut at quality {quality}, but usually holds {inside}");
                }
            }
        }
        finally
        {
            Chance.Exchange(drawsOfOthers);
        }
    }

    private static int UsualWorth(ItemTemplateContainer kind, int quality) =>
        Enumerable.Range(0, ROLLS).Select(_ => kind.GetContents(quality, VARIATION).Sum(Worth)).Order()
            .ElementAt(ROLLS / 2);

    private static int Worth(RewardItemSpecification entry) =>
        entry.quantity * QualitySystem.GetPriceForQuality(entry.quality, entry.itemTemplate?.itemPrice ?? 0);
}
