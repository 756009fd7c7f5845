namespace Brindlemark.Game.Model.Combat;

/// <summary>One entry of a monster's list of actions.</summary>
public sealed class MOBActionTemplateChance
{
    public MOBActionTemplate actionTemplate = null!;

    /// <summary>
    /// Rises down the list to 100: 40, 70, 100 are chances of 40, 30 and 30. What cannot be used leaves its share to
    /// the next.
    /// </summary>
    public int chance;

    /// <summary>Nothing behind it is considered while it can be used.</summary>
    public bool mustExecuteIfPossible;
}
