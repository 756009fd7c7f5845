/*
 * Derives a full name from how many heroes and crafters the player has.
 */
namespace Brindlemark.Bot;

/// <summary>Names for the people that the bot hires.</summary>
public static class Names
{
    private static readonly string[] First = ["Tam", "Wenna", "Corin", "Bess", "Hob", "Isolde", "Perrin"];
    private static readonly string[] Last = ["Rook", "Hollin", "Thatch", "Marl", "Yarrow", "Quill"];

    public static string Next => Of(Player.heroCount + Player.crafterCount);

    /// <summary>
    /// Seven and six share no factor, so 42 pairs pass before one repeats.
    /// </summary>
    private static string Of(int number) => $"{First[number % First.Length]} {Last[number % Last.Length]}";
}
