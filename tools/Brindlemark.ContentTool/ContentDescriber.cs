/*
 * Prints help for writers of content, drawn by reflection from the assembly that holds Asset and
 * from the summaries of its members. DescribeFolders lists the kinds that belong in each folder.
 * DescribeClass prints one enum, or one class with its fields grouped by the class that declares
 * them, then the choices of the enums those fields use, then its kinds. ValueOf and Usual put a
 * field's type and default into words, and Write wraps the paragraphs.
 */
using System.Globalization;
using System.Reflection;

namespace Brindlemark.ContentTool;

/// <summary>Tells a writer what can be written where, and what it means, from the classes themselves.</summary>
internal static class ContentDescriber
{
    private const int LINE_WIDTH = 100;
    private const int LONGEST_DEFAULT = 30;
    /// <summary>
    /// Compared with the whole summary, so a field is listed as without effect only if its summary
    /// is exactly this sentence.
    /// </summary>
    private const string UNUSED = "Has no effect.";

    public static int DescribeFolders()
    {
        foreach (var folder in ContentSchema.Folders.OrderBy(folder => folder.Key, StringComparer.Ordinal))
        {
            var kinds = folder.SelectMany(ContentSchema.KindsOf).Select(kind => kind.Name).Order();
            Write($"content/{folder.Key}/: {string.Join(", ", kinds)}");
        }
        return 0;
    }

    public static int DescribeClass(string name)
    {
        var types = typeof(Asset).Assembly.GetExportedTypes();
        // The simple name must match in full, capitals included; a near miss only gets a hint and
        // exit code 2.
        if (Array.Find(types, other => other.Name == name) is not { } type)
        {
            var hint = Spelling.Hint(name, types.Select(other => other.Name));
            Console.Error.WriteLine($"There is no class '{name}'{hint}");
            return 2;
        }
        if (type.IsEnum)
        {
            DescribeChoices(type);
            return 0;
        }

        Write($"{name}: {Summaries.Of(type)}");
        var used = SerialisedFields.Of(type).Where(field => Summaries.Of(field) != UNUSED).ToList();
        // GroupBy keeps the order in which the declaring classes first turn up, and Reverse turns
        // it round, so the class whose fields come last is described first.
        foreach (var owner in SerialisedFields.Of(type).GroupBy(field => field.DeclaringType!).Reverse())
        {
            if (owner.Key == typeof(Asset))
                continue;
            if (owner.Key != type)
                Write($"\nAs every {owner.Key.Name}:");
            DescribeFields(type, [.. owner.Where(used.Contains)]);
            if (owner.Except(used).ToList() is [_, ..] unused)
                Write($"Without effect: {string.Join(", ", unused.Select(field => field.Name))}", 1);
        }
        // Innermost also finds enums inside lists and tables, and Distinct keeps an enum used by
        // several fields from being explained twice.
        foreach (var choice in used.Select(field => Innermost(field.FieldType)).Where(type => type.IsEnum).Distinct())
        {
            Console.WriteLine();
            DescribeChoices(choice);
        }
        var kinds = ContentSchema.KindsOf(type).Where(kind => kind != type).OrderBy(kind => kind.Name).ToList();
        if (kinds.Count > 0)
            Write("\nKinds:");
        kinds.ForEach(kind => Write($"{kind.Name}: {Summaries.Of(kind)}", 1));
        return 0;
    }

    /// <summary>Fields of one meaning, such as the many attributes of an item, share an entry.</summary>
    private static void DescribeFields(Type type, List<FieldInfo> fields)
    {
        // Defaults are read from a fresh instance. An abstract class, or one without a public
        // constructor that takes nothing, cannot give one, and its fields are listed without
        // defaults.
        var blank = type.IsAbstract || type.GetConstructor([]) is null ? null : Activator.CreateInstance(type);
        // Fields share an entry when type, default and summary all agree. A field without a
        // summary puts itself into the key and so stays alone, as nothing shows that it means the
        // same as another.
        var entries = from field in fields
                      let value = ValueOf(field.FieldType) + Usual(blank is null ? null : field.GetValue(blank))
                      let meaning = Summaries.Of(field)
                      group KeyOf(type, field) by (value, meaning, Own: meaning == "" ? field : null);
        foreach (var entry in entries)
        {
            Write($"{string.Join(", ", entry)}: {entry.Key.value}", 1);
            Write(entry.Key.meaning, 3, 0);
        }
    }

    private static void DescribeChoices(Type type)
    {
        // Choices without a summary gather under the empty key and are written last, by name alone
        // on one line. If there are none, the lookup gives an empty sequence and Write prints
        // nothing.
        var choices = type.GetFields(BindingFlags.Public | BindingFlags.Static).ToLookup(Summaries.Of);
        Write($"{type.Name}: {Summaries.Of(type)}");
        foreach (var choice in choices.Where(choice => choice.Key != "").SelectMany(choice => choice))
            Write($"{choice.Name}: {Summaries.Of(choice)}", 1);
        Write(string.Join(", ", choices[""].Select(choice => choice.Name)), 1, 0);
    }

    /// <summary>
    /// Follows the last type argument down: a table from text to lists of X ends at X.
    /// </summary>
    private static Type Innermost(Type type) => type.GenericTypeArguments is [.., var inner] ? Innermost(inner) : type;

    /// <summary>
    /// A field that is not public, such as _size, is shown as size, but only if the schema maps
    /// that key to this very field.
    /// </summary>
    private static string KeyOf(Type type, FieldInfo field) =>
        !field.IsPublic && ContentSchema.FieldsOf(type).GetValueOrDefault(field.Name.TrimStart('_')) == field
            ? field.Name.TrimStart('_')
            : field.Name;

    /// <summary>
    /// The order of the arms matters. Value types with one argument, such as int?, are unwrapped
    /// before the list arm could claim them, and bool, float and double come before IsPrimitive,
    /// which would call them whole numbers.
    /// </summary>
    private static string ValueOf(Type type) => type switch
    {
        { GenericTypeArguments: [var inner] } when type.IsValueType => ValueOf(inner),
        { GenericTypeArguments: [var inner] } => $"list of {ValueOf(inner)}{(IsRecord(inner) ? "s" : "")}",
        { GenericTypeArguments: [_, var inner] } => $"table of {ValueOf(inner)}",
        _ when type == typeof(string) => "text",
        _ when type == typeof(bool) => "true or false",
        _ when type == typeof(float) || type == typeof(double) => "number",
        { IsPrimitive: true } => "whole number",
        _ when type == typeof(Vector2) => "two numbers",
        _ when type == typeof(Vector3) => "three numbers",
        _ when type == typeof(SKColor) => "colour",
        _ when type == typeof(Sprite) || type == typeof(DisplaySprite) => "picture",
        _ when type == typeof(SoundClip) => "sound",
        _ when type == typeof(Curve) => "curve",
        _ when IsRecord(type) => $"{type.Name} name",
        _ => type.Name,
    };

    private static bool IsRecord(Type type) => type.IsSubclassOf(typeof(Asset));

    /// <summary>
    /// bool and string are IConvertible too, so their arms have to come first. Empty texts, those
    /// over 30 characters, null and compound values show no default.
    /// </summary>
    private static string Usual(object? value) => value switch
    {
        bool truth => truth ? " (true)" : " (false)",
        string { Length: 0 or > LONGEST_DEFAULT } => "",
        IConvertible => $" ({Convert.ToString(value, CultureInfo.InvariantCulture)})",
        _ => "",
    };

    /// <summary>Writes a paragraph, so many steps from the margin, and its further lines some more.</summary>
    private static void Write(string text, int steps = 0, int hanging = 2)
    {
        const int STEP = 2;
        var line = new string(' ', STEP * steps);
        // Splitting at spaces only leaves a line break at the start of a text inside its first
        // word, which is how callers get an empty line above a heading.
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // The space after the word is not counted, since it is trimmed when the line ends
            // there; a line may thus be exactly 100 long.
            if (line.Length + word.Length > LINE_WIDTH)
            {
                Console.WriteLine(line.TrimEnd());
                line = new string(' ', STEP * (steps + hanging));
            }
            line += word + " ";
        }
        if (text != "")
            Console.WriteLine(line.TrimEnd());
    }
}
