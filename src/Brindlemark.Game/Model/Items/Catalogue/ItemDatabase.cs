/*
 * Keeps the catalogue of item kinds and the static indexes that are built from it. HandleLoaded
 * collects the kinds and recipe rules from the content library and makes itself the instance; Init
 * then runs Register on each kind that has a uid, which fills the dictionaries, uid lists and
 * level figures. The indexes do not follow later changes of itemTemplates, so Init has to run
 * again after one.
 */
namespace Brindlemark.Game.Model.Items;

/// <summary>The catalogue of all item kinds.</summary>
[ContentFolder("goods/catalogue")]
public sealed partial class ItemDatabase : Asset
{
    public static ItemDatabase instance = null!;
    public static List<ItemTemplateContainer> containers = [];

    // These three lists share out the catalogue: a container counts as a container only.
    public static List<string> containerTemplateUIDs = [];
    public static List<string> genericTemplateUIDs = [];
    public static List<string> nonGenericTemplateUIDs = [];
    public static int maxItemLevel;
    public static int totalItemLevels;

    /// <summary>
    /// Null until the first Init, which lets GetTemplateByUID tell a missing index from an unknown
    /// uid.
    /// </summary>
    private static Dictionary<string, ItemTemplate>? uidDictionary;
    private static Dictionary<string, ItemTemplate> cachedNameDictionaryLookup = [];

    [NotSaved] public List<ItemTemplate> itemTemplates = [];
    public List<string> swappableIngredientClasses = [];
    public List<ItemTypeSubtypes> validTypeAndSubTypes = [];
    [NotSaved] public List<ItemTemplateRecipeCreationRule> recipeRules = [];
    public List<TemplateConversions> obsoleteTemplates = [];
    [NotSaved] public string lastValidated = "";

    public static int itemCount => instance.itemTemplates.Count;
    public static int averageItemLevel => Maths.RoundToInt((float)totalItemLevels / itemCount);

    /// <summary>Registers the catalogue unless there is one, and indexes the registered one.</summary>
    public static void Init(ItemDatabase catalogue)
    {
        instance ??= catalogue;
        (uidDictionary, cachedNameDictionaryLookup, containers) = ([], [], []);
        (containerTemplateUIDs, genericTemplateUIDs, nonGenericTemplateUIDs) = ([], [], []);
        // These start from zero along with the new lists, or a second Init would count each level
        // twice.
        maxItemLevel = totalItemLevels = 0;
        foreach (var (position, kind) in instance.itemTemplates.Index())
        {
            // Without a uid a kind enters no index, not even the one by name, though it stays in
            // itemTemplates.
            if (kind.uid.Length == 0) Log.Error($"Item Database entry #{position} '{kind.itemName}' has NULL GUID!");
            else Register(kind, uidDictionary);
        }
    }

    /// <summary>
    /// Init keeps an instance that is already set, so this has to come first when Init is to
    /// register another one. The indexes keep their old content until then.
    /// </summary>
    public static void Reset() => instance = null!;

    protected internal override void HandleLoaded()
    {
        itemTemplates = [.. ContentLibrary.Current.All<ItemTemplate>()];
        recipeRules = [.. ContentLibrary.Current.All<ItemTemplateRecipeCreationRule>()];
        instance = this;
    }

    private static void Register(ItemTemplate kind, Dictionary<string, ItemTemplate> byUid)
    {
        static string Details(ItemTemplate kind) => $"UID:{kind.uid} Name:{kind.name} ItemName:{kind.itemName}";

        // The first kind keeps a name that two share; the same kind listed twice is no error.
        if (!cachedNameDictionaryLookup.TryAdd(kind.name, kind) && cachedNameDictionaryLookup[kind.name] != kind)
        {
            Log.Error($"Error adding Template {Details(kind)} to NAME dictionary!");
        }

        if (!byUid.TryAdd(kind.uid, kind) && byUid[kind.uid] != kind)
        {
            Log.Error($"Error adding Template {Details(kind)} to GUID dictionary!");
            Log.Error($"Existing entry details {Details(byUid[kind.uid])} to GUID dictionary!");
        }

        maxItemLevel = Math.Max(maxItemLevel, kind.itemLevel);
        totalItemLevels += kind.itemLevel;
        (kind.isContainer ? containerTemplateUIDs : kind.isGeneric ? genericTemplateUIDs : nonGenericTemplateUIDs)
            .Add(kind.uid);
        // Goes by the class, while the uid lists above go by the flags.
        if (kind is ItemTemplateContainer container) containers.Add(container);
    }
}
