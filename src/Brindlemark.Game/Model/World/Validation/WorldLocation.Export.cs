/*
 * Writes a location as delimited text, where CSVData must give its values in the same order as the
 * headings in HeaderData.
 */
namespace Brindlemark.Game.Model.World;

// A location as one line of a spreadsheet.
public sealed partial class WorldLocation
{
    public static string HeaderData(string delimiter) => string.Join(delimiter,
        "Location Name", "Level", "Min Party", "Max Party", "Cost", "Seconds To Complete", "Experience", "isEmpty?",
        "MOBs");

    /// <summary>
    /// The prefix leads the heading row too, so pass a heading for it there.
    /// </summary>
    public string ToCSVString(string prefix, bool isHeader, string delimiter) =>
        (prefix == "" ? "" : prefix + delimiter) + (isHeader ? HeaderData(delimiter) : CSVData(delimiter));

    public string CSVData(string delimiter) => string.Join(delimiter,
        displayName, level, minPartySize, maxPartySize, questCost, secondsToComplete, locationXP, isEmptyLocation,
        MOBGroupNames());

    /// <summary>
    /// Joined by '^' to stay within one column, such as "3 x Wolf^1 x Bear".
    /// </summary>
    public string MOBGroupNames() => string.Join('^', possibleMOBGroups
        .SelectMany(group => group.mobGroup?.mobs ?? [])
        .Select(member => $"{member.maxQuantity} x {member.mobTemplate.name}"));
}
