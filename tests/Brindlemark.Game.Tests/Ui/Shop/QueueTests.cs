using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public class QueueTests
{
    private static NPCPanelManager Queue => NPCPanelManager.instance;

    [Theory]
    [InlineData(10, 0, 0, 0, true)]
    [InlineData(11, 0, 0, 0, false)]
    [InlineData(20, 1, 0, 0, true)]
    [InlineData(100, 0, 9, 0, false)]
    [InlineData(100, 0, 10, 0, true)]
    [InlineData(100, 0, 0, 301, true)]
    public void Luck_full_bags_and_long_waits_bring_customers(
        int roll, float fullness, int deferred, int waited, bool comes)
    {
        TestGame.ResetProgram();
        var rules = new ArrivalRules { maxSecondsWithoutArrival = 300, inventoryCapacityModifier = Curve.Linear(0, 1) };
        Assert.Equal(comes, rules.IsArrival(roll, fullness, deferred, waited));
    }

    [Fact]
    public void Checks_in_vain_come_ever_sooner_down_to_the_least_interval()
    {
        using var game = TestGame.Start();
        (ArrivalRules.instance.baseFrequency, ArrivalRules.instance.minGoldThreshold) = (120, int.MaxValue);
        Queue.StartCheckingForNPCs();

        var waits = Enumerable.Range(0, 8).Select(_ =>
        {
            Queue.CheckNPCArrivalInStore();
            return (int)Queue.timeToNextCheck;
        });

        Assert.Equal([60, 40, 30, 24, 20, 17, 15, 15], waits);
    }

    [Fact]
    public void A_customer_is_announced_once_and_gives_up_after_half_a_minute_while_the_next_moves_up()
    {
        using var game = TestGame.Start();
        var announcements = 0;
        NPCPanelManager.NPCCustomerHasArrived += () => announcements++;
        game.BringCustomer();
        game.RunFor(20);
        var (front, second) = (game.Find("NPCItem #0").WorldCentre, game.BringCustomer());
        Assert.Equal(1, announcements);

        game.RunFor(13);

        Assert.Equal([second], Queue.activeNPCS);
        Assert.Equal(front, game.Find("NPCItem #1").WorldCentre);
        game.Click("NPCItem #1");
        Assert.Equal(second.name, game.Text("CustomerName"));
        Assert.Empty(Queue.activeNPCS);
    }

    [Fact]
    public void A_customer_who_slides_on_under_the_press_is_served()
    {
        using var game = TestGame.Start();
        game.BringCustomer();
        game.RunUntil(() => game.Find("NPCItem #0").WorldCentre.X < 1200);
        game.Hold("NPCItem #0", .3f);
        Assert.Equal(GameState.NPCTrading, GameManager.instance.gameState);
    }

    [Fact]
    public void The_last_five_visitors_and_those_in_the_queue_stay_away()
    {
        using var game = TestGame.Start();
        var roster = Enumerable.Range(1, 7).Select(_ => game.MeetCustomer()).ToList();
        roster.ForEach(npc => npc.lastVisitTime = 100 - roster.IndexOf(npc));
        game.EmptyInventory(3);

        for (var i = 0; i < 20; i++)
            Assert.Same(roster[5], NPCTrading.GetRandomNPCCustomer(true, out _, [roster[6]]));
    }

    [Theory]
    [InlineData("A Word at the Counter", 36)]
    [InlineData("Buy Something for Once", 51)]
    public void While_visitors_are_to_buy_something_more_of_them_come_to_sell(string errand, int buyersInAHundred)
    {
        using var game = TestGame.Start();
        game.GrowShop(3);
        game.GiveItem("Small Healing Potion");
        game.OfferMission(errand);

        var buyers = Enumerable.Range(0, 2000).Count(_ =>
        {
            NPCTrading.GetRandomNPCCustomer(true, out var operation, []);
            return operation == NPCTradingOperation.NPCisBuying;
        });

        Assert.InRange(buyers / 20, buyersInAHundred - 5, buyersInAHundred + 5);
    }

    [Fact]
    public void A_missing_person_whose_turn_it_is_does_not_keep_the_others_away()
    {
        using var game = TestGame.Start();
        var roster = Enumerable.Range(1, 6).Select(_ => game.MeetCustomer()).ToList();
        roster.ForEach(npc => npc.lastVisitTime = 100 - roster.IndexOf(npc));
        PlayerData.instance.activeMissions.Add(new ActiveMission { locateNPCUID = roster[5].UID });

        for (var i = 0; i < 20; i++)
            Assert.Contains(NPCTrading.GetRandomNPCCustomer(true, out _, []), roster[..5]);
    }

    [Fact]
    public void Who_is_on_the_road_with_a_party_does_not_come_in()
    {
        using var game = TestGame.Start();
        var roster = Enumerable.Range(1, 7).Select(_ => game.MeetCustomer()).ToList();
        roster.ForEach(npc => npc.lastVisitTime = 100 - roster.IndexOf(npc));
        game.EmptyInventory(3);
        var trip = game.Send("Hen Lane", game.Enlist(level: 5));
        PlayerData.instance.activeMissions.Add(new ActiveMission
        {
            missionType = MissionType.EscortMission, missionStatus = MissionStatus.In_Progress,
            giverNPCUID = roster[5].UID, worldLocationUID = trip.worldLocationUID,
        });

        for (var i = 0; i < 20; i++)
            Assert.NotSame(roster[5], NPCTrading.GetRandomNPCCustomer(true, out _, [roster[6]]));
    }

    [Fact]
    public void A_new_game_starts_with_an_empty_queue_even_while_somebody_is_leaving()
    {
        using var game = TestGame.Start();
        game.BringCustomer();
        game.RunUntil(() => NPCPanelManager.slidingOutCount == 1);
        game.BringCustomer();

        GameManager.instance.ResetPlayerToStart(2);

        Assert.Equal((0, 0), (Queue.activeNPCS.Count, NPCPanelManager.slidingOutCount));
        Assert.False(game.IsShown("NPCItem #1"));
    }
}
