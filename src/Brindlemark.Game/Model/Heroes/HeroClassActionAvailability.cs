namespace Brindlemark.Game.Model.Heroes;

/// <summary>An action of a class and the level that unlocks it.</summary>
public sealed class HeroClassActionAvailability
{
    public int availableAtLevel;
    public HeroAction heroAction = null!;

    /// <summary>Has no effect.</summary>
    public int actionCostOverride;
}
