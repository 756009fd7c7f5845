namespace Brindlemark.Game.Model.Combat;

/// <summary>A skill that a kind of monster has.</summary>
public sealed class MOBSkill
{
    public string skillUID = "";

    /// <summary>This or the uid names it.</summary>
    public string skillName = "";
}
