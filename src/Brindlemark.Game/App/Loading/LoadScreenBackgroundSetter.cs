/*
 * Picks the loading screen's colours by going round a fixed list, with the last index kept in the
 * preferences between starts.
 */
namespace Brindlemark.Game.App;

/// <summary>Gives the loading screen another time of day at each start.</summary>
public static class LoadScreenBackgroundSetter
{
    public const string PREFERENCE_LAST_USED_INDEX = "LastUsedIndex";

    public static readonly IReadOnlyList<TimeOfDay> backgrounds =
    [
        new("27355F 5A5488 C97B74 F6B66B", "8A6A86 4A3A58", "9C7A66 55403F", "9A7C82", HasStars: true),
        new("3F86C4 7DB9DD C9E6E6 FBEBC0", "9CC070 4F7F4A", "C4A383 7A5C4A", "DCC3A0", HasStars: false),
        new("0F1730 1C2A55 33477F 5A68A0", "3F4C78 232846", "6E6078 38303F", "6A6688", HasStars: true),
    ];

    public static TimeOfDay Next()
    {
        // With nothing stored, -1 + 1 gives the first entry; after 2 comes 3, which wraps to 0.
        // The check also catches a stored index that no longer fits the list.
        var index = Preferences.GetInt(PREFERENCE_LAST_USED_INDEX, -1) + 1;
        if (index < 0 || index >= backgrounds.Count)
            index = 0;
        Preferences.SetInt(PREFERENCE_LAST_USED_INDEX, index);
        return backgrounds[index];
    }
}
