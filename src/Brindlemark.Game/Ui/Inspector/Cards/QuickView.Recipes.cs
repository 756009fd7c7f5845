/*
 * Writes the parts of an item card that tell how the item is made or opened, what it goes into and
 * where it has been found. Each part reads the item's template together with live player or world
 * data and adds rows through AddHeading, AddText, AddLink and AddSection, so the rows stand in the
 * order of the calls. AddRecipes hands the ingredients of the recipes it lists to AddIngredient.
 * Nothing is kept between calls, and a tap on a linked row opens another card through Show.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string CRAFTING_HEADER_TEXT = "Crafting:";
    public const string OPENING_HEADER_TEXT = "Opening:";
    public const string CRAFTING_HEADER_REQUIRESSKILLS = "<b>Crafting Requires:</b>";
    public const string INGREDIENT_FOR = "<b>Ingredient in:</b>";
    public const string ITEM_HEADER_FOUND_LOCATIONS = "Can be Found at:";
    public const string ITEM_NOT_YET_FOUND = "<i> Not yet found at any location</i>";
    private const string SWAPPABLE = "[⇄ Swappable]";
    private const int UNREACHABLE_LEVEL = 9999;

    private void AddRecipes(ItemTemplate template)
    {
        var recipes = template.derivedCraftingRecipes;
        // Skills that all recipes share are told once above the list; the rest go with their own
        // recipe. If one recipe needs A and B and another A and C, A is common, and B and C become
        // additional skills. Without recipes the list is empty.
        var commonSkills = recipes.SelectMany(recipe => recipe.requiredSkills).Distinct()
            .Where(skill => recipes.TrueForAll(recipe => recipe.requiredSkills.Contains(skill))).ToList();

        // A lowest level of 9999 or more drops the heading and the crafter's row, but the skills
        // and recipes below are still written.
        if (template.craftedBy is { } profession
            && recipes.MinBy(recipe => recipe.minSkillHolderLevel) is { } summary
            && summary.minSkillHolderLevel < UNREACHABLE_LEVEL)
        {
            var isAtHand = PlayerData.instance.hasCrafterOfTypeAndLevel(profession.crafterName, template.itemLevel);
            var requirement = summary.CraftingRequirement(profession, template);
            AddHeading(template.isContainer ? OPENING_HEADER_TEXT : CRAFTING_HEADER_TEXT);
            AddLink(
                profession.displaySprite, profession.crafterName,
                $"<color={(isAtHand ? "green" : "red")}>{requirement}</color>", () => Show(profession));
        }
        AddSkills(CRAFTING_HEADER_REQUIRESSKILLS, commonSkills);
        // A container ends here, with its opening requirement and common skills but no numbered
        // recipes.
        if (!template.isCraftable || template.isContainer)
            return;

        // Skills that draw one ingredient from several stacks multiply a recipe into hundreds, which are left out here.
        foreach (var (index, recipe) in recipes.Where(recipe => !recipe.requiredSkills.Exists(IsSplitting)).Index())
        {
            var time = BrindlemarkUtils.SecondsToTimeString(recipe.craftPointsNeeded, false);
            // The index is taken after the filter, so the numbers have no gaps: if the first of
            // three recipes is left out, the other two are #1 and #2.
            AddText($"<b><color=yellow>Recipe #{index + 1}</color> - Crafting Time: {time}</b>");
            if (recipe.requiredSkills.Except(commonSkills).ToList() is [_, ..] others)
                AddText($"<i>Additional Skills: {Terms(others.Select(skill => skill.skillName))}</i>");
            recipe.ingredients.ForEach(AddIngredient);
        }
        // Looks through all recipes again, including those left out of the list, so the player
        // still learns which splitting skills exist.
        if (recipes.SelectMany(recipe => recipe.requiredSkills).Where(IsSplitting).Distinct().ToList() is [_, ..] piles)
            AddText($"<i>Can draw on several stacks with {Terms(piles.Select(skill => skill.skillName))}</i>");

        static bool IsSplitting(LearnableSkill skill) => skill is IngredientStackSplittingCrafterSkill;
    }

    private void AddIngredient(IngredientQuantity ingredient)
    {
        if (ingredient.template is not { } template)
            return;
        var inventory = PlayerData.instance.inventory;
        var least = ingredient.minimumQuality;
        var piles = inventory.GetInventoryIndexesMatchingTemplate(template, least, 1)
            .ConvertAll(at => inventory[at].quantity);
        // One pile must hold the whole quantity, so the sum alone does not decide. With 5 needed
        // and piles of 3 and 4, the player owns 7 but the row is red and adds "but in 2 piles";
        // with piles of 3 and 1 it is red and says only "You have 4".
        var (owned, isEnough) = (piles.Sum(), piles.Exists(pile => pile >= ingredient.quantity));
        var colour = isEnough ? "white" : "red";
        var where = !isEnough && owned >= ingredient.quantity ? $", but in {piles.Count} piles" : "";
        var remarks = $"<color={colour}>You have {owned}{where}</color>"
            + (ingredient.allowSwapBetweenIngredientClass ? $"    {SWAPPABLE}" : "")
            + (least > 0 ? $"    Min Quality: {least}" : "");
        var title = $"<color={colour}>{template.itemName} x{ingredient.quantity}</color>";
        AddLink(template.displaySprite, title, remarks, () => Show(template.BaseItem));
    }

    private void AddUses(ItemTemplate template)
    {
        // Takes the first matching ingredient over all recipes of a product, so a product is
        // listed once however many recipes use the item, and that ingredient alone decides the
        // swappable mark. The query runs only when AddSection walks it.
        var uses =
            from product in ItemDatabase.instance.itemTemplates
            let ingredient = product.craftingRecipes.SelectMany(recipe => recipe.ingredients).FirstOrDefault(IsMetBy)
            where ingredient is not null
            select (product, isSwappable: ingredient.allowSwapBetweenIngredientClass);
        AddSection(INGREDIENT_FOR, uses, use => AddLink(
            use.product.displaySprite, use.product.itemName, use.isSwappable ? SWAPPABLE : "",
            () => Show(use.product.BaseItem)));

        // An ingredient is met by the same item name or, where swapping is allowed, by the same
        // ingredient class. The last test keeps two items without a class from counting as
        // swappable for each other.
        bool IsMetBy(IngredientQuantity ingredient) => ingredient.template is { } asked
            && (asked.itemName == template.itemName
                || (ingredient.allowSwapBetweenIngredientClass
                    && asked.swappableIngredientClass == template.swappableIngredientClass
                    && asked.swappableIngredientClass != ItemTemplate.NO_INGREDIENT_CLASS));
    }

    private void AddPlacesFound(ItemTemplate template)
    {
        AddHeading(ITEM_HEADER_FOUND_LOCATIONS);
        // An item without a history counts as found nowhere, which leaves the heading with the
        // "not yet found" line.
        var places = PlayerData.instance.GetItemTemplateHistoryByUID(template.uid)?.foundLocationUIDs ?? [];
        if (places.Count == 0)
            AddText(ITEM_NOT_YET_FOUND);
        // Trade is no world location, so it gets one line of text, even if both spellings are
        // recorded, and is kept out of the lookup below.
        if (places.Any(IsTrade))
            AddText("<i>Customers bring it to the counter</i>");
        foreach (var uid in places.Where(uid => !IsTrade(uid)))
        {
            if (WorldDatabase.GetWorldLocationByUID(uid) is { } location)
                AddLink(location.displaySprite, location.displayName, location.world?.name ?? "", () => Show(location));
            else
                FloatingTextManager.RequestShowText?.Invoke($"Location '{uid}' not found!", null, false, false, 3);
        }

        static bool IsTrade(string uid) => uid is "NPCTrading" or "NPC Trading";
    }
}
