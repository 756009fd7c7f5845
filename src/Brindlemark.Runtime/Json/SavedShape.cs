using System.Collections.Concurrent;
using System.Reflection;

namespace Brindlemark.Runtime;

/// <summary>
/// How values of one type appear in saved JSON. Plain reflection, so that the first use compiles nothing.
/// </summary>
internal sealed class SavedShape
{
    private static readonly ConcurrentDictionary<Type, SavedShape> Shapes = new();

    private SavedField[]? fields;
    private SavedField[]? nestedFields;
    private ConstructorInvoker? constructor;

    private SavedShape(Type type)
    {
        Type = type;
        Code = Type.GetTypeCode(type); // an enumeration gives the code of its number
        if (type.IsArray)
            Element = Of(type.GetElementType()!);
        else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            Element = Of(type.GetGenericArguments()[0]);
        else if (Code is TypeCode.DateTime or TypeCode.Decimal or TypeCode.Char
            || (Code == TypeCode.Object && !IsRecord(type)))
            throw new NotSupportedException($"A {type} cannot be saved.");
    }

    public Type Type { get; }

    /// <summary><see cref="TypeCode.Object"/> for records and lists.</summary>
    public TypeCode Code { get; }

    /// <summary>Set for lists and arrays.</summary>
    public SavedShape? Element { get; }

    public SavedField[] Fields => fields ??=
    [
        .. SerialisedFields.Of(Type)
            .Where(info => !info.IsDefined(typeof(AuthoredOnlyAttribute)))
            .Select(info => new SavedField(info)),
    ];

    /// <summary>The fields that hold records or lists.</summary>
    public SavedField[] NestedFields =>
        nestedFields ??= Array.FindAll(Fields, saved => saved.Shape.Code == TypeCode.Object);

    public static SavedShape Of(Type type) =>
        Shapes.GetOrAdd(Nullable.GetUnderlyingType(type) ?? type, static type => new SavedShape(type));

    public object Create()
    {
        if (Type.IsValueType)
            return Activator.CreateInstance(Type)!;
        constructor ??= ConstructorInvoker.Create(
            Type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])
            ?? throw new NotSupportedException($"{Type} needs a constructor without parameters."));
        return constructor.Invoke();
    }

    private static bool IsRecord(Type type) =>
        !type.IsAbstract && !type.IsAssignableTo(typeof(Delegate))
            && !type.IsAssignableTo(typeof(System.Collections.IEnumerable));
}
