namespace Brindlemark.Game.Model.Trading;

/// <summary>Drawing lots from a list that is not empty, every entry with the same chance.</summary>
public static class Lots
{
    public static T Draw<T>(IReadOnlyList<T> entries) => entries[Chance.Range(0, entries.Count)];

    /// <summary>Draws an entry and takes it out of the list.</summary>
    public static T Take<T>(List<T> entries)
    {
        var index = Chance.Range(0, entries.Count);
        var entry = entries[index];
        entries.RemoveAt(index);
        return entry;
    }
}
