/*
 * Yields, step by step, the stops that lead through the rooms of heroes, expeditions and crafters.
 * The sequences are lazy, and a stop's action must be carried out before the next stop is asked
 * for, because the code between them reads what the earlier ones left behind. Heroes needs the
 * leader on a trip and brings the party home, and Expedition sends the leader out again; Workshop
 * likewise finishes a running job and starts a copy of it. That lets the walk be repeated in the
 * same game.
 */
using Brindlemark.Game.Ui.Crafters;
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Bench;

// The rooms of heroes and crafters. One of each is called from work, and goes back to it.
public static partial class Walk
{
    private static HeroData Leader => Player.heroes[0];

    /// <summary>
    /// The leader must be on a trip at the start, as its combat, loot and results are what the
    /// middle stops show.
    /// </summary>
    private static IEnumerable<Stop> Heroes()
    {
        yield return Press("heroes", "menuHeroes");
        yield return new("hiring a hero", ChooseNewHeroWindow.ChooseNewHero!);
        yield return Press("hiring, perks", "ChoosePerk");
        yield return Home;
        yield return Press(null, "menuHeroes");

        var trip = Leader.expedition!;
        foreach (var pause in Until(() => trip.hasUnClaimedCombat))
            yield return pause;
        // Makes room for the loot before the trip is hastened. The loop relies on each purchase
        // lowering the number of missing slots.
        while (trip.slotsMissingForLoot > 0)
            Player.PurchaseInventorySlot();
        yield return new(null, () => trip.HastenExpedition(false, 1, 0, false));
        yield return new("results", () => ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow!(Leader, trip));
        yield return Press("results, combat log", "NextRound");
        // The button that closes the results appears only later, so the walk pauses until it can
        // be found and pressed.
        foreach (var pause in Until(() => Find("ExpeditionDone") is not null))
            yield return pause;
        yield return Press(null, "ExpeditionDone");
        // Waits for the leader to be free, so that the hero's page below is visited with the
        // leader at home.
        foreach (var pause in Until(() => !Leader.isOnExpedition))
            yield return pause;
        yield return Home;
        yield return Press(null, "menuHeroes");
        foreach (var stop in HeroPage())
            yield return stop;
    }

    /// <summary>
    /// Each screen opened over the page is left again before the next button is pressed. The battle
    /// plan stays open under its settings and its palette, hence the two steps back after the
    /// palette.
    /// </summary>
    private static IEnumerable<Stop> HeroPage()
    {
        yield return new("hero", () => HeroDetailsView.RequestHeroDetailsDisplay!(Leader, false));
        yield return Press("hero, choice of a weapon", "slotWeaponRight");
        yield return Back;
        yield return Press("hero, effects", "buttonEffects");
        yield return Back;
        yield return Press("card of a class", "buttonClass");
        yield return Back;
        yield return Press("battle plan", "buttonBattlePlan");
        yield return Press("battle plan, a move's settings", "PlanRow_0");
        yield return Back;
        yield return Press("battle plan, palette", "AddAction");
        yield return Back;
        yield return Back;
        // One name serves twice: "Skills" gives the stop "hero, skills" and the button
        // "tabSkills".
        foreach (var tab in (string[])["Attributes", "Skills", "History"])
            yield return Press($"hero, {tab.ToLowerInvariant()}", $"tab{tab}");
    }

    private static IEnumerable<Stop> Expedition()
    {
        var regions = JournalStatistics.Regions.ToList();
        // Picks the region's last place that is not empty, leads into no dungeon and may be
        // repeated; Last throws if there is none.
        var place = regions[0].locations.Last(place => place is
            { isEmptyLocation: false, dungeonToEnter: null, blockRepeats: false });
        Leader.lastWorldViewed = regions[0].uid;
        yield return Press(null, "menuHeroes");
        yield return new("map", () => MapPanel.ShowMapForHero!(Leader, regions[0].uid));
        yield return new("set-up", () => BeginExpeditionPanel.instance!.DisplayQuestDetails(
            WorldMapLocationView.GetWorldMapLocationViewByName(place.name)!, Leader, null));
        yield return Card("a place", card => card.Show(place));
        yield return Back;
        yield return Back;
        foreach (var region in regions.Skip(1))
        {
            yield return new($"map, on to {region.name}", MapPanel.instance!.ScrollRight);
            // Scrolling takes several frames, and the next region may only be asked for when it
            // has ended. The first region is already shown, so three regions need two scrolls.
            foreach (var pause in Until(() => !MapPanel.instance.isScrolling))
                yield return pause;
        }
        yield return Home;
        // Rested first, then sent off alone to the same place, so the next walk finds the leader
        // on a trip.
        Leader.Rest();
        yield return new(null, () => Player.BeginExpedition([Leader], place, place.GetLocationMOBs([Leader]), null));
    }

    private static IEnumerable<Stop> Workshop()
    {
        var crafter = Player.crafters[0];
        // The request is cloned while the job still runs, because the last stop needs it after
        // this job has been finished and collected.
        var (profession, job) = (crafter.crafterTemplate, crafter.currentCraftingRequest.Clone());
        yield return Press("crafters", "menuCrafters");
        yield return new("hiring a crafter", ChooseNewHeroWindow.ChooseNewCrafer!);
        yield return Back;
        yield return new("crafter", () => CrafterDetails.RequestShowCrafter!(crafter));
        yield return Press("crafter, skills", "tabSkills");
        yield return Press("crafter, known items", "tabKnownItems");
        yield return Back;

        var card = CraftersList.GetCrafterById!(crafter.crafterId)!;
        // The crafter is still at work, so this click brings up a question, which the next stop
        // closes. The same click collects the item once the job has been hastened.
        yield return new("a question", card.CrafterActionClick);
        yield return new(null, DialogBox.RequestCloseDialog!);
        yield return new(null, () => crafter.Hasten());
        // Runs after the job was hastened and before its item is collected, which needs a free
        // slot.
        if (Player.inventory.FreeSlotsCount() == 0)
            Player.PurchaseInventorySlot();
        yield return new("crafting, complete", card.CrafterActionClick);
        yield return Home;
        yield return Press(null, "menuCrafters");
        yield return new("crafting, choice of an item", () => profession.CrafterActionClick(card, crafter, false));
        // The callback does nothing, so this stop only shows the confirmation; the job itself is
        // started by the next one.
        yield return new("crafting, confirmation", () => ConfirmCrafting.RequestCrafting!(
            crafter, profession.craftableItems.MaxBy(kind => kind.itemLevel)!, _ => { }, null));
        yield return new(null, () => crafter.RequestCrafting(job));
    }
}
