namespace Brindlemark.Game.Model.Crafting;

/// <summary>
/// One way to make a kind of item: what goes in, what the crafter must know, what it costs and gives.
/// </summary>
public sealed partial class Recipe
{
    public const string CRAFTINGERROR_LEVEL_TOO_LOW = "Crafter level is below %LEVEL%";
    public const string CRAFTINGERROR_MISSING_SKILL = "Crafter is missing skill '%SKILL%'";
    public const string CRAFTING_REQUIREMENT = "Can be %CRAFTEDVERB% by a level %LEVEL% %CRAFTERTEMPLATE%";

    private const int UNLIMITED = 999999;

    public string uid = Guid.NewGuid().ToString();

    /// <summary>Only the quality profile and the ingredients then give the made item attributes.</summary>
    public bool zeroTemplateAttributesWhenCrafted;

    /// <summary>Excuses craft points outside the usual range.</summary>
    public bool adjustedCraftingRecipe;

    /// <summary>Excuses a price below the cost.</summary>
    public bool lossMakingRecipe;

    /// <summary>Excuses an ingredient of a higher level than the result.</summary>
    public bool breakdownRecipe;

    /// <summary>How many pieces one repetition makes.</summary>
    public int quantityProduced = 1;

    /// <summary>Has no effect.</summary>
    public bool lossWarning;

    /// <summary>Has no effect.</summary>
    public bool craftingValueWarning;

    /// <summary>Which effects of the ingredients the made item inherits.</summary>
    public IngredientEffectsBasePolicy ingredientEffectsPolicy;
    public List<IngredientQuantity> ingredients = [];

    /// <summary>A crafter who lacks one of them does not have this recipe.</summary>
    [AuthoredOnly] public List<LearnableSkill> requiredSkills = [];

    /// <summary>A crafter who lacks one of them does not have this recipe.</summary>
    [AuthoredOnly] public List<Perk> requiredPerks = [];

    /// <summary>The level that its crafter needs: the earned one, claimed or not.</summary>
    public int minSkillHolderLevel;

    /// <summary>
    /// Labour in gold for one repetition. Only the checks put a suggestion in the place of a 0, here and in the next
    /// two; the game takes them as they are written.
    /// </summary>
    public int craftingCost;

    /// <summary>Seconds for one repetition at an efficiency of 100.</summary>
    public int craftPointsNeeded;

    /// <summary>What one repetition teaches.</summary>
    public int craftingExperienceGiven;

    /// <summary>The checks fill this in, and what follows.</summary>
    public int recipeIngredientCost;
    public int suggestedCraftingCost;
    public int suggestedCraftPointsNeeded;
    public int suggestedCraftingXPGivenByLevel;
    public int suggestedCraftingXPGivenByComplexity;

    /// <summary>Has no effect.</summary>
    public int parentItemLevel;

    private readonly List<AppliedIngredientSkill> appliedIngredientSkills = [];

    /// <summary>How often the largest stacks would serve, each ingredient taking a stack of its own.</summary>
    public int amountCraftable
    {
        get
        {
            var inventory = PlayerData.instance.inventory;
            var repetitions = UNLIMITED;
            List<int> taken = [];
            foreach (var ingredient in ingredients)
            {
                var (need, quality) = (ingredient.quantity, ingredient.minimumQuality);
                var position = -1;
                var amount = ingredient is { allowSwapBetweenIngredientClass: true, template: { } kind }
                    ? inventory.MaxAmountOfTemplateItemOfIngredientClassInInventory(
                        kind.swappableIngredientClass, out position, need, quality, taken)
                    : inventory.AmountOfTemplateInInventory(
                        ingredient.ingredientUID, ref position, need, quality, taken);
                if (amount > 0)
                    taken.Add(position);
                repetitions = Math.Min(repetitions, amount / Math.Max(1, need));
            }
            return repetitions;
        }
    }

    public bool playerHasIngredients => amountCraftable > 0;

    /// <summary>A sample of each ingredient, in the quantity needed.</summary>
    public List<ItemQuantity> ingredientDummyList =>
    [
        .. ingredients.Select(ingredient => new ItemQuantity
        {
            itemDetails = ingredient.template?.BaseItem ?? new ItemInstance(),
            quantity = ingredient.quantity,
        }),
    ];

    public bool IsUnlocked(CrafterData? crafter)
    {
        if (crafter is null)
        {
            Log.Error("INVALID CALL - Crafter not provided!");
            return false;
        }
        return crafter.level >= minSkillHolderLevel
            && crafter.HasSkills(requiredSkills, true)
            && requiredPerks.TrueForAll(crafter.HasPerk);
    }

    public IEnumerable<LearnableSkill> MissingSkills(CrafterData crafter) =>
        requiredSkills.Where(skill => !crafter.HasSkill(skill, true));

    /// <summary>A line for the level and one for each skill that the crafter lacks.</summary>
    public string CrafterCannotCraftReason(CrafterData crafter)
    {
        var lines = MissingSkills(crafter)
            .Select(skill => CRAFTINGERROR_MISSING_SKILL.Replace("%SKILL%", skill.skillName));
        if (crafter.level < minSkillHolderLevel)
            lines = lines.Prepend(CRAFTINGERROR_LEVEL_TOO_LOW.Replace("%LEVEL%", minSkillHolderLevel.ToString()));
        return string.Join("\r\n", lines);
    }

    public string CraftingRequirement(CrafterTemplate profession, ItemTemplate template) => CRAFTING_REQUIREMENT
        .Replace("%LEVEL%", Math.Max(minSkillHolderLevel, template.itemLevel).ToString())
        .Replace("%CRAFTERTEMPLATE%", profession.name)
        .Replace("%CRAFTEDVERB%", template.craftingVerbPastTense);

    public int CountIngredientEntriesOfType(string templateUID) =>
        ingredients.Count(ingredient => ingredient.template?.uid == templateUID);

    /// <summary>The same yield from the same ingredients, in whatever order.</summary>
    public bool Equals(Recipe other)
    {
        if (quantityProduced != other.quantityProduced || ingredients.Count != other.ingredients.Count)
            return false;
        Span<bool> isMatched = stackalloc bool[ingredients.Count];
        foreach (var ingredient in ingredients)
        {
            var match = 0;
            while (match < isMatched.Length && (isMatched[match] || !ingredient.Equals(other.ingredients[match])))
                match++;
            if (match == isMatched.Length)
                return false;
            isMatched[match] = true;
        }
        return true;
    }

    /// <summary>
    /// A copy to craft with: the notes of validation and derivation and the required perks stay behind.
    /// </summary>
    public Recipe Clone() => new()
    {
        uid = uid,
        zeroTemplateAttributesWhenCrafted = zeroTemplateAttributesWhenCrafted,
        adjustedCraftingRecipe = adjustedCraftingRecipe,
        lossMakingRecipe = lossMakingRecipe,
        quantityProduced = quantityProduced,
        lossWarning = lossWarning,
        craftingValueWarning = craftingValueWarning,
        ingredientEffectsPolicy = ingredientEffectsPolicy,
        ingredients = ingredients.ConvertAll(ingredient => ingredient.Clone()),
        requiredSkills = requiredSkills.FindAll(skill => skill is not null),
        minSkillHolderLevel = minSkillHolderLevel,
        craftingCost = craftingCost,
        craftPointsNeeded = craftPointsNeeded,
        craftingExperienceGiven = craftingExperienceGiven,
        recipeIngredientCost = recipeIngredientCost,
    };

    public void RegisterSkillApplied(string skillUID, string ingredientUID)
    {
        if (SkillDatabase.instance.GetSkillByUID(skillUID) is { } skill && !requiredSkills.Contains(skill))
            requiredSkills.Add(skill);
        appliedIngredientSkills.Add(new(skillUID, ingredientUID));
    }

    public bool isSkillAlreadyApplied(string skillUID, string ingredientUID) =>
        appliedIngredientSkills.Contains(new(skillUID, ingredientUID));
}
