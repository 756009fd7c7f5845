namespace Brindlemark.Game.Model.Heroes;

/// <summary>An action of a class and the level that unlocks it.</summary>
public sealed class HeroClassActionAvailability
{
    public int availableAtLevel;
    public HeroAction heroAction = null!;
    public int actionCostOverride;   // an author's note: a plan pays the action's own cost
}
