using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.Unicode;

namespace Brindlemark.Runtime;

public static partial class SavedJson
{
    /// <inheritdoc cref="ReadInto(ReadOnlySpan{byte}, object)"/>
    public static void ReadInto(string json, object record) => ReadInto(Encoding.UTF8.GetBytes(json), record);

    /// <summary>
    /// Sets the fields whose keys are present and ignores unknown keys. A null counts as a missing key unless its field
    /// is declared nullable, so a reader never meets one that it was promised not to.
    /// </summary>
    /// <exception cref="JsonException">The text is cut or malformed, or a value is of the wrong kind.</exception>
    public static void ReadInto(ReadOnlySpan<byte> json, object record)
    {
        // The reader checks only the values that are asked for, so a damaged key would pass as an unknown one.
        if (!Utf8.IsValid(json))
            throw new JsonException("The text is not UTF-8.");

        var reader = new Utf8JsonReader(json, new JsonReaderOptions
        {
            MaxDepth = MAX_DEPTH,
            AllowTrailingCommas = true,
            CommentHandling = JsonCommentHandling.Skip,
        });
        try
        {
            reader.Read();
            ReadRecord(ref reader, record, SavedShape.Of(record.GetType()));
            reader.Read(); // fails when anything follows
        }
        catch (Exception failure) when (failure is InvalidOperationException or FormatException or OverflowException)
        {
            throw new JsonException($"{failure.Message} (at byte {reader.TokenStartIndex})", failure);
        }
    }

    private static object ReadRecord(ref Utf8JsonReader reader, object record, SavedShape shape)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        var next = 0;
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var field = FindField(ref reader, shape.Fields, ref next);
            reader.Read();
            if (field is null)
                reader.Skip();
            else if (reader.TokenType != JsonTokenType.Null)
                field.Info.SetValue(record, ReadValue(ref reader, field.Shape, field, record));
            else if (field.MayBeNull)
                field.Info.SetValue(record, null);
        }
        return record;
    }

    // Keys nearly always come in the order of the fields, so the search starts behind the last hit.
    private static SavedField? FindField(ref Utf8JsonReader reader, SavedField[] fields, ref int next)
    {
        for (var step = 0; step < fields.Length; step++)
        {
            var index = (next + step) % fields.Length;
            if (reader.ValueTextEquals(fields[index].Key.EncodedUtf8Bytes))
            {
                next = index + 1;
                return fields[index];
            }
        }
        return null;
    }

    /// <param name="owner">The record whose field is being read; null for an element of that field.</param>
    private static object ReadValue(ref Utf8JsonReader reader, SavedShape shape, SavedField field, object? owner)
    {
        if (shape.Element is not null)
            return ReadList(ref reader, shape, field);
        if (shape.Code == TypeCode.Object)
            return ReadRecord(ref reader, (owner is null ? null : field.Info.GetValue(owner)) ?? shape.Create(), shape);
        return shape.Code switch
        {
            TypeCode.Single => Math.Clamp(reader.GetSingle(), float.MinValue, float.MaxValue),
            TypeCode.Double => Math.Clamp(reader.GetDouble(), double.MinValue, double.MaxValue),
            TypeCode.String => reader.GetString()!,
            TypeCode.Boolean => reader.GetBoolean(),
            _ when shape.Type.IsEnum => Enum.ToObject(shape.Type, ReadWhole(ref reader)),
            TypeCode.Int32 => int.CreateSaturating(ReadWhole(ref reader)),
            _ => Convert.ChangeType(ReadWhole(ref reader), shape.Code, CultureInfo.InvariantCulture),
        };
    }

    private static long ReadWhole(ref Utf8JsonReader reader) =>
        reader.TryGetInt64(out var whole) ? whole : long.CreateSaturating(reader.GetDouble());

    private static IList ReadList(ref Utf8JsonReader reader, SavedShape shape, SavedField field)
    {
        Expect(ref reader, JsonTokenType.StartArray);
        var element = shape.Element!;
        var list = shape.Type.IsArray ? new ArrayList() : (IList)shape.Create();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            if (reader.TokenType != JsonTokenType.Null)
                list.Add(ReadValue(ref reader, element, field, null));
            else if (field.ElementsMayBeNull)
                list.Add(null);
            else if (element.Code == TypeCode.String)
                list.Add("");
        }
        return list is ArrayList elements ? elements.ToArray(shape.Type.GetElementType()!) : list;
    }

    private static void Expect(ref Utf8JsonReader reader, JsonTokenType token)
    {
        if (reader.TokenType != token)
            throw new FormatException($"Expected {token} but found {reader.TokenType}.");
    }
}
