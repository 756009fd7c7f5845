/*
 * Turns names and conditions into clicks, each followed by a short wait for the screen to react.
 * Press, and the helpers built on it, go through DoAndWait, which will not act while a lesson
 * plays. Controls are passed as functions, so they are looked up only after that check and after
 * earlier presses have changed the screen.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Bot;

/// <summary>Finds and presses controls. A lesson that begins meanwhile throws an <see cref="Interruption"/>.</summary>
public static class PressExtensions
{
    /// <summary>
    /// When these are used up, Choose stops scrolling and the lookup after it throws.
    /// </summary>
    private const int MOST_TURNS_OF_THE_WHEEL = 50;

    public static void Press(this TestGame game, string name) => game.Press(() => game.Find(name));

    public static void Press(this TestGame game, Func<Node> control) => game.DoAndWait(() => game.Click(control()));

    /// <summary>Makes one press or drag, and waits a moment for what it does.</summary>
    public static void DoAndWait(this TestGame game, Action movement)
    {
        // Checked before the movement only, so a lesson that this press sets off is noticed at the
        // next one.
        if (LessonSetUp.Playing is not null)
            throw new Interruption();
        movement();
        game.WaitAMoment();
    }

    public static void WaitAMoment(this TestGame game)
    {
        for (var i = 0; i < 3; i++)
            game.RunFrame(.2f);
    }

    public static T Shown<T>(this TestGame game, Func<T, bool> isWanted) where T : Node =>
        game.AllShown<T>().FirstOrDefault(isWanted)
        ?? throw new VisitException($"No such {typeof(T).Name} is shown in {Manager.gameState}.");

    public static void PressBench(this TestGame game, CrafterData crafter, string? part = null)
    {
        game.Press("menuCrafters");
        // The name is put together after the menu has opened, from the status at that time.
        // Without a part it ends in the status and "_action"; with "type" it ends in "_type".
        game.Press(() => game.Shown<Crafter>(card => card.crafterData == crafter)
            .Find($"{crafter.crafterTemplate.crafterName}_{part ?? $"{crafter.status}_action"}")!);
    }

    /// <summary>Chooses from the list of items on screen, which only has rows for what is in view.</summary>
    public static void Choose(this TestGame game, ItemTemplate kind, string? itemId = null)
    {
        for (var turns = 0; turns < MOST_TURNS_OF_THE_WHEEL && !game.AllShown<ChooseItemEntry>().Any(IsIt); turns++)
        {
            game.Stage.Pointer.Wheel(game.Find("ItemChoices").WorldCentre, new(0, 3));
            game.RunFrame(.2f);
        }
        game.Press(() => game.Shown<ChooseItemEntry>(IsIt).Find<RoundButton>()!);

        // Without an id the row is compared with itself, so any row of the kind will do.
        bool IsIt(ChooseItemEntry row) =>
            row.Find($"Craft_{kind.itemName}") is not null && (itemId ?? row.uniqueEntryId) == row.uniqueEntryId;
    }

    /// <summary>Opens the bags and selects a pile.</summary>
    public static void Pick(this TestGame game, ItemQuantity pile)
    {
        game.Press("menuInventory");
        game.PressInBags(view => view.itemQuantity == pile);
    }

    public static void PressInBags(this TestGame game, Func<InventoryItemView, bool> isWanted)
    {
        // The page already open is searched first, then page_0, page_1 and so on.
        for (var page = 0; !game.AllShown<InventoryItemView>().Any(isWanted); page++)
            game.Press($"page_{page}");
        game.Press(() => game.Shown(isWanted));
    }

    private static IEnumerable<T> AllShown<T>(this TestGame game) where T : Node =>
        game.Stage.Root.Branch().OfType<T>();
}
