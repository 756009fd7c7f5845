namespace Brindlemark.Game.Model.Conditions;

/// <summary>A public field or property that content can name.</summary>
public sealed record NamedMember(string Name, AttributeType Kind, Type ValueType, Func<object, object?> Read)
{
    /// <summary>Whole numbers, texts and truth values can be compared with an authored text.</summary>
    public bool IsComparable =>
        ValueType == typeof(int) || ValueType == typeof(long) || ValueType == typeof(string)
            || ValueType == typeof(bool);
}
