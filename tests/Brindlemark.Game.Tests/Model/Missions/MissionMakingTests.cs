/*
 * Checks which missions can be made, how they are worded and rewarded, and which slips in their
 * content are reported. Missions come from a random draw by GenerateMission, from CreateMission on
 * a chosen definition, or from game.OfferMission, which throws a VisitException when no fitting
 * offer can be made. What already lies in activeMissions can keep others away, so tests that make
 * several clear it in between. Definitions are edited in place, after Start or LoadContent has
 * run, and the edits then show in the missions made from them.
 */
namespace Brindlemark.Game.Tests;

public class MissionMakingTests
{
    private static PlayerData Player => PlayerData.instance;

    [Theory]
    [InlineData(2, 1)]
    [InlineData(22, 9)]
    [InlineData(50, 9)]
    public void A_thousand_missions_read_well_pay_something_and_ask_only_for_what_is_within_reach(int level, int staff)
    {
        using var game = TestGame.Start();
        game.GrowShop(level, staff);
        List<ActiveMission> made = [];
        // A draw may add no mission, so up to 3000 are allowed for the 1000 wanted. The exact
        // count below fails both when too few come and when the last draw overshoots.
        for (var draw = 0; draw < 3000 && made.Count < 1000; draw++)
        {
            // Cleared before each draw, so that AddRange takes over just the new mission and
            // earlier ones do not keep their like away.
            Player.activeMissions.Clear();
            MissionDatabase.instance.GenerateMission();
            made.AddRange(Player.activeMissions);
        }

        Assert.Equal(1000, made.Count);
        Assert.All(made, AssertSound);
        Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);
        var drawn = made.CountBy(mission => mission.missionDefinition!.name).ToDictionary();
        // Weights of twelve to two would give about six times as many; asking for more than twice
        // leaves room for chance. With 20 of the one, more than 40 of the other are needed.
        Assert.True(drawn["Go and Look"] > 2 * drawn["All Hands"], "twelve to two by weight");
        // At level 22, with nine staff, each kind in the dictionary must have been drawn at least
        // once. The other two rows make no such demand.
        if (level == 22)
            Assert.Empty(MissionDatabase.missionDictionary.Values.Select(kind => kind.name).Except(drawn.Keys));
    }

    [Theory]
    [InlineData("See Them There", "See Them There", false)]
    [InlineData("Go and Look", "Go and Look", true)]
    [InlineData("I Left It There", "I Left It There", false)]
    [InlineData("A Word at the Counter", "Only Yours Will Do", false)]
    [InlineData("A Good Till", "Empty the Shelves", false)]
    [InlineData("All Hands", "Room for One More Sword", false)]
    [InlineData("All Hands", "A Good Till", true)]
    public void A_mission_on_the_board_keeps_its_like_away_until_it_is_claimed(string first, string next, bool isMade)
    {
        using var game = TestGame.Start();
        game.GrowShop(9, 3);
        // Complete but not yet claimed is the state in question: such a mission still counts as
        // being on the board.
        game.OfferMission(first).missionStatus = MissionStatus.Complete;
        Definition(next).CreateMission();
        // Two missions mean that the second was made, one that it was held back. All Hands holds
        // back Room for One More Sword but not A Good Till, while Go and Look may even lie there
        // twice.
        Assert.Equal(isMade ? 2 : 1, Player.activeMissions.Count);
    }

    [Fact]
    public void Two_errands_of_a_kind_are_worded_differently()
    {
        using var game = TestGame.Start();
        game.GrowShop(9, 3);
        var kind = Definition("For the Window");
        // With just two texts left, a blind even choice would repeat a title in half of the pairs,
        // and would get through all ten by luck about once in 1024 runs.
        kind.missionDescriptions = [.. kind.missionDescriptions.Take(2)];
        for (var pair = 0; pair < 10; pair++)
        {
            Player.activeMissions.Clear();
            var titles = Enumerable.Range(0, 2).Select(_ => game.OfferMission(kind.name).missionName).ToList();
            // Passes when exactly one of the two titles is this one, so neither a pair of it nor a
            // pair of the other text will do.
            Assert.Single(titles, "The guild is watching");
        }
    }

    [Fact]
    public void Nobody_looks_for_themselves_or_goes_missing_from_the_queue()
    {
        using var game = TestGame.Start();
        game.GrowShop(3);
        Player.npcs.Clear();
        var wenna = game.MeetCustomer("Wenna Stook");
        game.BringCustomer("Tibbet Marl");
        // Wenna is the one person met and cannot seek herself, while Tibbet stands in the queue
        // and so is not missing. Once Captain Brill is known there is somebody to look for.
        Assert.Throws<VisitException>(() => game.OfferMission("Late for Supper"));

        var brill = game.MeetCustomer("Captain Brill");
        var search = game.OfferMission("Late for Supper");
        Assert.Equal((brill, wenna), (search.missingPerson, search.giver));
    }

    [Fact]
    public void Nobody_is_asked_to_pass_the_last_level()
    {
        using var game = TestGame.Start();
        game.GrowShop(HeroClassDefinition.HERO_MAX_LEVEL);
        Assert.True(Player.heroes[0].isMaxLevel);
        Assert.Throws<VisitException>(() => game.OfferMission("Somebody to Look Up To"));

        Player.heroes.Clear();
        game.Enlist(level: HeroClassDefinition.HERO_MAX_LEVEL - 1);
        // One level is left below the maximum, so an offer for more than one cannot be had, while
        // one for exactly 1 can.
        Assert.Throws<VisitException>(() => game.OfferMission("All Feet", mission => mission.quantity > 1));
        Assert.Equal(1, game.OfferMission("All Feet").quantity);
    }

    [Theory]
    [InlineData("Room for One More Sword")]
    [InlineData("Room for One More Apron")]
    public void Nobody_is_asked_to_hire_at_a_ruinous_price(string mission)
    {
        using var game = TestGame.Start();
        game.GrowShop(5);
        // This first offer has to succeed. It shows that the shop qualifies, so the refusal
        // further down is due to the sixteen hires.
        game.OfferMission(mission);

        // Without this the first offer could itself keep the second away and hide the reason under
        // test.
        Player.activeMissions.Clear();
        for (var more = 0; more < 16; more++)
        {
            game.Enlist(name: $"Hero {more}");
            game.Employ("Tailor", $"Tailor {more}", 1);
        }
        Assert.Throws<VisitException>(() => game.OfferMission(mission));
    }

    [Fact]
    public void Without_authored_texts_and_rewards_a_kind_has_its_own()
    {
        using var game = TestGame.Start();
        game.GrowShop(5);
        // Emptying both lists leaves the kind to its built-in title and reward, which the
        // assertions below spell out.
        var escort = Definition("See Them There");
        (escort.missionDescriptions, escort.possibleRewards) = ([], []);
        var mission = game.OfferMission(escort.name, offer => offer.reward!.rewardExperience > 0);
        Assert.Equal($"Escort {mission.giver!.displayName} to {mission.worldLocationName}", mission.missionName);
        // Gold grows with the mission's level: at level 5 anything from 250 to 495 is accepted,
        // ends included.
        Assert.InRange(mission.reward!.rewardGold, 50 * mission.missionLevel, 99 * mission.missionLevel);
        Assert.Equal(RewardScope.AllPartyMembers, mission.reward.rewardScope);
    }

    [Fact]
    public void No_wording_comes_again_before_the_others_have_come()
    {
        using var game = TestGame.Start();
        game.GrowShop(5);
        var kind = Definition("Nobody Left Behind the Bench");

        // The doubled list serves to count the draws: with three texts, six missions are made,
        // which are two full rounds. ToList runs them once and in order.
        var titles = kind.missionDescriptions.Concat(kind.missionDescriptions).Select(_ =>
        {
            Player.activeMissions.Clear();
            return game.OfferMission(kind.name).missionName;
        }).ToList();

        // Repeats are forbidden within a round but not across its border: with three texts, A B C
        // C A B passes and A B A fails.
        Assert.All(titles.Chunk(kind.missionDescriptions.Count), round => Assert.Equal(round, round.Distinct()));
    }

    [Theory]
    [InlineData(1, "%quantityOra% Wenna Stook", "She wants a Eel Knife for her shed")]
    [InlineData(3, "%quantityOra% Wenna Stook", "She wants 3 Eel Knives for her shed")]
    public void Placeholders_follow_the_count_and_the_giver(int quantity, string title, string text)
    {
        using var game = TestGame.Start();
        var mission = new ActiveMission
        {
            quantity = quantity, itemTemplateUID = game.Kind("Eel Knife").uid,
            giverNPCUID = game.MeetCustomer("Wenna Stook").UID,
        };
        // The description turns %quantityOra% into "a" for one and into the number for more, with
        // the plural to match. The title keeps it as written, and its place and quality vanish
        // because the mission has neither.
        var words = new MissionDescription
        {
            missionTitle = "%quantityOra% %missionGiverName%%locationName%%quality%",
            description =
                "%giverObjectiveCapital% wants %quantityOra% %missionItemTypeName% for %giverPossessive% shed",
        };
        Assert.Equal((title, text), (words.GetTitle(mission), words.GetDescription(mission)));
    }

    [Theory]
    [InlineData(0, 0, 0, 99, 7)]
    [InlineData(2, 1, 0, 99, 13)]
    [InlineData(1, 1, 5, 3, 5)]
    public void A_limit_is_derived_from_repaired_multiples(float min, float max, int least, int most, int limit)
    {
        using var game = TestGame.Start();
        game.Enlist(level: 6);
        // Equal offsets take chance out of the result. The expected limits fit a base of 6, the
        // level enlisted above: multiples of 0 act as 1, so 6 + 1 = 7; a maximum of 1 below a
        // minimum of 2 gives 2 x 6 + 1 = 13; and when the hard limits cross, the lower one wins,
        // so 7 becomes 5.
        var logic = new MissionLimitDerivationLogic
        {
            minMultiple = min, maxMultiple = max, additionalOffsetMin = 1, additionalOffsetMax = 1,
            hardMinLimit = least, enforceMinLimit = true, hardMaxLimit = most, enforceMaxLimit = true,
        };
        logic.HandleLoaded();
        Assert.Equal(limit, logic.derivedLimit);
    }

    [Fact]
    public void A_writer_is_told_of_slips()
    {
        var content = TestGame.LoadContent();
        // From here on each statement plants one slip, nine in all, and the list below holds one
        // phrase for each, though not in the same order.
        Definition("Go and Look").missionDescriptions[0].description = "Go to %placeName%";
        Definition("All Hands").possibleRewards = Definition("Fewer of Those").possibleRewards;
        Definition("All Feet").missionDescriptions = [];
        Definition("A Good Till").inProgressDescriptionString = "{2} gold";
        ((CraftItemsMissionDefinition)Definition("To Order")).itemTemplateToCraft = null;
        // C# lets an enum hold a number that has no name, so the check has to cope with a type it
        // has no row for.
        Definition("Empty the Shelves").missionType = (MissionType)99;
        Definition("Buy Something for Once").missionType = MissionType.BuySpecificItemFromNPC;
        content.Find<MissionRewardDefinition>("Road Stories")!.rewardScope = RewardScope.AllCrafters;
        content.Find<MissionRewardDefinition>("Plain Money")!.goldRewardValue = null;

        var report = new ContentReport();
        new MissionCheck().Check(content, report);
        string[] told =
        [
            "%placeName%", "does not support", "No descriptions", "progress line", "lacks a picker",
            "Prestige possible", "Gold Reward Value", "type 99 has no row", "never be completed",
        ];
        // One error containing the phrase is enough, and further errors do no harm. A new slip
        // needs a line above and a phrase in the list.
        Assert.All(told, words => Assert.Contains(report.Errors, problem => problem.Message.Contains(words)));
    }

    /// <summary>
    /// Hands out the library's own definition, not a private copy, so changes to it reach the
    /// missions offered later in the test.
    /// </summary>
    private static MissionDefinition Definition(string name) => ContentLibrary.Current.Find<MissionDefinition>(name)!;

    private static void AssertSound(ActiveMission mission)
    {
        // Looks for traces of failed wording: a leftover placeholder sign, a double space where a
        // word came out empty, or a lone zero. The word boundary lets "10 gold" pass and catches
        // "0 gold". Markup is stripped first so that it cannot hide or cause a match.
        Assert.DoesNotMatch(@"%|Overwrite|  |\b0 ", Markup.Strip($"{mission.missionName} {mission.description}"));
        // Exploring and escorting are the two types that may go without a quantity.
        Assert.True(
            mission.quantity > 0 || mission.missionType is MissionType.Exploration or MissionType.EscortMission);
        Assert.True(mission.reward is { rewardGold: > 0, rewardReputation: > 0 });
        Assert.All(mission.reward!.rewardItems, goods => Assert.True(goods is
        {
            quantity: > 0, itemTemplate.isUniqueItem: false,
        }));
        // A mission without a place passes; one with a place must name somewhere the player has
        // already explored.
        Assert.True(mission.worldLocation is null || Player.isLocationExplored(mission.worldLocationUID));
        Assert.True(mission.itemTemplate is not { isUniqueItem: true }, mission.missionName);
        // Orders to craft or sell a certain item need a crafter in the shop of the right trade and
        // of a sufficient level.
        if (mission.missionType is MissionType.SpecificItemCrafting or MissionType.SellSpecificItemToNPC)
            Assert.True(Player.hasCrafterOfTypeAndLevel(mission.itemTemplate!.craftedBy, mission.itemTemplateLevel));
    }
}
