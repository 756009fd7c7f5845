/*
 * Checks that the two closing lessons, "Paid in Full" and "Three Pennies", are told from whatever
 * point a saved game had reached, and that their gifts come only once. The tests build such a
 * point by playing, by setting tutorial states or by rewriting the save, then restart the game and
 * follow the lessons. Since a restart loads a new player, heroes and states are fetched again
 * through Live afterwards. The remaining tests follow the spectacles to the pawnbroker and the
 * monsters of Page Zero after it has been explored.
 */
using System.Text.Json.Nodes;
using Brindlemark.Game.Ui.Lessons;

namespace Brindlemark.Game.Tests;

/// <summary>The end of the ledger, for games that were saved when it was told in two notes.</summary>
public class LastPageTests
{
    /// <summary>
    /// The key under which saves hold the progress of the former lesson. Only that saved state is
    /// used here, so the value must stay as it is in those saves.
    /// </summary>
    private const string FORMER_END = "f71de88a-c9ca-544d-a079-bceb82805f0e";
    private const string SPECTACLES = "Odalind's Spectacles";

    private static PlayerData Live => PlayerData.instance;

    [Theory]
    [InlineData("Page Zero is yet to be found", GameState.QuestMap)]
    [InlineData("A party is on its way there", GameState.Journal)]
    [InlineData("Page Zero is won", GameState.Store)]
    [InlineData("The end was told to its first half", GameState.Store)]
    [InlineData("The end was told", GameState.Store)]
    public void Every_game_is_told_the_end_once_and_sees_the_other_side_of_the_page(string state, GameState next)
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        // Each branch brings the game to the named state and must leave hero pointing at the hero
        // of the running game, with no expedition under way.
        switch (state)
        {
            case "Page Zero is yet to be found":
                // Strengthen is called before each of the four journeys, and Page Zero comes last,
                // so the expedition checked below is the one to Page Zero.
                foreach (var place in new[] { "The Flyleaf", "The Small Print", "The Witnesses", "Page Zero" })
                    game.Travel(place, hero.Strengthen());
                Assert.True(hero.expedition!.isDungeonCleared);
                hero.expedition.ReturnToTown();
                break;
            case "A party is on its way there":
                game.Send("Page Zero", hero).DecideFight();
                RestartAsIfSentOverland(game);
                // The restart has replaced the player's objects, so the hero sent out above is no
                // longer the one in the game.
                hero = Live.heroes[0];
                Assert.True(HeroReach.IsOnTheRoad(hero));
                var trip = game.LetComeHome(hero.expedition!);
                Assert.Null(HeroTrips.MapFor(hero));
                ExpeditionResult.Settle(trip)!.GoHome();
                break;
            default:
                game.Explore("Page Zero");
                // The three cases differ only in two flags: won is neither started nor complete,
                // the first half is started but not complete, and fully told is both.
                var told = Live.GetTutorialState(FORMER_END, true)!;
                (told.isStarted, told.currentStepNumber) = (state != "Page Zero is won", 1);
                told.isComplete = state == "The end was told";
                game.Restart();
                hero = Live.heroes[0];
                break;
        }
        Assert.False(hero.isOnExpedition);

        // The lesson is due in all five cases, even where the former end had been told completely,
        // and it hands over one receipt.
        var end = game.AwaitLesson(game.Lesson("Paid in Full"));
        game.FollowLesson();
        Assert.True(end.State.isComplete);
        Assert.Equal(1, Count(game, "Receipt: The Town"));

        // The map belongs to a hero, so it is opened for one; the other screens need no more than
        // the state.
        if (next == GameState.QuestMap)
            game.ShowMap(hero);
        else
            GameManager.instance.SetGameState(next);
        game.AwaitLesson(game.Lesson("Three Pennies"));
        game.FollowLesson();
        Assert.Equal(1, Count(game, SPECTACLES));
        var overleaf = game.Location("Overleaf");
        // Owning the spectacles is not enough: they are in the bags at this point and the place is
        // still hidden. It appears only once the hero wears them.
        Assert.False(overleaf.isVisibleLocation(hero));
        game.Dress(hero, SPECTACLES);
        Assert.True(overleaf.isVisibleLocation(hero));
        Assert.All(overleaf.preceedingLocations, before => Assert.True(Live.isLocationExplored(before)));
    }

    [Fact]
    public void The_seal_is_pressed_once_and_goes_on_from_where_the_game_was_closed()
    {
        using var game = TestGame.Start();
        game.MeetLesson("Paid in Full");
        game.FollowStep();

        game.Click(TutorialUI.NEXT_STEP_BUTTON_NAME);
        game.RunFor(.2f);
        // The second press comes .2 seconds after the first, and the game is closed straight after
        // it. The lesson must come back at the seal, and the receipt must still come only once.
        game.Click(TutorialUI.NEXT_STEP_BUTTON_NAME);
        game.Restart();
        var end = game.AwaitLesson(game.Lesson("Paid in Full"));
        Assert.True(end.currentStep.nextButtonIsSeal);
        game.FollowLesson();

        Assert.Equal(1, Count(game, "Receipt: The Town"));
    }

    [Theory]
    [InlineData(0, "A mill, a ferry, a shift")]
    [InlineData(1, "You may press the seal yourself.")]
    [InlineData(2, "this is the receipt")]
    [InlineData(3, "says Wenna Stook")]   // Odalind's last words, before the town had a say in front of them
    public void A_game_left_at_any_note_of_the_shorter_end_goes_on_there_and_misses_nobody(int note, string words)
    {
        using var game = TestGame.Start();
        game.Explore("Page Zero");
        // The receipt was handed over by note 2, so a game left at note 2 or 3 already has it.
        // Going on from there must not add a second, while notes 0 and 1 still have it to come.
        if (note >= 2)
            game.GiveItem("Receipt: The Town");
        var told = game.Lesson("Paid in Full").State;
        (told.isStarted, told.currentStepNumber, told.timesShowingStep) = (true, note, 1);
        game.Restart();

        var end = game.AwaitLesson(game.Lesson("Paid in Full"));
        Assert.True(game.Shows(words));
        // The lesson counts as complete while its last note is still on the screen, so the closing
        // words can be checked before FollowLesson puts the note away.
        while (!end.isComplete)
            game.FollowStep();
        Assert.True(game.Shows("Nobody owes anybody anything."));
        game.FollowLesson();
        Assert.Equal(1, Count(game, "Receipt: The Town"));
    }

    [Fact]
    public void Spectacles_that_were_sold_come_back_by_the_pawnbroker_who_comes_after_the_end()
    {
        using var game = TestGame.Start();
        var pawnbroker = NPCDatabase.GetNPCTemplateByName("Ott Lamprey")!;
        Assert.False(pawnbroker.canBeIntroduced);
        game.Explore("Page Zero");
        // Exploring Page Zero is what opens the way for the pawnbroker; just before it he could
        // not be introduced.
        Assert.True(pawnbroker.canBeIntroduced);

        var visit = game.OpenTrade(isBuying: false, pawnbroker.name);
        // The position in the list is also the number in the slot's name, so a pair in third place
        // is pressed as TradeSlot_2.
        var place = visit.tradingTargetList.FindIndex(ware => ware.itemDetails.itemTemplateName == SPECTACLES);
        game.Click($"TradeSlot_{place}");

        Assert.True(game.Shows(SPECTACLES));
    }

    [Theory]
    [InlineData("sold", 1)]
    [InlineData("in the bags", 0)]
    [InlineData("worn", 0)]
    [InlineData("still on a shelf", 0)]
    public void There_is_only_one_pair_of_spectacles(string whereabouts, int onTheCounter)
    {
        using var game = TestGame.Start();
        game.Explore("Page Zero");
        // "sold" matches no branch: the page is explored and the pair is nowhere, which is the one
        // case in which the pawnbroker may offer it.
        if (whereabouts == "worn")
            game.Dress(game.Enlist(), SPECTACLES);
        else if (whereabouts == "in the bags")
            game.GiveItem(SPECTACLES);
        else if (whereabouts == "still on a shelf")
            game.Shelve(SPECTACLES);

        // The rule must hold at each of twenty visits, not just for one selection of wares.
        for (var visits = 0; visits < 20; visits++)
        {
            var wares = game.Visit(isBuying: false, "Ott Lamprey").tradingTargetList.FindAll(ware => ware.quantity > 0);
            // He must have something else to sell as well: at least two wares when the spectacles
            // are among them, at least one when they are not.
            Assert.True(wares.Count > onTheCounter);
            Assert.Equal(onTheCounter, wares.Count(ware => ware.itemDetails.itemTemplateName == SPECTACLES));
        }
    }

    [Fact]
    public void Whoever_has_the_spectacles_already_is_given_no_others()
    {
        using var game = TestGame.Start();
        // The pair is in the bags before the lesson starts, so the lesson has to notice it and
        // keep back its own gift.
        game.GiveItem(SPECTACLES);
        game.MeetLesson("Three Pennies");
        game.FollowLesson();

        Assert.Equal(1, Count(game, SPECTACLES));
    }

    [Fact]
    public void Whoever_has_settled_the_promise_meets_others_on_the_page()
    {
        using var game = TestGame.Start();
        var (page, hero) = (game.Location("Page Zero"), game.Enlist(level: 50));
        Assert.Contains(page.GetLocationMOBs([hero]), monster => monster.name == "The Founder's Signature");
        // The party asked for above is cleared away, so that the place is filled anew once it has
        // been explored.
        page.DestroyParty();
        game.Explore("Page Zero");

        Assert.All(page.GetLocationMOBs([hero]), monster => Assert.Equal("Fresh Promise", monster.MOBTemplateName));
    }

    /// <summary>
    /// Counts the bags only, so an item that is worn or on a shelf adds nothing. Quantities are
    /// summed across piles, and empty slots are passed over before their details are read.
    /// </summary>
    private static int Count(TestGame game, string item) =>
        Live.inventory.Where(pile => pile.quantity > 0 && pile.itemDetails.itemTemplate == game.Kind(item))
            .Sum(pile => pile.quantity);

    // The page was a place of the region then.
    private static void RestartAsIfSentOverland(TestGame game)
    {
        // The game is closed before its record is changed and reopened by Kill, which must load
        // the changed file and not write over it; the last line checks that it did. Only the first
        // expedition is altered, so one has to be under way when this is called.
        game.Quit();
        var record = JsonNode.Parse(Persistence.toJSONString(Live))!;
        var trip = record["activeExpeditions"]![0]!;
        (trip["_isDungeon"], trip["_worldUID"]) = (false, game.World("The Tall Quiet").uid);
        game.Folder.WriteSafely("Ruzizu_1.json", record.ToJsonString());
        game.Kill();
        Assert.False(Live.activeExpeditions[0].isDungeon);
    }
}
