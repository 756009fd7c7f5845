namespace Brindlemark.Testing;

/// <summary>Something that a player may do.</summary>
/// <param name="Weight">How often, beside the others on offer.</param>
/// <param name="IsAimed">It is done to a control, whose place it is given.</param>
public sealed record Deed(string Name, int Weight, Action<Vector2> Do, bool IsAimed = true)
{
    public Deed(string name, int weight, Action deed) : this(name, weight, _ => deed(), IsAimed: false)
    {
    }
}
