/*
 * Reflects over a class once and keeps its members by name, so that content can refer to them by
 * text. Of builds the table at the first request for a type and returns the same one afterwards;
 * Find then looks up a name. The table holds readers, not values, so a member is read afresh from
 * the object given to Read.
 */
using System.Reflection;

namespace Brindlemark.Game.Model.Conditions;

/// <summary>
/// The public fields and readable properties of one class by exact name, static and inherited ones too.
/// </summary>
public sealed class MemberTable
{
    private const BindingFlags REACHABLE =
        BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    [KeptAcrossRuns] private static readonly Dictionary<Type, MemberTable> Tables = [];

    private readonly Dictionary<string, NamedMember> members = [];

    private MemberTable(Type type)
    {
        foreach (var property in type.GetProperties(REACHABLE))
        {
            // An indexer needs arguments that Read cannot supply, so it is left out.
            if (property.GetGetMethod() is not null && property.GetIndexParameters().Length == 0)
                members.TryAdd(property.Name,
                    new(property.Name, AttributeType.Property, property.PropertyType, property.GetValue));
        }
        // Fields come second and TryAdd keeps the first entry, so a property wins over a field of
        // the same name.
        foreach (var field in type.GetFields(REACHABLE))
            members.TryAdd(field.Name, new(field.Name, AttributeType.Field, field.FieldType, field.GetValue));
    }

    public IEnumerable<NamedMember> All => members.Values;

    public static MemberTable Of(Type type) =>
        Tables.TryGetValue(type, out var table) ? table : Tables[type] = new MemberTable(type);

    /// <param name="kind">Null accepts either kind.</param>
    public NamedMember? Find(string name, AttributeType? kind) =>
        members.TryGetValue(name, out var member) && (kind ?? member.Kind) == member.Kind ? member : null;
}
