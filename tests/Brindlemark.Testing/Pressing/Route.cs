using System.Text.RegularExpressions;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Testing;

/// <summary>
/// Leads the presser to screens that it would seldom reach by chance: for each screen on the way, a pattern of the
/// controls that are pressed most often. Any screen that is not on the way is soon left.
/// </summary>
internal sealed class Route(params (string Screen, string Controls)[] way)
{
    private const string LEAVE = "navBack|Close|Done|Collect|SkipVideo";
    private const string IN_DUNGEON = $" {Coverage.DUNGEON}";

    private readonly Dictionary<string, Regex> patterns =
        way.ToDictionary(stop => stop.Screen, stop => new Regex(stop.Controls));

    private static (string, string) Yes => ("Dialog", "dialogButton2");

    public static Route[] All { get; } =
    [
        Trip("_action$|claim_", "^place|MapScroll"),
        Trip("_action$|claim_", "^gate|MapScroll"),
        Trip("^delver.*(_action$|claim_)", "^gate"),
        Trip("^delver.*(_action$|claim_)|claim_", "^gate"),
        new(("MainMenu", "menuCrafters"), ("Crafting", "_action$"), ("ChooseItemToCraft", "Craft_"),
            ("ConfirmCraftingQuantity", "navForward|Ingredient"), ("CraftingComplete", "Repeat|Done"),
            ("Dialog", "dialogButtonAd"), ("ChooseNewCrafter", "navForward|ChoosePerk|Class$"),
            ("ChoosePerkList", "ChooseAction")),
        new(("MainMenu", "menuCrafters"), ("Crafting", "Locksmith.*_action$"),
            ("ChooseItemToCraft", "^container")),
        new(("MainMenu", "menuInventory"), ("Inventory", "^container|page_|openContainer")),
        new(("MainMenu", "NPCItem|CounterBell"), ("NPCTrading", "TradeSlot|navForward"),
            ("NPCHaggling", "navForward|Slider")),
        new(("MainMenu", "menuShelves|menuInventory"), ("Store", "Shelf_|navBack"), ("SellingItems", "navForward"),
            ("Inventory", "item_|page_|navForward"), Yes),
        new(("MainMenu", "menuHeroes"), ("Heroes", "_type|claim_"), ("HeroDetails", "buttonBattlePlan"),
            ("BattlePlan", "^(?!.*navBack)"), Yes),
        new(("MainMenu", "menuHeroes"), ("Heroes", "_type|claim_"),
            ("HeroDetails", " slot|navForward|ClaimLevel"), ("ChooseItemToEquip", "Craft_|navForward"),
            ("ChooseItemToConsume", "Craft_")),
        new(("MainMenu", "menuMissions"), ("Missions", "Mission_|MissionAccept|MissionDone"), Yes),
        new(("MainMenu", "menuOptions"), ("GameOptions", "tabSavedGames|Login|Cloud|GameButton"),
            ("Inspector", "Load|Delete"), ("ServiceWindow", "CloudGame"), Yes),
    ];

    /// <summary>Matches the pattern with the control's name, preceded by the word of <see cref="MeaningOf"/>.</summary>
    public bool Favours(string screen, Node control) => patterns.TryGetValue(screen, out var pattern)
        ? pattern.IsMatch($"{MeaningOf(control)} {control.Name}")
        : Regex.IsMatch(control.Name, LEAVE);

    /// <summary>
    /// What a name does not tell: a place on the map or a dungeon's gate, a container, a delver (a hero in a dungeon).
    /// </summary>
    private static string MeaningOf(Node control) => control switch
    {
        WorldMapLocationView { isLocked: false } view => view.location?.dungeonToEnter is null ? "place" : "gate",
        InventoryItemView { itemQuantity.itemDetails.itemTemplate.isContainer: true } => "container",
        _ when control.Name.StartsWith("Craft_")
            && ItemDatabase.GetTemplateByName(control.Name["Craft_".Length..]) is { isContainer: true } => "container",
        _ when control.Lineage().OfType<ChooseHeroEntry>().Any(row => row.heroData?.expedition?.isDungeon == true)
            => "delver",
        _ => "",
    };

    private static Route Trip(string heroes, string places) => new(
        ("MainMenu", "menuHeroes"), ("Heroes", heroes), ("QuestMap", places), Yes,
        ("BeginExpedition", "navForward|PartyMember_"), ("ChooseNewPartyMember", "Hero_|_action$"),
        ("ExpeditionComplete", "ExpeditionDone|Repeat"),
        ("ChooseNewHero", "navForward|ChoosePerk|NameField"), ("ChoosePerkList", "ChooseAction"),
        ($"QuestMap{IN_DUNGEON}", "^place|ExpeditionInventoryButton"),
        ($"Inventory{IN_DUNGEON}", "item_|navForward|navBack|openContainer"));
}
