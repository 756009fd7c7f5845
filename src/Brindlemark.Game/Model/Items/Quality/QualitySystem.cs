/*
 * Turns qualities, performance values and level differences into quality bands, and derives prices
 * and labels from them. HandleLoaded collects the profiles and calls Init, which makes the asset
 * the shared instance and builds two tables that hold one band index for each value from 0 to 100.
 * The look-ups by quality or performance clamp their input, read a table and index instance.levels
 * with the result. Init must therefore have run before them, and must run again with forceRedo
 * when the bands change, or the tables will point at the wrong entries.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>The quality bands, and every look-up in them.</summary>
[ContentFolder("goods/quality")]
public sealed partial class QualitySystem : Asset
{
    public const int QUALITY_UPPER_LIMIT = 100;
    public const int QUALITY_LOWER_LIMIT = 0;

    /// <summary>
    /// Set by Init. The static look-ups dereference it without a null check, so they throw until a
    /// first asset has loaded.
    /// </summary>
    public static QualitySystem instance = null!;

    // The band index for each value from 0 to 100.
    private static List<int> qualityValueToQualityLevel = [];
    private static List<int> performanceLevelToQualityLevel = [];

    /// <summary>Lowest band first; together they cover 0 to 100.</summary>
    public List<QualityLevel> levels = [];
    public float shadowColorFactor = 0.7f;
    public Curve qualityCurve = new();
    [NotSaved] public List<QualityProfile> qualityProfiles = [];
    [NotSaved] public List<VariableQualityProfile> variableQualityProfiles = [];

    public static QualityLevel GetQuality(int quality) => instance.levels[GetBandIndex(quality)];

    /// <summary>The place of a quality's band in <see cref="levels"/>.</summary>
    public static int GetBandIndex(int quality) => qualityValueToQualityLevel[Clamp(quality)];

    public static QualityLevel GetQualityForPerformance(int performance) =>
        instance.levels[performanceLevelToQualityLevel[Clamp(performance)]];

    /// <summary>
    /// The comparison is strict: with limits of 0, 5, 10 and 20, a difference of 5 gets the third
    /// band, and 20 or more falls back to the last.
    /// </summary>
    public static QualityLevel GetQualityForLevelDiff(int diff) =>
        instance.levels.Find(band => band.levelDifference > diff) ?? instance.levels[^1];

    /// <summary>
    /// Returns a band, not a QualityProfile; a name that matches none gives the last band instead
    /// of null.
    /// </summary>
    public static QualityLevel GetQualityProfileByName(string name) =>
        instance.levels.Find(band => band.qualityName == name) ?? instance.levels[^1];

    /// <summary>The top band is its own successor.</summary>
    public static QualityLevel GetNextLevel(QualityLevel level)
    {
        var index = IndexByName(level);
        if (index >= 0) return instance.levels[Math.Min(index + 1, instance.levels.Count - 1)];

        Log.Error("THIS SHOULD NEVER HAPPEN!");
        return Baseline();
    }

    /// <summary>
    /// The first band and an unknown one both yield a new Baseline band, which is not an entry of
    /// levels.
    /// </summary>
    public static QualityLevel GetPreviousLevel(QualityLevel level) =>
        IndexByName(level) is > 0 and var index ? instance.levels[index - 1] : Baseline();

    public static int GetQualityLevelIndex(QualityLevel ql)
    {
        // An unknown band is logged, but -1 still goes back, so callers must check it before they
        // index with it.
        var index = instance.levels.IndexOf(ql);
        if (index < 0)
        {
            Log.Error($"QualitySystem(GetQualityLevelIndex): Quality level '{ql.qualityName}' does not exist in "
                + "current definitions!");
        }

        return index;
    }

    /// <summary>The factor rises evenly across a band, towards that of the next.</summary>
    public static int GetPriceForQuality(int quality, int basePrice)
    {
        // Quality 0 costs the plain base price; the lowest band's priceMultiple is not applied to
        // it.
        if (quality == 0) return basePrice;

        // With a band that starts at 20 with factor 1.0 and a next one at 40 with 1.5, quality 30
        // lies halfway: the factor is 1.25, and a base price of 200 becomes 250.
        var thisLevel = GetQuality(quality);
        var nextLevel = GetNextLevel(thisLevel);
        var multiple = Maths.Lerp(thisLevel.priceMultiple, nextLevel.priceMultiple,
            Maths.InverseLerp(thisLevel.itemQuality, nextLevel.itemQuality, quality));
        var price = Maths.RoundToInt(multiple * basePrice);
        if (price < 0)
        {
            Log.Error($"Unable to calculate a correct price for Quality={quality} and basePrice={basePrice} "
                + $"and multiple={multiple}");
        }

        return price;
    }

    public static void DisplayQuality(int value, Label text)
    {
        var band = GetQuality(value);
        (text.Text, text.Colour) = ($"{band.qualityName} ({value})", band.Color);
    }

    /// <summary>Maps a score to 0 to 100 in steps that grow steeper towards the top.</summary>
    public static int GetQualityCurveValue(int score)
    {
        // The fraction is the whole score over the step's top, not the distance into the step.
        // Score 50 gives 50 / 59 * 19 + 25, rounded to 41; score 19 gives 9, while 20 already
        // gives 17. Negative scores end at 0 through Clamp01, and 100 or more gives 100.
        var (top, width, start) = score switch
        {
            < 20 => (19, 9, 0),
            < 40 => (39, 14, 10),
            < 60 => (59, 19, 25),
            < 75 => (74, 19, 45),
            < 90 => (89, 14, 65),
            < 95 => (94, 10, 80),
            < 100 => (99, 4, 91),
            _ => (100, 0, 100),
        };
        return Maths.RoundToInt(Maths.Clamp01((float)score / top) * width + start);
    }

    public static int GetQualityCurveRangedValue(int score, int minRange, int maxRange) =>
        Maths.RoundToInt(Maths.Lerp(minRange, maxRange, GetQualityCurveValue(score)));

    public void Init(bool forceRedo)
    {
        if (instance is not null && !forceRedo) return;

        // Must come with the tables below: they hold positions in this asset's levels, and the
        // look-ups apply them to instance.levels.
        instance = this;
        var scale = Enumerable.Range(QUALITY_LOWER_LIMIT, QUALITY_UPPER_LIMIT + 1).ToList();
        // Here performanceScore is a band's upper limit: with limits of 30, 60 and 100, a value of
        // 45 gets index 1. The first match wins, so the limits must rise along the list; values
        // above the last limit get the last band.
        performanceLevelToQualityLevel = scale.ConvertAll(value =>
            levels.FindIndex(band => band.performanceScore >= value) is >= 0 and var index ? index : levels.Count - 1);
        // Both ends of a band count as inside, and where bands overlap the earlier one wins. A
        // value that no band covers gets -1 for now.
        qualityValueToQualityLevel = scale.ConvertAll(value =>
            levels.FindIndex(band => band.itemQuality <= value && value <= band.maxItemQuality));
        if (!qualityValueToQualityLevel.Contains(-1)) return;

        // A value in a gap counts for the band below it.
        Log.Error("Error initializing the quality value levels!");
        // Runs upwards, so a wide gap fills from its lower edge: if 40 and 41 are uncovered, 40
        // copies the index of 39, then 41 copies that of 40. Value 0 has nothing below it and gets
        // index 0.
        foreach (var value in scale.Where(value => qualityValueToQualityLevel[value] < 0))
        {
            qualityValueToQualityLevel[value] = qualityValueToQualityLevel.ElementAtOrDefault(value - 1);
        }
    }

    protected internal override void HandleLoaded()
    {
        // Both lists are filled before Init, which returns early when another instance is already
        // in place.
        qualityProfiles = [.. ContentLibrary.Current.All<QualityProfile>()];
        variableQualityProfiles = [.. ContentLibrary.Current.All<VariableQualityProfile>()];
        Init(forceRedo: false);
    }

    private static int Clamp(int value) => Math.Clamp(value, QUALITY_LOWER_LIMIT, QUALITY_UPPER_LIMIT);

    private static int IndexByName(QualityLevel level) =>
        instance.levels.FindIndex(band => band.qualityName == level.qualityName);

    private static QualityLevel Baseline() => new() { qualityName = "Baseline" };
}
