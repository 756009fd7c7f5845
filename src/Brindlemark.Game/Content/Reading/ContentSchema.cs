using System.Collections.Concurrent;
using System.Reflection;

namespace Brindlemark.Game.Content;

/// <summary>What the classes say about how content is written: folders, kinds and fields.</summary>
[KeptAcrossRuns]
internal static class ContentSchema
{
    public const string KIND = "kind";
    public const string REMARK = "//";

    private static readonly Type[] Types = typeof(Asset).Assembly.GetTypes();
    private static readonly ConcurrentDictionary<Type, Type[]> Kinds = new();
    private static readonly ConcurrentDictionary<Type, Dictionary<string, FieldInfo>> Fields = new();
    private static readonly ConcurrentDictionary<Type, MethodInfo?> TextReaders = new();

    /// <summary>The classes whose records lie in each folder.</summary>
    public static ILookup<string, Type> Folders { get; } = Types
        .Where(type => type.IsSubclassOf(typeof(Asset)) && type.IsDefined(typeof(ContentFolderAttribute)))
        .ToLookup(type => type.GetCustomAttribute<ContentFolderAttribute>()!.Folder);

    /// <summary>The classes that can stand where this one is asked for.</summary>
    public static Type[] KindsOf(Type family) => Kinds.GetOrAdd(family, static family =>
        [.. Types.Where(type => !type.IsAbstract && !type.ContainsGenericParameters && family.IsAssignableFrom(type))]);

    /// <summary>A class's fields by their keys; a private one is also found without its underscore.</summary>
    public static Dictionary<string, FieldInfo> FieldsOf(Type type) => Fields.GetOrAdd(type, static type =>
    {
        var fields = new Dictionary<string, FieldInfo>();
        foreach (var field in SerialisedFields.Of(type))
            fields[field.Name] = field;
        foreach (var field in SerialisedFields.Of(type))
            fields.TryAdd(field.Name.TrimStart('_'), field);
        return fields;
    });

    /// <summary>The method by which a record of this class can be written as a single text.</summary>
    public static MethodInfo? TextReaderOf(Type type) => TextReaders.GetOrAdd(type, static type =>
        type.GetMethod("FromText", BindingFlags.Public | BindingFlags.Static, [typeof(string)]));
}
