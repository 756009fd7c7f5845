namespace Brindlemark.Game.Tests;

public class CustomerTests
{
    [Fact]
    public void Experience_grows_by_a_tenth_to_a_quarter_of_a_level_whatever_is_set()
    {
        using var game = TestGame.Start();
        NPCTrading.CalculateNPCArrivalValues(120, 15);
        var npc = new NPC();

        npc.experiencePoints += 1000;
        Assert.Equal(25, npc.experiencePoints);
        npc.experiencePoints = 0;
        Assert.Equal(35, npc.experiencePoints);
        npc.experiencePoints += 25;
        npc.experiencePoints += 25;
        npc.experiencePoints += 15;
        Assert.Equal((2, 0L, 105L), (npc.level, npc.levelProgress, npc.levelXPNeeded));
    }

    [Theory]
    [InlineData(14399, 20, 200 + 3 * 20)]   // still cross, and earning half as much for it
    [InlineData(14400, 70, 200 + 4 * 40)]
    [InlineData(-9000, 20, 200)]
    [InlineData(999999, 70, 420)]
    public void Time_away_settles_the_mood_and_fills_the_purse(int secondsAway, int mood, long gold)
    {
        using var game = TestGame.Start();
        var npc = game.MeetCustomer("Wenna Stook");
        SavedJson.ReadInto("{ \"_moodCycleLength\": 14400 }"u8, npc);
        (npc.mood, npc.gold, npc.lastVisitTime) = (20, 200, BrindlemarkUtils.currentTimeInSeconds - secondsAway);

        npc.PrepareToShow();

        Assert.Equal((mood, gold), (npc.mood, npc.gold));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_visit_stays_as_long_ago_when_the_clock_is_set_back(bool isClosedMeanwhile)
    {
        using var game = TestGame.Start();
        var (visitor, stranger) = (game.MeetCustomer("Wenna Stook"), game.MeetCustomer("Tibbet Marl"));
        visitor.lastVisitTime = BrindlemarkUtils.currentTimeInSeconds - 600;

        if (isClosedMeanwhile)
            game.Restart(-86_400);
        else
            game.Time.UtcNow = game.Time.UtcNow.AddDays(-1);
        game.RunFor(2);

        visitor = PlayerData.instance.GetNPCByUID(visitor.UID)!;
        Assert.InRange(BrindlemarkUtils.currentTimeInSeconds - visitor.lastVisitTime, 600, 630);
        Assert.Equal("Never", PlayerData.instance.GetNPCByUID(stranger.UID)!.lastVisitRelativeTime);
    }

    [Theory]
    [InlineData(50)]
    [InlineData(0)]
    public void No_greeting_comes_twice_running(int mood)
    {
        using var game = TestGame.Start();
        var npc = game.MeetCustomer("Wenna Stook");
        npc.mood = mood;

        var greetings = Enumerable.Range(0, 200)
            .Select(_ => HagglingSystem.GetNPCBeginTradeComment(npc, NPCTradingOperation.NPCisBuying)).ToList();

        Assert.DoesNotContain(greetings.Zip(greetings.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void Customers_come_back_from_a_saved_game_as_they_were()
    {
        using var game = TestGame.Start();
        foreach (var kind in NPCDatabase.instance.npcTemplates)
        {
            while (PlayerData.instance.countOfNPCTemplate(kind.UID) < kind.maxInstancesOfType)
                game.MeetCustomer(kind.name).goodwill = 42;
        }
        var before = Describe();

        game.Restart();

        Assert.Equal(before, Describe());
        Assert.Equal(before.Count, PlayerData.instance.npcs.DistinctBy(npc => npc.spriteName).Count());
        Assert.All(PlayerData.instance.npcs, npc => Assert.True(npc.hasPortrait && npc.sellingItems.Count > 0));

        static List<string> Describe() => PlayerData.instance.npcs.ConvertAll(
            npc => $"{npc.UID} {npc.name} {npc.gender} {npc.spriteName}"
                + $" {npc.standing.name} {npc.personality.name} {npc.goodwill}");
    }

    [Fact]
    public void A_kind_at_its_limit_gains_nobody_whom_the_next_load_would_remove()
    {
        using var game = TestGame.Start();
        var farmhands = game.MeetCustomer("Random Farmhand").template!;
        Assert.True(farmhands.canBeIntroduced);
        game.MeetCustomer("Random Farmhand");
        Assert.False(farmhands.canBeIntroduced);
        Assert.False(NPCDatabase.GetNPCTemplateByName("Wenna Stook")!.canBeIntroduced);
    }

    [Fact]
    public void The_repair_mends_a_damaged_roster()
    {
        using var game = TestGame.Start();
        game.MeetCustomer("Wenna Stook");
        var (later, nameless, twin) = (game.MeetCustomer("Wenna Stook"), game.MeetCustomer(), game.MeetCustomer());
        (nameless.name, nameless.socialStatus, nameless.UID) = (nameless.templateName, 0, "7");
        twin.spriteName = nameless.spriteName;
        twin.sellTradingProfiles = ["Hedge Basket", "Gone", "Hedge Basket"];
        (later.discretion, later.moodCycleLength) = (0, 5);
        PlayerData.instance.npcs.Add(new NPC());

        NPCDatabase.ValidateNPCs(PlayerData.instance);

        Assert.Equal([later, nameless, twin], PlayerData.instance.npcs);
        Assert.DoesNotContain("Random", nameless.name);
        Assert.Single(nameless.socialStatus.Flags());
        Assert.True(Guid.TryParse(nameless.UID, out _));
        Assert.NotEqual(nameless.spriteName, twin.spriteName);
        Assert.Equal(["Hedge Basket"], twin.sellTradingProfiles);
        Assert.Equal(
            (later.template!.discretion, later.template.moodCycleLength), (later.discretion, later.moodCycleLength));
    }

    [Theory]
    [InlineData("Captain Brill", "Kettle Iron")]
    [InlineData("Brother Enough", "Moonmilk")]
    [InlineData("Random Envoy", "Quiet Gold")]
    public void Somebody_known_for_wares_still_brings_them_after_years_of_trade(string name, string ware)
    {
        using var game = TestGame.Start();
        var npc = game.MeetCustomer(name);
        while (npc.level < 40)
            npc.experiencePoints += npc.levelXPNeeded;
        NPCTrading.SetupNPCBuyingAndSellingList(npc);
        npc.mood = 100;

        var wares = Enumerable.Range(0, 10).SelectMany(_ => NPCTrading.GetNPCSellingInventory(npc, 10))
            .Where(slot => slot.quantity > 0).Select(slot => slot.itemDetails.itemTemplate!.itemName);

        Assert.Contains(ware, wares);
    }

    [Theory]
    [InlineData(Gender.male)]
    [InlineData(Gender.female)]
    public void There_are_faces_for_all_the_strangers_that_a_town_can_hold(Gender gender)
    {
        using var game = TestGame.Start();
        var kinds = NPCDatabase.instance.npcTemplates.ToLookup(kind => kind.isGeneric);

        var faces = NPCDatabase.instance.npcSprites
            .Where(row => row.Suits(gender, SocialStatusEnum.Royalty) && row.Suits(gender, SocialStatusEnum.Criminal))
            .Select(row => row.sprite).Except(kinds[false].Select(person => person.npcPortrait));

        Assert.InRange(kinds[true].Sum(kind => kind.maxInstancesOfType), 1, faces.Count());
    }

    [Fact]
    public void Without_a_free_face_nobody_new_comes_and_nothing_hangs()
    {
        using var game = TestGame.Start();
        NPCDatabase.instance.npcSprites.Clear();

        game.RunFor(900);

        Assert.DoesNotContain(PlayerData.instance.npcs, npc => npc.template!.isGeneric);
    }

    [Fact]
    public void A_wealth_bonus_does_not_pile_up_from_visit_to_visit()
    {
        using var game = TestGame.Start();
        var npc = game.MeetCustomer();
        NPCTrading.additionalWealthPerLevel = 60;

        for (var visit = 0; visit < 5; visit++)
            NPCTrading.SetupNPCBuyingAndSellingList(npc);

        Assert.Equal(2 * npc.template!.maxGold, npc.maxGold);
    }

    [Theory]
    [InlineData(30, 3, 5, 32, 58)]
    [InlineData(90, 1, 10, 99, 100)]
    [InlineData(0, 30, 1, 0, 20)]
    public void Wares_are_better_the_further_the_customer_is_above_them(
        int baseQuality, int itemLevel, int level, int low, int high)
    {
        TestGame.ResetProgram();
        Assert.Equal((low, high), NPCTrading.WareQualityWindow(baseQuality, itemLevel, level));
    }

    [Fact]
    public void Every_customer_has_wares_of_its_own_profiles()
    {
        using var game = TestGame.Start();
        foreach (var kind in NPCDatabase.instance.npcTemplates)
        {
            var visit = game.Visit(isBuying: false, kind.name);
            Assert.Equal(3, visit.tradingTargetList.Count);
            Assert.NotEqual(0, visit.itemsInTradingList);
            Assert.All(visit.tradingTargetList.Where(stack => stack.quantity > 0), stack =>
                Assert.Contains(visit.Customer.sellingList, rule =>
                    rule.IsMatchingTemplate(stack.itemDetails.itemTemplate!, 1)));
        }
    }
}
