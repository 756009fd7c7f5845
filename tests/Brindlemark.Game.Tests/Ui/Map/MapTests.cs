/*
 * Plays the world map as a player would: opening it for a hero, turning its pages, choosing
 * places, sending parties and collecting results. Tests start their own game, prepare the world
 * with its helpers, and then click or drag on the panel or ask MapRules directly what a place
 * allows. Regions lie side by side as pages, while a dungeon has a map of its own that a party
 * enters by its gate and must leave by an exit. Game state and panel are static, so the helpers
 * below read them afresh, and a few tests check what survives a restart or a visit to another
 * screen.
 */
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Tests;

public class MapTests
{
    /// <summary>
    /// Looked up at each use and not kept, so that a test which restarts the game reads the current
    /// manager.
    /// </summary>
    private static GameState State => GameManager.instance.gameState;
    private static MapPanel Map => MapPanel.instance!;

    [Fact]
    public void A_hero_is_sent_from_the_list_and_found_on_the_map_after_a_restart()
    {
        using var game = TestGame.Start();
        game.PlanTrip("Tana Meadow", game.Enlist());
        // The second click of the pair must not send the party twice, which the single active
        // expedition below confirms.
        game.DoubleClick("navForward");
        Assert.Equal(GameState.Heroes, State);
        Assert.Single(PlayerData.instance.activeExpeditions);

        game.Restart();
        // The hero is taken from the player data again, since the one enlisted earlier belongs to
        // the game before the restart.
        game.ShowMap(PlayerData.instance.heroes[0]);
        game.Click("Tana Meadow");
        Assert.Equal(GameState.QuestMap, State);
        Assert.NotNull(View("Tana Meadow").Find("imageQuestingHeroActive"));

        // The trip ends within this time, so the next click on the same place opens its result.
        game.RunFor(21);
        game.Click("Tana Meadow");
        CloseResult(game);
        Assert.Equal(GameState.QuestMap, State);
        Assert.False(game.IsShown("imageQuestingHeroActive"));
    }

    /// <summary>
    /// A page is 1440 units wide and a quarter of it is 360. The factor in the drag makes 360 into
    /// 360.36, just enough to turn the page, while 350 becomes 350.35 and falls short.
    /// </summary>
    [Theory]
    [InlineData(-360, "The Kettlebacks")]
    [InlineData(-350, "Lower Soggering")]
    [InlineData(360, "The Apron")]
    public void A_swipe_over_a_quarter_of_the_page_turns_it_even_from_a_place(float way, string reached)
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        game.Explore("Last Lamp");
        game.ShowMap(hero, "Lower Soggering");

        // The drag begins on top of a place, which must not be opened by it: the state is still
        // the map afterwards.
        var start = game.Find("Plank Landing").WorldCentre;
        game.Drag(start, start + new Vector2(way * 1.001f, 0));
        game.RunFor(1);

        Assert.Equal((GameState.QuestMap, reached), (State, game.Text("MapNamePlate")));
        Assert.Equal((game.World(reached).uid, game.World(reached)), (hero.lastWorldViewed, Map.focusMap.worldData));
    }

    [Fact]
    public void The_paper_follows_the_hand_with_a_rustle_and_slips_back_when_let_go_too_soon()
    {
        using var game = TestGame.Start();
        game.ShowMap(game.Enlist());
        game.RunFor(1);
        var (start, sound) = (game.Find("Tana Meadow").WorldCentre, SoundManager.instance);

        // There is nothing to the left of the first region.
        foreach (var (way, moved) in new[] { (200, 0), (-200, -200) })
        {
            // Silences earlier effects, so that the check below hears only the rustle of this
            // drag.
            sound.StopEffects();
            game.Stage.Pointer.Press(start);
            game.Stage.Pointer.Move(start + new Vector2(way, 0));
            game.RunFrame();
            Assert.Equal((moved, moved != 0), (Map.focusMap.WorldRect.Left, sound.effectsArePlaying));
            // The neighbouring page is shown only while the paper is pulled aside, and is hidden
            // again once it has slipped back.
            Assert.Equal(moved != 0, Map.rightMap.IsShown);

            // 200 units are less than the quarter page needed to turn, so letting go brings the
            // paper back to zero and ends the sound.
            game.Stage.Pointer.Release(start + new Vector2(way, 0));
            game.RunFor(.3f);
            Assert.Equal((0, false, false),
                (Map.focusMap.WorldRect.Left, sound.effectsArePlaying, Map.rightMap.IsShown));
        }
    }

    [Fact]
    public void The_arrows_page_through_the_regions_one_slide_at_a_time_and_stop_at_both_ends()
    {
        using var game = TestGame.Start();
        game.ShowMap(game.Enlist());
        Assert.False(game.IsShown("MapScrollLeft"));

        foreach (var first in (string[])["Plank Landing", "Simmer Pass", "Whisper Shelf"])
        {
            game.Click("MapScrollRight");
            // Asks for another page while the first slide is under way. The request must be
            // ignored, or the loop would find itself one region too far.
            Map.ScrollRight();
            game.RunUntil(() => !Map.isScrolling);
            Assert.Equal(Map.focusMap, View(first).Lineage().OfType<WorldMap>().Single());
        }
        Assert.False(game.IsShown("MapScrollRight"));
        // The lookup by name no longer finds a place on a page that has been left behind.
        Assert.Null(WorldMapLocationView.GetWorldMapLocationViewByName("Tana Meadow"));

        game.Click("MapScrollLeft");
        // Another screen covers the map before the test waits for the slide to end. On return the
        // page must be the one that was asked for, lying at zero and not stuck halfway.
        GameManager.instance.PushGameStateToStack(GameState.Inventory);
        GameManager.instance.PopGameStateFromStack();
        game.RunFrame();
        Assert.Equal(("The Kettlebacks", 0), (game.Text("MapNamePlate"), Map.focusMap.WorldRect.Left));
    }

    /// <summary>
    /// The two refusals have different causes: one place waits for another to be won, the other for
    /// a hero of a higher level.
    /// </summary>
    [Theory]
    [InlineData("Hen Lane", "Win The Back Garden first.")]
    [InlineData("Gander Pond", "Gander Pond takes a hero of level 3.")]
    public void A_locked_place_says_what_is_lacking(string place, string reason)
    {
        using var game = TestGame.Start();
        game.Explore("Wobbly Orchard");
        game.ShowMap(game.Enlist());

        game.Click(place);

        Assert.Equal(reason, game.Text("ErrorLine"));
    }

    [Theory]
    [InlineData("Doorward", "This place asks for a Pocketeer in the lead.")]
    [InlineData("Pocketeer", null)]
    public void One_place_opens_only_to_a_leader_of_its_class(string className, string? reason)
    {
        using var game = TestGame.Start();
        game.Explore("The Warm Stairs");
        // A Pocketeer is in town in both cases, so the refusal shows that the class of the leader
        // counts and not who has been enlisted.
        game.Enlist("Pocketeer", "Hob Underbough", 30);
        game.ShowMap(game.Enlist(className, "Maribel Rook", 30), "The Kettlebacks");

        game.Click("The Tinkers' Lock-Up");

        // The error line is read only when a refusal is expected; otherwise the check is the
        // change of state below.
        Assert.Equal(reason, reason is null ? null : game.Text("ErrorLine"));
        Assert.Equal(reason is null, State == GameState.BeginExpedition);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Locks_swing_for_as_long_as_the_option_is_on(bool isOn)
    {
        using var game = TestGame.Start();
        WorldMapLocationView.bShakeLock = isOn;
        game.ShowMap(game.Enlist());
        // A minute passes before measuring, so a swing that dies out after a while would be
        // noticed.
        game.RunFor(60);
        var padlock = Map.focusMap.views.First(view => view.isLocked).Branch()
            .First(node => node.Name.StartsWith("MapLocked_"));
        var before = padlock.Rotation;
        game.RunFor(1);
        Assert.Equal(isOn, padlock.Rotation != before);
    }

    /// <summary>
    /// Four causes in one test: Hen Lane is locked, Tana Meadow is taken by Tobin, the hero has
    /// fallen before The Back Garden is clicked, and The Travelling Fair is not shown.
    /// </summary>
    [Fact]
    public void Locked_taken_and_hidden_places_cannot_be_chosen_nor_any_by_the_fallen()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        game.Send("Tana Meadow", game.Enlist(name: "Tobin")).HastenExpedition(false, 1, 0, false);
        game.ShowMap(hero);

        game.Click("Hen Lane");
        game.Click("Tana Meadow");
        // Health drops only now, so that the first two refusals cannot be put down to it.
        hero.currentHealth = 0;
        game.Click("The Back Garden");

        Assert.Equal(GameState.QuestMap, State);
        Assert.False(game.IsShown("The Travelling Fair"));
    }

    [Fact]
    public void A_result_is_not_opened_while_its_fight_is_still_being_worked_out()
    {
        using var game = TestGame.Start();
        var (hero, place) = (game.Champion(), game.Location("Old Clay Pit"));
        var trip = game.Send(place.name, hero);
        Assert.Equal(MapErrand.StillUnderWay, MapRules.ErrandAt(place, hero));
        trip.HastenExpedition(false, 1, 0, false);
        // The time of the trip is over but its fight has no outcome yet, so the place offers
        // neither a wait nor a result until the party has come home.
        Assert.Equal(MapErrand.Refused, MapRules.ErrandAt(place, hero));
        game.LetComeHome(trip);
        Assert.Equal(MapErrand.SeeResult, MapRules.ErrandAt(place, hero));
    }

    [Fact]
    public void A_gate_is_as_hard_as_its_last_room_before_any_monster_waits_there()
    {
        using var game = TestGame.Start();
        var (gate, hero) = (game.Location("Number Nine Lift"), game.Enlist(level: 30));
        // Read before any monsters are made, so this is a forecast and not a measurement.
        var foreseen = MapRules.DifficultyOf(gate, hero);

        var lastRoom = gate.dungeonToEnter!.locations.Last();
        lastRoom.CreateLocationMOBs([hero], 1);

        // The monsters' difficulty less the hero's level of 30, give or take 15: a room of 50 must
        // be foreseen as 5 to 35.
        Assert.InRange(foreseen, lastRoom.NPCDifficulty - 45, lastRoom.NPCDifficulty - 15);
    }

    [Fact]
    public void A_room_is_as_hard_on_the_map_as_on_its_own_sheet()
    {
        using var game = TestGame.Start();
        HeroData leader = game.Enlist(level: 9), friend = game.Enlist(level: 11);
        game.Travel("The Mill Door", leader, friend);
        var room = game.Location("The Sack Loft");
        // The order matters. This forecast is taken before the sheet is made and may be off by 8;
        // once the draft exists, map and sheet must agree exactly.
        var foreseen = MapRules.DifficultyOf(room, leader);

        var sheet = new ExpeditionDraft(room, leader, leader.expedition);

        Assert.Equal(sheet.difficulty, MapRules.DifficultyOf(room, leader));
        Assert.InRange(foreseen, sheet.difficulty - 8, sheet.difficulty + 8);
    }

    [Theory]
    [InlineData("Plank Landing")]
    [InlineData("The Tollhouse Jetty")]
    public void A_follower_s_map_opens_where_the_last_trip_went(string place)
    {
        using var game = TestGame.Start();
        var follower = game.Enlist(level: 40);
        game.Travel(place, game.Champion(), follower);
        // A follower who is no longer on an expedition has nothing to return from, and the call is
        // then skipped.
        follower.expedition?.ReturnToTown();

        Assert.Equal(game.World("Lower Soggering").uid, HeroTrips.MapFor(follower));
    }

    [Fact]
    public void A_path_lights_dot_by_dot_with_one_banner_when_its_start_has_been_explored()
    {
        using var game = TestGame.Start();
        var hero = game.Enlist();
        game.ShowMap(hero);
        // Dots carry the names of the start and the destination. The list is kept across the later
        // openings of the map, so the same dots are watched as they change.
        var dots = Map.focusMap.connectors.FindAll(dot => dot.Name.StartsWith("The Back Garden_Hen Lane_"));
        Assert.All(dots, dot => Assert.Equal(0, dot.state));

        game.Explore("The Back Garden");
        game.ShowMap(hero);
        // Right after opening, the first dot is lit and the last is not; 1.6 seconds later the
        // whole path is.
        Assert.Equal((1, 0), (dots[0].state, dots[^1].state));
        Assert.Contains("The Back Garden", game.Text("MapCelebrator"));
        game.RunFor(1.6f);
        Assert.All(dots, dot => Assert.Equal(1, dot.state));

        game.ShowMap(hero);
        // The path was celebrated at the last opening, so this one shows no banner.
        Assert.False(MapCelebrator.isShowing);
    }

    /// <summary>
    /// Follows one party through a dungeon in order, since each stage rests on the one before. The
    /// gate's result leads inside, a room's result unlocks the next room, and the exit refuses
    /// three times, for a fight under way, for a result not yet claimed and for a full inventory,
    /// before it lets the party go.
    /// </summary>
    [Fact]
    public void A_party_is_led_into_a_dungeon_through_a_room_and_out_again()
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        game.LetComeHome(game.Send("The Mill Door", hero));
        game.ShowMap(hero);
        game.Click("The Mill Door");
        CloseResult(game);
        Assert.Equal("The Undermill", game.Text("MapNamePlate"));
        Assert.True(View("The Rat Exchequer").isLocked);
        game.Click("The Grindstone");
        // The message lists both rooms that are still to be won, not only the first.
        Assert.Equal("Win The Gear Room and The Rat Exchequer first.", game.Text("ErrorLine"));

        game.Click("The Sack Loft");
        game.Click("navForward");
        AssertNoExit(game, DisplayErrorMessage.EXITING_DUNGEON_WHILE_QUESTING);
        game.LetComeHome(hero.expedition!);
        AssertNoExit(game, DisplayErrorMessage.EXITING_DUNGEON_WHILE_UNCLAIMED);
        // The tick on the finished room must lead to that room wherever it is clicked, not only at
        // its middle.
        AssertWholeTickLeadsTo(game, View("The Sack Loft"));
        game.Click("The Sack Loft");
        CloseResult(game);
        Assert.False(View("The Rat Exchequer").isLocked);

        game.Click("Flour Stairs");
        game.Click("The Sack Loft");
        Assert.True(game.IsShown("ExpeditionSummary"));
        game.PressKey(Key.Escape);
        game.Click("ExpeditionInventoryButton");
        Assert.Equal(GameState.Inventory, State);
        game.PressKey(Key.Escape);

        // No space is left at home, so the exit refuses; with 30 free it asks in a dialog, whose
        // second button leaves.
        game.EmptyInventory(0);
        AssertNoExit(game, DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE);
        game.EmptyInventory(30);
        game.Click("ExitDungeonButton");
        game.Click(DialogBox.DIALOG_BUTTON_2_NAME);
        Assert.Equal((GameState.Heroes, false), (State, hero.isOnExpedition));
        // The inventory was emptied just before, so what it holds now came home with the party.
        Assert.Contains(PlayerData.instance.inventory, slot => slot.quantity > 0);
    }

    [Fact]
    public void A_page_two_turns_away_is_not_left_as_the_last_hero_saw_it()
    {
        using var game = TestGame.Start();
        game.Explore("Simmer Pass");
        // Leaves The Tall Quiet set up for a hero of another class. Its neighbour, The
        // Kettlebacks, must be judged anew when the champion pages to it from two regions away.
        game.ShowMap(game.Enlist("Hedgebow", "Tam Hollin"), "The Tall Quiet");
        game.Click("navBack");
        game.ShowMap(game.Champion());

        for (var i = 0; i < 2; i++)
        {
            game.Click("MapScrollRight");
            game.RunFor(1.5f);
        }

        Assert.False(View("The Goat Argument").isLocked);
    }

    [Fact]
    public void Who_waits_at_a_place_follows_what_the_hero_wears_until_somebody_is_on_the_way()
    {
        using var game = TestGame.Start();
        var (bare, dressed) = (game.Enlist(level: 25), game.Enlist(level: 25));
        game.Dress(dressed, "Goatskin Vest");
        // Opening the map picks the group for the hero who looks. Looking a third time shows that
        // the choice goes back and is not kept from the hero before.
        Assert.Equal((1, 0, 1), (GroupFor(bare), GroupFor(dressed), GroupFor(bare)));

        // Leaves group 0 chosen before the party sets out. From then on the choice is fixed, so
        // the bare hero sees 0 where he saw 1 before.
        GroupFor(dressed);
        game.Send("The Goat Argument", dressed);
        Assert.Equal(0, GroupFor(bare));

        int GroupFor(HeroData hero)
        {
            game.ShowMap(hero, "The Kettlebacks");
            return game.Location("The Goat Argument").chosenMOBGroupIndex;
        }
    }

    [Fact]
    public void A_cleared_dungeon_is_celebrated_when_its_map_is_opened_and_not_after_every_other_screen()
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        game.Travel("The Mill Door", hero);
        // The party travels to the locations after the first, in the order of the list, until the
        // dungeon counts as cleared.
        foreach (var room in game.World("The Undermill").locations.Skip(1))
            game.Travel(room.name, hero);
        MapPanel.ShowMapForHero!(hero, game.World("The Undermill").uid);
        game.RunFrame();
        Assert.Equal((true, true), (hero.expedition!.isDungeonCleared, IsStamping()));

        game.RunFor(2);
        GameManager.instance.PushGameStateToStack(GameState.Inventory);
        GameManager.instance.PopGameStateFromStack();
        // The mark itself stays, but coming back from another screen does not play its stamping
        // again.
        Assert.Equal((true, false), (game.IsShown("DungeonCleared"), IsStamping()));

        bool IsStamping() => game.Find("DungeonCleared").IsTweening(Tweens.SCALE);
    }

    [Fact]
    public void The_exit_names_a_treasure_that_would_stay_behind()
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        game.EmptyInventory(30);
        game.Travel("The Mill Door", hero);
        // These fill the hero's own bag. The inventory at home has room, so the refusal below can
        // only be about the treasure that did not fit the bag.
        for (var i = 0; i < 5; i++)
            hero.currentInventory.AddToInventory(game.MakeItem("Tana Leaves", i));
        game.Travel("The Grindstone", hero);
        game.ShowMap(hero, "The Undermill");

        game.Click("ExitDungeonButton");

        Assert.True(game.Shows("Make room in the bag for Receipt: The Apron."));
    }

    [Fact]
    public void A_party_that_left_its_dungeon_behind_another_screen_finds_the_region_again()
    {
        using var game = TestGame.Start();
        var hero = game.Champion();
        game.Travel("The Mill Door", hero);
        game.ShowMap(hero, "The Undermill");

        GameManager.instance.PushGameStateToStack(GameState.Inventory);
        // The expedition ends while the inventory covers the map, so the map must notice on return
        // that its dungeon no longer has a party and show the region instead.
        hero.expedition!.AbandonExpedition();
        GameManager.instance.PopGameStateFromStack();

        Assert.Equal("The Apron", game.Text("MapNamePlate"));
        Assert.Equal(MapErrand.Refused, MapRules.ErrandAt(game.Location("The Grindstone"), hero));
    }

    [Theory]
    [InlineData(360, 640)]
    [InlineData(1600, 900)]
    public void On_every_map_each_place_keeps_clear_of_the_others_and_of_the_edges(int width, int height)
    {
        using var game = TestGame.Start(width: width, height: height);
        var page = game.AddRoom(new WorldMap());
        foreach (var world in WorldDatabase.instance.worlds)
        {
            // One page is set up again for world after world, and a frame is run so that the
            // rectangles below belong to the current one.
            page.Setup(world, null, null);
            game.RunFrame();
            var free = page.WorldRect with { Top = 260, Bottom = world.isDungeon ? 2150 : Painter.BAR_TOP };
            // A place counts as three rectangles, its own, its label and its level disc, since any
            // of them may run into a neighbour.
            var parts = (
                from view in page.views
                from part in (Node[])[view, view.Find<PlaceLabel>()!, view.Find<LevelDisc>()!]
                select (view, part.WorldRect)).ToList();
            Assert.Empty(parts.Where(part => !free.Contains(part.WorldRect)).Select(part => part.view.Name));
            // Parts of the same place may overlap, so only pairs from different places count. A
            // clash is listed twice, once from either side.
            Assert.Empty(
                from one in parts
                from other in parts
                where one.view != other.view && one.WorldRect.IntersectsWith(other.WorldRect)
                select $"{one.view.Name} covers {other.view.Name}");
        }
    }

    [Fact]
    public void Every_world_has_its_own_picture_and_sound()
    {
        using var game = TestGame.Start();
        var worlds = WorldDatabase.instance.worlds;
        // Missing pictures are dropped by OfType and repeated ones by Distinct, so the count falls
        // short in both cases.
        Assert.Equal(worlds.Count, worlds.Select(world => world.mapResourceSprite).OfType<Sprite>().Distinct().Count());
        Assert.Equal(worlds.Count,
            worlds.Select(world => world.viewingWorldClip).OfType<SoundClip>().Distinct().Count());
    }

    private static WorldMapLocationView View(string name) => WorldMapLocationView.GetWorldMapLocationViewByName(name)!;

    private static void CloseResult(TestGame game)
    {
        Assert.Equal(GameState.ExpeditionComplete, State);
        // The result needs a moment on screen before its button is clicked.
        game.RunFor(1.5f);
        game.Click("ExpeditionDone");
    }

    private static void AssertWholeTickLeadsTo(TestGame game, WorldMapLocationView place)
    {
        var (tick, missed) = (place.Find("ExpeditionStatus")!, new List<Vector2>());
        // Tries 21 points, 0.3 radians apart, on a circle of 0.45 of the tick's width, just inside
        // its edge. A point with no node under it counts as missed, as does one whose node lies
        // outside the place.
        for (var angle = 0f; angle < 6.2f; angle += .3f)
        {
            var point = tick.WorldCentre + .45f * tick.Size.X * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            if (game.Stage.Pointer.NodeAt(point)?.Lineage().Contains(place) != true)
                missed.Add(point);
        }

        Assert.Empty(missed);
    }

    private static void AssertNoExit(TestGame game, string refusal)
    {
        game.Click("ExitDungeonButton");
        Assert.True(game.Shows(refusal));
        // A refusal is a plain message and must not open the dialog that asks whether to leave.
        Assert.False(DialogBox.isShowingDialog);
        // Puts time between this message and the next one, so that a later check does not find the
        // old text.
        game.RunFor(3);
    }
}
