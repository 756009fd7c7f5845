namespace Brindlemark.Game.Model.Items;

/// <summary>One named band of the scale that item quality, performance and difficulty share.</summary>
public sealed class QualityLevel
{
    public string qualityName = "";
    public SKColor Color;

    /// <summary>The band ends below this difference in level.</summary>
    public int levelDifference;
    public string levelDifferenceName = "";
    public string levelDifferenceDescription = "";
    public DisplaySprite? levelDifferenceDisplaySprite;

    /// <summary>The band's top score.</summary>
    public int performanceScore;

    /// <summary>The band's lowest item quality.</summary>
    public int itemQuality;
    public int maxItemQuality;

    /// <summary>The price factor at the band's lowest quality.</summary>
    public float priceMultiple = 1;
    public string expeditionPerformance = "";
    public string expeditionNonCombatPerformance = "";

    public string ColorHTMLRGBA => ToHtml(Color);
    public string ColorHTMLRGB => ColorHTMLRGBA[..6];

    public SKColor shadowColor
    {
        get
        {
            static byte Darken(byte channel) =>
                (byte)Maths.RoundToInt(channel * QualitySystem.instance.shadowColorFactor);
            return new SKColor(Darken(Color.Red), Darken(Color.Green), Darken(Color.Blue));
        }
    }

    public static string ToHtml(SKColor colour) => $"{Markup.Digits(colour)}{colour.Alpha:X2}";

    public string QualityDisplay(int value) => $"<color=#{ColorHTMLRGBA}>{qualityName} ({value})</color>";
}
