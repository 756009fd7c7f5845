namespace Brindlemark.Game.Model.Combat;

/// <summary>One entry of a monster's list of actions.</summary>
public sealed class MOBActionTemplateChance
{
    public MOBActionTemplate actionTemplate = null!;
    public int chance;   // cumulative: rises to 100 down the list
    public bool mustExecuteIfPossible;
}
