namespace Brindlemark.Runtime;

/// <summary>
/// Makes a non-public field part of its record's JSON. Public fields are so anyway; properties never are.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedAttribute : Attribute;
