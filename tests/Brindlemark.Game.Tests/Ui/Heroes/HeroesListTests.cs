/*
 * Plays the list of heroes in a running game: hiring, sorting, and the one action button of a row,
 * which leads to the map, a hastening offer, a trip's results or a revival depending on how the
 * hero fares. A test puts heroes into the wanted condition, opens the list and presses a row's
 * controls, which are named after the hero's class. The same list also serves to choose party
 * members, and the dialogs for videos and revivals are tested from here. Waiting matters
 * throughout, since trips, videos and windows need game time to run their course.
 */
using Brindlemark.Game.Ui.Expeditions;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Tests;

public sealed class HeroesListTests : IDisposable
{
    /// <summary>
    /// The hire entry is a row of the list itself. It is absent while a party member is chosen, so
    /// it also tells the two uses of the list apart.
    /// </summary>
    private const string HIRE = "Hire_Hire New Hero_Action";

    private readonly TestGame game = TestGame.Start();

    private static PlayerData Player => PlayerData.instance;

    private static GameState State => GameManager.instance.gameState;

    /// <summary>
    /// Read from the screen on each use and in the order of the rows, so it serves to check sorting
    /// and filtering alike.
    /// </summary>
    private IEnumerable<string> Names => game.FindAll("HeroesList/HeroName").Select(game.Text);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_hero_of_each_class_is_hired_dressed_and_paid_for_once_and_is_there_after_a_restart()
    {
        game.Click("menuHeroes");
        foreach (var (index, kind) in HeroClassDatabase.instance.heroClassDefinitions.Index())
        {
            // Set anew for each hire, so whatever the next hero costs, exactly 7 must remain.
            // Those 7 are also too little for the hire tried after the loop.
            Player.gold = GameManager.instance.priceForNextHero + 7;
            game.Click(HIRE);
            // The first class is already selected when the window opens, so only the later ones
            // need a press. The check of heroClass below covers both cases.
            if (index > 0)
                game.Click($"Class{index}");
            game.Click("ChoosePerk");
            // A different perk is taken for each class, which tries several entries of the list in
            // one go.
            game.Click($"ChooseAction_{index}");
            // The doubled braces are literal ones: for index 2 the name typed is <b>{2}, which
            // holds markup and a placeholder and must survive both the list and the restart
            // unchanged.
            game.Type("NameField", $"<b>{{{index}}}");
            // The double press must hire and charge once, or the count of heroes would run ahead
            // of index + 1.
            game.DoubleClick("navForward");

            var hero = Player.heroes[^1];
            Assert.Equal((index + 1, 7, GameState.Heroes), (Player.heroCount, (int)Player.gold, State));
            // No perk points are left because the perk chosen while hiring has used the one a new
            // hero gets.
            Assert.Equal((kind, hero.maxHealth, 0),
                (hero.heroClass, hero.currentHealth, HeroTraining.PerkPoints(hero)));
            Assert.Equal((false, HeroActivity.Ready), (hero.rightHandEmpty, HeroTrips.ActivityOf(hero)));
        }

        game.Click(HIRE);
        Assert.Equal(DisplayErrorMessage.NOT_ENOUGH_GOLD, game.Text("ErrorLine"));
        game.Restart();
        game.Click("menuHeroes");
        Assert.Equal(Enumerable.Range(0, 7).Select(index => $"<b>{{{index}}}"), Names);
    }

    /// <summary>
    /// Levels 2, 9 and 5 and Cob's absence give each order its own result. Order 0 puts Bea last at
    /// level 9 and order 1 reverses it; order 2 starts with Cob, who is away; 4 and 5 go by class,
    /// with Dot before Ann in both since her level is higher; 6 and 8 go by name.
    /// </summary>
    [Theory]
    [InlineData(0, "Cob Ann Dot Bea")]
    [InlineData(1, "Bea Dot Ann Cob")]
    [InlineData(2, "Cob Bea Dot Ann")]
    [InlineData(4, "Dot Ann Cob Bea")]
    [InlineData(5, "Bea Cob Dot Ann")]
    [InlineData(6, "Ann Bea Cob Dot")]
    [InlineData(8, "Dot Cob Bea Ann")]
    public void The_stored_order_sorts_the_rows(int order, string expected)
    {
        game.Enlist("Doorward", "Ann", 2);
        game.Enlist("Pocketeer", "Bea", 9);
        game.Send("Tana Meadow", game.Enlist("Hedgebow", "Cob"));
        game.Enlist("Doorward", "Dot", 5);
        // Stored before the list is shown, as the list takes its order from there. The check below
        // also sees that showing it does not change the setting.
        Preferences.SetInt(HeroesList.HEROESLIST_SORTORDER, order);
        game.ShowHeroes();
        Assert.Equal((expected, order), (string.Join(' ', Names), Preferences.GetInt(HeroesList.HEROESLIST_SORTORDER)));
    }

    [Fact]
    public void One_button_leads_to_the_map_counts_the_trip_down_and_then_opens_its_results()
    {
        var hero = game.Enlist();
        game.Click("menuHeroes");
        game.Click("Doorward_action");
        Assert.Equal((GameState.QuestMap, hero), (State, MapPanel.instance!.selectedHero));
        game.Click("navBack");

        var trip = game.Send("Tana Meadow", hero);
        trip.secondsToCompleteExpedition = 90;
        // 90 less 30.5 leaves 59.5 seconds, which the bar rounds up to 60.
        game.RunFor(30.5f);
        Assert.Equal(("60s", "Tana Meadow"), (game.Text("StateBar"), game.Text("Whereabouts")));

        game.Click("navBack");
        Assert.False(game.IsShown("menuHeroesBadge"));
        // Longer than the minute still to run, so the trip ends away from the list and the badge
        // in the menu has to appear there.
        game.RunFor(61);
        Assert.True(game.IsShown("menuHeroesBadge"));

        // Without a free slot the loot cannot be taken: the list stays, and the overflow mark
        // counts the items that wait. Once there is room, the same button works.
        game.EmptyInventory(0);
        game.Click("menuHeroes");
        game.Click("claim_victory");
        Assert.Equal((DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE, GameState.Heroes),
            (game.Text("ErrorLine"), State));
        Assert.Equal($"{trip.lootItems.Count}", game.Text("Overflow"));

        game.EmptyInventory(9);
        game.Click("claim_victory");
        game.RunFor(3);
        game.Click("ExpeditionDone");
        game.RunFor(1);
        Assert.Equal((GameState.Heroes, hero.effectTargetHP), (State, game.Text("StateBar")));
        game.Click("navBack");
        // The badge goes only when the results have been claimed, not when they were merely
        // refused.
        Assert.False(game.IsShown("menuHeroesBadge"));
    }

    [Fact]
    public void A_fight_that_is_still_being_computed_has_no_results_yet()
    {
        var hero = game.Enlist();
        game.ShowHeroes();
        game.Send("Old Clay Pit", hero).HastenExpedition(false, 1, 0, false);
        HeroesList.RefreshList!(false);
        // Calls the entry's handler directly while the fight is being computed. It must leave the
        // list as it is instead of opening results that do not exist yet.
        game.Stage.Root.Find<ChooseHeroEntry>()!.HeroActionClick();
        Assert.Equal(("Finalizing...", GameState.Heroes), (game.Text("StateBar"), State));
        // Waits for the text instead of a fixed time, as the end of the computation is not set in
        // seconds.
        game.RunUntil(() => game.Text("StateBar") == "Complete");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_video_ends_one_trip_once_or_all_of_them(bool cascades)
    {
        // A static setting, which outlives a single test, so both rows set it themselves.
        ChooseHeroEntry.cascadeHastening = cascades;
        ExpeditionData[] trips =
            [game.Send("Tana Meadow", game.Enlist()), game.Send("Old Clay Pit", game.Enlist("Hedgebow", "Cob"))];
        // Ten minutes keep either trip from ending by itself, so a completed one owes it to the
        // video.
        Array.ForEach(trips, trip => trip.secondsToCompleteExpedition = 600);
        game.ShowHeroes();
        game.Click("Doorward_action");
        game.Click(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.RunUntil(() => game.IsShown("claim_victory"), 20);
        // Without cascading the second trip goes on and one hastening is counted. With it both
        // trips end and two are counted.
        Assert.Equal((cascades, cascades ? 2 : 1, false),
            (trips[1].isTimeComplete, Player.numberOfHastenedExpeditions, DialogBox.isShowingDialog));
    }

    /// <summary>
    /// Offline there is no offer, however long the trip. Online, 5 seconds are too few and 8 are
    /// enough, so the limit lies between them.
    /// </summary>
    [Theory]
    [InlineData(600, false, "Hasten not available")]
    [InlineData(5, true, "You cannot hasten the expedition at this time")]
    [InlineData(8, true, "Watch a Video Ad to complete the Expedition?")]
    public void Hastening_is_offered_only_while_it_is_worth_a_video(int seconds, bool isOnline, string answer)
    {
        Preferences.SetInt(Network.PREFERENCE_REACHABLE, isOnline ? 1 : 0);
        game.Send("Tana Meadow", game.Enlist()).secondsToCompleteExpedition = seconds;
        game.ShowHeroes();
        game.Click("Doorward_action");
        Assert.True(game.Shows(answer));
        // Nobody answers the dialog, so it has to close by itself. Nine seconds outlast the trips
        // of 5 and 8 seconds, after which there would be nothing left to hasten.
        game.RunFor(9);
        Assert.False(DialogBox.isShowingDialog);
    }

    [Fact]
    public void A_video_watched_over_the_results_boosts_the_experience_of_the_next_trip()
    {
        var hero = game.Enlist();
        game.LetComeHome(game.Send("Tana Meadow", hero));
        game.ShowHeroes();
        game.Click("claim_victory");
        game.RunFor(3);
        game.Click(AdPlacements.BOOST_XP);
        // The results can be closed only after the video is over, so the test waits for its end
        // and not just for its start.
        game.RunUntil(() => !AdManager.showingInterstitial, 20);
        game.Click("ExpeditionDone");
        game.RunFor(1);
        Assert.Equal(10, game.Send("Tana Meadow", hero).expeditionBoostXPFactor);
    }

    [Fact]
    public void The_fallen_are_revived_for_their_price_or_a_video_whatever_their_plan()
    {
        var hero = game.Enlist(name: "{0} <i>", level: 4);
        // An empty plan would normally stop the hero, which shows that being fallen is looked at
        // first. Gold is one short of the price of 1,000.
        hero.currentBattlePlan.heroActions.Clear();
        (hero.currentHealth, Player.gold) = (0, 999);
        game.ShowHeroes();
        game.Click("Doorward_action");
        Assert.Equal("Do you wish to revive {0} <i>?", game.Text("dialogMessage"));
        game.Click(DialogBox.DIALOG_BUTTON_1_NAME);
        Assert.Equal((DisplayErrorMessage.NOT_ENOUGH_GOLD, 0), (game.Text("ErrorLine"), hero.currentHealth));

        Player.gold = 2000;
        // The dialog stayed open after the refusal, so its button can be pressed again. The double
        // press pays once: 2000 becomes 1000.
        game.DoubleClick(DialogBox.DIALOG_BUTTON_1_NAME);
        Assert.Equal((1000, hero.maxHealth, false), ((int)Player.gold, hero.currentHealth, DialogBox.isShowingDialog));

        // Now that the hero stands again, the same button gets as far as the empty plan and
        // reports it.
        game.Click("Doorward_action");
        Assert.Equal((true, GameState.Heroes), (game.Shows("{0} <i> has an Invalid Battle Plan"), State));

        hero.currentHealth = 0;
        game.Click("Doorward_action");
        game.Click(DialogBox.DIALOG_BUTTON_AD_NAME);
        game.RunUntil(() => hero.currentHealth > 0, 20);
        // The video costs no gold, but it starts the wait until the next one.
        Assert.Equal((1000, true), ((int)Player.gold, Player.secondsUntilNextShow > 0));
    }

    [Fact]
    public void A_party_is_offered_only_those_who_are_free_and_a_refresh_does_not_end_the_choice()
    {
        var leader = game.Enlist(name: "Leader");
        game.Enlist("Hedgebow", "Free");
        game.Enlist("Poulticer", "Fallen").currentHealth = 0;
        game.Enlist("Haymaker", "Planless").currentBattlePlan.heroActions.Clear();
        game.Send("Tana Meadow", game.Enlist("Balladeer", "Away"));
        game.ShowDetails(leader);
        string? chosen = null;
        // Takes the place of the party panel and records who was handed over, so a wrong or early
        // choice shows up as a name.
        BeginExpeditionPanel.AddHeroToParty = hero => chosen = hero.name;

        // The ids passed in are those already in the party, which is why the leader is missing
        // from the names below.
        HeroesList.OnDisplayHeroesForQuest!([leader.uniqueUnitId]);
        // Neither of these two steps may turn the choice back into the ordinary list, which would
        // show all heroes and the hire row.
        game.Minimise(1);
        HeroesList.RefreshList!(true);
        Assert.Equal(("Free Planless", false), (string.Join(' ', Names), game.IsShown(HIRE)));
        // Pressing the class part of a row chooses nobody, and the hero without a plan is listed
        // but cannot be chosen.
        game.Click("Hedgebow_type");
        game.Click("Haymaker_action");
        Assert.Equal((GameState.ChooseNewPartyMember, null), (State, chosen));

        game.Click("Hedgebow_action");
        Assert.Equal((GameState.HeroDetails, "Free"), (State, chosen));
        game.ShowHeroes();
        Assert.Equal((5, true), (Names.Count(), game.IsShown(HIRE)));
    }

    [Fact]
    public void A_hero_whose_expedition_has_vanished_is_at_home_again_and_lessons_find_rows_by_their_place()
    {
        var hero = game.Enlist();
        game.EarnLevels(hero);
        // No expedition has this id, so the hero would stay away for good if showing the list did
        // not clear the assignment.
        hero.AssignToExpedition(1, "lost");
        game.ShowHeroes();
        Assert.False(hero.isOnExpedition);

        var list = (HeroesList)game.Find("HeroesList");
        // With this setting a row's controls are named by position instead of class, so a lesson
        // can point to Hero_0 whoever that is. The suffix _levelled comes from the level earned
        // above.
        Preferences.SetInt(TutorialStep.NAMING_CONVENTION, 1);
        list.TutorialHideAlreadyHiredHeroes();
        Assert.Equal((0, true), (Names.Count(), game.IsShown(HIRE)));
        list.TutorialRefreshList();
        Assert.True(game.IsShown("Hero_0_action") && game.IsShown("Hero_0_type_levelled"));
    }

    /// <summary>
    /// The price is 1,000: exactly that much pays and leaves 0, 999 is refused and kept, and the
    /// video leaves the gold alone. In all four cases the dialog ends up closed.
    /// </summary>
    [Theory]
    [InlineData(1000, "navForward", true, 0)]
    [InlineData(999, "navForward", false, 999)]
    [InlineData(1000, "navBack", false, 1000)]
    [InlineData(1000, "ReviveByVideo", true, 1000)]
    public void The_revive_dialog_revives_when_it_is_paid_and_closes_either_way(
        int gold, string control, bool isRevived, int goldLeft)
    {
        var (hero, revivals) = (game.Enlist(level: 4), 0);
        (hero.currentHealth, Player.gold) = (0, gold);
        game.ShowHeroes();
        DialogReviveHero.ShowRequestReviveHero!(hero, () => revivals++);
        Assert.Equal("1,000", game.Text("DialogReviveHero/Gold"));

        game.Click(control);
        game.RunUntil(() => State == GameState.Heroes, 20);
        // Reports a finished video after the dialog has closed. The count must not move, so a late
        // report revives nobody, nor anyone a second time.
        DialogReviveHero.RequestAdCompletedCallback!(AdPlacements.REVIVE_HERO);
        Assert.Equal((isRevived ? 1 : 0, goldLeft, false), (revivals, (int)Player.gold, game.IsShown("navForward")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_that_was_earned_while_fallen_is_marked_at_the_revival(bool isOnPage)
    {
        var hero = game.Enlist();
        hero.currentHealth = 0;
        // Exactly the experience that is missing, so one level is earned and not yet claimed while
        // the hero lies fallen.
        hero.IncrementExperience(hero.xpUntilNextLevel, false);
        if (isOnPage)
            game.ShowDetails(hero);
        else
            game.ShowHeroes();

        // Nothing reopens the screen after this. The portrait already on show has to pick up its
        // mark from the revival, on the page as well as in the list.
        hero.Revive(null);
        game.RunFor(.1f);

        Assert.True(game.Stage.Root.Find<HeroPortrait>()!.HasLevelUp);
    }
}
