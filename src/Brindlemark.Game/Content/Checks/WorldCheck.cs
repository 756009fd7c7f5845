/*
 * Checks uids and exclusive groups first, then runs the validation of WorldDatabase and collects
 * its errors by the uid of a place or the guid of a loot table. MistakesOf adds the rules for a
 * single place, and ShutsOut compares a dungeon's gate with each room behind it. Traps and the
 * order and exits of worlds are checked last.
 */
namespace Brindlemark.Game.Content;

/// <summary>Places and their loot pass their own checks, and a party that gets into a dungeon can clear it.</summary>
internal sealed class WorldCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        // These are checked before the validation, which mends them in memory: the game runs without it.
        foreach (var place in content.All<WorldLocation>().Where(place => !place.hasProperUID))
            report.Error(place, "needs a uid of at least 30 characters that does not begin with 'location'");
        foreach (var table in content.All<WorldLocationLootDrop>().Where(HasScatteredGroup))
            report.Error(table, "the rows of an exclusive group must stand together");

        // This must run before the loop below, which asks for the errors it has stored for each
        // place.
        WorldDatabase.instance.Validate();
        foreach (var place in content.All<WorldLocation>())
        {
            foreach (var mistake in WorldDatabase.GetValidationErrors(place.uid).Concat(MistakesOf(place)))
                report.Error(place, Markup.Strip(mistake));
            foreach (var table in place.lootTables)
            {
                // The table is validated together with the place that holds it, and its errors are
                // fetched right after, under its own guid.
                table.Validate(place);
                WorldDatabase.GetValidationErrors(table.guid).ForEach(mistake => report.Error(table, mistake));
            }
        }

        foreach (var trap in content.All<Trap>())
        {
            foreach (var effect in trap.heroTrapImpact.trapEffects.Select(entry => entry.gameEffect)
                .Where(effect => effect.effectDurationUnit == EffectTimeUnit.combatRound))
                report.Error(trap, $"goes off after the fight, so '{effect.name}' would find no rounds to count");
        }

        var worlds = WorldDatabase.instance.worlds;
        // SkipWhile drops the maps before the first dungeon, so a map found in the rest stands
        // behind one. In the order map A, dungeon B, map C, only C is reported.
        foreach (var world in worlds.SkipWhile(world => !world.isDungeon).Where(world => !world.isDungeon))
            report.Error(world, "stands behind a dungeon, where paging cannot reach it");
        foreach (var dungeon in worlds.Where(world => world is { isDungeon: true, exitLastViewedWorld: null }))
            report.Error(dungeon, "names no map to return to");
    }

    private static bool HasScatteredGroup(WorldLocationLootDrop table)
    {
        // Rows with an empty id belong to no group. A row is scattered if its id occurred earlier
        // but not in the row just before: a, a, b passes, while a, a, b, a fails at the last row.
        // The first row cannot have an earlier match, so the test stops there before it would read
        // index -1.
        var ids = table.lootDropItems.ConvertAll(row => row.exclusiveGroupId);
        return ids.Index()
            .Any(row => row.Item != "" && ids.IndexOf(row.Item) < row.Index && ids[row.Index - 1] != row.Item);
    }

    private static IEnumerable<string> MistakesOf(WorldLocation place)
    {
        if (place.world is null)
            yield return "lies in no world";
        if (place.displayName == "" || place.displaySprite.sprite is null)
            yield return "needs a displayName and a displaySprite for the map";
        if (place.minPartySize > place.maxPartySize)
            yield return "asks for more heroes than it admits";
        if (place is { visibilityRules: not [], blockRepeats: false })
            yield return "comes and goes, and so must block repeats, which would keep it open";
        // A place that leads to no dungeon gives an empty list here. A gate for 2 to 4 heroes is
        // reported for a room that admits at most 3, since a party of 4 could enter and then be
        // stuck.
        foreach (var room in place.dungeonToEnter?.locations.Where(room => ShutsOut(room, place)) ?? [])
            yield return $"lets a party in that '{room.name}' shuts out";
    }

    // Nobody can join or leave a party inside a dungeon, so whoever the gate lets in must be let into every room.
    private static bool ShutsOut(WorldLocation room, WorldLocation gate) =>
        room.minPartySize > gate.minPartySize || room.maxPartySize < gate.maxPartySize
        || (!room.heroCanBeBelowLocationLevel && (room.level > gate.level || gate.heroCanBeBelowLocationLevel))
        || room.requireEquipment.Exists(needed =>
            !gate.requireEquipment.Exists(asked => asked.requiredEquipment == needed.requiredEquipment));
}
