namespace Brindlemark.Game.Save;

/// <summary>
/// The secrets of saved games and enciphered preferences. Each can be replaced through the environment; files written
/// under other values are then unreadable. They only keep idle hands off the numbers, and are never logged.
/// </summary>
internal static class CipherSettings
{
    public static string DefaultSalt => Setting("SALT", "t4llyM4n");

    public static string InitialVector => Setting("VECTOR", "oak&brass&candle");

    public static string SavePassword => Setting("SAVE_PASSWORD", "Ledg3r+Ink");

    public static string SaveSalt => string.Concat(Setting("SAVE_SALT", "a-shop-in-Ruzizu").Reverse());

    public static string PreferenceSalt => Setting("PREFERENCE_SALT", "underTheTill");

    public static string NumberPassword => Setting("NUMBER_PASSWORD", "count-each-c0in");

    private static string Setting(string name, string fallback) =>
        Environment.GetEnvironmentVariable("BRINDLEMARK_" + name) is { Length: > 0 } value ? value : fallback;
}
