/*
 * Turns an item kind into bar-separated text for a spreadsheet. WriteTemplateToCSV puts the header
 * line first on request, and the row is ToString itself, so printing a kind anywhere gives the
 * whole row. Header and row list their columns separately and must keep the same order and number.
 */
namespace Brindlemark.Game.Model.Items;

public partial class ItemTemplate
{
    /// <summary>
    /// Header and row both count with it: 5 recipes of 5 columns make 25. Missing recipes are
    /// filled with blanks, and a sixth is left out.
    /// </summary>
    private const int EXPORTED_RECIPES = 5;

    /// <summary>The kind as a row for a spreadsheet. Columns are always separated by "|".</summary>
    public string WriteTemplateToCSV(bool writeHeaders, string separator = "|") =>
        (writeHeaders ? ToHeaderString() + "\r\n" : "") + this + "\r\n";

    public string ToHeaderString() => string.Join('|',
    [
        "UID", "ItemName", "Custom Name Format", "Display Sprite", "Sprite", "Item Type", "Item Subtype",
        "Ingredient Class", "Item Size", "Price", "Sell Time (secs)", "isGeneric", "Crafted By", "Item Level",
        "Experience Given",
        .. Enumerable.Range(1, EXPORTED_RECIPES)
            .Select(n => $"Recipe#{n}-Ingredients|Skills{n}|Cost{n}|Points{n}|XP{n}"),
        "Equip Effects", "Equippable Locations", "Equip Req. Skills", "Prohibited Classes", "Consumed By",
        "Consume Effects", this.ToAttributeHeaderCSVString().Replace(',', '|'),
    ]);

    public override string ToString()
    {
        var icon = _sprite is null ? "None" : Sprites.NameOf(_sprite);
        object?[] columns =
        [
            uid, itemName, customNameFormat, icon, icon, itemType, itemSubtype, swappableIngredientClass, itemSize,
            itemPrice, sellTimeSeconds, isGeneric, craftedBy, itemLevel, craftingExperienceGiven,
            .. Enumerable.Range(0, EXPORTED_RECIPES)
                .Select(i => craftingRecipes.ElementAtOrDefault(i)?.ToString() ?? Recipe.ToBlankString()),
            Quoted(equipEffects.Select(effect => effect.effectName)),
            Quoted(equippableLocations),
            Quoted(equippingRequiresSkills.Select(skill => skill.skillName)),
            Quoted(prohibitedHeroClasses),
            consumedBy,
            Quoted(consumeEffects.Select(effect => effect.effectName)),
            this.ToAttributeCSVString().Replace(',', '|'),
        ];
        // Join writes null as empty text, so a kind without a crafter still keeps its column.
        return string.Join('|', columns);
    }

    /// <summary>
    /// Commas part the names within one column, and an empty list leaves just the pair of quotes.
    /// </summary>
    private static string Quoted<T>(IEnumerable<T> names) => $"\"{string.Join(',', names)}\"";
}
