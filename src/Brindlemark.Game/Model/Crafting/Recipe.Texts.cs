/*
 * Writes a recipe as bar-separated columns for an export; the header, the blank row and ToString
 * must keep the same five columns in the same order.
 */
namespace Brindlemark.Game.Model.Crafting;

public sealed partial class Recipe
{
    /// <summary>The recipe columns of the item catalogue's export.</summary>
    public static string HeaderString() => "Ingredients|Req.Skills|Crafting Cost|Craft Points|Crafting XP";

    public static string ToBlankString() => "||||";

    /// <summary>
    /// A quantity of 1 goes unsaid, while 3 of Iron reads "Ironx3".
    /// </summary>
    public string SummaryIngredients() => string.Join(",",
        ingredients.Select(line => line.template?.itemName + (line.quantity > 1 ? $"x{line.quantity}" : "")));

    public override string ToString() =>
        $"\"{uid},{string.Concat(ingredients)}\"|{requiredSkills.ToCSVString()}"
        + $"|{craftingCost}|{craftPointsNeeded}|{craftingExperienceGiven}";
}
