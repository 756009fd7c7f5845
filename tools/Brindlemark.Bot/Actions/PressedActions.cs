/*
 * Carries out the deeds for crafters, shelves, bags, customers and missions through the screens. A
 * deed opens its room from a menu button, picks its target by a name or by the data behind a row,
 * and ends in Finish or ReturnToShop. The presses themselves come from PressExtensions, and the
 * reader answers windows and lessons on the way back. Names that hold an index are built from the
 * player's current lists, so they must be worked out right before the press.
 */
using Brindlemark.Game.Ui.Shop;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Bot;

/// <summary>Does everything by real presses. Each deed begins and ends in the shop.</summary>
public sealed partial class PressedActions(TestGame game, LessonReader reader) : IPlayerActions
{
    public void StartJob(CrafterData crafter, ItemTemplate kind, int quantity)
    {
        // The amount on screen is taken to start at this most. With a slider, 30 of 40 is set as
        // 0.75; without one, 3 of 5 takes two presses of CraftFewer. A quantity at or above the
        // most leaves it alone.
        var most = new CraftingDraft(crafter, kind).maxQuantity;
        game.PressBench(crafter);
        game.Choose(kind);
        if (quantity < most && game.IsShown("CraftQuantitySlider"))
            game.DoAndWait(() => game.Slide("CraftQuantitySlider", (float)quantity / most));
        for (var i = 0; i < most - quantity && !game.IsShown("CraftQuantitySlider"); i++)
            game.Press("CraftFewer");
        Finish("navForward");
    }

    public void CollectJob(CrafterData crafter)
    {
        // The bench's button follows the crafter's status, so for a finished job this one press
        // collects it.
        game.PressBench(crafter);
        reader.ReturnToShop();
    }

    public void ClaimLevel(CrafterData crafter)
    {
        game.PressBench(crafter, "type");
        game.Press("tabStats");
        Finish("CrafterPortrait");
    }

    public void Learn(CrafterData crafter, LearnableSkill skill)
    {
        game.PressBench(crafter, "type");
        LearnFromTree(skill);
    }

    public void Consume(CrafterData crafter, ItemQuantity pile)
    {
        game.PressBench(crafter, "type");
        game.Press("navForward");
        game.Choose(pile.Kind());
        reader.ReturnToShop();
    }

    public void Shelve(ItemQuantity pile, int quantity)
    {
        game.Pick(pile);
        game.Press("navForward");
        Confirm(new(pile, quantity));
        reader.ReturnToShop();
    }

    public void CollectShelf(ShopInventoryData shelf)
    {
        game.Press("menuShelves");
        Finish($"Shelf_{Player.shopInventory.IndexOf(shelf)}");
    }

    public void BuyShelf()
    {
        game.Press("menuShelves");
        // Shelves count from zero, so the number owned is also the index of the first one not yet
        // owned: with four owned, Shelf_4.
        game.Press($"Shelf_{Player.shopOwnedSlots}");
        Agree();
    }

    public void BuyBagPlace()
    {
        game.Press("menuInventory");
        game.PressInBags(view => view.isLocked);
        Agree();
    }

    public void OpenContainer(ItemQuantity pile)
    {
        game.Pick(pile);
        Finish("openContainerButton");
    }

    public void HandToLocksmith(CrafterData locksmith, ItemQuantity chest)
    {
        game.PressBench(locksmith);
        game.Choose(chest.Kind(), chest.itemDetails.uniqueItemInstanceId);
        reader.ReturnToShop();
    }

    /// <summary>
    /// The visit is the whole deed; no control is pressed in the bags to bring the stack.
    /// </summary>
    public void FetchFromStorage() => reader.VisitRoom("menuInventory");

    public void Hire(HireNewMode mode, string calling, string name, string perk)
    {
        game.Press(mode == HireNewMode.Hero ? "menuHeroes" : "menuCrafters");
        game.Press($"Hire_Hire New {mode}_Action");
        // The first calling, at index 0, needs no press.
        if (Calling.AllOf(mode).FindIndex(offer => offer.Name == calling) is > 0 and var index)
            game.Press($"Class{index}");
        game.Press("ChoosePerk");
        game.Press(() => game.Shown<ChoosePerkEntry>(entry => game.Text(entry).Contains(perk)).Find<RoundButton>()!);
        game.DoAndWait(() => game.Type(Newcomer.NAME_FIELD, name));
        Finish("navForward");
    }

    public void Serve(Func<TradingVisit, Deal?> choose)
    {
        game.Press(() => Customer!);
        // The window's own visit is used throughout, so the choice is made on the same lists that
        // the screen shows.
        var visit = game.Shown<TradingWindow>(_ => true).visit;
        // The customer's leaving is checked first, so no deal is asked for after it. The slot is
        // searched anew for each deal, since a trade may change the list.
        while (!visit.npcTerminatingTrading && choose(visit) is { } deal)
        {
            game.Press($"TradeSlot_{visit.tradingTargetList.IndexOf(deal.Stack)}");
            game.Press("navForward");
            Confirm(deal);
        }
        Finish("navBack");
    }

    public void Accept(ActiveMission mission) => Answer(mission, "MissionAccept");

    /// <summary>
    /// The same button accepts a mission and claims its reward.
    /// </summary>
    public void Claim(ActiveMission mission) => Answer(mission, "MissionAccept");

    public void Reject(ActiveMission mission) => Answer(mission, "MissionReject");

    private void Answer(ActiveMission mission, string button)
    {
        game.Press("menuMissions");
        game.Press(() => game.Find($"Mission_{Player.activeMissions.IndexOf(mission)}"));
        Finish(button);
    }

    private void Confirm(Deal deal)
    {
        // The slider takes a share of the whole stack: 3 of 12 is 0.25. Without a slider, or with
        // the right value already set, only the confirming press is made.
        if (game.Stage.Root.Find<SellQuantitySlider>() is { } slider && slider.Value != deal.Quantity)
            game.DoAndWait(() => game.Slide(slider.Name, (float)deal.Quantity / deal.Stack.quantity));
        game.Press("navForward");
    }

    private void LearnFromTree(LearnableSkill skill)
    {
        game.Press("tabSkills");
        game.Press(() => game.Shown<SkillTreeNode>(node => node.skill == skill));
        Finish("LearnButton");
    }

    /// <summary>Presses the button of a dialog that asks for the price.</summary>
    private void Agree() => Finish(DialogBox.DIALOG_BUTTON_1_NAME);

    /// <summary>
    /// A lesson that starts after this last press does not interrupt the deed, for the reader
    /// answers it on the way back.
    /// </summary>
    private void Finish(string lastControl)
    {
        game.Press(lastControl);
        reader.ReturnToShop();
    }
}
