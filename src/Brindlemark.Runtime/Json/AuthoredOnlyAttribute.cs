namespace Brindlemark.Runtime;

/// <summary>
/// For a record that is both authored and saved: writers may give this field, but saving leaves it out.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredOnlyAttribute : Attribute;
