namespace Brindlemark.Game.Model.Items;

/// <summary>A trap that a kind of container may carry.</summary>
public sealed class ContainerTrapPossibility
{
    public GameEffect? trap;

    /// <summary>In percent.</summary>
    public int chanceOfTrap;
}
