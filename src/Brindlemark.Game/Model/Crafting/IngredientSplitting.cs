namespace Brindlemark.Game.Model.Crafting;

/// <summary>The ways to gather 2 to 7 of one ingredient from 2 to 4 different stacks.</summary>
public static class IngredientSplitting
{
    private const int LARGEST_QUANTITY = 7;
    private const int MOST_PARTS = 4;

    /// <summary>By quantity, then by number of parts.</summary>
    private static readonly Dictionary<int, Dictionary<int, List<List<int>>>> splittingDictionary = [];

    public static bool isInitialized => splittingDictionary.Count > 0;

    public static void Initialize()
    {
        if (isInitialized)
            return;
        for (var quantity = 2; quantity <= LARGEST_QUANTITY; quantity++)
        {
            splittingDictionary[quantity] = Enumerable.Range(2, Math.Min(quantity, MOST_PARTS) - 1)
                .ToDictionary(parts => parts, parts => Partitions(quantity, parts, 1).ToList());
        }
    }

    /// <summary>Each split has its parts in rising order; the list is empty for a pair outside the table.</summary>
    public static List<List<int>> GetSplitPossibilities(int originalQuantity, int numberOfSplits)
    {
        Initialize();
        return splittingDictionary.GetValueOrDefault(originalQuantity)?.GetValueOrDefault(numberOfSplits) ?? [];
    }

    private static IEnumerable<List<int>> Partitions(int quantity, int parts, int smallest)
    {
        if (parts == 1)
        {
            yield return [quantity];
            yield break;
        }
        for (var first = smallest; first * parts <= quantity; first++)
        {
            foreach (var rest in Partitions(quantity - first, parts - 1, first))
                yield return [first, .. rest];
        }
    }
}
