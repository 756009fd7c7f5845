/*
 * Holds the random draws, filter tests and log output that the pickers have in common. It keeps no
 * state: a picker passes in its candidates and remembers its own last pick.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>The steps that the pickers share.</summary>
internal static class Picking
{
    public static T? Draw<T>(List<T> candidates) where T : class =>
        candidates.Count == 0 ? null : candidates[Chance.Range(0, candidates.Count)];

    /// <summary>Avoids the previous answer unless it is the only candidate.</summary>
    public static T? DrawAnother<T>(List<T> candidates, Predicate<T> wasLast) where T : class
    {
        // Removes from the caller's own list, so pass one made for this draw, not an authored or
        // cached one.
        if (candidates.Count > 1)
            candidates.RemoveAll(wasLast);
        return Draw(candidates);
    }

    public static bool IsOfType(ItemTemplate template, List<ItemType> types) =>
        types.Count == 0 || types.Contains(template.itemType);

    /// <summary>
    /// An item without a profession in craftedBy does not count.
    /// </summary>
    public static bool CanBeMadeInHouse(ItemTemplate template) =>
        template.craftedBy is { } profession
        && PlayerData.instance.hasCrafterOfTypeAndLevel(profession, template.itemLevel);

    /// <summary>
    /// A lazy sequence is drawn here, pick by pick, as the lines are written.
    /// </summary>
    public static void ReportSample(IEnumerable<ItemTemplate?> picks)
    {
        Log.Info("GameParameterItemTemplate(Test): TEST RESULTS;");
        foreach (var (index, pick) in picks.Index())
            Log.Info($" #{index} : {pick?.uid} - {pick?.itemName}");
    }

    public static void ReportNothing(string source, Asset picker) =>
        Log.Error($"{source}: Unable to location any allowable templates for '{picker.name}'!");
}
