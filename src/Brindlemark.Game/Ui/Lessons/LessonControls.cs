/*
 * Tells whether a control name is one that the screens offer. All joins the fixed names with names
 * built from crafter templates, item templates and world locations, and Exists looks a name up
 * there. The databases and the content library must be ready before either is called.
 */
using System.Text.RegularExpressions;
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>
/// The names that the screens promise to lessons; a 0 stands for any position. The tests find those that lessons use
/// on the real screens.
/// </summary>
public static partial class LessonControls
{
    /// <summary>
    /// Write positions here as 0: Exists turns the numbers of the name it is asked about into 0, so
    /// an entry ending in _1 would match only that very name.
    /// </summary>
    private static readonly string[] Fixed =
    [
        // The frame
        "navBack", "navForward", TutorialUI.NEXT_STEP_BUTTON_NAME, QuickView.CLOSE_BUTTON_OBJECT_NAME,
        QuickView.PREV_BUTTON_OBJECT_NAME, DialogBox.DIALOG_BUTTON_1_NAME, DialogBox.DIALOG_BUTTON_2_NAME,
        DialogBox.DIALOG_BUTTON_AD_NAME,

        // The shop and the bags
        "menuShelves", "menuCrafters", "menuHeroes", "menuInventory", "menuMissions", "menuJournal", "menuCodex",
        "menuOptions", "NPCItem #0", "quantityMin", "quantityLess", "quantityMore", "quantityMax", "quantitySlider",
        "haggleSlider", "haggleLower", "haggleReset", "haggleHigher", "Shelf_0", "item_0", "empty_0", "locked_0",
        "page_0", "Mission_0", "Mission_Icon_0", "MissionAccept", "MissionReject", "MissionClose", "tabSavedGames",

        // The workshop and hiring
        "Hire_Hire New Crafter_Action", "Ingredient_OrdinalButton_0", "RepeatCrafting", "CrafterPortrait",
        "PerkPrompt", "PerkPlus", "tabSkills", "Class0", "NameField", "ChoosePerk",

        // Heroes
        "Hire_Hire New Hero_Action", "Hero_0_action", "Hero_0_type", "Hero_0_type_levelled", "slotBelt_0",
        "HeroPortrait", "buttonBattlePlan", "claim_victory", "claim_defeat", "PartyMember_0",
    ];

    private static readonly string[] OfCrafter = ["idle_action", "crafting_action", "claiming_action", "type"];

    /// <summary>
    /// Builds the whole list anew at each call, so a renamed template changes the names that
    /// lessons may use.
    /// </summary>
    public static IEnumerable<string> All() =>
    [
        .. Fixed,
        .. CrafterDatabase.instance.crafterTemplates
            .SelectMany(trade => OfCrafter.Select(part => $"{trade.name}_{part}")),
        .. ItemDatabase.instance.itemTemplates.Select(item => $"Craft_{item.itemName}"),
        .. ContentLibrary.Current.All<WorldLocation>().Select(place => place.name),
    ];

    /// <summary>
    /// Tries the name as it stands, for content whose own name holds digits, and with each run of
    /// digits as a single 0: Shelf_12 becomes Shelf_0.
    /// </summary>
    public static bool Exists(string name) => All().Intersect([name, Position().Replace(name, "0")]).Any();

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Position();
}
