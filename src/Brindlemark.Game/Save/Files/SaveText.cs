using System.Buffers;
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Common.Cryptography;

namespace Brindlemark.Game.Save;

/// <summary>
/// The text of a slot file: the game's JSON, enciphered and in Base64, or else in the clear. It stays in UTF-8
/// throughout, because a long game's text has megabytes and is written every minute.
/// </summary>
internal static class SaveText
{
    public static byte[] Encipher(ReadOnlySpan<byte> json)
    {
        var cipher = AES.EncryptToBytes(json, CipherSettings.SavePassword, CipherSettings.SaveSalt);
        var text = new byte[Base64.GetMaxEncodedToUtf8Length(cipher.Length)];
        Base64.EncodeToUtf8(cipher, text, out _, out _);
        return text;
    }

    /// <summary>Reads a whole game or only its header; null when the text is not a complete one.</summary>
    public static T? Read<T>(ReadOnlySpan<byte> text) where T : SaveGame, new()
    {
        text = text.TrimStart(Encoding.UTF8.Preamble);
        if (text.TrimStart(" \t\r\n"u8) is not [var first, ..])
            return null;
        var isClear = first == '{';
        try
        {
            var game = new T();
            SavedJson.ReadInto((isClear ? text : Decipher(text)).TrimEnd((byte)0), game);
            return game.HasIdentity ? game : throw new FormatException("The text does not say which game it is.");
        }
        catch (Exception failure) when (failure is JsonException or FormatException or CryptographicException)
        {
            Log.Warning($"**** Unable to load {(isClear ? "CLEAR" : "ENCRYPTED")} JSON due to '{failure.Message}'");
            return null;
        }
    }

    public static string Fingerprint(ReadOnlySpan<byte> text) => Convert.ToHexString(SHA256.HashData(text));

    private static byte[] Decipher(ReadOnlySpan<byte> text)
    {
        var cipher = text.ToArray().AsSpan();
        cipher.Replace((byte)' ', (byte)'+');
        return Base64.DecodeFromUtf8InPlace(cipher, out var length) == OperationStatus.Done
            ? AES.DecryptToBytes(cipher[..length], CipherSettings.SavePassword, CipherSettings.SaveSalt)
            : throw new FormatException("The text is not Base64.");
    }
}
