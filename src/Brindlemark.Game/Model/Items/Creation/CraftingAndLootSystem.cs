using System.Diagnostics.CodeAnalysis;

namespace Brindlemark.Game.Model.Items;

/// <summary>The factory that every item comes from, whether crafted, found, bought or given.</summary>
public static partial class CraftingAndLootSystem
{
    public const string LOOTSOURCE_STARTING_EQUIPMENT = "StartingEquipment";
    public const string LOOTSOURCE_NPCTRADING = "NPC Trading";
    public const string LOOTSOURCE_MISSIONREWARD = "Mission Reward";
    public const string LOOTSOURCE_PREVIEWITEM = "Crafting Preview Item";
    public const string LOOTSOURCE_TUTORIAL = "Tutorial Item";
    public const string LOOTSOURCE_NOLOCATION = "NoLocation";

    /// <summary>Generic loot comes in steps of quality, so that finds stack.</summary>
    public const int GENERIC_LOOT_NORMALIZATION_STEP = 5;

    /// <summary>Deeper than this, ingredients of ingredients must be going round in a circle.</summary>
    private const int DEEPEST_CREATION = 8;

    /// <summary>An item of a kind with the price, attributes, effects and name that its quality gives it.</summary>
    [return: NotNullIfNotNull(nameof(template))]
    public static ItemInstance? CreateItemOfQuality(
        ItemTemplate? template, int quality, string uniqueId, bool zeroAttributes = false,
        string itemSource = LOOTSOURCE_NPCTRADING)
    {
        if (template is null)
        {
            Log.Error("No template has been specified!");
            return null;
        }

        var item = new ItemInstance(template)
        {
            uniqueItemInstanceId = uniqueId,
            itemPrice = QualitySystem.GetPriceForQuality(quality, template.itemPrice),
            itemQualityInt = quality,
            charges = template.maxNumberOfCharges,
            itemProvenance = new ItemProvenance(itemSource, itemSource, quality),
        };
        if (!zeroAttributes) item.AddAttributes(template, true, true);

        var profile = template.variableQualityProfile is { } variable
            ? variable.SelectProfile(template.uid, quality)
            : template.qualityProfile;
        profile?.ApplyProfileToItem(item, QualityProfile.APPLY_POLICY_ADD);
        if (quality > 0)
            item.itemName = NameOf(item, []);
        AddTemplateEffects(item, template);
        if (template.isContainer)
        {
            var lockChance = (template as ItemTemplateContainer)?.chanceOfBeingLocked ?? 0;
            item.isUnlocked = Chance.Range(0, 101) > lockChance || lockChance == 0;
        }

        return item;
    }

    /// <summary>
    /// A found item of a quality within a range, both ends included; containers come filled unless told not to.
    /// </summary>
    [return: NotNullIfNotNull(nameof(template))]
    public static ItemInstance? CreateLootItem(
        string locationUID, string lootSource, ItemTemplate? template, bool isEmptyContainer, int minQuality,
        int maxQuality, int creationDepth = 1)
    {
        if (template is null) return CreateItemOfQuality(null, 0, "");

        var id = NextLootId();
        var quality = LootQuality(template, Chance.Range(minQuality, maxQuality + 1));
        var item = CreateItemOfQuality(
            template, quality, id, template.baseRecipe is { zeroTemplateAttributesWhenCrafted: true });
        (item.itemSource, item.itemSourceId) = ("loot", lootSource);
        item.itemProvenance = new ItemProvenance(locationUID, lootSource, quality);

        if (template is ItemTemplateContainer && !isEmptyContainer)
        {
            var contents = LootSystem.ContentsOfContainer(template.uid, quality, 0, id);
            foreach (var find in contents.Select(entry => entry.itemDetails))
            {
                find.itemProvenance = new ItemProvenance(locationUID, lootSource, find.itemQualityInt);
            }

            LootSystem.PutItemsIntoSpecifiedContainer(item, contents);
        }

        var ingredients = InheritFromBaseRecipe(item, template, locationUID, creationDepth);
        item.itemName = lootSource == ItemTemplate.BASE_ITEM_TEMPLATE || quality == 0
            ? template.itemName
            : NameOf(item, ingredients);
        return item;
    }

    /// <summary>An item that was neither found nor bought; its card names the occasion.</summary>
    public static ItemInstance CreateGift(ItemTemplate template, int quality, string uniqueId, string occasion)
    {
        var item = CreateItemOfQuality(template, quality, uniqueId);
        item.itemProvenance = new ItemProvenance(LOOTSOURCE_NOLOCATION, occasion, quality);
        return item;
    }

    /// <summary>The nearest quality in which an item of this kind is found.</summary>
    public static int LootQuality(ItemTemplate template, int quality)
    {
        const int STEP = GENERIC_LOOT_NORMALIZATION_STEP;
        if (template.isGeneric) quality = STEP * Maths.RoundToInt((float)quality / STEP);
        return Math.Clamp(quality, QualitySystem.QUALITY_LOWER_LIMIT, QualitySystem.QUALITY_UPPER_LIMIT);
    }

    /// <summary>
    /// Lets a found item inherit attributes and effects as a crafted one does, from ingredients that are made up for
    /// it. There are none when the recipe passes nothing on.
    /// </summary>
    private static List<ItemQuantity> InheritFromBaseRecipe(
        ItemInstance item, ItemTemplate template, string locationUID, int depth)
    {
        if (template.baseRecipe is not { } recipe) return [];
        if (recipe.ingredientEffectsPolicy == IngredientEffectsBasePolicy.DontInheritEffects
            && recipe.ingredients.TrueForAll(ingredient => ingredient.basePolicy == IngredientBasePolicy.None))
        {
            return [];
        }

        if (depth >= DEEPEST_CREATION)
        {
            Log.Error($"CraftingAndLootSystem(CreateLootItem): The recipe of '{template.itemName}' "
                + "leads back to itself!");
            return [];
        }

        var quality = item.itemQualityInt;
        var ingredients = recipe.ingredients.ConvertAll(ingredient => new ItemQuantity(
            CreateLootItem(locationUID, item.itemSourceId, ingredient.template, isEmptyContainer: true, quality,
                quality, depth + 1) ?? new ItemInstance(),
            ingredient.quantity));
        ApplyIngredientPolicyToItem(item, recipe, ingredients);
        ApplyEffectIngredientPolicyToItem(item, recipe, ingredients);
        return ingredients;
    }

    /// <summary>What nobody has crafted is named after the ingredients of its usual recipe.</summary>
    private static string NameOf(ItemInstance item, List<ItemQuantity> ingredients)
    {
        if (ingredients.Count == 0 && item.itemTemplate is { baseRecipe: { } recipe } kind
            && kind.customNameFormat.Contains(ItemNamingDatabase.INGREDIENT))
        {
            ingredients = recipe.ingredientDummyList;
        }

        return ItemNamingDatabase.instance.GenerateItemName(item, ingredients);
    }

    private static void AddTemplateEffects(ItemInstance item, ItemTemplate template)
    {
        AddAttackEffects(item, template);
        item.consumeEffects.AddRange(template.consumeEffects.Select(asset => NewEffect(item, asset, 100)));
        AddEquipEffects(item, template);
    }

    private static void AddAttackEffects(ItemInstance item, ItemTemplate template)
    {
        foreach (var attack in template.attackEffects)
        {
            if (attack.gameEffect is null)
                continue;

            var effect = NewEffect(item, attack.gameEffect, attack.realizedEffectFiringChance(item.itemQualityInt));
            effect.MakePermanent();
            item.attackEffects.Add(effect);
        }
    }

    /// <summary>
    /// Goods of the time before quality counted carry the plain figures of their kind's effects. These become what an
    /// item of the same quality has today, so that the two can share a stack. What stacks has no other effects than its
    /// kind, which may strike with others by now.
    /// </summary>
    public static void RenewTemplateEffects(ItemInstance item)
    {
        if (item.itemTemplate is not { } template)
            return;

        if (item.isGeneric && !item.attackEffects.Select(record => record.gameEffect)
                .SequenceEqual(template.attackEffects.Select(attack => attack.gameEffect)))
        {
            item.attackEffects.Clear();
            AddAttackEffects(item, template);
        }

        foreach (var record in item.consumeEffects)
        {
            if (record.gameEffect is { } asset && template.consumeEffects.Contains(asset))
                Renew(record, asset);
        }

        foreach (var record in item.attackEffects.Where(record => record.isPermanent))
        {
            if (template.attackEffects.Find(attack => attack.gameEffect == record.gameEffect) is not { } attack)
                continue;

            Renew(record, attack.gameEffect);
            if (record.effectFiringChance == attack.effectFiringPercentChance)
                record.effectFiringChance = attack.realizedEffectFiringChance(item.itemQualityInt);
        }

        void Renew(ActiveEffect record, GameEffect asset)
        {
            var quality = item.itemQualityInt;
            if (record.effectMagnitude == asset.effectAmount)
                record.effectMagnitude = asset.QualityBasedEffectAmount(quality);
            if (record.effectDuration == asset.duration)
                record.effectDuration = asset.QualityBasedDuration(quality);
        }
    }

    internal static void AddEquipEffects(ItemInstance item, ItemTemplate template) =>
        item.equipEffects.AddRange(template.equipEffects.Select(asset => NewEffect(item, asset, 100)));

    private static ActiveEffect NewEffect(ItemInstance item, GameEffect asset, int chance)
    {
        var quality = item.itemQualityInt;
        var effect = new ActiveEffect(
            asset.uid, asset.name, chance, asset.effectDurationUnit, asset.QualityBasedDuration(quality),
            asset.effectRepeatingUnit, asset.QualityBasedEffectAmount(quality), NO_SOURCE_UNIT,
            item.uniqueItemInstanceId, quality, item.templateUID, item.itemName);
        effect.AssignTo(item);
        return effect;
    }
}
