using System.Collections.Concurrent;
using System.Reflection;

namespace Brindlemark.Runtime;

/// <summary>Which fields of a record stand in its JSON: base class first, each class in declaration order.</summary>
public static class SerialisedFields
{
    private const BindingFlags OWN =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = new();

    public static IReadOnlyList<FieldInfo> Of(Type type) => Known.GetOrAdd(type, static type =>
    [
        .. type.BaseType is { } parent ? Of(parent) : [],
        .. type.GetFields(OWN).Where(IsSerialised).OrderBy(field => field.MetadataToken),
    ]);

    private static bool IsSerialised(FieldInfo field) => field.IsPublic
        ? !field.IsDefined(typeof(NotSavedAttribute)) && !field.FieldType.IsSubclassOf(typeof(Delegate))
        : field.IsDefined(typeof(SavedAttribute));
}
