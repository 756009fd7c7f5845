namespace Brindlemark.Bench;

/// <summary>Marks a public static method that takes the <see cref="Table"/> and adds its figures.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FiguresAttribute : Attribute;
