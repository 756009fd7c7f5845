namespace Brindlemark.Game.Model.Skills;

/// <summary>Further skills that a profession or a hero class asks for before one skill.</summary>
public sealed class SkillDependency
{
    /// <summary>Has no effect.</summary>
    public string name = "";

    /// <summary>The skill's uid.</summary>
    public string skillUID = "";

    /// <summary>The uids of those that must be learned before.</summary>
    public List<string> requiresSkillsUID = [];
}
