/*
 * Gathers pairs of a record and a message from skills, perks, skill trees and professions, and
 * reports the pairs whose message is not empty. The first three bring their own Validate, while
 * MistakesOf holds the rules for professions. Those rules compare the skills that a profession
 * needs with the ones its trees offer, by uid.
 */
namespace Brindlemark.Game.Content;

/// <summary>Skills and perks are complete, every profession can start work, and every tree can be climbed.</summary>
public sealed class WorkshopCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        // Validate gives a single text for a skill or a perk, empty if nothing is wrong, but a
        // series of texts for a tree. The cast to Asset gives the four sequences one type, so that
        // they can be joined.
        var mistakes = content.All<LearnableSkill>().Select(skill => ((Asset)skill, skill.Validate()))
            .Concat(content.All<Perk>().Select(perk => ((Asset)perk, perk.Validate())))
            .Concat(content.All<SkillTreeDefinition>()
                .SelectMany(tree => tree.Validate().Select(text => ((Asset)tree, text))))
            .Concat(content.All<CrafterTemplate>()
                .SelectMany(trade => MistakesOf(trade).Select(text => ((Asset)trade, text))));
        foreach (var (asset, text) in mistakes.Where(mistake => mistake.Item2 != ""))
            report.Error(asset, text);
    }

    private static IEnumerable<string> MistakesOf(CrafterTemplate profession)
    {
        if (!profession.craftableItems.Exists(item => item.itemLevel <= 1))
            yield return "has nothing to make at level 1, and so can never gain a level";
        // A name that finds no skill gives null, which fails this test just as a skill of another
        // kind does.
        if (SkillDatabase.instance.GetSkillByName(profession.startingRank) is not CrafterRankCrafterSkill)
            yield return $"its starting rank '{profession.startingRank}' is no rank skill";

        var onTrees =
            profession.skillTrees.SelectMany(tree => tree.nodePositions).Select(node => node.skill?.uid).ToHashSet();
        // A need comes from the prerequisites of skills on the trees, from recipes, or from
        // skillDependencies. Distinct keeps it to one message if, say, three recipes ask for the
        // same missing skill.
        var needed = profession.skillTrees.SelectMany(tree => tree.nodePositions)
            .SelectMany(node => node.skill?.preRequisiteSkills ?? [])
            .Concat(profession.craftableItems.SelectMany(item => item.craftingRecipes)
                .SelectMany(recipe => recipe.requiredSkills))
            .Select(skill => skill.uid)
            .Concat(profession.skillDependencies.SelectMany(entry => entry.requiresSkillsUID));
        foreach (var uid in needed.Distinct().Where(uid => !onTrees.Contains(uid)))
            yield return $"needs '{SkillDatabase.instance.GetSkillByUID(uid)?.name ?? uid}', which its trees lack";

        foreach (var line in profession.skillTrees.SelectMany(tree => tree.skillLines))
        {
            // A line drawn from one skill to another must be backed by a prerequisite of the
            // second skill or by an entry in skillDependencies. Lines that lack either end are
            // passed over.
            if (line is { startSkill: { } first, endSkill: { } then } && !then.preRequisiteSkills.Contains(first)
                && !profession.skillDependencies.Exists(entry =>
                    entry.skillUID == then.uid && entry.requiresSkillsUID.Contains(first.uid)))
            {
                yield return $"its tree leads from '{first.name}' to '{then.name}', which does not need it";
            }
        }
    }
}
