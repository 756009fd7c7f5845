namespace Brindlemark.Game.Model.World;

/// <summary>One row of a trap table; it applies to figures from its threshold upward.</summary>
public sealed class TrapChance
{
    public int chanceCumulative;
    public Trap trap = null!;
}
