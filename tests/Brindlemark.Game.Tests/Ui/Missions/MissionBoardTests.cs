/*
 * Plays the mission board through a running TestGame: errands arriving over time, being read,
 * accepted, rejected, claimed and surviving a restart. Each test owns its game, arranges the live
 * PlayerData, drives the board by clicks, keys and elapsed time, and then compares what is shown
 * with what is stored. Tests that need a filled board take it from Board and pick missions by row,
 * so they depend on the order in which Board leaves the list.
 */
using Brindlemark.Game.Ui.Missions;

namespace Brindlemark.Game.Tests;

public class MissionBoardTests
{
    /// <summary>
    /// Read anew at each use, so after a restart or a kill it gives the data of the game as it was
    /// loaded again, not the old object.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    private static List<ActiveMission> Missions => Player.activeMissions;

    [Fact]
    public void Errands_come_by_the_clock_while_a_hero_can_stand_and_until_the_board_is_full()
    {
        using var game = TestGame.Start();
        game.Click("menuMissions");
        Assert.Contains("without a hero", game.Text("NoMissions"));
        game.GrowShop(5, 2);
        // With each hero at zero health nobody can stand, and 200 seconds must bring no errand.
        Player.heroes.ForEach(hero => hero.currentHealth = 0);
        game.RunFor(200);
        Assert.Empty(Missions);

        Player.heroes[0].currentHealth = 10;
        game.RunUntil(() => game.IsShown("Mission_Icon_0"), 300);
        // Four missions fill the board at first, even after 900 more seconds. A reputation of 100
        // makes room for a fifth.
        game.RunFor(900);
        Assert.Equal(4, Missions.Count);
        Player.generalReputation = 100;
        game.RunFor(600);
        Assert.Equal(5, Missions.Count);
    }

    [Fact]
    public void The_board_hears_of_a_beaten_party_when_it_is_home()
    {
        using var game = TestGame.Start();
        game.GrowShop(1);
        // One point of health makes sure that the hero is beaten on the trip. While he is away,
        // the empty board must not yet give the lack of a standing hero as its reason.
        Player.heroes[0].currentHealth = 1;
        var trip = game.Send("Last Lamp", Player.heroes[0]);
        game.RunUntil(() => Player.heroLiveCount == 0);
        game.Click("menuMissions");
        Assert.DoesNotContain("can stand", game.Text("NoMissions"));

        // The result has to be settled and sent home first. The list is then drawn again, because
        // its text is read from what was last displayed.
        ExpeditionResult.Settle(game.LetComeHome(trip))!.GoHome();
        MissionsWindow.instance.DisplayMissionList();

        Assert.Contains("can stand", game.Text("NoMissions"));
    }

    [Fact]
    public void A_check_in_vain_is_repeated_sooner()
    {
        using var game = TestGame.Start();
        game.GrowShop(5);
        var catalogue = MissionDatabase.instance;
        var till = catalogue.missionPossibilities.FindAll(entry => entry.missionDefinition!.name == "A Good Till");
        // An empty catalogue makes this check find nothing. With the entries put back, the next
        // check must come more than 28 and at most 32 seconds later.
        catalogue.missionPossibilities = [];
        MissionsWindow.instance.CheckForNewMissions();
        catalogue.missionPossibilities = till;
        game.RunFor(28);
        Assert.Empty(Missions);
        game.RunFor(4);
        Assert.Single(Missions);
    }

    [Fact]
    public void An_offer_calls_from_the_menu_until_it_was_read_and_back_leads_out_step_by_step()
    {
        using var game = TestGame.Start();
        game.GrowShop(5);
        var offer = game.OfferMission("Go and Look");
        GameManager.instance.CheckMainMenuOverlays();
        Assert.Equal("?", game.Text("menuMissionsBadge"));

        game.ShowMission(offer);
        game.Click("CardPicture");
        Assert.Equal(offer.worldLocationName, game.Text("CardTitle"));
        // Escape closes the innermost layer first: inspector, then details, then list. The short
        // run after each key lets that layer disappear before the next is tested.
        foreach (var left in new[] { "Inspector", "MissionDetails", "MissionList" })
        {
            Assert.True(game.IsShown(left));
            game.PressKey(Key.Escape);
            game.RunFor(.3f);
            Assert.False(game.IsShown(left));
        }
        Assert.False(game.IsShown("menuMissionsBadge"));
    }

    /// <summary>
    /// The rows stand for different states on the board: row 3 is a mere offer, row 1 is under way
    /// and row 0 is complete. So rejecting row 3 costs nothing, rejecting row 1 counts as
    /// abandoned, and accepting row 0 claims the reward.
    /// </summary>
    [Theory]
    [InlineData(3, "MissionAccept", true, 0, 0)]
    [InlineData(3, "MissionReject", false, 0, 0)]
    [InlineData(1, "MissionReject", false, 1, 0)]
    [InlineData(0, "MissionAccept", false, 0, 1)]
    public void A_double_click_decides_once_about_the_mission_that_is_shown_however_the_list_has_moved(
        int row, string button, bool stays, int abandoned, int completed)
    {
        using var game = Board();
        var mission = Missions[row];
        var (gold, reputation, others) = (Player.gold, Player.generalReputation, Missions.Except([mission]).ToList());
        game.ShowMission(mission);
        // The list is turned round while the details are open, so the first mission is now last. A
        // button that remembered a row instead of the mission would decide about another one.
        Missions.Reverse();

        game.DoubleClick(button);
        game.RunFor(.6f);

        Assert.False(game.IsShown("MissionDetails"));
        Assert.Equal((stays, true), (Missions.Contains(mission) && mission.isUnderWay, others.All(Missions.Contains)));
        Assert.Equal((abandoned, completed), (Player.missionsAbandoned, Player.missionsCompleted));
        // The counts are 0 or 1 and serve as switches: a claim adds the reward once, an abandoned
        // mission takes 10 reputation, and otherwise both values stay. A second decision by the
        // double click would show here.
        Assert.Equal(gold + completed * mission.reward!.rewardGold, Player.gold);
        Assert.Equal(
            reputation + completed * mission.reward.rewardReputation - 10 * abandoned, Player.generalReputation);
    }

    /// <summary>
    /// Both cases take the mission off the board, one by claiming it and one by declining the
    /// offer. Escape follows with no run in between, and must not also close the list behind the
    /// details.
    /// </summary>
    [Theory]
    [InlineData(0, "MissionAccept")]
    [InlineData(3, "MissionReject")]
    public void Back_closes_a_mission_that_was_just_taken_down_and_stays_at_the_board(int row, string button)
    {
        using var game = Board();
        game.ShowMission(Missions[row]);
        game.Click(button);
        game.PressKey(Key.Escape);
        game.RunFor(.6f);
        Assert.Equal((false, true), (game.IsShown("MissionDetails"), game.IsShown("MissionList")));
    }

    [Fact]
    public void Only_a_complete_mission_is_paid_and_only_when_the_bags_have_room()
    {
        using var game = Board();
        // Claim is tried on each mission but the first and must refuse them all. The copy keeps
        // the loop apart from the live list, which a successful claim would shorten.
        Assert.DoesNotContain(Missions.Skip(1).ToList(), MissionBoard.Claim);
        game.EmptyInventory(0);
        game.ShowMission(Missions[0]);
        game.Click("MissionAccept");
        Assert.True(game.Shows(DisplayErrorMessage.INVENTORY_NOT_ENOUGH_SPACE));
        // A refused claim leaves the mission complete and its button in place, so the player can
        // try again after making room.
        Assert.True(Missions[0].isComplete && game.IsShown("MissionAccept"));
    }

    [Fact]
    public void A_program_that_dies_after_a_claim_keeps_the_reward_or_the_mission_but_never_both()
    {
        using var game = Board();
        // The UID is kept because the mission object does not outlive the kill; afterwards the
        // mission has to be looked up again in the loaded data.
        var (gold, uid, pay) = (Player.gold, Missions[0].missionUID, Missions[0].reward!.rewardGold);
        game.SaveNow();
        Assert.True(MissionBoard.Claim(Missions[0]));
        // The kill comes after the claim but with no later save, so the game falls back to
        // SaveNow: the gold is the old amount and the mission can be claimed again. After the
        // second claim a proper restart keeps the pay, and the mission is gone.
        game.Kill();
        Assert.Equal(gold, Player.gold);

        Assert.True(MissionBoard.Claim(Player.GetMissionByID(uid)!));
        game.Restart();
        Assert.Equal((gold + pay, null), (Player.gold, Player.GetMissionByID(uid)));
    }

    [Fact]
    public void Missions_whose_targets_and_helpers_are_gone_can_be_read_and_abandoned()
    {
        ExpectError("Unknown item template UID 'gone");
        using var game = TestGame.Start();
        game.GrowShop(9, 3);
        foreach (var name in new[] { "Go and Look", "Fewer of Those", "To Order", "I Left It There", "A Good Till" })
        {
            var mission = game.AcceptMission(name);
            mission.worldLocationUID = mission.mobTemplateUID = mission.itemTemplateUID = "gone";
            mission.missionTargetItem?.templateUID = "gone";
            mission.reward!.rewardItems = [new() { templateUID = "gone", quantity = 1 }];
            mission.AddPartyMembers(Player.heroes);
            mission.AddCrafterActor("dismissed");
        }
        // A mission without its definition cannot be kept, so of the five accepted ones four are
        // left after the restart. The others have lost only targets, helpers or rewards.
        Missions[^1].missionDefinitionUID = "gone";
        Player.heroes.RemoveAt(1);
        game.Restart();

        Assert.Equal(4, Missions.Count);
        // The loop runs over a copy because each rejection removes a mission from the live list.
        foreach (var mission in Missions.ToList())
        {
            game.ShowMission(mission);
            game.Click("CardPicture");
            game.Click("Reward_0");
            // Split yields one piece more than there are matches, so two occurrences of the word
            // give three pieces, less one.
            Assert.Equal(2, game.Text("Inspector").Split("Level:").Length - 1);
            game.PressKey(Key.Escape);
            game.RunFor(.3f);
            game.Click("MissionReject");
            game.RunFor(.6f);
        }
        Assert.Equal(4, Player.missionsAbandoned);
    }

    [Fact]
    public void The_details_do_not_outlast_the_board()
    {
        using var game = Board();
        game.ShowMission(Missions[0]);
        // The state is changed directly, without closing the details first. Leaving the board must
        // close them and also clear the static back handler, which would otherwise still be set
        // for the next screen.
        GameManager.instance.SetGameState(GameState.MainMenu);
        Assert.False(game.IsShown("MissionDetails"));
        Assert.Null(NavigationPanel.OnNavigateBackWardClick);
    }

    /// <summary>
    /// The caller owns the returned game and disposes of it. Tidy runs last, so the row numbers
    /// used by the tests refer to the list as it leaves it.
    /// </summary>
    private static TestGame Board()
    {
        var game = TestGame.Start();
        game.GrowShop(9, 3);
        game.FillTheBoard();
        MissionBoard.Tidy();
        return game;
    }
}
