/*
 * Answers questions about the player's crafters by going through the crafters list anew at each
 * call, so nothing here has to be refreshed when a crafter changes. The totals, the average and
 * the highest and lowest crafter go by the claimed learningLevel. crafterMaxLevel, crafterMinLevel
 * and the methods that take or return a level for a type go by the earned level.
 */
namespace Brindlemark.Game.Save;

// A crafter has two levels: learningLevel is the one it has claimed, level the one its experience has earned.
public sealed partial class PlayerData
{
    public int crafterCount => crafters.Count;

    public int crafterLevels => totalCrafterLevels;

    public int totalCrafterLevels => crafters.Sum(crafter => crafter.learningLevel);

    /// <summary>
    /// Rounded, and 0 without crafters: claimed levels 2, 3 and 5 give 10 / 3, which becomes 3.
    /// </summary>
    public int averageCrafterLevel => Average(totalCrafterLevels, crafterCount);

    public int maxCrafterLevel => HighestCrafter?.learningLevel ?? 0;

    public int minCrafterLevel => LowestCrafter?.learningLevel ?? 0;

    /// <summary>
    /// The cast to int? makes Max give null for an empty list, where it would otherwise throw. A
    /// single crafter with learningLevel 2 and level 4 gives 4 here but 2 in maxCrafterLevel.
    /// </summary>
    public int crafterMaxLevel => crafters.Max(crafter => (int?)crafter.level) ?? 0;

    public int crafterMinLevel => crafters.Min(crafter => (int?)crafter.level) ?? 0;

    /// <summary>
    /// The need of the crafter with the highest claimed level, which is not necessarily the largest
    /// need of all.
    /// </summary>
    public long maxCrafterXPRequiredForLevel => HighestCrafter?.neededExperienceGainNextLevel ?? 0;

    public long minCrafterXPRequiredForLevel => LowestCrafter?.neededExperienceGainNextLevel ?? 0;

    /// <summary>
    /// Counts different templates, so three crafters of one kind add 1.
    /// </summary>
    public int crafterProfessionDepth => crafters.DistinctBy(crafter => crafter.crafterTemplate.uid).Count();

    /// <summary>
    /// Among equals the first in the list wins; null without crafters.
    /// </summary>
    public CrafterData? HighestCrafter => crafters.MaxBy(crafter => crafter.learningLevel);

    public CrafterData? LowestCrafter => crafters.MinBy(crafter => crafter.learningLevel);

    /// <summary>
    /// A crafter whose name and uid both match still counts once.
    /// </summary>
    public int CrafterCountOfType(string templateNameOrUID) => crafters.Count(crafter =>
        crafter.crafterTemplate.crafterName == templateNameOrUID || crafter.crafterTemplate.uid == templateNameOrUID);

    public bool hasCrafterOfType(string templateName) =>
        crafters.Exists(crafter => crafter.crafterTemplate.crafterName == templateName);

    public bool hasCrafterOfTypeUID(string templateUID) =>
        crafters.Exists(crafter => crafter.crafterTemplate.uid == templateUID);

    public bool hasCrafterOfTypeAndLevel(CrafterTemplate? template, int level) =>
        crafters.Exists(crafter => crafter.crafterTemplate == template && crafter.level >= level);

    public bool hasCrafterOfTypeAndLevel(string templateName, int level) =>
        crafters.Exists(crafter => crafter.crafterTemplate.crafterName == templateName && crafter.level >= level);

    public int GetMaxLevelForCrafterTypeUID(string templateUID) =>
        crafters.Where(crafter => crafter.crafterTemplate.uid == templateUID).Max(crafter => (int?)crafter.level) ?? 0;

    public CrafterData? GetCrafterById(string crafterId) => crafters.Find(crafter => crafter.crafterId == crafterId);
}
