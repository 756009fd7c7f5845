/*
 * Gives an owned item its look and its texts. Picture, colours, descriptions and crafting figures
 * come from its kind through shownKind, while quality, effects, lock and quest state are the
 * item's own. Longer texts are handed on: ItemAttributeLines writes the attribute lists and
 * ItemComparison the card. An item without a kind can still be shown, as shownKind then falls back
 * to the shared NoKind.
 */
namespace Brindlemark.Game.Model.Items;

public sealed partial class ItemInstance
{
    /// <summary>Lends its plain look and empty texts to items without a kind.</summary>
    [KeptAcrossRuns] private static readonly ItemTemplate NoKind = new();

    public string displayName => BrindlemarkUtils.ItemInstanceDisplayNameWithSymbols(this);
    public Sprite? sprite => shownKind.sprite;
    public SKColor spriteColor => shownKind.spriteColor;
    public Vector2 minOffset => shownKind.minOffset;
    public Vector2 maxOffset => shownKind.maxOffset;
    public Vector3 spriteScale => shownKind.spriteScale;
    public Vector2 outlineEffectDistance => shownKind.outlineEffectDistance;
    public SKColor outlineEffectColor => shownKind.outlineEffectColor;
    public string shortDescription => shownKind.shortDescription;
    public string description => shownKind.description;
    /// <summary>
    /// The long form of the card: full description, one figure per line, and dummyItem as the item
    /// compared with.
    /// </summary>
    public string displayDescription => GetComparisonDisplayDetails(dummyItem, false, true);
    public int craftingCost => shownKind.craftingCost;
    public int craftPointsNeeded => shownKind.craftPointsNeeded;

    public string templateDisplayName => isEmpty ? "" : WithMarks(itemTemplateName);

    /// <summary>From 0 to 7, as a tile takes it.</summary>
    public int qualityBand => QualitySystem.GetBandIndex(_itemQualityInt);

    public string itemTypeText => itemTemplate?.displayableItemType ?? "";

    /// <summary>
    /// The lock note appears only for kinds that can be unlocked, and inside the grey text; the
    /// quest mark follows outside it so that it keeps its own white.
    /// </summary>
    public string displayableItemType
    {
        get
        {
            var lockState = !shownKind.isUnlockable ? "" : isUnlocked ? " (Unlocked)" : " (Locked)";
            var questMark = isQuestItem ? " <color=white><b>[QUEST ITEM]</b></color> " : "";
            return $"<color=grey>{itemTypeText}{lockState}</color>{questMark}";
        }
    }

    public string displayableItemTypeWithQuality =>
        $"{displayableItemType}      {qualityLevel.QualityDisplay(_itemQualityInt)}";

    /// <summary>The same without the notes on lock and quest, for the rows of a choice.</summary>
    public string plainTypeWithQuality =>
        $"<color=grey>{itemTypeText}</color>     {qualityLevel.QualityDisplay(_itemQualityInt)}";

    /// <summary>
    /// Effects are named last first, with a comma and no space: A and B read "B,A".
    /// Enumerable.Reverse leaves the stored order alone.
    /// </summary>
    public string equipEffectsDescription =>
        string.Join(',', Enumerable.Reverse(equipEffects).Select(effect => effect.effectDisplayName));

    /// <summary>
    /// NoKind is one object shared by all items without a kind, so read through this property and
    /// never write.
    /// </summary>
    private ItemTemplate shownKind => itemTemplate ?? NoKind;

    /// <summary>A name followed by this item's marks for "has effects" and "not for everybody".</summary>
    public string WithMarks(string shownName) => ItemTemplate.WithMarks(
        shownName,
        equipEffects.Count + attackEffects.Count + activeEffects.Count + shownKind.consumeEffects.Count > 0,
        shownKind.hasUseRestrictions);

    public void DisplayItem(Tile? targetImage, Label? textItemName = null, Label? textItemQuality = null)
    {
        // The kind draws first, and the item's own quality band is set on the tile afterwards; in
        // the reverse order the kind could overwrite it. The name label is not passed on, because
        // the item writes its own name there. Parts that are null are skipped.
        shownKind.DisplayItem(targetImage);
        targetImage?.Quality = qualityBand;
        textItemName?.Text = displayName;
        if (textItemQuality is not null) QualitySystem.DisplayQuality(_itemQualityInt, textItemQuality);
    }

    public string GameAttributesToString() => GameAttributesToString(false);

    /// <summary>One line per attribute; when compared, with what the item has beyond its kind and quality.</summary>
    public string GameAttributesToString(bool compareToTemplate) =>
        ItemAttributeLines.Describe(this, compareToTemplate);

    /// <summary>
    /// Starts from the plain lines, without the bracketed differences that the glossary version
    /// includes.
    /// </summary>
    public string GameAttributeToStringAbbrev() => ItemAttributeLines.Abbreviate(GameAttributesToString(false));

    public string GameAttributesToGlossaryLinkedString() => ItemAttributeLines.Highlight(GameAttributesToString(true));

    /// <summary>Description, effects and attributes, the latter green or red against another item.</summary>
    public string GetComparisonDisplayDetails(
        ItemInstance? otherItem, bool useShortDescription = true, bool separateWithCRLF = false) =>
        ItemComparison.Describe(this, otherItem, useShortDescription, separateWithCRLF ? "\n" : " ");

    /// <summary>
    /// The kind is compared through its BaseItem; a null kind becomes a null item, and the figures
    /// then have nothing to be compared with.
    /// </summary>
    public string GetComparisonDisplayDetailsForTemplate(ItemTemplate? otherTemplateItem, bool useShortDescription) =>
        GetComparisonDisplayDetails(otherTemplateItem?.BaseItem, useShortDescription);

    /// <summary>
    /// Shows the raw names and the quality as a number, without marks or colours; EquipmentSlotItem
    /// puts this text into its own.
    /// </summary>
    public override string ToString() =>
        $"UID:{uniqueItemInstanceId} Template:{itemTemplateName}, Name:{itemName} Quality:{_itemQualityInt} "
        + $"Generic:{isGeneric}";
}
