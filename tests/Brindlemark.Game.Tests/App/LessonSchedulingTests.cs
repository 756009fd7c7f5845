/*
 * Plays through the scheduling of lessons: when a tutorial, story or rescue starts, waits, resumes
 * or stays away. A test typically brings a TestGame into a situation, often narrows the candidates
 * with LessonSetUp.TeachOnly, lets time run and reads Playing. Where a lesson must come,
 * AwaitLesson or RunUntil has to succeed; where it must not, AwaitLesson is expected to throw a
 * VisitException. Progress sits in each lesson's State and partly on the device, so the order of
 * meeting, pausing, resetting and restarting decides what a test proves. The last two tests run
 * LessonCheck over altered content instead of a game.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Tests;

public class LessonSchedulingTests
{
    private const string WELCOME = "Welcome to the Brindlemark";

    /// <summary>
    /// Looked up at each use, because a restart or a loaded game may put another instance in place.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// Null while no lesson is playing, which is what the tests for waiting rely on.
    /// </summary>
    private static string? Playing => LessonSetUp.Playing?.name;

    [Fact]
    public void The_welcome_waits_for_the_release_notes_and_resumes_after_a_restart_without_more_leaves()
    {
        using var game = TestGame.Start(settles: false, meetsLessons: true);
        game.RunFor(20);
        // Even after 20 seconds the announcement is up and the welcome has not begun. Escape then
        // closes it, and .6 seconds are enough for the lesson to start.
        Assert.Equal((true, null), (SystemAnnouncement.isShowing, Playing));

        game.PressKey(Key.Escape);
        game.RunFor(.6f);
        Assert.Equal(WELCOME, Playing);

        game.Restart();
        game.RunUntil(() => Playing is not null, 2);
        // The restart falls in the middle of the welcome, so a step that gives leaves could run
        // twice. The count of 15 shows that it did not.
        Assert.Equal((WELCOME, 15), (Playing, game.Owned("Tana Leaves")));
    }

    [Fact]
    public void A_story_ends_after_its_fight_before_any_note_can_take_its_moment()
    {
        var catalogue = TestGame.LoadContent().All<LessonCatalogue>().Single();
        using var game = TestGame.Start();
        var story = game.MeetLesson("The Miller's Tab");
        game.FollowLesson();
        game.Travel("Miller's Weir", Player.heroes[0]);
        game.Explore("Bramble Toll");
        // Makes every tutorial, story and guide in the catalogue a candidate once the fight is
        // over, so that the story has to win against all of them. The names are looked up again in
        // the running game, since the catalogue comes from a separately loaded library.
        LessonSetUp.TeachOnly([.. catalogue.tutorials.Concat(catalogue.storiesAndGuides)
            .Select(lesson => game.Lesson(lesson.name))]);

        GameManager.instance.SetGameState(GameState.Heroes);
        game.RunFor(1);

        Assert.Equal(story.name, Playing);
    }

    [Fact]
    public void A_lesson_that_is_due_waits_until_the_card_over_its_screen_is_closed()
    {
        using var game = TestGame.Start();
        LessonSetUp.TeachOnly(game.Lesson(WELCOME));
        game.Click("menuCodex");

        // Asks for a check while the codex card covers the screen. 30 seconds without a lesson
        // show that it is held back, and closing the card must release it within .6 seconds.
        GameManager.instance.RequestCheckTutorial();
        game.RunFor(30);
        Assert.Null(Playing);

        game.Click(QuickView.CLOSE_BUTTON_OBJECT_NAME);
        game.RunUntil(() => Playing == WELCOME, .6f);
    }

    [Fact]
    public void With_tutorials_switched_off_stories_and_rescues_still_come()
    {
        using var game = TestGame.Start(meetsLessons: true);
        // The welcome still plays with the preference set, but after it no further tutorial
        // follows within a second.
        Preferences.SetBool(SetupOptions.PREFERENCE_DisableTutorials, true);
        game.RunUntil(() => Playing == WELCOME, 2);
        game.FollowLesson();
        game.RunFor(1);
        Assert.Null(Playing);

        // An empty purse is what the rescue reacts to; going to the shelves and back gives the
        // scheduler a change of screen at which to notice it.
        Player.gold = 0;
        game.Click("menuShelves");
        game.Click("navBack");
        game.RunUntil(() => Playing == "Aunt's Basket", 1);
    }

    [Fact]
    public void The_first_errand_is_explained_only_while_it_is_still_an_offer()
    {
        using var game = TestGame.Start();
        game.Enlist();
        game.RunUntil(() => Player.availableMissions > 1, 600);
        // Accepting the errand ends its time as an offer, so opening the mission board afterwards
        // must not bring the lesson that explains it.
        Assert.True(MissionBoard.Accept(Player.activeMissions[0]));

        GameManager.instance.SetGameState(GameState.Missions);

        Assert.Throws<VisitException>(() => game.AwaitLesson(game.Lesson("The Board")));
    }

    [Fact]
    public void A_new_game_is_spared_the_tutorials_that_this_device_has_seen_but_gets_its_welcome()
    {
        using var game = TestGame.Start();
        game.MeetLesson("The Kettle");
        // Quitting leaves the mark on this device that The Kettle has been seen. The welcome is
        // then followed to its end, so both lessons are known here before the new game is begun.
        LessonSetUp.View.QuitTutorialButtonClick(confirmed: true);
        game.MeetLesson(WELCOME);
        game.FollowLesson();
        LessonSetUp.TeachOnly(game.Lesson("The Kettle"), game.Lesson(WELCOME));

        game.Click("menuOptions");
        game.Click("tabSavedGames");
        game.Click("Game#1-LocalSave2/GameButton");
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);

        game.RunUntil(() => Playing == WELCOME, 7);
        // The Kettle was not played in the new game, so its completed state can only come from the
        // device. The welcome played again although it was known too.
        Assert.True(game.Lesson("The Kettle").State.isComplete);
    }

    [Fact]
    public void A_shop_from_before_the_lessons_hears_only_of_what_is_new_to_it()
    {
        using var game = TestGame.Start();
        // Builds a shop with a past: 40 crafted items, potions sold, 12 trades and goods in stock.
        // Lessons are switched on only just before the restart, so the game meets them for the
        // first time with this progress already made.
        game.CountAsCrafted(40);
        Player.GetItemTemplateHistoryByUID(game.Kind("Small Healing Potion").uid).RecordSoldInShop(9, 9);
        Player.numberOfTrades = 12;
        game.GiveItem("Tana Leaves", 30);
        game.GiveItem("Small Healing Potion", 4);

        game.MeetsLessons = true;
        game.Restart();

        game.RunUntil(() => Playing is not null, 2);
        Assert.Equal("Somebody to Send Out", Playing);
    }

    [Fact]
    public void A_story_rests_through_a_lost_fight_and_a_restart_and_pays_into_the_storage_when_bags_are_full()
    {
        using var game = TestGame.Start();
        game.MeetLesson("Wenna's Churn");
        game.FollowLesson();
        var weakling = game.Enlist("Balladeer", "Tam Hollin");
        // With one point of health the hero loses the fight, which must leave the story open
        // without ending it.
        weakling.currentHealth = 1;
        Assert.False(game.Travel("Gander Pond", weakling).IsVictory);

        game.Restart();
        var story = game.Lesson("Wenna's Churn");
        // Neither the defeat nor the restart may count as the end of the story; only the later
        // trip with another hero brings it.
        Assert.Throws<VisitException>(() => game.AwaitLesson(story));

        game.Travel("Gander Pond", Player.heroes[0]);
        game.AwaitLesson(story);
        game.EmptyInventory(0);
        game.PressKey(Key.Escape);
        game.FollowLesson();
        // With no room in the bags the reward must land in storage, as one stack of 6.
        // Assert.Single also fails if it were split or paid twice.
        Assert.Equal(6, Assert.Single(Player.storage).quantity);
    }

    [Theory]
    [InlineData("Wenna's Churn", "Gander Pond")]
    [InlineData("The Miller's Tab", "Miller's Weir")]
    public void A_story_that_was_won_ends_although_another_party_comes_home_first(string name, string place)
    {
        using var game = TestGame.Start();
        game.MeetLesson(name);
        game.FollowLesson();
        game.Enlist("Haymaker", "Osk", 12);
        // The fight is won and settled, but GoHome is not called on the result. The victory
        // therefore has to survive the restart and the return of a different party from Tana
        // Meadow before the story ends.
        Assert.True(ExpeditionResult.Settle(game.LetComeHome(game.Send(place, Player.heroes[0])))!.IsVictory);

        game.Restart();
        game.Travel("Tana Meadow", Player.heroes[1]);
        game.AwaitLesson(game.Lesson(name));
    }

    [Theory]
    [InlineData("Wenna's Churn", "Gander Pond")]
    [InlineData("The Miller's Tab", "Miller's Weir")]
    public void A_story_waits_for_the_party_that_is_already_at_its_place(string name, string place)
    {
        using var game = TestGame.Start();
        game.MeetLesson(name);
        // Resetting the state makes the story due again as if untouched. The party is then sent to
        // its place first, and the story may begin only after that trip has been settled and the
        // party has gone home.
        game.Lesson(name).State.Reset();
        TutorialManager.instance.PauseTutorial();
        var trip = game.Send(place, Player.heroes[0]);
        Assert.Throws<VisitException>(() => game.AwaitLesson(game.Lesson(name)));

        ExpeditionResult.Settle(game.LetComeHome(trip))!.GoHome();
        game.AwaitLesson(game.Lesson(name));
    }

    [Theory]
    [InlineData("Something for the Belt", 0, "Small Healing Potion", 1)]
    [InlineData("Strong Tea", 0, "Strong Tea", 1)]
    [InlineData("A Second Apron", 2, "Barn Wool", 6)]
    public void A_lesson_that_begins_anew_gives_nothing_twice(string name, int notes, string gift, int count)
    {
        using var game = TestGame.Start();
        var lesson = game.MeetLesson(name);
        // Follows the given number of steps before the break, so that the gift may already have
        // been handed over. For A Second Apron that is two steps, and a complete second run must
        // still leave 6 Barn Wool, not 12.
        for (var i = 0; i < notes; i++)
            game.FollowStep();
        TutorialManager.instance.PauseTutorial();
        if (notes > 0)
            GameManager.instance.ReturnToMainMenu();

        game.AwaitLesson(lesson);
        game.FollowLesson();

        Assert.Equal(count, game.Owned(gift));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lesson_cut_short_by_a_restart_or_a_copy_from_the_cloud_soon_begins_anew(bool isCopy)
    {
        using var game = TestGame.Start();
        game.MeetLesson("The Kettle");
        // The copy goes through JSON and back, so it holds only what a save would hold, and it
        // replaces the player while the program keeps running. The other branch starts the program
        // anew.
        if (isCopy)
            GameManager.instance.ResetPlayerToLoaded(
                Persistence.CreateFromJSONString(Persistence.toJSONString(Player), false), 1);
        else
            game.Restart(settles: false);
        LessonSetUp.TeachOnly(game.Lesson("The Kettle"));

        game.RunUntil(() => Playing == "The Kettle", 10);
    }

    [Theory]
    [InlineData("The Kettle", 4, "Still on the Bench")]
    [InlineData("Home Again", 0, "Home Again")]
    public void Who_comes_back_after_a_lesson_was_cut_short_is_told_what_to_do(string name, int notes, string next)
    {
        using var game = TestGame.Start();
        game.MeetLesson(name);
        for (var i = 0; i < notes; i++)
            game.FollowStep();

        game.Restart(settles: false);
        // Home Again is its own successor, so Distinct keeps it from being handed over twice.
        // After four steps of The Kettle, Still on the Bench must come in its place.
        LessonSetUp.TeachOnly([.. new[] { name, next }.Distinct().Select(game.Lesson)]);

        game.RunUntil(() => Playing == next, 10);
        // Following the lesson to its end shows that its steps can still be done in the
        // half-finished situation.
        game.FollowLesson();
    }

    [Theory]
    [InlineData("Paper on the Nail", "The Board")]
    [InlineData("Written Down", "Who Does What")]
    [InlineData("Still on the Bench", "The Kettle")]
    public void What_leads_to_a_lesson_is_not_told_where_that_is_known_from_another_game(string name, string known)
    {
        using var game = TestGame.Start();
        var lesson = Interrupt(game, name);
        // The mark is set on the device before SyncTutorials runs, so that the running game can
        // take it into account. The leading lesson was due until then, and must now stay away.
        TutorialManager.MarkTutorialCompleteOnDevice(game.Lesson(known).uid);
        LessonSetUp.TeachOnly(game.Lesson(known));
        TutorialManager.instance.SyncTutorials();

        Assert.Throws<VisitException>(() => game.AwaitLesson(lesson));
    }

    [Fact]
    public void Haggling_is_taught_over_an_offer_that_can_be_made()
    {
        using var game = TestGame.Start();
        var lesson = game.Lesson("Watch the Face");
        // One gold piece leaves no offer to be made, so the lesson must wait on the same page
        // where 100000 gold later brings it.
        Player.gold = 1;
        game.OpenTrade(isBuying: false, "Ott Lamprey");
        game.Click("navForward");
        Assert.Throws<VisitException>(() => game.AwaitLesson(lesson));

        game.PressKey(Key.Escape);
        Player.gold = 100000;
        game.Click("navForward");
        game.AwaitLesson(lesson);
    }

    [Theory]
    [InlineData("Something to Wear", "tabSkills", "tabSummary")]
    [InlineData("Something for the Belt", "tabSkills", "tabSummary")]
    [InlineData("Good at Something", "tabSkills", "tabStats")]
    public void A_lesson_waits_for_the_page_that_it_speaks_of(string name, string otherPage, string page)
    {
        using var game = TestGame.Start();
        // The lesson is due from here on, so the page alone decides. It must not come on the other
        // page, and must come within two seconds of opening its own.
        var lesson = Interrupt(game, name);
        game.Click(otherPage);
        Assert.Throws<VisitException>(() => game.AwaitLesson(lesson));

        game.Click(page);
        game.RunUntil(() => Playing == name, 2);
    }

    [Theory]
    [InlineData("One Door Too Many", "menuHeroes")]
    [InlineData("The Long Way Round", "menuHeroes", "Haymaker_action")]
    public void What_should_be_known_before_the_mill_is_not_told_in_it(string name, params string[] way)
    {
        using var game = TestGame.Start();
        var lesson = Interrupt(game, name);
        GameManager.instance.ReturnToMainMenu();
        game.Travel("The Mill Door", game.Enlist("Haymaker", "Osk", 30), Player.heroes[0]);
        // Clicks through the controls in the order given, to reach the screen where the lesson
        // would otherwise be due. The party is at The Mill Door by then, and that must keep it
        // away.
        Array.ForEach(way, game.Click);

        Assert.Throws<VisitException>(() => game.AwaitLesson(lesson));
    }

    [Fact]
    public void A_saved_step_that_the_lesson_no_longer_has_resumes_as_its_last()
    {
        using var game = TestGame.Start();
        // Imitates a save whose step number, 9, lies past the end of the story. It must neither
        // fail nor be dropped, but be playable to its end and pay its potions.
        var story = game.Lesson("Page Two: The Ferry");
        (story.State.isStarted, story.State.currentStepNumber) = (true, 9);

        game.AwaitLesson(story);
        game.FollowLesson();

        Assert.Equal(4, game.Owned("Healing Potion"));
    }

    [Theory]
    [InlineData("menuCrafter", "TutorialUI.PopStates 1", "did you mean 'menuCrafters'")]
    [InlineData("menuCrafters", "TutorialUI.PopStates", "in vain")]
    [InlineData("menuCrafters", "TradingWindow.PopState", "in vain")]
    [InlineData("menuCrafters", "TutorialUI.HighlightWorldMap Nowhere", "in vain")]
    public void The_content_check_finds_a_step_that_names_what_no_screen_has(string control, string call, string fault)
    {
        var content = TestGame.LoadContent();
        var step = content.Find<TutorialLesson>("The Kettle")!.steps[0];
        // Every row spoils one thing and leaves the other right: a control name in the first, the
        // broadcast in the rest. Assert.Single below therefore also proves that the right half
        // raises no error.
        step.allowedOtherObjects[0].otherObjectName = control;
        step.onStartStepBroadcast = [TutorialBroadCastMethod.FromText(call)];

        new LessonCheck().Check(content, content.Report);

        Assert.Contains(fault, Assert.Single(content.Report.Errors).ToString());
    }

    [Fact]
    public void The_content_check_finds_an_outline_that_would_not_answer()
    {
        var content = TestGame.LoadContent();
        var step = content.Find<TutorialLesson>("Behind the Window")!.steps.Find(step => step.showNextStepButton)!;
        // The step moves on by its next button, yet outlines an object. With interactions off,
        // that outline would invite a touch that does nothing, and this must be reported as the
        // only error.
        step.allowedOtherObjects[0].allowInteractions = false;

        new LessonCheck().Check(content, content.Report);

        Assert.Contains("no touch", Assert.Single(content.Report.Errors).ToString());
    }

    /// <summary>Brings the game to where the lesson is due, as if it had never begun.</summary>
    private static TutorialLesson Interrupt(TestGame game, string name)
    {
        // Meeting the lesson sets up all that it needs; the pause takes it off the screen and the
        // reset clears its progress. What starts it afterwards is the scheduler alone, which is
        // what callers test.
        var lesson = game.MeetLesson(name);
        TutorialManager.instance.PauseTutorial();
        lesson.State.Reset();
        return lesson;
    }
}
