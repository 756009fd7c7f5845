/*
 * Repairs a location and gathers its authoring mistakes. Validate repairs first, then has the loot
 * table and the monster groups check themselves, and last records the location's own mistakes
 * under its uid. The private iterators each yield messages for one area, and an empty result is
 * what makes the uid count as valid.
 */
namespace Brindlemark.Game.Model.World;

// The authoring checks of a location.
public sealed partial class WorldLocation
{
    public const int baseXP = 1000;
    public const float levelIncreaseRate = 1.2f;
    private const int SHORTEST_UID = 30;
    private const int MIN_COMPLETION_TIME = 10;

    public bool hasProperUID => uid.Length >= SHORTEST_UID && !uid.StartsWith("location", StringComparison.Ordinal);

    /// <summary>
    /// The experience between the previous level and this one, divided by a number that grows from
    /// 5 to 10 at level 50; at level 25 it is 7.5.
    /// </summary>
    private long suggestedXP => (long)((XPFor(level) - XPFor(level - 1)) / (5 * Maths.Clamp01(level / 50f) + 5));

    public void Validate()
    {
        // Must come first, since it may replace the uid under which the mistakes are recorded
        // below.
        Repair();
        // Goes to the log only, so it does not make the location invalid.
        if (preceedingLocations.IndexOf(uid) is >= 0 and var index)
            Log.Warning($"Preceeding Location #{index} for '{displayName}' has the same UID!");
        loot?.Validate(this);
        foreach (var (number, group) in possibleMOBGroups.Index())
            group.Validate(this, number);
        // Replaces the list of an earlier run, so mistakes since mended disappear.
        WorldDatabase.RecordValidationErrors(uid,
            [.. MistakesInFigures(), .. possibleMOBGroups.SelectMany(MistakesInGroup), .. MistakesInReferences()]);
    }

    private static long XPFor(int level) => BrindlemarkUtils.GetXPForLevel(level, baseXP, levelIncreaseRate, 10);

    /// <summary>
    /// Without a loaded monster database every name passes, rather than each being reported as
    /// unknown.
    /// </summary>
    private static bool IsKnownMonster(string name) =>
        MOBDatabase.instance is null || MOBDatabase.GetTemplateByName(name) is not null;

    private static IEnumerable<string> MistakesInGroup(LocationConditionalMOBGroup candidate, int number)
    {
        if (candidate.mobGroup is not { } group)
        {
            // Nothing further can be checked without a group, so this is its only message.
            yield return $"Null MOBTemplate name exists in MOB Group #{number}";
            yield break;
        }

        foreach (var (row, monster) in group.mobs.Select(member => member.mobTemplate).Index())
        {
            if (string.IsNullOrEmpty(monster?.MOBName))
                yield return $"Null MOBTemplate name exists in MOB Conditional Group #{number} - MobGroup #{row}";
            else if (!IsKnownMonster(monster.MOBName))
                yield return $"Unable to locate mob template with name '{monster.MOBName}' for template '{monster}'";
        }

        var where = $"MOB Conditional Group #{number} - MobGroup #{group.mobs.Count}";
        if (group.combatEvaluator is null)
            yield return $"Null combatEvaluator exists in {where}";
        if (group.loot is null)
            yield return $"Null loot exists in {where}";
    }

    private void Repair()
    {
        // A new GUID has 36 characters and only hex digits and hyphens, so it passes this test and
        // stays the same on later runs.
        if (!hasProperUID)
            uid = Guid.NewGuid().ToString();
        heroExploringSprite.sprite ??= mapLocationSprite.sprite;
        // A zero locationPercent counts as not yet set: it is worked out from location on a 1440
        // by 2560 area, and locationSize is overwritten with it.
        if (locationPercent == Vector2.Zero)
            (locationPercent, locationSize) = (new(location.X / 1440, location.Y / 2560), new(180, 180));
    }

    private IEnumerable<string> MistakesInFigures()
    {
        var baseline = HeroClassDatabase.GetBaselineHeroXPForLevel(level);
        // Less than a tenth of the baseline is too low: with a baseline of 500, 49 is reported and
        // 50 passes.
        if (locationXP < baseline / 10 && !isDungeonEntrance)
        {
            yield return $"Experience given by location'{displayName}' is '{locationXP}' "
                + $"which below minimum amount for Level {level} = {baseline} too low!";
        }

        if (minPartySize < 1 || maxPartySize > ExpeditionData.PARTY_PLACES)
            yield return $"Party size for location'{displayName}' is wrongly configured!";
        // Dungeon entrances are excused from the shortest time but not from the longest.
        if ((secondsToComplete < MIN_COMPLETION_TIME && !isDungeonEntrance) || secondsToComplete > MAX_COMPLETION_TIME)
            yield return $"Time to complete the expedition for location'{displayName}' is wrongly configured!";
        if (locationXP == 0 && !isDungeonEntrance)
            yield return $"<color=red>XP too low for location {world} - {name}. Suggest {suggestedXP}</color>";
    }

    private IEnumerable<string> MistakesInReferences()
    {
        foreach (var monster in party.Where(monster => !IsKnownMonster(monster.MOBTemplateName)))
            yield return $"Unable to find template '{monster.MOBTemplateName}' used in world location {name}";
        if (combatEvaluator is null)
            yield return $"Missing combat evaluator for WorldLocation {name}";
        // A missing table is accepted when isEmptyLocation is false; the loot of each group is
        // checked in MistakesInGroup.
        if (loot is null && isEmptyLocation)
            yield return $"Loot drop not setup and mob-group related drops not setup for {name}";
        if (combatEvaluator is null)
            yield return $"<color=red> No combat evaluator assigned for World Location {world}:{name}</color> ";
    }
}
