namespace Brindlemark.Game.Model.Combat;

/// <summary>A skill that a kind of monster has.</summary>
public sealed class MOBSkill
{
    public string skillUID = "";
    public string skillName = "";
}
