/*
 * Carries out the deeds for heroes and expeditions on the hero list, the hero's page, the plan
 * editor and the map. OpenPage leads to a hero's page and PressAction to whatever the button in
 * the hero's row offers at the time, such as the map or a revival. Each deed ends with the
 * reader's return to the shop, where the next one finds its menu button. An Interruption can break
 * a deed off between two presses, and what was pressed until then stays done.
 */
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Bot;

public sealed partial class PressedActions
{
    public void ClaimLevel(HeroData hero)
    {
        OpenPage(hero);
        game.Press("HeroPortrait");
        game.RunUntil(() => game.IsShown("LevelUpDone"));
        Finish("LevelUpDone");
    }

    public void Learn(HeroData hero, LearnableSkill skill)
    {
        OpenPage(hero);
        LearnFromTree(skill);
    }

    public void Equip(HeroData hero, EquipmentSlotType slot, ItemQuantity pile)
    {
        OpenPage(hero);
        game.Press(() => game.Shown<HeroEquipmentSlotView>(view => view.slotType == slot));
        // A generic item is chosen by kind alone; any other needs the row with its own instance
        // id.
        game.Choose(pile.Kind(), pile.Kind().isGeneric ? null : pile.itemDetails.uniqueItemInstanceId);
        reader.ReturnToShop();
    }

    public void Consume(HeroData hero, ItemQuantity pile)
    {
        OpenPage(hero);
        game.Press("navForward");
        game.Choose(pile.Kind());
        reader.ReturnToShop();
    }

    public void Revive(HeroData hero)
    {
        PressAction(hero);
        Agree();
    }

    public void ReviveByVideo(HeroData hero)
    {
        PressAction(hero);
        game.Press(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.RunUntil(() => !AdManager.showingInterstitial);
        reader.ReturnToShop();
    }

    public void WritePlan(HeroData hero, List<HeroAction> moves)
    {
        OpenPage(hero);
        game.Press("buttonBattlePlan");
        // What follows a removed move takes its place, so the first is removed until the live plan
        // is empty.
        while (hero.currentBattlePlan.heroActions.Count > 0)
            game.Press("Remove_0");
        foreach (var move in moves)
        {
            if (!game.IsShown("Palette"))
                game.Press("AddAction");
            game.Press($"Offer_{move.heroActionName}");
            if (game.IsShown("CloseSettings"))
                game.Press("CloseSettings");
        }
        reader.ReturnToShop();
    }

    public void SetOut(WorldLocation place, HeroData?[] party)
    {
        PressAction(party[0]!);
        TurnMapTo(place.world!);
        game.Press(place.name);
        // Index comes before Skip, so each hero keeps the number of their place: in a party of A,
        // nobody and B, only PartyMember_2 is pressed. The leader was settled by the row that
        // opened the map.
        foreach (var (index, hero) in party.Index().Skip(1).Where(member => member.Item is not null))
        {
            game.Press($"PartyMember_{index}");
            game.Press(() => RowOf(hero!).Find<RoundButton>()!);
        }
        Depart();
    }

    public void ReadReport(ExpeditionData trip)
    {
        PressAction(trip.expeditionLeader!);
        // The leader's button may lead to the map instead of the report; the place must then be
        // pressed as well.
        if (Manager.gameState == GameState.QuestMap)
            game.Press(trip.worldLocation!.name);
        reader.ReturnToShop();
    }

    public void GoOn(ExpeditionData trip, WorldLocation room)
    {
        PressAction(trip.expeditionLeader!);
        game.Press(room.name);
        Depart();
    }

    public void Drop(ExpeditionData trip, ItemQuantity stack)
    {
        PressAction(trip.expeditionLeader!);
        game.Press("ExpeditionInventoryButton");
        game.PressInBags(view => view.itemQuantity == stack);
        game.Press("navForward");
        // The second button goes ahead here and in LeaveDungeon, while Agree presses the first.
        Finish(DialogBox.DIALOG_BUTTON_2_NAME);
    }

    public void LeaveDungeon(ExpeditionData trip)
    {
        PressAction(trip.expeditionLeader!);
        game.Press("ExitDungeonButton");
        Finish(DialogBox.DIALOG_BUTTON_2_NAME);
    }

    private ChooseHeroEntry RowOf(HeroData hero) => game.Shown<ChooseHeroEntry>(row => row.heroData == hero);

    private void PressAction(HeroData hero)
    {
        game.Press("menuHeroes");
        game.Press(() => RowOf(hero).Find<RoundButton>()!);
    }

    /// <summary>
    /// Ends on the summary tab, so that callers start from the same tab each time.
    /// </summary>
    private void OpenPage(HeroData hero)
    {
        game.Press("menuHeroes");
        game.Press(() => RowOf(hero).Find("HeroName")!);
        game.Press("tabSummary");
    }

    private void TurnMapTo(WorldData world)
    {
        var (map, worlds) = (MapPanel.instance!, WorldDatabase.instance.worlds);
        while (map.currentWorld != world)
        {
            // The order of the worlds in the database gives the direction: from index 2 to index 0
            // the map turns left. The world is compared again only after the scrolling has ended.
            game.Press(worlds.IndexOf(world) < worlds.IndexOf(map.currentWorld!) ? "MapScrollLeft" : "MapScrollRight");
            game.RunUntil(() => !map.isScrolling);
        }
    }

    private void Depart()
    {
        game.Press("navForward");
        // Fights go on while frames run, so the way back to the shop waits until no session is
        // left.
        game.RunUntil(() => CombatSession.SessionsInProgress == 0);
        reader.ReturnToShop();
    }
}
