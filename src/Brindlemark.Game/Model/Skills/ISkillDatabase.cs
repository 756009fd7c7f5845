/*
 * Looks a skill up by uid or name; the answer may be null.
 */
namespace Brindlemark.Game.Model.Skills;

/// <summary>Finds skills.</summary>
public interface ISkillDatabase
{
    LearnableSkill? GetSkillByUID(string uid);

    LearnableSkill? GetSkillByName(string skillName);
}
