/*
 * Turns a draft and its request into the texts of the confirmation screen. Each property is worked
 * out from the draft when it is read, so a figure read after a change of quantity or recipe tells
 * the new state. CrafterAtBench also reads IsLimitedByRank to choose its remark.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The texts that tell what a drafted job takes and brings, each with the boosts that act on it.</summary>
public readonly struct CraftingFigures(CraftingDraft draft)
{
    private const string GREEN = "#00ff00ff";
    private const string CYAN = "#00ffffff";

    private CraftingRequest Request => draft.request;

    public string Quantity => $"{Request.quantity}/{draft.maxQuantity}";

    /// <summary>
    /// The index counts from 0 and the text from 1, so index 1 of 3 reads "Recipe 2/3". With fewer
    /// than two recipes there is nothing to step through and the count is left out.
    /// </summary>
    public string RecipeHeader =>
        draft.knownRecipeCount < 2 ? "Recipe" : $"Recipe {draft.knownRecipeIndex + 1}/{draft.knownRecipeCount}";

    public CraftingFigure Time
    {
        get
        {
            var seconds = BrindlemarkUtils.GetCraftPointsForEfficiency(
                Request.totalCraftPointsNeeded, draft.crafter.craftingEfficiency);
            // These sums only feed the notes; the seconds are already settled above. Skills and
            // perks are shown as a total rate and effects as a reduction, so 25 reads "(125%)" and
            // an effect of 10 reads "(-10%)".
            var skills = Request.craftingTimeReductionFactor + Request.crafterPerksTimeReductionFactor;
            var effects = Request.crafterEffectsCraftingTimeReductionBoostFactor;
            return new($"Time: {BrindlemarkUtils.SecondsToTimeString(seconds, true).TrimEnd()}",
                Note(skills, GREEN, $"({100 + skills}%)") + Note(effects, CYAN, $"(-{effects}%)"));
        }
    }

    public CraftingFigure Labour
    {
        get
        {
            // Ids without a skill and skills of other kinds drop out at OfType. The factors are
            // fractions, added and then scaled, so 0.05 and 0.1 read "(-15%)".
            var percentSaved = 100 * Request.skillsApplied
                .Select(SkillDatabase.instance.GetSkillByUID)
                .OfType<CraftingCostReductionCrafterSKill>()
                .Sum(skill => skill.skillFactor);
            return new($"Labor: {draft.labourCost:N0}gp", Note(percentSaved, GREEN, $"(-{percentSaved:0.#}%)"));
        }
    }

    /// <summary>Rounded once for the batch, so the award, rounded for each repetition, can be a little more.</summary>
    public CraftingFigure Experience
    {
        get
        {
            var rate = Request.experienceGainRate;
            var experience = Maths.CeilToInt((1 + rate / 100) * (Request.quantity * Request.experienceGiven));
            return new($"XP: {experience:N0}", Note(rate, GREEN, $"(+{rate}%)"));
        }
    }

    /// <summary>Of the whole batch, or of one repetition while none can be made.</summary>
    public CraftingFigure Worth
    {
        get
        {
            var boost = Request.crafterEffectsItemPriceBoostFactor + Request.craftedItemGoldPriceBoostFactor;
            // The price is widened before the multiplication, so a high price times a large batch
            // is not worked out in int.
            var worth = (long)Request.itemGoldPrice * Math.Max(Produced, Request.totalItemsProduced);
            return new($"Worth: {worth:N0}gp", Note(boost, GREEN, $"(+{boost}%)"));
        }
    }

    /// <summary>
    /// When none can be made a dash stands in for the number, giving "Profit: - gp".
    /// </summary>
    public CraftingFigure Profit => new(string.Format(ConfirmCrafting.CRAFTING_PROFIT,
        draft.maxQuantity <= 0 ? "- "
        : Request.totalProfit < 0 ? $"<color=red>{Request.totalProfit:N0}</color>"
        : $"{Request.totalProfit:N0}"));

    public string ItemName => draft.previewItem.itemName + (Produced > 1 ? $" <size=52>(x{Produced})</size>" : "");

    /// <summary>Type and quality, then the points from skills, from practice, and from effects and perks.</summary>
    public string Quality
    {
        get
        {
            var skills = Request.ingredientSpecializationsFinalItemQualitySkillBoost
                + Request.craftedItemTypeSpecializationsQualitySkillBoost;
            var practice = Request.craftedItemHistoryBoost;
            var others = Request.crafterEffectsQualityBoostFactor + Request.crafterPerksQualityBoostFactor;
            return draft.previewItem.displayableItemTypeWithQuality
                + Note(skills, GREEN, $"(+{skills})")
                + Note(practice, GREEN, $"(+{practice})")
                + Note(others, "#ffffffff", $"[+{others}]");
        }
    }

    /// <summary>
    /// A cap that equals the upper limit does not count, since no quality lies above it.
    /// </summary>
    public bool IsLimitedByRank => Request.qualityCapReached && Request.quality < QualitySystem.QUALITY_UPPER_LIMIT;

    /// <summary>
    /// Without a chosen recipe this is 1, so the worth and the name still have a count to work
    /// with.
    /// </summary>
    private int Produced => Request.craftingRecipe?.quantityProduced ?? 1;

    /// <summary>
    /// A boost of 0 or less gives an empty text, so callers can join notes without checking them.
    /// </summary>
    private static string Note(float boost, string colour, string text) =>
        boost > 0 ? $" <color={colour}>{text}</color>" : "";
}
