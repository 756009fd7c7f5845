namespace Brindlemark.Game.Model.Trading;

/// <summary>Picks from a list that is not empty, every entry with the same chance.</summary>
public static class RandomPick
{
    public static T From<T>(IReadOnlyList<T> entries) => entries[Chance.Range(0, entries.Count)];

    /// <summary>Picks an entry and takes it out of the list.</summary>
    public static T TakeFrom<T>(List<T> entries)
    {
        var index = Chance.Range(0, entries.Count);
        var entry = entries[index];
        entries.RemoveAt(index);
        return entry;
    }
}
