using System.Globalization;

namespace Brindlemark.ContentTool;

/// <summary>Tells a writer what can be written where, from the classes themselves.</summary>
internal static class ContentDescriber
{
    public static int DescribeFolders()
    {
        foreach (var folder in ContentSchema.Folders.OrderBy(folder => folder.Key, StringComparer.Ordinal))
            Console.WriteLine($"content/{folder.Key}/: {Names(folder.SelectMany(ContentSchema.KindsOf))}");
        return 0;
    }

    public static int DescribeClass(string name)
    {
        var types = typeof(Asset).Assembly.GetExportedTypes();
        if (Array.Find(types, other => other.Name == name) is not { } type)
        {
            var hint = Spelling.Hint(name, types.Select(other => other.Name));
            Console.Error.WriteLine($"There is no class '{name}'{hint}");
            return 2;
        }
        if (type.IsEnum)
        {
            Console.WriteLine(string.Join(", ", Enum.GetNames(type)));
            return 0;
        }
        var blank = type.IsAbstract || type.GetConstructor([]) is null ? null : Activator.CreateInstance(type);
        foreach (var field in SerialisedFields.Of(type))
        {
            var value = blank is null ? null : field.GetValue(blank);
            var usual = value is IConvertible and not ""
                ? $" = {Convert.ToString(value, CultureInfo.InvariantCulture)}"
                : "";
            Console.WriteLine($"{field.Name}: {Describe(field.FieldType)}{usual}");
        }
        if (ContentSchema.KindsOf(type).Where(kind => kind != type).ToList() is [_, ..] kinds)
            Console.WriteLine($"kinds: {Names(kinds)}");
        return 0;
    }

    private static string Names(IEnumerable<Type> types) => string.Join(", ", types.Select(type => type.Name).Order());

    private static string Describe(Type type) => type switch
    {
        { IsArray: true } => $"list of {Describe(type.GetElementType()!)}",
        { GenericTypeArguments: [var inner] } => type.IsValueType ? Describe(inner) : $"list of {Describe(inner)}",
        { GenericTypeArguments: [_, var inner] } => $"table of {Describe(inner)}",
        _ when type == typeof(string) => "text",
        _ when type == typeof(bool) => "true or false",
        _ when type == typeof(float) || type == typeof(double) => "number",
        { IsPrimitive: true } => "whole number",
        _ when type == typeof(SKColor) => "colour",
        _ when type.IsSubclassOf(typeof(Asset)) => $"name of a {type.Name}",
        _ => type.Name,
    };
}
