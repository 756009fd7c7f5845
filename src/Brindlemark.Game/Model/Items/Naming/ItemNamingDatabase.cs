/*
 * Builds an item's name by filling the placeholders in its kind's pattern. HandleLoaded publishes
 * the first loaded database as the shared instance, then sorts and checks the word tables.
 * GenerateItemName puts in ingredient names first, gathers the gained effects and the largest
 * bonuses, and replaces the remaining placeholders. LargestBonus picks the attribute, and
 * GetItemNameSpecificationForAttribute finds the words for its size.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>Names a made item after its ingredients, the effects it gained and its largest bonus.</summary>
[ContentFolder("goods/naming")]
public sealed class ItemNamingDatabase : Asset
{
    public const string BONUS_ACCURACY = "%bonusAccuracy%";
    public const string LARGEST_BONUS_NAME = "%LargestBonusName%";
    public const string LARGEST_BONUS_AMOUNT = "%LargestBonusAmount%";
    public const string LARGEST_BONUS_PREFIX = "%LargestBonusPrefix%";
    public const string LARGEST_BONUS_SUFFIX = "%LargestBonusSuffix%";
    public const string EFFECT_PREFIX = "%EffectPrefix%";
    public const string EFFECT_SUFFIX = "%EffectSuffix%";

    /// <summary>How the placeholder of an ingredient begins; its position follows.</summary>
    public const string INGREDIENT = "%Ingredient";

    /// <summary>
    /// The least number of ingredient positions to fill, so placeholders 0 to 5 are replaced even
    /// when fewer ingredients were used.
    /// </summary>
    private const int MOST_INGREDIENTS = 6;

    /// <summary>
    /// Null until the first database has loaded; later ones do not replace it.
    /// </summary>
    public static ItemNamingDatabase instance = null!;

    /// <summary>Has no effect.</summary>
    public string languageCode = "";

    /// <summary>Has no effect.</summary>
    public string languageName = "";
    public List<ItemNameSpecification> itemBonusNames = [];

    public string GenerateItemName(ItemInstance newItem, List<ItemQuantity> ingredients)
    {
        if (newItem.itemTemplate is not { } kind) return newItem.itemName;
        // A pattern without any placeholder is not used at all: the kind's plain name is returned.
        if (!kind.customNameFormat.Contains('%')) return kind.itemName;

        // Done first, so the later checks of the pattern also see the ingredients' names. An
        // ingredient with " of " in its name therefore suppresses the bonus suffix.
        var format = WithIngredients(kind.customNameFormat, ingredients);
        var gainedAttacks = Gained(newItem.attackEffects, kind.attackEffects.Select(attack => attack.gameEffect));
        var gainedWorn = Gained(newItem.equipEffects, kind.equipEffects);
        // Attack effects take precedence over worn ones for the prefix, while the suffix comes
        // from worn effects alone.
        var prefix = FirstWord(gainedAttacks.Concat(gainedWorn).Select(effect => effect.bestowedItemPrefix));
        var suffix = FirstWord(gainedWorn.Select(effect => effect.bestowedItemSuffix));

        // Bonuses are worked out from the quality profile, not read from the item. Without a
        // profile they come from a fresh GameAttributes.
        var bonuses = kind.qualityProfile?.GetAttributesForQuality(newItem.itemQualityInt) ?? new GameAttributes();
        var marks = GameAttributes.gameAttributes.Where(attribute => format.Contains($"%{attribute}%")).ToList();
        var namesLargest =
            new[] { LARGEST_BONUS_NAME, LARGEST_BONUS_AMOUNT, LARGEST_BONUS_PREFIX }.Any(format.Contains);
        var largest = namesLargest ? LargestBonus(bonuses, GameAttributes.gameAttributes) : null;
        // An attribute marked in the pattern steers the name and amount, while prefix and suffix
        // follow the largest bonus overall. If bonusLuck is marked at 2 and another attribute has
        // 5, the amount reads +2 but the prefix belongs to the other.
        var described = LargestBonus(bonuses, marks) ?? largest;

        // Replacing with null deletes the placeholder, so missing words leave no trace. The bonus
        // suffix gives way to an effect suffix or an " of " in the pattern, which avoids two such
        // endings in one name.
        var result = format
            .Replace(LARGEST_BONUS_NAME, described?.Words.largestBonusDescriptor)
            .Replace(LARGEST_BONUS_AMOUNT, described is null ? "" : $"+{described.Amount}")
            .Replace(LARGEST_BONUS_PREFIX, largest?.Words.prefix)
            .Replace(EFFECT_PREFIX, prefix)
            .Replace(EFFECT_SUFFIX, suffix)
            .Replace(LARGEST_BONUS_SUFFIX, suffix.Length > 0 || format.Contains(" of ") ? "" : largest?.Words.suffix);
        // Attribute marks only choose the bonus, so they are erased rather than filled in.
        result = marks.Aggregate(result, (text, attribute) => text.Replace($"%{attribute}%", ""));
        if (result.Contains('%')) Log.Error($"New name for '{kind.itemName}' still contains % -> {result}");
        // An emptied placeholder leaves two spaces where it stood between words, and these become
        // one.
        return result.Replace("  ", " ").Trim();
    }

    /// <summary>
    /// An entry whose lowest range lies above the value is passed over, so a further entry for the
    /// same attribute can still serve. The cast drops the fraction: with ranges from 1, 5 and 10, a
    /// value of 7.8 becomes 7 and gets the words for 5.
    /// </summary>
    public AttributeRangeItemNameSpecification? GetItemNameSpecificationForAttribute(
        string attributeName, float value) =>
        itemBonusNames
            .Find(entry => entry.attributeName == attributeName
                && entry.namingSpecifications.Exists(range => range.minValue <= value))
            ?.GetSpecificationForValue((int)value);

    /// <summary>
    /// Reports unknown attribute names but keeps their entries. When called from HandleLoaded, the
    /// positions logged are those after sorting.
    /// </summary>
    public void ValidateConfiguration()
    {
        foreach (var (position, entry) in itemBonusNames.Index())
        {
            if (!GameAttributes.gameAttributes.Contains(entry.attributeName))
            {
                Log.Error($"Cannot find attribute name '{entry.attributeName}' for entry #{position}");
            }
        }
    }

    protected internal override void HandleLoaded()
    {
        instance ??= this;
        itemBonusNames = [.. itemBonusNames.OrderBy(entry => entry.attributeName, StringComparer.Ordinal)];
        itemBonusNames.ForEach(entry => entry.SortNaming());
        ValidateConfiguration();
    }

    private static string WithIngredients(string format, List<ItemQuantity> ingredients)
    {
        for (var position = 0; position < Math.Max(ingredients.Count, MOST_INGREDIENTS); position++)
        {
            // Positions count from 0, so the first ingredient fills %Ingredient0%.
            var word =
                position < ingredients.Count ? ingredients[position].itemDetails.itemName : "Missing ingredient #1";
            format = format.Replace($"{INGREDIENT}{position}%", word);
        }

        return format;
    }

    /// <summary>The effects that do not come from the item's own kind, newest first.</summary>
    private static List<GameEffect> Gained(List<ActiveEffect> carried, IEnumerable<GameEffect?> own) =>
    [
        .. Enumerable.Reverse(carried).Where(effect => own.All(asset => asset?.uid != effect.gameEffectUID))
            .Select(effect => effect.gameEffect).OfType<GameEffect>(),
    ];

    /// <summary>
    /// Falls back to an empty text, never null, as GenerateItemName reads the suffix's length.
    /// </summary>
    private static string FirstWord(IEnumerable<string> words) => words.FirstOrDefault(word => word.Length > 0, "");

    /// <summary>
    /// The largest positive bonus among some attributes, if there are words for it; the first of equals.
    /// </summary>
    private Bonus? LargestBonus(GameAttributes bonuses, IEnumerable<string> attributes)
    {
        // An attribute that has no accessor counts as 0 and so cannot win as a positive bonus.
        float AmountOf(string attribute) => AttributeAccessor.Find(attribute)?.Get(bonuses) ?? 0;

        if (attributes.MaxBy(AmountOf) is not { } best) return null;

        var amount = AmountOf(best);
        // There is no second choice: if the largest bonus is 8 but has no words, the result is
        // null even when a bonus of 3 has some.
        return amount > 0 && GetItemNameSpecificationForAttribute(best, amount) is { } words ? new(words, amount)
            : null;
    }

    /// <summary>
    /// Keeps the amount with its fraction, since the name shows it as it is; truncation serves only
    /// the lookup of words.
    /// </summary>
    private sealed record Bonus(AttributeRangeItemNameSpecification Words, float Amount);
}
