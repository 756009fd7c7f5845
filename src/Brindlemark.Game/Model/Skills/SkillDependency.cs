namespace Brindlemark.Game.Model.Skills;

/// <summary>Further skills that a profession or a hero class asks for before one skill.</summary>
public sealed class SkillDependency
{
    public string name = "";
    public string skillUID = "";
    public List<string> requiresSkillsUID = [];
}
