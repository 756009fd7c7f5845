/*
 * Draws a band of levels from two authored numbers, for pickers to filter their candidates with.
 */
namespace Brindlemark.Game.Model.Conditions;

/// <summary>A drawn band of levels, both ends included.</summary>
internal readonly record struct LevelWindow(int Least, int Most)
{
    public static LevelWindow Draw(GameParameterValue? minLevel, GameParameterValue? maxLevel, int highestLevel)
    {
        var least = Math.Max(minLevel?.value ?? 0, 1);
        var most = Math.Min(maxLevel?.value ?? 0, highestLevel);
        // Where the ends cross, the upper one wins: 8 and 5 give 5 to 5. A missing maxLevel counts
        // as 0.
        return new(Math.Min(least, most), most);
    }

    public static LevelWindow DrawForItems(GameParameterValue? minLevel, GameParameterValue? maxLevel) =>
        Draw(minLevel, maxLevel, ItemDatabase.maxItemLevel);

    public bool Contains(int level) => level >= Least && level <= Most;
    public bool Contains(ItemTemplate template) => Contains(template.itemLevel);
}
