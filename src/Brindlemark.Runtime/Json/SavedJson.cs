using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Brindlemark.Runtime;

/// <summary>
/// JSON of a record's serialised fields: base class first, in the order of declaration, enumerations as numbers.
/// A nested record is written and read as the type that its field declares. May be used from any thread.
/// </summary>
public static partial class SavedJson
{
    private const int MAX_DEPTH = 64;

    public static string ToText(object record) => Encoding.UTF8.GetString(ToUtf8(record).Span);

    public static ReadOnlyMemory<byte> ToUtf8(object record)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var options = new JsonWriterOptions
        {
            Indented = true,
            IndentCharacter = '\t',
            IndentSize = 1,
            NewLine = "\n",
            MaxDepth = MAX_DEPTH,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, // the text goes into files, never into a web page
        };
        using (var writer = new Utf8JsonWriter(buffer, options))
            WriteValue(writer, record, SavedShape.Of(record.GetType()), null);
        return buffer.WrittenMemory;
    }

    private static void WriteValue(Utf8JsonWriter writer, object? value, SavedShape shape, SavedField? holder)
    {
        switch (value)
        {
            case null:
                writer.WriteNullValue();
                break;
            case float real when float.IsFinite(real):
                writer.WriteNumberValue(real);
                break;
            case double real when double.IsFinite(real):
                writer.WriteNumberValue(real);
                break;
            case float or double:
                Log.Warning(
                    $"SavedJson: {holder?.Info.DeclaringType?.Name}.{holder?.Info.Name} is {value}; 0 is written.");
                writer.WriteNumberValue(0);
                break;
            case string text:
                writer.WriteStringValue(text);
                break;
            case bool truth:
                writer.WriteBooleanValue(truth);
                break;
            case IConvertible whole when shape.Code != TypeCode.Object:
                writer.WriteNumberValue(whole.ToInt64(CultureInfo.InvariantCulture));
                break;
            case IList list:
                writer.WriteStartArray();
                for (var i = 0; i < list.Count; i++)
                    WriteValue(writer, list[i], shape.Element!, holder);
                writer.WriteEndArray();
                break;
            default:
                WriteRecord(writer, value, shape);
                break;
        }
    }

    private static void WriteRecord(Utf8JsonWriter writer, object record, SavedShape shape)
    {
        writer.WriteStartObject();
        foreach (var field in shape.Fields)
        {
            writer.WritePropertyName(field.Key);
            WriteValue(writer, field.Info.GetValue(record), field.Shape, field);
        }
        writer.WriteEndObject();
    }
}
