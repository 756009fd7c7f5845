namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemInstance
{
    public static int copyCounter;

    /// <summary>The same item once more, id and all, for moving it somewhere else.</summary>
    public ItemInstance Clone()
    {
        if (!isEmpty) _ = constantItemPercentage; // Drawn now, so that both keep the same roll.

        var copy = (ItemInstance)MemberwiseClone();
        copy.lastDamageDone = copy.lastDamageAverted = 0;
        copy.itemProvenance = itemProvenance?.Clone();
        copy.attackEffects = copy.CopyEffects(attackEffects);
        copy.consumeEffects = copy.CopyEffects(consumeEffects);
        copy.usableEffects = copy.CopyEffects(usableEffects);
        copy.equipEffects = copy.CopyEffects(equipEffects);
        copy.activeEffects = copy.CopyEffects(activeEffects);
        if (!isEmpty) copy.Validate();
        foreach (var effect in copy.activeEffects.Concat(copy.attackEffects))
        {
            RealtimeEffectManager.AddToTracking(effect);
        }
        return copy;
    }

    /// <summary>A second item like this one, with an id of its own.</summary>
    public ItemInstance CreateCopy()
    {
        var copy = Clone();
        copy.ChangeId(uniqueItemInstanceId + copyCounter++);
        return copy;
    }

    /// <summary>Pieces taken from one stack share its id; worn ones must be told apart.</summary>
    public void AssignUniqueIdWhenEquipped(HeroData hero, EquipmentSlotType targetSlot)
    {
        if (string.IsNullOrEmpty(uniqueItemInstanceId) || itemTemplate is { isGeneric: true })
        {
            ChangeId($"Equip-{hero.heroName}-{targetSlot}-{Clock.FrameCount}");
        }
    }

    /// <summary>Whether the two share a slot: generic items when they are alike, others only with themselves.</summary>
    public bool Equals(ItemInstance? otherItem)
    {
        if (otherItem is null || templateUID != otherItem.templateUID) return false;
        if (!isGeneric || !otherItem.isGeneric) return uniqueItemInstanceId == otherItem.uniqueItemInstanceId;

        return _itemQualityInt == otherItem._itemQualityInt && itemPrice == otherItem.itemPrice
            && !isQuestItem && !otherItem.isQuestItem
            && AreAlike(consumeEffects, otherItem.consumeEffects) && AreAlike(attackEffects, otherItem.attackEffects)
            && AreAlike(equipEffects, otherItem.equipEffects) && AreAlike(activeEffects, otherItem.activeEffects)
            && EqualAttributes(otherItem);
    }

    /// <summary>Repairs a loaded or copied item: finds its kind again and wears off spent effects.</summary>
    public void Validate()
    {
        if (string.IsNullOrEmpty(templateUID))
        {
            Log.Error($"The templateUID for ItemInstance#{uniqueItemInstanceId} is empty!");
            return;
        }

        (template, isUnknownKindReported) = (null, false);
        if (itemTemplate is not { } kind) return;

        usableEffects ??= [];
        attackEffects ??= [];
        consumeEffects ??= [];
        equipEffects ??= [];
        activeEffects ??= [];
        // A game may hold ingredients from before their kind had an effect to hand on.
        if (kind.bEquipEffectsAreForIngredient && equipEffects.Count == 0)
            CraftingAndLootSystem.AddEquipEffects(this, kind);
        WarnOfMisplacedAttributes(kind);
        name = itemName;
        foreach (var effect in LastToFirst(activeEffects, equipEffects, attackEffects)) ExpireEffect(effect, null);
    }

    private static bool AreAlike(List<ActiveEffect> these, List<ActiveEffect> those) =>
        these.Count == those.Count && these.Zip(those).All(pair =>
            pair.First.gameEffectUID == pair.Second.gameEffectUID
            || pair.First.sourceItemQuality == pair.Second.sourceItemQuality);

    private List<ActiveEffect> CopyEffects(List<ActiveEffect> effects) => effects.ConvertAll(effect =>
    {
        var copy = effect.Clone();
        copy.AssignTo(this);
        return copy;
    });

    /// <summary>Effects find their holder by its id after a load, so they must follow the change.</summary>
    private void ChangeId(string id)
    {
        uniqueItemInstanceId = id;
        foreach (var effect in allEffectLists.SelectMany(effects => effects)) effect.AssignTo(this);
    }

    private void WarnOfMisplacedAttributes(ItemTemplate kind)
    {
        if (kind.isWeapon || kind.itemType is ItemType.Crafted_Ingredient or ItemType.Weapon_Part) return;

        void Warn(string colour) => Log.Warning($"<color={colour}>**** Item UID:{uniqueItemInstanceId} may be wrongly "
            + $"configured for template '{kind.itemName}' : Name:{itemName}</color>");

        if (accuracy > 0 || criticalChance > 0 || criticalDamage > 0 || damage > 0) Warn("red");
        if (defense > 0 && kind.itemType != ItemType.Armor) Warn("yellow");
    }
}
