using Brindlemark.Game.Ui.Crafters;

namespace Brindlemark.Game.Model.Crafting;

/// <summary>
/// A job while the player composes it: which recipe, from which stacks, how many, and whether it can begin.
/// </summary>
public sealed class CraftingDraft
{
    private const int LARGEST_BATCH = 999;

    private readonly List<Recipe> knownRecipes;

    /// <summary>Shown, with the skill it lacks, to a crafter who knows no recipe for the item.</summary>
    private readonly Recipe? lockedRecipe;

    public CraftingDraft(CrafterData crafter, ItemTemplate template)
    {
        this.crafter = crafter;
        this.template = template;
        crafter.CalculateEfficiency();
        var history = crafter.GetCrafterTemplateHistoryByUID(template.uid);
        request = new CraftingRequest
        {
            crafterId = crafter.crafterId,
            itemTemplateUID = template.uid,
            maxQualityAllowed = crafter.maxQualityAllowed,
            craftedItemHistoryBoost = history.experienceWithTemplateBoost,
            previousItemsCraftedCount = history.craftedItemCount,
        };

        var recipes = template.derivedCraftingRecipes;
        // Recipes that differ only in the ingredient that is split over several stacks share a uid. Of these the player
        // is offered one, which can be made if any can.
        knownRecipes =
        [
            .. recipes.Where(recipe => recipe.IsUnlocked(crafter))
                .GroupBy(recipe => recipe.uid, (_, variants) => variants.FirstOrDefault(CanBeMade) ?? variants.First()),
        ];
        if (knownRecipes.Count == 0)
            lockedRecipe = recipes.Find(recipe => recipe.MissingSkills(crafter).Any());
        knownRecipeIndex = Math.Max(0, knownRecipes.FindLastIndex(CanBeMade));
        TakeRecipe();
    }

    public CrafterData crafter { get; }

    public ItemTemplate template { get; }

    public CraftingRequest request { get; }

    public int knownRecipeCount => knownRecipes.Count;

    public int knownRecipeIndex { get; private set; }

    public List<IngredientChoice> ingredients { get; private set; } = [];

    /// <summary>How many repetitions the chosen stacks allow.</summary>
    public int maxQuantity { get; private set; }

    public ItemInstance previewItem { get; private set; } = null!;

    public int labourCost => request.quantity * request.craftingGoldCost;

    public bool canBegin => maxQuantity > 0 && request.quantity > 0 && !crafter.isCrafting;

    /// <summary>Why the job cannot begin, for the screen's own line; gold is not looked at here.</summary>
    public Refusal? StartRefusal =>
        knownRecipes.Count == 0 ? SkillRefusal()
        : sameIngredientUsed ? new(ConfirmCrafting.CRAFTINGERROR_CANNOT_USE_SAME_INGREDIENT)
        : missingIngredient ? new(ConfirmCrafting.CRAFTINGERROR_MISSING_INGREDIENTS)
        : Refusal.When(crafter.isCrafting, ConfirmCrafting.CRAFTINGERROR_CRAFTER_IS_CRAFTING);

    private bool sameIngredientUsed => ingredients.Exists(choice => choice.errorFlag);

    private bool missingIngredient => ingredients.Exists(choice => choice.maxCraftableItems <= 0);

    /// <summary>
    /// Moves to the next or the previous known recipe, round and round; false when there is no other.
    /// </summary>
    public bool StepRecipe(int direction)
    {
        if (knownRecipes.Count < 2)
            return false;
        knownRecipeIndex = (knownRecipeIndex + direction + knownRecipes.Count) % knownRecipes.Count;
        TakeRecipe();
        return true;
    }

    /// <summary>Past the most comes one and before one the most; false when nothing changes.</summary>
    public bool StepQuantity(int direction) =>
        maxQuantity > 0 && SetQuantity((request.quantity - 1 + direction + maxQuantity) % maxQuantity + 1);

    /// <summary>False when nothing changes.</summary>
    public bool SetQuantity(int quantity)
    {
        quantity = Math.Min(Math.Max(1, quantity), maxQuantity);
        if (quantity == request.quantity)
            return false;
        request.quantity = quantity;
        EvaluateCraftingRequest();
        return true;
    }

    /// <summary>Looks at the chosen stacks afresh, and sets the quantity to where it starts.</summary>
    public void CheckMaxCraftable()
    {
        ingredients.ForEach(choice => choice.errorFlag = false);
        var clash = FindSecondUseOfAStack();
        clash?.errorFlag = true;
        maxQuantity = clash is not null || knownRecipes.Count == 0
            ? 0
            : ingredients.Select(choice => choice.maxCraftableItems).Append(template.isGeneric ? LARGEST_BATCH : 1)
                .Min();
        request.quantity = PlayerOptions.CraftQuantityStartMax.Value ? maxQuantity : Math.Min(1, maxQuantity);
        request.ingredientsSupplied = request.ingredientsUsed = ingredients.ConvertAll(choice => choice.ingredientItem);
        EvaluateCraftingRequest();
    }

    /// <summary>
    /// Takes the ingredients and the labour and gives the job to start; or refuses aloud and takes nothing.
    /// </summary>
    public CraftingRequest? Pay()
    {
        var game = PlayerData.instance;
        if (!canBegin || ingredients.Exists(choice => choice.maxCraftableItems < request.quantity))
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.CRAFTINGERROR_MISSING_INGREDIENTS);
            return null;
        }
        if (game.gold < labourCost)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.NOT_ENOUGH_GOLD, 2);
            return null;
        }
        foreach (var choice in ingredients)
            game.inventory.RemoveItemFromInventory(choice.currentInventoryIndex,
                request.quantity * choice.baseQuantityNeeded);
        game.gold -= labourCost;
        return request.Clone();
    }

    private static bool CanBeMade(Recipe recipe) => BrindlemarkUtils.MaxCraftableItems(recipe, true) > 0;

    private void TakeRecipe()
    {
        var shown = knownRecipes.ElementAtOrDefault(knownRecipeIndex) ?? lockedRecipe;
        var recipe = request.craftingRecipe = (shown ?? template.derivedCraftingRecipes.FirstOrDefault())?.Clone();
        request.craftPointsNeeded = recipe?.craftPointsNeeded ?? 0;
        request.experienceGiven = recipe?.craftingExperienceGiven ?? 0;
        if (recipe is { ingredients.Count: 0 })
            Log.Error($"NO INGREDIENTS SPECIFIED FOR CRAFTABLE ITEM '{template.itemName}'!");

        ingredients =
            shown?.ingredients.ConvertAll(line => new IngredientChoice(line, PlayerData.instance.inventory)) ?? [];
        List<int> takenSlots = [];
        foreach (var choice in ingredients)
        {
            choice.ChooseStartingStack(takenSlots);
            takenSlots.Add(choice.currentInventoryIndex);
        }
        CheckMaxCraftable();
    }

    private IngredientChoice? FindSecondUseOfAStack() => ingredients
        .Where(choice => choice.currentInventoryIndex >= 0)
        .GroupBy(choice => choice.currentInventoryIndex)
        .FirstOrDefault(users => users.Count() > 1)?.Last();

    private void EvaluateCraftingRequest()
    {
        request.EvaluateRequest();
        previewItem = (request.craftingRecipe is null ? null : CraftingAndLootSystem.CraftItem(request, true))
            ?? template.BaseItem;
        request.itemGoldPrice = previewItem.itemPrice;
        request.quality = previewItem.itemQualityInt;
        request.unitIngredientCost = maxQuantity <= 0
            ? 0
            : request.ingredientsSupplied.Sum(entry => entry.quantity * entry.itemDetails.itemPrice);
        var unitCost = request.unitIngredientCost + (request.craftingRecipe?.craftingCost ?? 0);
        request.totalProfit = request.totalItemsProduced * request.itemGoldPrice - request.quantity * unitCost;
    }

    private Refusal? SkillRefusal() => lockedRecipe is null
        ? null
        : new(string.Format(ConfirmCrafting.CRAFTINGERROR_MISSING_SKILL,
            lockedRecipe.MissingSkills(crafter).First().skillName));
}
