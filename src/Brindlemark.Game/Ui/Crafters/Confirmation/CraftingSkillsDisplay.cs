/*
 * Turns skill ids into decals, leaving out a skill when a higher rank of its group is also in the
 * list. ShowSkills filters through VisibleSkills and then sorts by id, so the order of the icons
 * does not depend on the order of the ids given.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The pictures of the skills that act on a job.</summary>
public sealed class CraftingSkillsDisplay() : CraftingDecals("Skills")
{
    /// <summary>Of each group of skills, only the highest rank.</summary>
    public static List<string> VisibleSkills(List<string> skillUIDs)
    {
        // Ids that give no LearnableSkill drop out here, which is why ShowSkills looks the rest up
        // again without a null check.
        var skills = skillUIDs.Select(SkillDatabase.instance.GetSkillByUID).OfType<LearnableSkill>().ToList();
        // A skill with an empty group is never outranked, and ties stay: ranks 1, 3 and 3 of one
        // group leave both threes.
        bool IsOutranked(LearnableSkill skill) => skill.skillGroup != ""
            && skills.Exists(other =>
                other.skillGroup == skill.skillGroup && other.skillGroupRank > skill.skillGroupRank);
        return [.. skills.Where(skill => !IsOutranked(skill)).Select(skill => skill.uid)];
    }

    public void ShowSkills(List<string> skillUIDs) => Show(
        from uid in VisibleSkills(skillUIDs).Order(StringComparer.Ordinal)
        select new Decal(uid, SkillDatabase.instance.GetSkillByUID(uid)!.displaySprite,
            () => QuickView.instance.ShowCrafterSkill("", uid)));
}
