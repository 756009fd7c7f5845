using System.Text.Json;

namespace Brindlemark.Game.Content;

/// <summary>A JSON value that knows where it stands in its file.</summary>
internal sealed class SourceValue
{
    private const int LONGEST_SHARED_KEY = 64;

    // Most values have none, and much of the reading time goes into collecting garbage.
    private static readonly List<SourceValue> NoParts = [];

    /// <summary>For an object or a list, its opening token.</summary>
    public JsonTokenType Token { get; private init; }

    /// <summary>The byte at which it begins, or its key does.</summary>
    public int Offset { get; private init; }

    /// <summary>The key under which it stands in an object.</summary>
    public string Key { get; private init; } = "";

    /// <summary>A text's value, or a number or truth value as written.</summary>
    public string Text { get; private set; } = "";

    public List<SourceValue> Parts { get; private set; } = NoParts;

    /// <summary>The class that the reader took an object for.</summary>
    public Type? ReadAs { get; set; }

    public bool IsObject => Token == JsonTokenType.StartObject;

    public bool IsList => Token == JsonTokenType.StartArray;

    public bool IsText => Token == JsonTokenType.String;

    public SourceValue? this[string key]
    {
        get
        {
            foreach (var part in Parts)
            {
                if (part.Key == key)
                    return part;
            }
            return null;
        }
    }

    /// <summary>Reads the value at which the reader stands.</summary>
    /// <param name="keys">Those met so far, so that each is kept only once.</param>
    public static SourceValue Read(ref Utf8JsonReader reader, HashSet<string> keys)
    {
        var offset = (int)reader.TokenStartIndex;
        var key = "";
        if (reader.TokenType == JsonTokenType.PropertyName)
        {
            key = ReadKey(ref reader, keys);
            reader.Read();
        }
        var value = new SourceValue { Token = reader.TokenType, Offset = offset, Key = key };
        if (value.IsObject || value.IsList)
        {
            value.Parts = [];
            while (reader.Read() && reader.TokenType is not (JsonTokenType.EndObject or JsonTokenType.EndArray))
                value.Parts.Add(Read(ref reader, keys));
        }
        else
        {
            value.Text = value.IsText ? reader.GetString()! : System.Text.Encoding.UTF8.GetString(reader.ValueSpan);
        }
        return value;
    }

    private static string ReadKey(ref Utf8JsonReader reader, HashSet<string> keys)
    {
        if (reader.ValueSpan.Length > LONGEST_SHARED_KEY)
            return reader.GetString()!;
        Span<char> letters = stackalloc char[LONGEST_SHARED_KEY];
        letters = letters[..reader.CopyString(letters)];
        if (!keys.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(letters, out var key))
            keys.Add(key = new(letters));
        return key;
    }
}
