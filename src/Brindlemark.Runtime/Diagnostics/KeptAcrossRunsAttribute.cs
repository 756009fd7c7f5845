namespace Brindlemark.Runtime;

/// <summary>
/// Marks a static cache (a field, or all of a class) that stays when a test starts the program afresh.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class KeptAcrossRunsAttribute : Attribute;
