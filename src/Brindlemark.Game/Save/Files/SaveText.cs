using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Common.Cryptography;

namespace Brindlemark.Game.Save;

/// <summary>The text of a slot file: the game's JSON, enciphered and in Base64, or else in the clear.</summary>
internal static class SaveText
{
    public static string Encipher(string json) => AES.Encrypt(json, CipherSettings.SavePassword, CipherSettings.SaveSalt);

    /// <summary>Reads a whole game or only its header; null when the text is not a complete one.</summary>
    public static T? Read<T>(string? text) where T : SaveGame, new()
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        var isClear = text.AsSpan().TrimStart()[0] == '{';
        try
        {
            var game = new T();
            SavedJson.ReadInto(isClear ? text : AES.Decrypt(text, CipherSettings.SavePassword, CipherSettings.SaveSalt), game);
            return game;
        }
        catch (Exception failure) when (failure is JsonException or FormatException or CryptographicException)
        {
            Log.Warning($"**** Unable to load {(isClear ? "CLEAR" : "ENCRYPTED")} JSON due to '{failure.Message}'");
            return null;
        }
    }

    public static string Fingerprint(ReadOnlySpan<char> text)
    {
        var bytes = new byte[Encoding.UTF8.GetByteCount(text)];
        Encoding.UTF8.GetBytes(text, bytes);
        return Convert.ToHexString(SHA256.HashData(bytes));
    }
}
