namespace Brindlemark.Game.Model.World;

// The authoring checks of a loot table.
public sealed partial class WorldLocationLootDrop
{
    /// <summary>Puts the rows of each group together, and records a score for which nothing is sure to drop.</summary>
    public void Validate(WorldLocation owner)
    {
        lootDropItems =
        [
            .. lootDropItems.OrderBy(row => row.exclusiveGroupId, StringComparer.Ordinal)
                .ThenBy(row => row.exclusiveGroupSortOrder),
        ];
        List<string> errors = [];
        lootDropItems.ForEach(row => row.Validate(errors));
        if (MissingFor(owner) is { } missing)
            errors.Add($"WorldLocationLootDrop(Validate): Entry '{name}' {missing}!");
        WorldDatabase.RecordValidationErrors(guid, errors);
    }

    private string? MissingFor(WorldLocation owner)
    {
        if (lootDropItems.Count == 0)
            return owner.isDungeonEntrance ? null : "is INVALID - no loot Drop items";

        var sure = lootDropItems.FindAll(row => row.IsSureAt(owner));
        return Enumerable.Range(0, 101)
            .Where(score => !sure.Exists(row => score >= row.minScore && score <= row.maxScore))
            .Select(score => $"has no results for score={score}").FirstOrDefault();
    }
}
