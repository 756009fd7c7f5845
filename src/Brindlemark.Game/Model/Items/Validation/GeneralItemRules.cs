/*
 * Checks names, uid, sprite, attack effects and the pairing of type and subtype, then the demands
 * of the item's own type. Problems is a lazy iterator that also fills in an empty sortName and
 * customNameFormat, so the kind changes only when the sequence is read. Its last entry comes from
 * ProblemOfType, which returns at most one message and an empty string if all is well.
 * InheritsEffects, InertPotionProblem and Lacks work out whether a recipe can supply what the kind
 * itself does not have.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>What every kind needs, and what food, weapons, armour, potions and scrolls need besides.</summary>
internal static class GeneralItemRules
{
    public static IEnumerable<string> Problems(ItemTemplate kind)
    {
        if (kind.sortName.Length == 0) kind.sortName = kind.itemName;
        if (kind.itemNamePlural.Length == 0) yield return $"ItemNamePlural for '{kind.name}' is empty";
        // A very short display name is accepted when the asset carries the same one.
        if (kind.itemName.Length <= 1 && kind.itemName != kind.name)
        {
            yield return $"ItemTemplate for '{kind.name}' has a name of '{kind.itemName}'";
        }

        if (kind.uid.Length == 0) yield return $"ItemTemplate for '{kind.itemName}' has NULL GUID!";
        // An empty uid is also shorter than 10, so it gives both messages.
        if (kind.uid.Length < 10) yield return $"ItemTemplate for '{kind.itemName}' has too short GUID!";
        // The default puts the item's name between placeholders for an effect prefix and for its
        // largest bonus. It is built once from the present itemName and does not follow a later
        // change of name.
        if (kind.customNameFormat.Length == 0)
        {
            kind.customNameFormat = $"%EffectPrefix% {kind.itemName} %LargestBonusName% %LargestBonusAmount%";
        }

        if (kind.name != kind.itemName)
        {
            yield return $"Item name and the asset name are not aligned for '{kind.itemName}'";
        }
        if (kind.sprite is null) yield return $"No Sprite assigned for '{kind.name}'";
        foreach (var (position, attack) in kind.attackEffects.Index())
        {
            var subject = $"AttackEffect #{position} for item template '{kind.name}'";
            if (attack.gameEffect is null) yield return $"{subject} is not assigned!";
            if (attack.effectFiringPercentChance == 0) yield return $"{subject} has no chance of firing!";
        }

        if (!ItemDatabase.IsValidTypeSubType(kind.itemType, kind.itemSubtype))
        {
            yield return $"{kind.name} item type values of '{kind.itemType}' - '{kind.itemSubtype}' are not valid";
        }

        yield return ProblemOfType(kind);
    }

    /// <summary>
    /// The first arm that fits wins, so the order decides which message is shown: food that nobody
    /// consumes is reported as such even if it is not consumable either. Later problems appear once
    /// the earlier one is solved.
    /// </summary>
    private static string ProblemOfType(ItemTemplate kind) => kind.itemType switch
    {
        ItemType.Food when kind.consumedBy == ItemConsumeTarget.Nobody =>
            $"Item '{kind.itemName}' is FOOD but is consumed by nobody!",
        ItemType.Food when !kind.isConsumable => "Food must be consumeable!",
        ItemType.Weapon when kind.isGeneric && EquippingItemRules.IsHeldInHand(kind) =>
            $"Weapons cannot be generic! {kind.itemName}",
        ItemType.Weapon when kind.accuracy < 1 => "Weapons must have accuracy > 0",
        ItemType.Weapon when kind.damage < 1 => "Weapons must have Damage > 0",
        ItemType.Armor or ItemType.Custom_Armor when kind.armor == 0 => "Armor must have armor > 0",
        ItemType.Potion when !kind.isConsumable && kind.attackEffects is [] => InertPotionProblem(kind),
        ItemType.Scroll when !kind.isConsumable && !InheritsEffects(kind.baseRecipe) =>
            "Scrolls must be consumeable (with effects) or have an inherit effects policy on the recipe!",
        ItemType.Scroll when kind is { consumedBy: ItemConsumeTarget.Nobody, equippableLocations: [] } =>
            "Scrolls must have a consumer specified or be equippable for use in battle!",
        ItemType.Custom_Weapon when Lacks(kind, part => part.accuracy) =>
            "Custom Weapons must have accuracy > 0 or inherit accuracy from ingredients with accuracy>0",
        ItemType.Custom_Weapon when Lacks(kind, part => part.damage) =>
            "Custom Weapons must have damage > 0 or inherit damage from ingredients with damage>0",
        _ => "",
    };

    /// <summary>
    /// A missing recipe counts as one that passes on no effects.
    /// </summary>
    private static bool InheritsEffects(Recipe? recipe) =>
        recipe is { ingredientEffectsPolicy: not IngredientEffectsBasePolicy.DontInheritEffects };

    /// <summary>A potion that does nothing by itself must get an attack effect from every one of its recipes.</summary>
    private static string InertPotionProblem(ItemTemplate kind)
    {
        static string Problem(string subject, string remedy) =>
            $"<b><color=orange>Potion '{subject}' - Potions must be consumeable or have "
            + $"attackEffects{remedy}!</color></b>";

        // With no recipe there is nothing to inherit from, so the message names the potion alone
        // and offers no recipe remedy.
        if (kind.craftingRecipes is []) return Problem(kind.name, "");

        // Stops at the first recipe that fails. If recipe #0 inherits from an ingredient with an
        // attack effect and recipe #1 has none, the message names #1.
        foreach (var (position, recipe) in kind.craftingRecipes.Index())
        {
            var subject = $"{kind.name}, Recipe #{position}";
            if (!InheritsEffects(recipe))
            {
                return Problem(subject, " or recipes that allow attack effects to be INHERITED");
            }
            // The policy alone is not enough: at least one ingredient must have an attack effect
            // to pass on.
            if (!recipe.ingredients.Exists(ingredient => ingredient.template is { attackEffects.Count: > 0 }))
            {
                return Problem(subject, " or recipes that have INGREDIENTS with attack effects that can be INHERITED");
            }
        }

        return "";
    }

    /// <summary>
    /// Tells whether a custom weapon ends up without the attribute. A base recipe that zeroes the
    /// template's values is exempt, and so is an own value of 1 or more. Otherwise one contributing
    /// ingredient in any recipe is enough, and there anything above 0 counts: an own accuracy of
    /// 0.5 fails alone but passes with a part of accuracy 0.5.
    /// </summary>
    private static bool Lacks(ItemTemplate kind, Func<ItemTemplate, float> attribute) =>
        kind.baseRecipe is not { zeroTemplateAttributesWhenCrafted: true } && attribute(kind) < 1
        && !kind.craftingRecipes.SelectMany(recipe => recipe.ingredients).Any(ingredient =>
            ingredient is { basePolicy: not IngredientBasePolicy.None, template: { } part } && attribute(part) > 0);
}
