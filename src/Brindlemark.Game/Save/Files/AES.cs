/*
 * Encrypts and decrypts text or bytes; the string overloads convert and pass on to the byte ones,
 * which take their cipher from CreateCipher. The result does not contain the salt or the initial
 * vector, so decryption needs the same password, salt and vector as encryption. Where a caller
 * gives none, CipherSettings supplies them.
 */
using System.Security.Cryptography;
using System.Text;

namespace Common.Cryptography;

/// <summary>AES-256 in CBC mode under a key derived from a password. Failures reach the caller.</summary>
public static class AES
{
    private const int KEY_BYTES = 32;
    /// <summary>
    /// This count, the hash and the key length all shape the key; changing one makes existing
    /// ciphertexts unreadable.
    /// </summary>
    private const int ITERATIONS = 1000;

    private static string _SALT => CipherSettings.DefaultSalt;

    private static string _INITVECTOR => CipherSettings.InitialVector;

    private static byte[] _saltBytes => Encoding.UTF8.GetBytes(_SALT);

    private static byte[] _initVectorBytes => Encoding.UTF8.GetBytes(_INITVECTOR);

    public static string Encrypt(
        string plainText, string password, string? salt = null, string? initialVector = null) =>
        Convert.ToBase64String(EncryptToBytes(plainText, password, salt, initialVector));

    public static byte[] EncryptToBytes(
        string plainText, string password, string? salt = null, string? initialVector = null) =>
        EncryptToBytes(Encoding.UTF8.GetBytes(plainText), password, salt, initialVector);

    /// <summary>
    /// The vector must come to 16 bytes in UTF-8, the AES block size. Padding always adds
    /// something: 5 bytes become 16, and 16 become 32.
    /// </summary>
    public static byte[] EncryptToBytes(
        ReadOnlySpan<byte> plainTextBytes, string password, string? salt = null, string? initialVector = null)
    {
        using var cipher = CreateCipher(password, salt);
        return cipher.EncryptCbc(plainTextBytes, BytesOf(initialVector) ?? _initVectorBytes);
    }

    /// <summary>Blanks count as "+", which is what some ways of transport turn it into.</summary>
    public static string Decrypt(
        string cipherText, string password, string? salt = null, string? initialVector = null) =>
        Decrypt(Convert.FromBase64String(cipherText.Replace(' ', '+')), password, salt, initialVector).TrimEnd('\0');

    /// <summary>
    /// Unlike the overload for Base64 text, this one keeps trailing NUL characters.
    /// </summary>
    public static string Decrypt(
        byte[] cipherTextBytes, string password, string? salt = null, string? initialVector = null) =>
        Encoding.UTF8.GetString(DecryptToBytes(cipherTextBytes, password, salt, initialVector));

    public static byte[] DecryptToBytes(
        ReadOnlySpan<byte> cipherTextBytes, string password, string? salt = null, string? initialVector = null)
    {
        using var cipher = CreateCipher(password, salt);
        return cipher.DecryptCbc(cipherTextBytes, BytesOf(initialVector) ?? _initVectorBytes);
    }

    /// <summary>
    /// Derives the key anew on each call. The caller owns the cipher and disposes it.
    /// </summary>
    private static Aes CreateCipher(string password, string? salt)
    {
        var cipher = Aes.Create();
        cipher.Key = Rfc2898DeriveBytes.Pbkdf2(
            password, BytesOf(salt) ?? _saltBytes, ITERATIONS, HashAlgorithmName.SHA1, KEY_BYTES);
        return cipher;
    }

    /// <summary>
    /// Empty text counts as absent, so callers fall back to the default just as for null.
    /// </summary>
    private static byte[]? BytesOf(string? text) => string.IsNullOrEmpty(text) ? null : Encoding.UTF8.GetBytes(text);
}
