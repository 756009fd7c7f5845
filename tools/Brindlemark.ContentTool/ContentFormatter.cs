/*
 * Brings content files into one layout. Format writes nothing if loading reports errors; otherwise
 * it saves the files that FindChanges yields, which are those whose bytes differ from a fresh
 * rendering. Write renders a value recursively, and PartsOf decides which fields of an object are
 * kept and in what order, using the class the object was read as.
 */
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Brindlemark.ContentTool;

/// <summary>Writes content files in the one layout: fields in the order of their class, defaults left out.</summary>
internal static class ContentFormatter
{
    private const int LINE_WIDTH = 120;
    private const string INDENT = "  ";

    private static readonly string[] LeadingKeys = ["uid", "guid", "name", ContentSchema.KIND, ContentSchema.REMARK];

    public static int Format(string folder)
    {
        var files = ContentLibrary.Parse(ContentFile.In(folder));
        var mistakes = ContentLibrary.Load(files).Report.Errors.ToList();
        if (mistakes.Count > 0)
        {
            mistakes.ForEach(Console.WriteLine);
            Console.WriteLine("Nothing was formatted: mend these first.");
            return 1;
        }
        foreach (var file in FindChanges(files))
        {
            // The first segment of the path is dropped, because the folder given stands for it:
            // a/b/c.json is written to b/c.json within that folder.
            File.WriteAllBytes(Path.Combine(folder, file.Path.Split('/', 2)[1]), file.Bytes);
            Console.WriteLine(file.Path);
        }
        return 0;
    }

    /// <summary>What the files that are laid out otherwise should be; all must have been read without mistakes.</summary>
    public static IEnumerable<ContentFile> FindChanges(List<SourceFile> files) =>
        from source in files
        let bytes = Encoding.UTF8.GetBytes(Write(source.Root!, "", 0) + "\n")
        where !bytes.AsSpan().SequenceEqual(source.File.Bytes)
        select source.File with { Bytes = bytes };

    /// <summary>
    /// The number taken is the width of the key that stands before the value on its line.
    /// </summary>
    private static string Write(SourceValue value, string indent, int taken)
    {
        if (!value.IsObject && !value.IsList)
            return value.IsText ? Quote(value.Text) : value.Text;
        var inner = indent + INDENT;
        var parts = PartsOf(value).Select(part =>
        {
            var key = value.IsObject ? Quote(part.Key) + ": " : "";
            return key + Write(part, inner, key.Length);
        }).ToList();
        var (open, close) = value.IsObject ? ("{", "}") : ("[", "]");
        var gap = value.IsObject && parts.Count > 0 ? " " : "";
        var line = open + gap + string.Join(", ", parts) + gap + close;
        // A value stays on one line only below 120 characters, key and indent included, which
        // leaves room for a comma. The root has no indent and is therefore broken up even when
        // short, as is anything with a broken part inside.
        return indent.Length > 0 && indent.Length + taken + line.Length < LINE_WIDTH && !line.Contains('\n')
            ? line
            : $"{open}\n{inner}{string.Join(",\n" + inner, parts)}\n{indent}{close}";
    }

    private static IEnumerable<SourceValue> PartsOf(SourceValue value)
    {
        // A value that was not read as a class keeps all its parts in their written order.
        if (value.ReadAs is not { } type)
            return value.Parts;
        var (fields, order) = (ContentSchema.FieldsOf(type), SerialisedFields.Of(type).ToList());
        var blank = Activator.CreateInstance(type, nonPublic: true);
        // Leading keys sort from -5 for uid to -1 for the remark, ahead of the fields, which count
        // from 0. Any other key must be a field, or the lookup throws; hence the need for files
        // without mistakes.
        return value.Parts
            .Where(part => !fields.TryGetValue(part.Key, out var field) || !Says(part, field.GetValue(blank)))
            .OrderBy(part => LeadingKeys.Contains(part.Key)
                ? Array.IndexOf(LeadingKeys, part.Key) - LeadingKeys.Length
                : order.IndexOf(fields[part.Key]));
    }

    /// <summary>
    /// Tells whether a part merely repeats the default. Floats are compared by value, so 0.50
    /// equals 0.5, but whole numbers by their text. Types not named here count as different, which
    /// keeps the part.
    /// </summary>
    private static bool Says(SourceValue part, object? value) => value switch
    {
        null => part.Token == JsonTokenType.Null,
        string or Enum => part.IsText && part.Text == value.ToString(),
        bool truth => part.Token == (truth ? JsonTokenType.True : JsonTokenType.False),
        float real => float.TryParse(part.Text, CultureInfo.InvariantCulture, out var written) && written == real,
        int or long => part.Text == Convert.ToString(value, CultureInfo.InvariantCulture),
        System.Collections.ICollection list => list.Count == 0 && part is { IsList: true, Parts: [] },
        _ => false,
    };

    /// <summary>
    /// The relaxed encoder leaves accented letters and apostrophes readable, while quotes and
    /// backslashes are still escaped.
    /// </summary>
    private static string Quote(string text) =>
        $"\"{JsonEncodedText.Encode(text, JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"";
}
