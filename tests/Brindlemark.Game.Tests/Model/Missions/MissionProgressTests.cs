/*
 * Checks that missions count what happens after they are accepted, complete at their goal and
 * credit whoever helped. The deeds are done through the game's own sales, crafting, hiring and
 * opening of chests, and the missions are then read for status, count and helpers. Tests of orders
 * set the ware before MissionBoard.Accept and then call Craft, which runs a whole job from start
 * to harvest. After a Restart they fetch the order again by its missionUID, as the earlier object
 * no longer speaks for the running game.
 */
namespace Brindlemark.Game.Tests;

public class MissionProgressTests
{
    private const string POTION = "Small Healing Potion";
    private const string KNIFE = "Eel Knife";

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// The rows tell three things apart. Reaching the goal completes a mission under way, but not
    /// one that was never accepted. A hiring mission stays complete when the count falls short,
    /// while a bounty goes back to being in progress. Buying a certain item does not complete by
    /// assessment, even with a goal of 0.
    /// </summary>
    [Theory]
    [InlineData(MissionType.HireCrafter, MissionStatus.In_Progress, 1, MissionStatus.Complete)]
    [InlineData(MissionType.HireCrafter, MissionStatus.In_Progress, 2, MissionStatus.In_Progress)]
    [InlineData(MissionType.HireCrafter, MissionStatus.Not_Accepted, 1, MissionStatus.Not_Accepted)]
    [InlineData(MissionType.HireCrafter, MissionStatus.Complete, 2, MissionStatus.Complete)]
    [InlineData(MissionType.IncreaseAverageCrafterLevel, MissionStatus.In_Progress, 1, MissionStatus.Complete)]
    [InlineData(MissionType.Bounty, MissionStatus.Complete, 5, MissionStatus.In_Progress)]
    [InlineData(MissionType.BuySpecificItemFromNPC, MissionStatus.In_Progress, 0, MissionStatus.In_Progress)]
    public void A_mission_is_assessed_against_its_baseline(
        MissionType type, MissionStatus before, int goal, MissionStatus after)
    {
        using var game = TestGame.Start();
        // Built by hand and not offered, so its baseline is whatever the fields start with: a goal
        // of 1 is met by the shop as it stands and a goal of 2 is not.
        var mission = new ActiveMission { missionType = type, missionStatus = before, quantity = goal };
        mission.AssessProgress();
        Assert.Equal(after, mission.missionStatus);
    }

    [Fact]
    public void Every_type_has_a_row_and_one_without_is_an_error_and_never_completes()
    {
        ExpectError("UNKNOWN MISSION TYPE '99'");
        using var game = TestGame.Start();
        // The comparison includes the order. GetValues goes by ascending value, so a new type
        // needs its row at the matching position.
        Assert.Equal(Enum.GetValues<MissionType>(), MissionGoals.Rows.Keys);
        var mission = new ActiveMission { missionType = (MissionType)99, missionStatus = MissionStatus.In_Progress };
        mission.AssessProgress();
        Assert.True(mission.isUnderWay);
    }

    [Fact]
    public void An_offer_begins_no_statistics_of_the_goods_it_asks_for()
    {
        using var game = TestGame.Start();
        game.GrowShop(9, 3);
        game.OfferMission("To Order");
        // Taken after the offer and before Assess, so what is pinned down is that assessing an
        // offer adds no history entry.
        var kindsKnown = Player.itemTemplateHistory.Count;
        MissionBoard.Assess();
        Assert.Equal(kindsKnown, Player.itemTemplateHistory.Count);
    }

    [Fact]
    public void No_mission_counts_what_was_done_before_it_was_accepted()
    {
        using var game = TestGame.Start();
        game.GrowShop(12, 5);
        game.KnowEverything();
        Player.shopRevenue = 9000;
        // Plenty of revenue and ten different non-zero statistics make sure that a mission which
        // forgot its baseline would show progress at once, whichever figure it reads.
        Player.itemTemplateHistory.ForEach(history => history.stats = [3, 5, 7, 11, 13, 17, 19, 23, 29, 31]);
        foreach (var definition in MissionDatabase.instance.missionDefinitions)
        {
            Player.activeMissions.Clear();
            var mission = game.AcceptMission(definition.name);
            mission.AssessProgress();
            // The definition's name is passed along so that a failure in this loop tells which
            // kind it was.
            Assert.True(mission is { isUnderWay: true, progressShare: 0, progressCount: 0 or -1 }, definition.name);
        }
    }

    [Fact]
    public void A_mission_is_complete_as_soon_as_its_goal_is_reached()
    {
        using var game = TestGame.Start();
        game.GrowShop(9, 3);
        game.EmptyInventory(20);
        Player.gold = 1_000_000;

        AssertCompletedBy("A Good Till", _ => ShelfSales.Book(game.Shelve(POTION)));
        // The ware comes from the order itself. The condition in AssertCompletedBy makes sure that
        // an alchemist can craft it.
        AssertCompletedBy("For the Window", order => Craft(game, "Alchemist", order.itemTemplate!.name, 1));
        AssertCompletedBy("Buy Something for Once", _ =>
        {
            var visit = game.Visit(isBuying: false, "Oswin Farthing");
            visit.Close(new SaleOffer(
                0, visit.tradingTargetList[0].itemDetails, 1, visit.Customer, visit.tradingOperation).Details);
        });
        AssertCompletedBy("Baskets to Fill", search =>
        {
            // The goods lie inside a chest in the bag, and opening the chest is the deed that has
            // to count them.
            var chest = game.GiveItem("Farm Chest");
            Player.AddItemToContainer(chest.uniqueItemInstanceId, game.MakeItem(search.itemTemplate!.name), 1);
            ContainerOpening.OpenInBag(Player.inventory, chest);
        });
        // Letting the lowest crafter go is enough for this goal, without anybody gaining a level.
        AssertCompletedBy("Nobody Left Behind the Bench", _ => DismissalRules.Dismiss(Player.LowestCrafter!));
        AssertCompletedBy("Room for One More Apron", _ =>
        {
            var recruit = new Recruit(HireNewMode.Crafter);
            // The recruit needs a perk before Hire is called, and the first on offer will do.
            recruit.chosenPerk = recruit.PerksOnOffer[0];
            recruit.Hire();
        });

        // Accepts a mission on an empty board and cuts its goal to 1, so that a single deed must
        // finish it. It has to be under way before the deed and complete right after, with no
        // assessment called for by the test.
        void AssertCompletedBy(string name, Action<ActiveMission> reach)
        {
            Player.activeMissions.Clear();
            // Lets through missions without an item, items that no trade makes, and those of the
            // alchemist. An order for a blacksmith's ware is passed over.
            var mission = game.AcceptMission(name, offer => offer.itemTemplate?.craftedBy?.name is null or "Alchemist");
            mission.quantity = 1;
            Assert.True(mission.isUnderWay, name);
            reach(mission);
            Assert.True(mission.isComplete, name);
        }
    }

    [Theory]
    [InlineData("All Hands", 2)]
    [InlineData("Nobody Left Behind the Bench", 2)]
    [InlineData("A Name above the Door", 1)]
    [InlineData("All Feet", 2)]
    [InlineData("Nobody Left Behind the Hedge", 2)]
    [InlineData("Somebody to Look Up To", 1)]
    public void An_offer_asks_for_no_more_levels_than_are_left_and_leaves_when_there_are_none(string name, int levels)
    {
        using var game = TestGame.Start();
        // With levels = 2 the shop starts at 58, and the offer asks for the two levels left before
        // 60.
        Reach(60 - levels);
        var taken = game.OfferMission(name, offer => offer.quantity == levels);
        // At 59 one level is left, so accepting must cut the quantity to 1 and bring the
        // description into line with it.
        Reach(59);
        Assert.True(MissionBoard.Accept(taken));
        Assert.Equal(1, taken.quantity);
        Assert.Contains("by 1</color>", taken.description);

        taken.quantity = 2; // as a saved game may have it
        // The goal of 2 is now more than the one level that could still be gained. At the top the
        // mission must complete all the same.
        Reach(60);
        Assert.True(taken.isComplete);

        Player.activeMissions.Clear();
        Reach(59);
        // Offered at 59 but answered at 60, when nothing is left to gain: Accept refuses, and the
        // offer leaves the board.
        var late = game.OfferMission(name);
        Reach(60);
        Assert.False(MissionBoard.Accept(late));
        Assert.Empty(Player.activeMissions);

        // Calling this on the mission itself goes past the refusal in MissionBoard.Accept, and
        // Assess then has to remove it.
        late.AcceptMission(); // as a saved game may have it, too
        Player.activeMissions.Add(late);
        MissionBoard.Assess();
        Assert.Empty(Player.activeMissions);

        void Reach(int level)
        {
            // The earlier heroes go first, so that none of a lower level is left to weigh on the
            // goals that look at heroes.
            Player.heroes.Clear();
            game.GrowShop(level);
        }
    }

    /// <summary>
    /// The last number is what remains of the 1 + 4 = 5 wares made. To Order takes the three it
    /// asked for and leaves 2, while For the Window takes none and leaves all 5.
    /// </summary>
    [Theory]
    [InlineData("To Order", "Alchemist", POTION, 2)]
    [InlineData("To Order", "Blacksmith", KNIFE, 2)]
    [InlineData("For the Window", "Alchemist", POTION, 5)]
    public void An_order_counts_across_a_restart_and_takes_just_the_goods_it_asked_for(
        string name, string profession, string ware, int kept)
    {
        using var game = TestGame.Start();
        game.GrowShop(20, 9);
        game.EmptyInventory(20);
        var order = game.OfferMission(name, offer => offer.quantity == 3);
        // The ware is set before Accept, so that counting starts with the right goods.
        order.itemTemplateUID = game.Kind(ware).uid;
        MissionBoard.Accept(order);

        Craft(game, profession, ware, 1);
        game.Restart();
        order = Player.GetMissionByID(order.missionUID)!;
        Assert.Equal((1, true), (order.progressCount, order.isUnderWay));
        Craft(game, profession, ware, 4);
        MissionBoard.Tidy();

        Assert.Equal((true, kept), (order.isComplete, game.Owned(ware)));
        var maker = Assert.Single(order.missionActorDetails);
        // The weighting of 2 matches the two harvests, not the three goods asked for, and both
        // harvests are gathered under one maker.
        Assert.Equal(($"Maker {profession}", 2), (maker.crafterData!.crafterName, maker.weighting));
    }

    [Fact]
    public void An_order_leaves_alone_what_was_made_before_wherever_it_comes_from()
    {
        using var game = TestGame.Start();
        game.GrowShop(20, 9);
        var bags = game.EmptyInventory(20);
        var order = game.OfferMission("To Order", offer => offer.quantity == 3);
        order.itemTemplateUID = game.Kind(KNIFE).uid;
        MissionBoard.Accept(order);

        // Older knives now come in by way of the bags, a hero's hand and the storage. None may be
        // taken for the order: three are still owed, nothing is counted, and two knives remain.
        bags.AddToInventory(MadeBefore(game), 1, isReversible: true);
        bags.EquipItemForHero(Player.heroes[0], 0, EquipmentSlotType.WeaponRight);
        game.Dress(Player.heroes[0], KNIFE, EquipmentSlotType.WeaponRight);
        Player.storage.AddItemToStorage(MadeBefore(game));
        BagRules.FetchFromStorage();

        Assert.Equal((3, 0, 2), (order.itemsToRemoveFromInventory, order.progressCount, game.Owned(KNIFE)));
    }

    [Fact]
    public void An_order_gets_its_goods_even_when_the_bags_are_full()
    {
        using var game = TestGame.Start();
        game.GrowShop(20, 9);
        game.EmptyInventory(20);
        var order = game.OfferMission("To Order", offer => offer.quantity == 3);
        order.itemTemplateUID = game.Kind(KNIFE).uid;
        MissionBoard.Accept(order);

        // The bags shrink to nothing after the job has started and before its harvest. Of the four
        // knives the order still gets its three, and the one left over lands in storage.
        Craft(game, "Blacksmith", KNIFE, 4, meanwhile: () => game.EmptyInventory(0));
        game.Restart();

        order = Player.GetMissionByID(order.missionUID)!;
        Assert.Equal((true, 0), (order.isComplete, order.itemsToRemoveFromInventory));
        Assert.Equal(KNIFE, Assert.Single(Player.storage).itemDetails.itemTemplateName);
    }

    [Fact]
    public void An_order_and_an_offer_for_the_same_goods_both_know_their_maker()
    {
        using var game = TestGame.Start();
        game.GrowShop(20, 9);
        game.EmptyInventory(20);
        foreach (var name in new[] { "For the Window", "To Order" })
        {
            var order = game.OfferMission(name, offer => offer.quantity == 1);
            // Both missions want the same knife, but just the first is accepted before the
            // crafting. The second must note the maker while still an offer.
            order.itemTemplateUID = game.Kind(KNIFE).uid;
        }
        MissionBoard.Accept(Player.activeMissions[0]);

        Craft(game, "Blacksmith", KNIFE, 1);

        Assert.All(Player.activeMissions, order =>
            Assert.Equal("Maker Blacksmith", Assert.Single(order.missionActorDetails).crafterData!.crafterName));

        // Knowing how is not helping, which is paid.
        MissionBoard.Accept(Player.activeMissions[1]);
        Assert.Empty(Player.activeMissions[1].missionActorDetails);
    }

    [Fact]
    public void A_sale_at_the_counter_counts_and_the_menu_says_that_there_is_something_to_claim()
    {
        using var game = TestGame.Start();
        game.GrowShop(3);
        game.EmptyInventory(3);
        var mission = game.OfferMission("Only Yours Will Do");
        (mission.itemTemplateUID, mission.quantity) = (game.Kind(POTION).uid, 2);
        MissionBoard.Accept(mission);
        game.GiveItem(POTION, 2, 50);

        var buyer = game.OpenTrade(isBuying: true, "Oswin Farthing").Customer;
        game.Click("navForward");
        game.RunFor(.3f);
        // Sells both potions in one trade, which meets the goal of 2 set above.
        game.Click("quantityMax");
        game.Click("navForward");
        // The badge is read once the main menu is back, after the trade has run its course.
        game.RunUntil(() => GameManager.instance.gameState == GameState.MainMenu);

        Assert.Equal("!", game.Text("menuMissionsBadge"));
        Assert.Equal(buyer, Assert.Single(mission.missionActorDetails).npc);
    }

    /// <summary>
    /// The rows fit a board that starts at 4 and gains a place at 100, with each further step as
    /// long as the last times the factor. With 2 the marks are 100, 300, 700, 1500 and 3100, so
    /// 1500 gives 4 + 4 = 8 and 3100 comes next; reaching a mark is enough. A factor of .1 acts as
    /// 1: the marks are 100 apart, so 450 gives 8 and the next is 500. Negative reputation counts
    /// as none passed.
    /// </summary>
    [Theory]
    [InlineData(-40, 2, 4, 100)]
    [InlineData(100, 2, 5, 300)]
    [InlineData(299, 2, 5, 300)]
    [InlineData(1500, 2, 8, 3100)]
    [InlineData(450, .1f, 8, 500)]
    public void Reputation_makes_room_on_the_board(long reputation, float factor, int missions, long nextAt) =>
        Assert.Equal(new(missions, nextAt), MissionCap.For(reputation, 4, 20, factor));

    /// <summary>
    /// A knife with a known maker that did not come out of a job for the order, so that having a
    /// maker is not enough to make it count.
    /// </summary>
    private static ItemInstance MadeBefore(TestGame game)
    {
        var knife = game.MakeItem(KNIFE);
        knife.itemProvenance = new(Player.crafters[0], knife.templateUID, 1);
        return knife;
    }

    /// <summary>
    /// Runs a job from start to harvest without waiting for time to pass. The optional action comes
    /// after the start and before the harvest, which lets a test change the game while the work is
    /// under way.
    /// </summary>
    private static void Craft(
        TestGame game, string profession, string ware, int quantity, Action? meanwhile = null)
    {
        var crafter = Player.crafters.Find(one => one.crafterTemplate.crafterName == profession)!;
        var job = game.StartJob(crafter, ware, quantity);
        job.quantity = quantity; // also for wares that do not stack
        meanwhile?.Invoke();
        // Collect hands over the goods and is given the job's ingredients, so the crafter is reset
        // only afterwards.
        CraftingHarvest.Collect(crafter, CraftingAndLootSystem.CraftItem(job, false)!, job.ingredientsSupplied);
        crafter.ResetCrafting();
    }
}
