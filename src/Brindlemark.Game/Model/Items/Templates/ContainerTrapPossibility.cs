namespace Brindlemark.Game.Model.Items;

/// <summary>A trap that a kind of container may carry.</summary>
public sealed class ContainerTrapPossibility
{
    /// <summary>Has no effect.</summary>
    public GameEffect? trap;

    /// <summary>Has no effect.</summary>
    public int chanceOfTrap;
}
