/*
 * Repairs and checks one row of a loot table, and tells whether the row can be relied on to drop.
 * The table's own check calls Validate on each row with one shared error list, then asks IsSureAt
 * which rows cover each score from 0 to 100. Validate changes the row as well as reading it.
 */
namespace Brindlemark.Game.Model.World;

// The authoring checks of a row of loot.
public sealed partial class LocationLootItem
{
    private const int SHORTEST_GUID = 10;
    private const int MOST_SINGLE_ITEMS = 4;

    public void Validate(List<string> errors)
    {
        if (guid.Length < SHORTEST_GUID)
            guid = Guid.NewGuid().ToString();
        // Only an empty name is filled, so a row edited later keeps its old label until AssignName
        // runs again.
        if (name == "")
            AssignName();
        if (isGold && itemTemplate is not null)
            errors.Add("The itemTemplate must be null for a GOLD drop!");
        // Entries are numbered from 0, and a null entry is told apart from one without a template.
        errors.AddRange(requiredMOBs.Index().Where(entry => entry.Item?.MOBTemplate is null)
            .Select(entry => entry.Item is null
                ? $"The REQUIRED MOB entry #{entry.Index} has not been supplied!"
                : $"The MOB template for the required MOB #{entry.Index} has not been supplied!"));
        locationConditions.ForEach(condition => condition.Validate(errors));
        if (itemTemplate is not null && quantityRange.min < 0)
            errors.Add($"The item '{itemTemplate.itemName}' has a quantity too small!");
        // Generic items have no upper limit; of others 4 passes and 5 is reported.
        if (itemTemplate is { isGeneric: false } && quantityRange.max > MOST_SINGLE_ITEMS)
            errors.Add($"The item '{itemTemplate.itemName}' has a quantity too large!");
    }

    /// <summary>
    /// A gold row without group or conditions, up to 25 pieces and scores 10 to 40, becomes
    /// "Goldx25 (10-40)".
    /// </summary>
    public void AssignName() => name =
        (exclusiveGroupId == "" ? "" : $" [{exclusiveGroupId}-{exclusiveGroupSortOrder}]")
        + (itemTemplate?.name ?? (isGold ? $"Goldx{quantityRange.max}" : "ERROR"))
        + $" ({minScore}-{maxScore})"
        + (locationConditions.Count == 0 ? "" : $" {{{string.Join(',', locationConditions)}}}");

    /// <summary>Whether nothing but the score, or a monster that lives at the place, decides on the row.</summary>
    internal bool IsSureAt(WorldLocation place) =>
        locationConditions.Count == 0 && !hasChanceWindow && everyXFactor == 0 && everyXRemainder == 0
        && (requiredMOBs.Count == 0 || place.possibleMOBGroups.SelectMany(group => group.mobGroup?.mobs ?? [])
            .Any(member => requiredMOBs.Exists(required =>
                required is not null
                && required.MOBTemplate == member.mobTemplate && member.minQuantity >= required.minQuantity)));
}
