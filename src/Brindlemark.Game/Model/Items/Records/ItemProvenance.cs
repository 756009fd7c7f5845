/*
 * Keeps the origin of an item and turns it into a line of text. One public constructor fills the
 * crafter's side and the other the loot side, and isCraftedItem and isLootItem tell them apart by
 * which strings are filled. The crafter and the location are kept as uids and looked up again on
 * each read, so itemOrigin depends on the current player data and world. Clone gives a copy whose
 * lists can be changed separately.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>Who made an item, or where it was found, bought or given.</summary>
public sealed class ItemProvenance
{
    public const string CRAFTED_BY = "<b>Crafted By:</b> {0}";
    public const string LOOTEDFROM = "<b>Recovered From:</b> {0}";
    public const string BOUGHTFROM = "<b>Bought From:</b> {0}";
    public const string OBTAINED_FROM = "<b>Obtained As:</b> {0}";

    public int itemTemplateLevel;

    /// <summary>A world location's uid, or one of the item factory's loot sources.</summary>
    public string lootLocationUID = "";
    public string lootDropName = "";
    public int lootDropQuality;
    public string crafterTemplateUID = "";
    public int crafterLevel;
    public string crafterUID = "";

    /// <summary>How many of this kind the crafter had made before.</summary>
    public int crafterTemplateCounter;
    public List<string> crafterSkills = [];
    public List<ItemIngredientDetails> sourceIngredients = [];
    public int sourceRecipeIndex;

    /// <summary>
    /// Copies the crafter's level, skills and count as they are now, so later progress does not
    /// alter the record. Build it before the new item is added to the crafter's history, or
    /// crafterTemplateCounter will include the item itself. The ingredients and the recipe index
    /// are left at their defaults.
    /// </summary>
    public ItemProvenance(CrafterData crafterData, string itemTemplateUID, int itemLevel)
    {
        crafterTemplateUID = crafterData.crafterTemplateUID;
        crafterLevel = crafterData.level;
        crafterUID = crafterData.crafterId;
        crafterTemplateCounter = crafterData.GetCrafterTemplateHistoryByUID(itemTemplateUID).craftedItemCount;
        crafterSkills = crafterData.skills.ConvertAll(skill => skill.skillUID);
        itemTemplateLevel = itemLevel;
    }

    /// <summary>
    /// Leaves crafterUID empty, which is what leads itemOrigin to its loot texts; itemTemplateLevel
    /// stays 0.
    /// </summary>
    public ItemProvenance(string locationUID, string lootDropName, int lootDropQuality)
    {
        lootLocationUID = locationUID;
        this.lootDropName = lootDropName;
        this.lootDropQuality = lootDropQuality;
    }

    private ItemProvenance()
    {
    }

    public bool isLootItem => !string.IsNullOrEmpty(lootDropName);
    public bool isCraftedItem => !string.IsNullOrEmpty(crafterUID);

    /// <summary>The maker, while still in the player's service.</summary>
    public CrafterData? crafter => isCraftedItem ? PlayerData.instance.GetCrafterById(crafterUID) : null;

    /// <summary>
    /// The crafter takes precedence over any loot data. If the uid no longer leads to a crafter,
    /// the text still says the item was crafted, by an "Unknown Crafter". A lootLocationUID that is
    /// none of the listed sources is taken for a world location.
    /// </summary>
    public string itemOrigin => isCraftedItem
        ? string.Format(CRAFTED_BY, crafter is { } maker ? Markup.Literal(maker.crafterName) : "Unknown Crafter")
        : lootLocationUID switch
        {
            CraftingAndLootSystem.LOOTSOURCE_TUTORIAL => "Given by Shopkeeper",
            CraftingAndLootSystem.LOOTSOURCE_MISSIONREWARD or CraftingAndLootSystem.LOOTSOURCE_NOLOCATION =>
                string.Format(OBTAINED_FROM, Markup.Literal(lootDropName)),
            CraftingAndLootSystem.LOOTSOURCE_PREVIEWITEM => lootLocationUID,
            CraftingAndLootSystem.LOOTSOURCE_NPCTRADING => string.Format(BOUGHTFROM, lootDropName),
            CraftingAndLootSystem.LOOTSOURCE_STARTING_EQUIPMENT => "Hero Starting Equipment",
            _ => string.Format(LOOTEDFROM, LocationName()),
        };

    public bool WasCraftedBy(string searchCrafterUID) => crafterUID == searchCrafterUID;

    public ItemProvenance Clone()
    {
        // The memberwise copy still shares both lists with this record, so they are replaced. The
        // skill uids are strings and need only a new list, but the ingredients can be changed and
        // are cloned one by one.
        var copy = (ItemProvenance)MemberwiseClone();
        copy.crafterSkills = [.. crafterSkills];
        copy.sourceIngredients = sourceIngredients.ConvertAll(ingredient => ingredient.Clone());
        return copy;
    }

    private string LocationName()
    {
        // An empty uid is only a warning, an unknown one an error; both end in the same
        // placeholder text.
        if (string.IsNullOrEmpty(lootLocationUID)) Log.Warning("ItemProvenance - Loot location is EMPTY!");
        else if (WorldDatabase.GetWorldLocationByUID(lootLocationUID) is { } location) return location.displayName;
        else Log.Error($"ItemProvenance - Cannot locate world locataion with id='{lootLocationUID}'");
        return "Unknown location";
    }
}
