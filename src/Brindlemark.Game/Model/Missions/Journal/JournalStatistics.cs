namespace Brindlemark.Game.Model.Missions;

/// <summary>How much of all there is a game has met, made and won.</summary>
public sealed class JournalStatistics(PlayerData game)
{
    /// <summary>Completed, out of all that were completed, abandoned or are on the board.</summary>
    public CompletionStat Missions => new(
        "Missions", game.missionsCompleted,
        game.missionsCompleted + game.missionsAbandoned + game.activeMissions.Count);

    /// <summary>Professions hired.</summary>
    public CompletionStat Crafters => new(
        "Crafters", Professions.Count(profession => game.hasCrafterOfTypeUID(profession.uid)), Professions.Count);

    /// <summary>The levels, then the skills, of the best crafter of each profession.</summary>
    public CompletionStat CrafterLevelsAndSkills => new(
        "CrafterLevelsAndSkills",
        SumOfBest(crafter => crafter.level), Professions.Sum(profession => profession.maxLevel),
        SumOfBest(crafter => crafter.skills.Count), Professions.Sum(profession => profession.totalSkillsPossible));

    /// <summary>Regions entered, then their places explored.</summary>
    public CompletionStat Locations => new(
        "Locations",
        Regions.Count(region => region.locations.Any(place => game.isLocationExplored(place.uid))), Regions.Count,
        Regions.Sum(ExploredIn), Regions.Sum(region => region.worldLocationDetails.Count));

    /// <summary>Dungeons whose last room was won.</summary>
    public CompletionStat Dungeons => new(
        "Dungeons",
        WorldDatabase.instance.worlds.Count(world =>
            world.isDungeon && world.locations.LastOrDefault() is { } last && game.isLocationExplored(last.uid)),
        WorldDatabase.dungeonWorldCounts);

    public CompletionStat Monsters => new(
        "MOBTypes", MOBDatabase.instance.mobTemplates.Count(monster => game.countMOBTemplateKills(monster.uid) > 0),
        MOBDatabase.instance.mobTemplates.Count);

    /// <summary>Kinds found, of those that nobody makes; then kinds made, of those that a profession makes.</summary>
    public CompletionStat Items
    {
        get
        {
            var kinds = ItemDatabase.instance.itemTemplates.ToLookup(IsMade);
            var found = KindsWith(history => history.foundCount);
            var crafted = KindsWith(history => history.craftedCount);
            return new(
                "ItemTypes", kinds[false].Count(kind => found.Contains(kind.uid)), kinds[false].Count(),
                kinds[true].Count(kind => crafted.Contains(kind.uid)), kinds[true].Count());
        }
    }

    private static List<CrafterTemplate> Professions => CrafterDatabase.instance.crafterTemplates;

    public static List<WorldData> Regions => WorldDatabase.instance.worlds.FindAll(world => !world.isDungeon);

    public int ExploredIn(WorldData region) =>
        region.locations.Count(place => !place.excludeFromJournal && game.isLocationExplored(place.uid));

    /// <summary>A container names the profession that opens it, but can only be found.</summary>
    private static bool IsMade(ItemTemplate kind) => kind is { craftedBy: not null, isContainer: false };

    private int SumOfBest(Func<CrafterData, int> figure) =>
        game.crafters.GroupBy(crafter => crafter.crafterTemplate).Sum(colleagues => colleagues.Max(figure));

    private HashSet<string> KindsWith(Func<ItemTemplateHistory, long> count) =>
        [.. game.itemTemplateHistory.Where(history => count(history) > 0).Select(history => history.itemTemplateUID)];
}
