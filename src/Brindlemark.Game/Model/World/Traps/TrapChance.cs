namespace Brindlemark.Game.Model.World;

/// <summary>
/// One row of a trap table. It applies when the container's own percentage, or the card drawn for its removal, reaches
/// the row's threshold.
/// </summary>
public sealed class TrapChance
{
    /// <summary>The threshold.</summary>
    public int chanceCumulative;
    public Trap trap = null!;
}
