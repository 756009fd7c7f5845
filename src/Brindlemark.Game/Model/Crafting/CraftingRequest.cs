namespace Brindlemark.Game.Model.Crafting;

/// <summary>One job of one crafter, with every boost that acts on it. A request without an item means "idle".</summary>
public sealed partial class CraftingRequest
{
    public string crafterId = "";
    public string itemTemplateUID = "";

    /// <summary>The container, when the job is to open one.</summary>
    public string currentUniqueItemId = "";

    public int itemGoldPrice;
    public int unitIngredientCost;
    public int totalProfit;
    public int quality;

    /// <summary>Repetitions of the recipe; points, experience and labour below are for one of them.</summary>
    public int quantity = 1;

    public int maxQualityAllowed;
    public bool qualityCapReached;
    public int craftPointsNeeded;
    public int experienceGiven;
    public int craftingGoldCost;

    // Factors named for quality are quality points; the others are percent.
    public float ingredientSpecializationsFinalItemQualitySkillBoost;
    public float craftingSkillExperienceGainRate;
    public float craftedItemTypeSpecializationsQualitySkillBoost;
    public float craftedItemGoldPriceBoostFactor;
    public float craftingCostReductionFactor;
    public float craftingTimeReductionFactor;
    public float crafterPerksQualityBoostFactor;
    public float crafterPerksPriceBoostFactor;
    public float crafterPerksTimeReductionFactor;
    public float crafterPerksXPGainFactor;
    public GameAttributes craftingBoostedAttributes = new();
    public float crafterEffectsQualityBoostFactor;
    public float crafterEffectsCraftingTimeReductionBoostFactor;
    public float crafterEffectsItemPriceBoostFactor;

    /// <summary>Quality points from the crafter's practice with this kind of item.</summary>
    public int craftedItemHistoryBoost;

    public int previousItemsCraftedCount;

    /// <summary>The job's own copy; none when it opens a container.</summary>
    public Recipe? craftingRecipe;

    public List<ItemQuantity> ingredientsSupplied = [];
    public List<ItemQuantity> ingredientsUsed = [];
    public List<string> skillsApplied = [];
    public List<string> perksApplied = [];
    public List<string> activeEffectsApplied = [];
    public string qualityProfileOverrideUID = "";
    public bool isHasted;
    public int secondsHasted;

    private ItemTemplate? cachedTemplate;

    public ItemTemplate? template
    {
        get
        {
            if (cachedTemplate?.uid != itemTemplateUID)
                cachedTemplate =
                    string.IsNullOrEmpty(itemTemplateUID) ? null : ItemDatabase.GetTemplateByUID(itemTemplateUID);
            return cachedTemplate;
        }
    }

    public CrafterData? crafterData => PlayerData.instance.GetCrafterById(crafterId);

    public bool hasQualityProfileOverride => !string.IsNullOrEmpty(qualityProfileOverrideUID);

    public int totalCraftPointsNeeded => quantity * craftPointsNeeded;

    public int totalItemsProduced => quantity * (craftingRecipe?.quantityProduced ?? 1);

    /// <summary>Percent more experience, from skills and perks together.</summary>
    public float experienceGainRate => craftingSkillExperienceGainRate + crafterPerksXPGainFactor;

    /// <summary>What collecting the job gives the crafter; each repetition is rounded up by itself.</summary>
    public int totalExperience => quantity * Maths.CeilToInt((1 + experienceGainRate / 100) * experienceGiven);

    public void Reset(string crafterId)
    {
        this.crafterId = crafterId;
        quality = quantity = 0;
        itemTemplateUID = "";
        craftingRecipe = new Recipe();
        ingredientsSupplied = [];
        ingredientsUsed = [];
        ResetSkills();
    }

    /// <summary>Notes how much of the job a rush skips.</summary>
    public bool HastenToCompletion(CrafterData crafter)
    {
        if (crafter.craftPoints < totalCraftPointsNeeded)
        {
            isHasted = true;
            secondsHasted = totalCraftPointsNeeded - (int)crafter.craftPoints;
        }
        return isHasted;
    }

    /// <summary>The copy that a crafter works on. It shares the boosted attributes with the original.</summary>
    public CraftingRequest Clone()
    {
        var copy = (CraftingRequest)MemberwiseClone();
        copy.craftingRecipe = craftingRecipe?.Clone();
        copy.ingredientsSupplied = ingredientsSupplied.Clone();
        copy.ingredientsUsed = ingredientsUsed.Clone();
        copy.skillsApplied = [.. skillsApplied];
        copy.perksApplied = [.. perksApplied];
        copy.activeEffectsApplied = [];
        copy.unitIngredientCost = copy.totalProfit = copy.secondsHasted = 0;
        copy.isHasted = false;
        return copy;
    }
}
