/*
 * Stores values in Preferences under the MD5 hash of their key, enciphered with a password.
 * Numbers take the same path as text: SetNumber formats them and calls SetString, while GetNumber
 * calls GetString and parses the result. Reading needs the same password, salt and hash as
 * writing, so a change to any of them keeps earlier entries from being read back.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Common.Cryptography;

namespace Brindlemark.Game.Save;

/// <summary>Preferences under a hashed key and with an enciphered value, for what should not be easy to edit.</summary>
public static class SecurePreferences
{
    public static bool HasKey(string key) => Preferences.HasKey(GenerateMD5(key));

    public static void SetString(string key, string value, string password) =>
        Preferences.SetString(GenerateMD5(key), AES.Encrypt(value, password, CipherSettings.PreferenceSalt));

    /// <summary>The empty text when nothing is stored, or nothing that this password deciphers.</summary>
    public static string GetString(string key, string password)
    {
        try
        {
            return HasKey(key)
                ? AES.Decrypt(Preferences.GetString(GenerateMD5(key)), password, CipherSettings.PreferenceSalt)
                : "";
        }
        catch (Exception failure) when (failure is FormatException or CryptographicException)
        {
            Log.Warning($"SecurePreferences(GetString): '{key}' cannot be deciphered and counts as missing.");
            return "";
        }
    }

    public static void SetInt(string key, int value) => SetNumber(key, value);

    public static int GetInt(string key, int defaultValue = 0) => GetNumber(key, defaultValue);

    public static void SetFloat(string key, float value) => SetNumber(key, value);

    public static float GetFloat(string key, float defaultvalue = 0) => GetNumber(key, defaultvalue);

    public static string GenerateMD5(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>
    /// The invariant culture writes 1.5 with a point whatever the device's language, as GetNumber
    /// expects it.
    /// </summary>
    private static void SetNumber(string key, IFormattable value) =>
        SetString(key, value.ToString(null, CultureInfo.InvariantCulture), CipherSettings.NumberPassword);

    private static T GetNumber<T>(string key, T fallback) where T : INumber<T>
    {
        var text = GetString(key, CipherSettings.NumberPassword);
        // Missing or undecipherable text gives the fallback, but deciphered text that does not
        // parse gives zero: 1.5 stored by SetFloat and read by GetInt with a default of 7 returns
        // 0.
        if (text == "")
            return fallback;
        return T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : T.Zero;
    }
}
