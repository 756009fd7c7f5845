namespace Brindlemark.Game.Model.World;

/// <summary>One row of a trap table, for every roll of a container or drawn card that reaches its threshold.</summary>
public sealed class TrapChance
{
    public int chanceCumulative;
    public Trap trap = null!;
}
