namespace Brindlemark.Game.Model.Trading;

/// <summary>The tables of trade (characters, prices, moods, goodwill, standings) and the look-ups into them.</summary>
[ContentFolder("shop/haggling")]
public sealed partial class HagglingSystem : Asset
{
    public static HagglingSystem instance = null!;

    /// <summary>Saved customers hold a place in this list: only append.</summary>
    public List<Personality> personalityConfig = [];

    /// <summary>From the cheapest band to the dearest, the fair one in the middle.</summary>
    public List<HaggleRange> haggleConfig = [];
    public List<MoodRange> moodConfig = [];
    public List<GoodwillRange> goodwillConfig = [];

    /// <summary>The last one answers for a standing that is not listed.</summary>
    public List<SocialStatus> socialStatuses = [];

    public int minGoodwillValue => goodwillConfig.Min(band => band.minRange);

    public int maxGoodwillValue => goodwillConfig.Max(band => band.maxRange);

    public int minMoodValue => moodConfig.Min(band => band.minRange);

    public int maxMoodValue => moodConfig.Max(band => band.maxRange);

    public static MoodRange GetMood(int value) =>
        instance.moodConfig.Find(band => band.Holds(value)) ?? Middle(instance.moodConfig);

    public static GoodwillRange GetGoodwill(int value) =>
        instance.goodwillConfig.Find(band => value >= band.minRange && value <= band.maxRange)
        ?? Middle(instance.goodwillConfig);

    public static Personality GetPersonality(int index) =>
        instance.personalityConfig[Math.Clamp(index, 0, instance.personalityConfig.Count - 1)];

    public static Personality GetPersonality(string name) =>
        instance.personalityConfig.Find(row => row.name == name) ?? instance.personalityConfig[0];

    public static SocialStatus GetSocial(SocialStatusEnum value) =>
        instance.socialStatuses.Find(row => row.socialStatusValue == value) ?? instance.socialStatuses[^1];

    public static SocialStatus GetSocial(string guid) =>
        instance.socialStatuses.Find(row => row.guid == guid) ?? instance.socialStatuses[^1];

    public static string ColoredMoodString(int value) => GetMood(value).ColoredMoodString(value);

    /// <summary>Red at mood 0, yellow at 50, green at 100.</summary>
    public static SKColor RedToGreen(float value) => new(
        (byte)Maths.RoundToInt(255 * Maths.InverseLerp(100, 50, value)),
        (byte)Maths.RoundToInt(255 * Maths.InverseLerp(0, 50, value)),
        0);

    public static void DisplayMood(Label text, int value) =>
        text.Text = Colored(RedToGreen(value), $"{GetMood(value).name} ({value})");

    public static void DisplayGoodwill(Label text, int value) =>
        text.Text = GetGoodwill(value).colorNameValueString(value);

    public static void DisplayPersonality(Label text, Personality personality) =>
        text.Text = personality.colorNameString;

    public static string Colored(SKColor color, string text) => $"<color=#{Markup.Digits(color)}>{text}</color>";

    /// <summary>Holds a customer's mood and goodwill within what the bands cover.</summary>
    public static void KeepWithinBands(NPC npc)
    {
        npc.mood = Math.Clamp(npc.mood, instance.minMoodValue, instance.maxMoodValue);
        npc.goodwill = Math.Clamp(npc.goodwill, instance.minGoodwillValue, instance.maxGoodwillValue);
    }

    protected internal override void HandleLoaded() => instance = this;

    private static T Middle<T>(List<T> bands) => bands[bands.Count / 2];
}
