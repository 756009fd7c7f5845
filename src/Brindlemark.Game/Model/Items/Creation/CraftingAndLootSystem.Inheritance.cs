/*
 * Passes attributes and effects from ingredients on to an item, for crafted items and for found
 * ones whose ingredients are made up. The recipe's entries are paired with the supplied list by
 * position, and Matches leaves out what does not fit. Each effect then goes singly through
 * ApplyEffectPolicyForCrafting, which adds it or lets it replace or join one that the item has,
 * using Combine and Inherit. The item is changed in place, so it must already have its quality,
 * its id and its template's effects.
 */
namespace Brindlemark.Game.Model.Items;

public static partial class CraftingAndLootSystem
{
    private const string NO_SOURCE_UNIT = "-1";

    /// <summary>
    /// Passes on the attributes of those ingredients that the recipe builds on, and notes what went in.
    /// </summary>
    public static void ApplyIngredientPolicyToItem(
        ItemInstance item, Recipe craftingRecipe, List<ItemQuantity> ingredientsUsed)
    {
        foreach (var (position, (wanted, entry)) in craftingRecipe.ingredients.Zip(ingredientsUsed).Index())
        {
            var ingredient = entry.itemDetails;
            // Checked before Matches, so an ingredient that passes nothing on raises no warning
            // when it does not fit.
            if (wanted.basePolicy == IngredientBasePolicy.None) continue;

            if (!Matches(wanted, ingredient))
            {
                Log.Warning($"Item '{item.itemTemplateName}'; Ingredient #{position}:{wanted.template?.itemName} "
                    + $"did not match the ingredients used '{ingredient.itemTemplateName}'... nor was it an allowed "
                    + "substituting class!");
            }
            else if (wanted.basePolicy == IngredientBasePolicy.UseAttributesAsMinimum)
            {
                item.SetAsMinimumAttributes(ingredient);
            }
            else
            {
                item.AddAttributes(ingredient, true, true);
            }
        }

        if (item.itemProvenance is not { } provenance) return;

        provenance.sourceRecipeIndex = -1;
        // Lists all that was used, including ingredients that the loop passed over.
        provenance.sourceIngredients = ingredientsUsed.ConvertAll(entry => new ItemIngredientDetails
        {
            itemTemplateName = entry.itemDetails.itemTemplateName,
            qualityInt = entry.itemDetails.itemQualityInt,
            quantity = entry.quantity,
        });
    }

    public static void ApplyEffectIngredientPolicyToItem(
        ItemInstance item, Recipe craftingRecipe, List<ItemQuantity> ingredientsUsed)
    {
        // One policy holds for the whole recipe, unlike basePolicy, which each ingredient has for
        // itself.
        var policy = craftingRecipe.ingredientEffectsPolicy;
        // Quantities are dropped here: ten of an ingredient in one entry pass on its effects once,
        // like a single one.
        var supplied = ingredientsUsed.Select(entry => entry.itemDetails);
        foreach (var (wanted, ingredient) in craftingRecipe.ingredients.Zip(supplied))
        {
            if (!Matches(wanted, ingredient)) continue;

            // Each merge sees the result of the one before, so the order of the ingredients can
            // matter.
            ingredient.attackEffects.ForEach(effect => ApplyEffectPolicyForCrafting(item, policy, effect, null, null));
            ingredient.equipEffects.ForEach(effect => ApplyEffectPolicyForCrafting(item, policy, null, effect, null));
            ingredient.consumeEffects.ForEach(effect => ApplyEffectPolicyForCrafting(item, policy, null, null, effect));
        }
    }

    /// <summary>Merges one effect of an ingredient into the item's list of the same sort; give exactly one.</summary>
    public static void ApplyEffectPolicyForCrafting(
        ItemInstance item, IngredientEffectsBasePolicy policy, ActiveEffect? attackGameEffect,
        ActiveEffect? equipGameEffect, ActiveEffect? consumeGameEffect)
    {
        if ((attackGameEffect ?? equipGameEffect ?? consumeGameEffect) is not { } effect) return;

        // Tells which of the item's effects makes room for the new one. Policies without a case
        // here, such as DontInheritEffects, give null and leave the item as it is.
        Predicate<ActiveEffect>? givesWay = policy switch
        {
            IngredientEffectsBasePolicy.InheritOnlyLargestEffect => own => own.effectMagnitude < effect.effectMagnitude,
            IngredientEffectsBasePolicy.InheritLargestEffectPerType => own =>
                own.gameEffectName == effect.gameEffectName && own.effectMagnitude < effect.effectMagnitude,
            IngredientEffectsBasePolicy.InheritCombinedEffectsAdditive =>
                own => own.gameEffectName == effect.gameEffectName,
            _ => null,
        };
        if (givesWay is null) return;

        var isAttack = attackGameEffect is not null;
        var effects = isAttack ? item.attackEffects : equipGameEffect is null ? item.consumeEffects : item.equipEffects;
        // Only the first effect that gives way is replaced or combined; others that fit stay as
        // they are.
        var position = effects.FindIndex(givesWay);
        if (position < 0)
        {
            // An attack effect keeps its firing chance and takes the item's quality as its source
            // quality. The others get a chance of 100 and keep the source quality that they had in
            // the ingredient.
            effects.Add(isAttack
                ? Inherit(item, effect, effect.effectFiringChance, item.itemQualityInt)
                : Inherit(item, effect, 100, effect.sourceItemQuality));
            return;
        }

        // The ingredient's own record never enters the list: it is cloned or rebuilt, as the
        // ingredient still holds it.
        effects[position] = policy == IngredientEffectsBasePolicy.InheritCombinedEffectsAdditive
            ? Combine(item, effects[position], effect, isAttack)
            : isAttack ? effect.Clone() : Inherit(item, effect, 100, effect.sourceItemQuality);
        // Needed for the clone, which has not been assigned to this item yet; what Inherit made
        // already has.
        effects[position].AssignTo(item);
    }

    /// <summary>Whether an item is what the recipe asks for, or an allowed stand-in.</summary>
    private static bool Matches(IngredientQuantity wanted, ItemInstance item) =>
        wanted.template is { } kind && item.itemTemplate is { } supplied
        && (supplied == kind || (wanted.allowSwapBetweenIngredientClass
            && supplied.swappableIngredientClass == kind.swappableIngredientClass));

    private static ActiveEffect Combine(ItemInstance item, ActiveEffect own, ActiveEffect added, bool isAttack)
    {
        // The limit holds for the source quality, not for the magnitude. Only equip and consume
        // effects use it, as an attack effect changes the item's own record in place and keeps its
        // source quality.
        var quality = Math.Min(QualitySystem.QUALITY_UPPER_LIMIT, own.sourceItemQuality + added.sourceItemQuality);
        var sum = isAttack ? own : Inherit(item, added, 100, quality);
        // Magnitudes add up while the longer duration wins: 5 lasting 3 and 4 lasting 6 give 9
        // lasting 6. An attack also takes the higher firing chance.
        sum.effectMagnitude = own.effectMagnitude + added.effectMagnitude;
        sum.effectDuration = Math.Max(own.effectDuration, added.effectDuration);
        if (isAttack) sum.effectFiringChance = Math.Max(own.effectFiringChance, added.effectFiringChance);
        return sum;
    }

    /// <summary>
    /// Builds a new record with the effect's name, units, duration and magnitude, but with this
    /// item as its source. Callers choose the chance and the source quality, since these differ
    /// between attack effects and the rest.
    /// </summary>
    private static ActiveEffect Inherit(ItemInstance item, ActiveEffect effect, int chance, int sourceQuality)
    {
        var copy = new ActiveEffect(
            effect.gameEffectUID, effect.gameEffectName, chance, effect.effectDurationUnit, effect.effectDuration,
            effect.effectRepeatingUnit, effect.effectMagnitude, NO_SOURCE_UNIT, item.uniqueItemInstanceId,
            sourceQuality, item.templateUID, item.itemName);
        copy.AssignTo(item);
        return copy;
    }
}
