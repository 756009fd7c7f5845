using System.Text.Json;

namespace Brindlemark.Game.Content;

/// <summary>A JSON value that knows where it stands in its file.</summary>
internal sealed class SourceValue
{
    /// <summary>For an object or a list, its opening token.</summary>
    public JsonTokenType Token { get; private init; }

    /// <summary>The byte at which it begins, or its key does.</summary>
    public int Offset { get; private init; }

    /// <summary>The key under which it stands in an object.</summary>
    public string Key { get; private init; } = "";

    /// <summary>A text's value, or a number or truth value as written.</summary>
    public string Text { get; private set; } = "";

    public List<SourceValue> Parts { get; } = [];

    /// <summary>The class that the reader took an object for.</summary>
    public Type? ReadAs { get; set; }

    public bool IsObject => Token == JsonTokenType.StartObject;

    public bool IsList => Token == JsonTokenType.StartArray;

    public bool IsText => Token == JsonTokenType.String;

    public SourceValue? this[string key] => Parts.Find(part => part.Key == key);

    /// <summary>Reads the value at which the reader stands.</summary>
    public static SourceValue Read(ref Utf8JsonReader reader)
    {
        var offset = (int)reader.TokenStartIndex;
        var key = "";
        if (reader.TokenType == JsonTokenType.PropertyName)
        {
            key = reader.GetString()!;
            reader.Read();
        }
        var value = new SourceValue { Token = reader.TokenType, Offset = offset, Key = key };
        if (value.IsObject || value.IsList)
        {
            while (reader.Read() && reader.TokenType is not (JsonTokenType.EndObject or JsonTokenType.EndArray))
                value.Parts.Add(Read(ref reader));
        }
        else
        {
            value.Text = value.IsText ? reader.GetString()! : System.Text.Encoding.UTF8.GetString(reader.ValueSpan);
        }
        return value;
    }
}
