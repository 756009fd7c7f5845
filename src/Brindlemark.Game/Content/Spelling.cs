namespace Brindlemark.Game.Content;

/// <summary>Finds the word that a writer probably meant.</summary>
public static class Spelling
{
    /// <summary>"; did you mean 'x'?" for the nearest valid word, or nothing when there is none at all.</summary>
    public static string Hint(string word, IEnumerable<string> valid) =>
        valid.MinBy(other => Distance(word.ToLowerInvariant(), other.ToLowerInvariant())) is { } nearest
            ? $"; did you mean '{nearest}'?"
            : "";

    private static int Distance(string one, string other)
    {
        var row = Enumerable.Range(0, other.Length + 1).ToArray();
        foreach (var letter in one)
        {
            var diagonal = row[0]++;
            for (var i = 1; i <= other.Length; i++)
            {
                var replaced = diagonal + (letter == other[i - 1] ? 0 : 1);
                diagonal = row[i];
                row[i] = Math.Min(replaced, Math.Min(row[i], row[i - 1]) + 1);
            }
        }
        return row[^1];
    }
}
