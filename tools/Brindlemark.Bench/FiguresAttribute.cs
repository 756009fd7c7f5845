namespace Brindlemark.Bench;

/// <summary>Marks a public static method that takes the <see cref="Table"/> and adds its figures.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FiguresAttribute : Attribute
{
    /// <summary>For figures that take long but measure no time: they run beside the others.</summary>
    public bool RunsAside { get; init; }
}
