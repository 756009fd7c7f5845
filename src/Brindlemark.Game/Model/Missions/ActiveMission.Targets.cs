/*
 * Turns the uids stored in a mission into the things they stand for, and those into names, numbers
 * and sprites for display. The lookup properties ask the catalogues or the running game anew at
 * each read and give null when there is no target. The value properties build on them and turn
 * null into 0 or an empty string, so texts can be put together without checks. For the picture,
 * missionFocusType selects which target or theme icon is shown, with a question mark as the last
 * resort.
 */
namespace Brindlemark.Game.Model.Missions;

// What a mission is about. A target that is not set, or that the catalogues no longer have, gives nothing.
public sealed partial class ActiveMission
{
    /// <summary>
    /// These values are matched with missionFocusType by exact text, and their spelling is mixed,
    /// some in camel case and some with underscores. Use the constants, since a value that differs
    /// even in case selects no sprite.
    /// </summary>
    public const string MISSIONFOCUSTYPE_ITEMTEMPLATE = "itemTemplate";
    public const string MISSIONFOCUSTYPE_ITEMINSTANCE = "itemInstance";
    public const string MISSIONFOCUSTYPE_MOBTEMPLATE = "mobTemplate";
    public const string MISSIONFOCUSTYPE_WORLDLOCATION = "worldLocation";
    public const string MISSIONFOCUSTYPE_NPC = "npc";
    public const string MISSIONFOCUSTYPE_NPCSALES = "npcSales";
    public const string MISSIONFOCUSTYPE_NPCPURCHASES = "npcPurchases";
    public const string MISSIONFOCUSTYPE_SHOPSALES = "shop_sales";
    public const string MISSIONFOCUSTYPE_SHOPITEMS = "shop_items";
    public const string MISSIONFOCUSTYPE_CRAFTERCOUNT = "crafter_count";
    public const string MISSIONFOCUSTYPE_HEROCOUNT = "hero_count";

    public MissionDefinition? missionDefinition
    {
        get
        {
            // A missing definition gives null and a warning at each read, so keep the result in a
            // local when it is needed more than once.
            if (!MissionDatabase.missionDictionary.TryGetValue(missionDefinitionUID, out var definition))
                Log.Warning($"No definition found with ID='{missionDefinitionUID}'");
            return definition;
        }
    }

    public WorldLocation? worldLocation => WorldDatabase.GetWorldLocationByUID(worldLocationUID);
    public MOBTemplate? mobTemplate => mobTemplateUID.Length > 0 ? MOBDatabase.GetTemplateByUID(mobTemplateUID) : null;
    public NPC? giver => giverNPCUID.Length > 0 ? game.GetNPCByUID(giverNPCUID) : null;
    public NPC? missingPerson => locateNPCUID.Length > 0 ? game.GetNPCByUID(locateNPCUID) : null;

    public ItemTemplate? itemTemplate =>
        itemTemplateUID.Length > 0 ? ItemDatabase.GetTemplateByUID(itemTemplateUID) : null;

    /// <summary>
    /// A result of 0 can mean a real 0 or that there is no template; check itemTemplate where the
    /// difference matters.
    /// </summary>
    public int itemTemplatePrice => itemTemplate?.itemPrice ?? 0;
    public int itemTemplateLevel => itemTemplate?.itemLevel ?? 0;
    public int itemTemplateCraftingXP => itemTemplate?.craftingExperienceGiven ?? 0;
    public int itemTemplateCraftingCost => itemTemplate?.craftingCost ?? 0;
    /// <summary>
    /// The price comes from the item itself, while level, experience and cost come from its
    /// template and are 0 if it has none.
    /// </summary>
    public int missionTargetItemPrice => missionTargetItem?.itemPrice ?? 0;
    public int missionTargetItemLevel => missionTargetItem?.itemTemplate?.itemLevel ?? 0;
    public int missionTargetItemCraftingXP => missionTargetItem?.itemTemplate?.craftingExperienceGiven ?? 0;
    public int missionTargetItemCraftingCost => missionTargetItem?.itemTemplate?.craftingCost ?? 0;

    public string worldLocationName => worldLocation?.displayName ?? "";
    public string worldName => worldLocation?.world?.name ?? "";
    public string missionGiverName => giver?.displayName ?? "";
    public string missionLocateNPCName => missingPerson?.displayName ?? "";
    public string missionTargetItemName => missionTargetItem?.itemName ?? "";
    public string missionItemTypeNamePlural => itemTemplate?.itemNamePlural ?? "";
    public string missionItemTypeName => itemTemplate?.NameFor(quantity) ?? "";
    /// <summary>
    /// Only a quantity above 1 takes the plural, so 0 is shown with the singular.
    /// </summary>
    public string mobTemplateName => (quantity > 1 ? mobTemplate?.MOBNamePlural : mobTemplate?.MOBName) ?? "";
    /// <summary>
    /// A negative quality means that none is asked for and shows nothing, whereas 0 is shown as
    /// "0".
    /// </summary>
    public string missionQualityString => quality < 0 ? "" : $"{quality}";
    /// <summary>
    /// Groups digits in the manner of the current culture: 1200 reads "1,200" in English.
    /// </summary>
    public string missionQuantityString => $"{quantity:N0}";
    /// <summary>
    /// Meant to stand before a name: 0 gives nothing, 1 gives "a" and 12 gives "12".
    /// </summary>
    public string missionQuantityOrAString => quantity switch { < 1 => "", 1 => "a", _ => missionQuantityString };
    public string missionGiverPossessive => OfGiver("his", "her");
    /// <summary>
    /// Gives "he" or "she", so a text must use it as the subject of its sentence.
    /// </summary>
    public string missionGiverObjective => OfGiver("he", "she");

    public string missionTypeDescription => goal.Label;

    public Sprite? missionSprite => focusSprite ?? GUITheme.instance.questionSymbol;

    /// <summary>
    /// Gives null for an unknown focus type and also when the chosen target is missing or has no
    /// sprite; missionSprite then falls back to the question mark.
    /// </summary>
    private Sprite? focusSprite => missionFocusType switch
    {
        MISSIONFOCUSTYPE_ITEMTEMPLATE => itemTemplate?.displaySprite,
        MISSIONFOCUSTYPE_ITEMINSTANCE => missionTargetItem?.itemTemplate?.displaySprite,
        MISSIONFOCUSTYPE_MOBTEMPLATE => mobTemplate?.displaySprite,
        MISSIONFOCUSTYPE_WORLDLOCATION => worldLocation?.displaySprite,
        MISSIONFOCUSTYPE_NPC => missingPerson?.npcPortrait,
        MISSIONFOCUSTYPE_NPCSALES => GUITheme.instance.sellItemsToNPCs,
        MISSIONFOCUSTYPE_NPCPURCHASES => GUITheme.instance.menuIconShop,
        MISSIONFOCUSTYPE_SHOPSALES => GUITheme.instance.goldCoinSpriteDetails,
        MISSIONFOCUSTYPE_SHOPITEMS => GUITheme.instance.sellItemsInShop,
        MISSIONFOCUSTYPE_CRAFTERCOUNT => GUITheme.instance.menuIconCrafters,
        MISSIONFOCUSTYPE_HEROCOUNT => GUITheme.instance.menuIconHeroes,
        _ => (Sprite?)null,
    };

    /// <summary>
    /// Any gender but male takes the second form, and without a giver the word is left empty.
    /// </summary>
    private string OfGiver(string male, string other) =>
        giver is null ? "" : giver.gender == Gender.male ? male : other;
}
