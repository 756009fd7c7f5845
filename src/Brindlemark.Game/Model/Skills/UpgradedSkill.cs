namespace Brindlemark.Game.Model.Skills;

/// <summary>A skill and the one that replaces it, both by name.</summary>
public sealed class UpgradedSkill
{
    public string skillName = "";
    public string newSkillName = "";
}
