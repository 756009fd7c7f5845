/*
 * Checks how a mission's reward is worked out and how it is paid. The first tests feed a
 * definition or a basis into the calculation and compare plain figures. The later ones pin a
 * finished mission to the player with Pin, pay it through MissionBoard.Claim and then read heroes,
 * crafters, customers, inventory and gold from the player. TestGame.Start has to come before any
 * use of Player, since these tests work on the one shared PlayerData.instance.
 */
using static Brindlemark.Game.Model.Missions.RewardCalculationBasis;
using static Brindlemark.Game.Model.Missions.RewardScope;

namespace Brindlemark.Game.Tests;

public class MissionRewardTests
{
    /// <summary>
    /// Read anew at each use, so it follows whatever game the test has just started.
    /// </summary>
    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// With a multiple of 1 the raw amount equals the basis, so 37 gives 35 gold but 37 experience.
    /// Limits come after the rounding: in the third row gold ends at 101, which is no multiple of
    /// five. Where the lower limit exceeds the upper, as with 10 and 5, the upper wins. The
    /// int.MaxValue row must reach its cap of 900 without overflowing.
    /// </summary>
    [Theory]
    [InlineData(37, 0, 1000, 35, 37)]
    [InlineData(37, 50, 1000, 50, 50)]
    [InlineData(37, 101, 101, 101, 101)]
    [InlineData(7, 10, 5, 5, 5)]
    [InlineData(int.MaxValue, 0, 900, 900, 900)]
    public void Gold_is_rounded_to_fives_and_every_amount_keeps_its_limits(
        int basis, int least, int most, int gold, int experience)
    {
        using var game = TestGame.Start();
        var mission = new ActiveMission { quantity = basis };
        new MissionRewardDefinition
        {
            supportedMissionTypes = [mission.missionType],
            minGold = 1, maxGold = 1, goldCalculationBasis = MissionQuantity,
            absoluteMinGoldLimit = least, absoluteMaxGoldLimit = most,
            minXPAmount = 1, maxXPAmount = 1, experienceCalculationBasis = MissionQuantity,
            absoluteMinXPLimit = least, absoluteMaxXPLimit = most,
            minPrestige = 9, maxPrestige = 9, absoluteMinPrestigeLimit = 5,
        }.AssignRewardToMission(mission);
        var reward = mission.reward!;
        // Prestige comes out as 0 in all rows, despite a range of 9 to 9 and a lower limit of 5;
        // its upper limit and its basis are left unset here.
        Assert.Equal((gold, experience, 0), (reward.rewardGold, reward.rewardExperience, reward.rewardPrestige));
    }

    [Fact]
    public void Every_basis_reads_its_own_figure_and_has_an_answer_without_a_target()
    {
        using var game = TestGame.Start();
        game.GrowShop(9, 3);
        var (place, knife) = (game.Location("Wobbly Orchard"), game.MakeItem("Eel Knife", 90));
        // A level above 1 keeps the product of quantity and level apart from the bare quantity of
        // 4, which is the answer without a monster.
        var monster = MOBDatabase.instance.mobTemplates.First(kind => kind.level > 1);
        // Equal ends leave a bounty only one possible value, so 13 and, for a quantity of 4, 52
        // can be expected exactly.
        monster.minBounty = monster.maxBounty = 13;
        var full = new ActiveMission
        {
            quantity = 4, worldLocationUID = place.uid, mobTemplateUID = monster.uid, missionTargetItem = knife,
            itemTemplateUID = game.Kind("Tana Leaves").uid,
        };
        (RewardCalculationBasis Basis, long WithTargets, long Without)[] cases =
        [
            (TargetWorldLocationLevel, 2, 1), (TargetWorldLocationCost, 5, 1),
            (TargetWorldLocationExperience, place.locationXP, 1),
            (TargetMOBLevel, monster.level, 0), (TargetMOBLevelAndQuantity, 4 * monster.level, 4),
            (TargetMOBSuggestedBounty, 13, 0), (TargetMOBSuggestedBountyAndQuantity, 52, 0),
            (TargetItemValue, knife.itemPrice, 0), (TargetItemLevel, knife.itemTemplate!.itemLevel, 0),
            (LowestCrafterLevel, 7, 7), (AverageCrafterLevel, 8, 8), (HighestHeroLevel, 9, 9), (HeroCount, 3, 3),
        ];
        // Compares both answers of a row at once: the mission with all its targets, then one that
        // has only a quantity. Without a target, a place counts as 1, while a monster's level, a
        // bounty or an item counts as 0. The shop's own figures do not depend on the mission and
        // stay the same.
        Assert.All(cases, row => Assert.Equal(
            (row.WithTargets, row.Without), (Value(full, row.Basis), Value(new() { quantity = 4 }, row.Basis))));
        // Walks the enum itself, so a newly added basis is checked here without a new row and
        // fails if it yields 0 for a mission with all targets set.
        Assert.All(Enum.GetValues<RewardCalculationBasis>().Except([SuppliedGameParameterValue]),
            basis => Assert.True(Value(full, basis) > 0));

        static long Value(ActiveMission mission, RewardCalculationBasis basis) =>
            MissionRewardDefinition.RewardCalculationValue(mission, basis, null);
    }

    [Theory]
    [InlineData(3, 1, 8, 12)]
    [InlineData(3, 9, 9, 12)]
    [InlineData(0, 1, 10, 11)]
    public void A_narrow_band_of_item_levels_is_widened(int narrowest, int lowest, int least, int most)
    {
        // Both multiples are 10, so the band starts as 10 to 10. A least range of 3 spreads it to
        // 8 to 12; a lowest level of 9 then cuts the lower end only. Even a range of 0 leaves the
        // upper figure one above the lower.
        var items = new RewardItemTypeSpecification
        {
            minLevelMultiple = 10, maxLevelMultiple = 10, levelCalculationBasis = RewardCalculationBasis.Random,
            minLevelRange = narrowest, absoluteMinLevel = lowest,
        };
        Assert.Equal((least, most), items.DecideRewardLevel(new()));
    }

    // Two of three heroes, the second of two crafters and one of four customers took part, in this order.
    [Theory]
    [InlineData(NonTargettedReward, "0 0 0", "0 0 0", "0 0", 0)]
    [InlineData(LeadHero, "0 50 0", "0 3 0", "0 0", 0)]
    [InlineData(AllHeroes, "50 50 50", "3 3 3", "0 0", 0)]
    [InlineData(AmongAllHeroes, "17 17 17", "1 1 1", "0 0", 0)]
    [InlineData(AllPartyMembers, "0 50 50", "0 3 3", "0 0", 0)]
    [InlineData(AmongAllPartyMembers, "0 12 12", "0 1 1", "0 0", 0)]
    [InlineData(LeadCrafter, "0 0 0", "0 0 0", "0 50", 0)]
    [InlineData(AllCrafters, "0 0 0", "0 0 0", "50 50", 0)]
    [InlineData(AmongAllCrafters, "0 0 0", "0 0 0", "25 25", 0)]
    [InlineData(AllNPCs, "0 0 0", "0 0 0", "0 0", 4)]
    [InlineData(AmongAllNPCs, "0 0 0", "0 0 0", "0 0", 4)]
    [InlineData(AllParticipatingNPCs, "0 0 0", "0 0 0", "0 0", 1)]
    [InlineData(AmongAllParticipatingNPCs, "0 0 0", "0 0 0", "0 0", 1)]
    public void Experience_and_prestige_go_to_those_whom_the_scope_names(
        RewardScope scope, string heroes, string prestige, string crafters, int customersTaught)
    {
        using var game = TestGame.Start();
        game.GrowShop(1, 3);
        // Leaves two crafters beside the three heroes, so that shares among crafters (50 / 2 = 25)
        // differ from shares among heroes (50 / 3, rounded to 17).
        Player.crafters.RemoveAt(2);
        var mission = Pin(new() { rewardScope = scope, rewardExperience = 50, rewardPrestige = 3 });
        // The list holds an empty place and names one hero twice. The lead must still be
        // heroes[1], and nobody may be paid double. The shares of 12 and 1 in the table are a
        // split by four: 50 / 4 = 12.5 goes down to 12, and 3 / 4 = 0.75 goes up to 1.
        mission.AddPartyMembers([null, .. Player.heroes.Skip(1), Player.heroes[1]]);
        mission.AddCrafterActor(Player.crafters[1].crafterId);
        mission.AddNPCActor(Player.npcs[0].UID);
        // Customers may have experience before the claim, so the test counts those whose points
        // rose instead of comparing totals.
        var before = Player.npcs.ToDictionary(npc => npc, npc => npc.experiencePoints);

        Assert.True(MissionBoard.Claim(mission));
        Assert.Equal(heroes, string.Join(' ', Player.heroes.Select(hero => hero.experience)));
        Assert.Equal(prestige, string.Join(' ', Player.heroes.Select(hero => hero.prestigePoints)));
        Assert.Equal(crafters, string.Join(' ', Player.crafters.Select(crafter => crafter.experience)));
        Assert.Equal(customersTaught, Player.npcs.Count(npc => npc.experiencePoints > before[npc]));
    }

    [Fact]
    public void With_nobody_left_to_teach_the_gold_is_paid_and_no_experience_is_announced()
    {
        using var game = TestGame.Start();
        Player.crafters.Clear();
        Player.npcs.Clear();
        Player.gold = 0;
        var scopes = Enum.GetValues<RewardScope>();
        foreach (var scope in scopes)
        {
            var mission = Pin(new() { rewardScope = scope, rewardGold = 1, rewardExperience = 9, rewardPrestige = 9 });
            // Compares by enum order: scopes after AmongAllCrafters get no actors at all, the
            // others get one whose id is meant to match nobody. Reordering RewardScope changes
            // which case a scope is tested with.
            mission.missionActorDetails = scope > AmongAllCrafters ? [] : [new() { partyMemberUID = "dismissed" }];
            Assert.True(MissionBoard.Claim(mission));
        }
        // A single gold piece per mission makes the sum equal to the number of scopes, so one
        // refused or doubled payment shows up.
        Assert.Equal(scopes.Length, Player.gold);
        Assert.False(game.Shows("XP") || game.Shows("prestige"));
    }

    [Fact]
    public void A_reward_is_paid_whole_or_not_at_all_and_only_once()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(1);
        game.GiveItem("Tana Leaves", 2);
        // The leaves can join the stack that fills the only slot, but the basket needs a slot of
        // its own. The reward as a whole therefore does not fit, although its first entry would.
        var mission = Pin(new()
        {
            rewardGold = 50, rewardReputation = 10,
            rewardItems =
            [
                new() { templateUID = game.Kind("Tana Leaves").uid, quantity = 5 },
                new() { templateUID = "struck from the catalogue", quantity = 1 },
                new() { templateUID = game.Kind("Picnic Basket").uid, quantity = 1, quality = 40 },
            ],
        });
        var (gold, announced) = (Player.gold, 0);
        GameEventManager.OnItemAdddedToInventory += (_, _) => announced++;

        Assert.False(MissionBoard.Claim(mission));
        // After the refusal the leaves are still 2, not 7, and no listener has heard of an item:
        // room has to be settled before the first entry is handed out.
        Assert.Equal((2, gold, 0, 0), (game.Owned("Tana Leaves"), Player.gold, Player.generalReputation, announced));
        Assert.Empty(Player.allContainedItems);

        Player.PurchaseInventorySlot();
        // One more slot is enough, so the entry with the unknown template neither takes up room
        // nor blocks the claim. The second call must return false and leave gold, reputation and
        // the mission count as they are.
        Assert.True(MissionBoard.Claim(mission));
        Assert.False(MissionBoard.Claim(mission));
        Assert.Equal((7, 1), (game.Owned("Tana Leaves"), game.Owned("Picnic Basket")));
        Assert.Equal((gold + 50, 10, 1), (Player.gold, Player.generalReputation, Player.missionsCompleted));
    }

    [Theory]
    [InlineData("Sword to Measure")]
    [InlineData("Copper Shortsword")]
    public void The_card_of_a_promised_item_shows_what_will_be_handed_over(string name)
    {
        using var game = TestGame.Start();
        game.EmptyInventory(1);
        var promised = new RewardItemQuantity { templateUID = game.Kind(name).uid, quantity = 1, quality = 60 };
        // Taken before the claim, so it shows what the player was promised and not something read
        // back from the item handed over.
        var sample = promised.sampleItem!;

        Assert.True(MissionBoard.Claim(Pin(new() { rewardItems = [promised] })));

        Assert.Equal(Describe(Player.inventory[0].itemDetails), Describe(sample));

        static (string, string, string?) Describe(ItemInstance item) =>
            (item.itemName, item.GameAttributesToString(), item.itemProvenance?.itemOrigin);
    }

    [Fact]
    public void A_reward_is_paid_once_whatever_those_who_hear_of_it_do()
    {
        using var game = TestGame.Start();
        var mission = Pin(new() { rewardItems = [new() { templateUID = game.Kind("Wall Honey").uid, quantity = 5 }] });
        // The listener throws in the middle of the claim, and the exception reaches the caller. By
        // then the mission must already count as paid, or a second claim would hand out the honey
        // again.
        GameEventManager.OnItemAdddedToInventory += (_, _) => throw new InvalidOperationException();

        Assert.Throws<InvalidOperationException>(() => MissionBoard.Claim(mission));

        // The tuple is evaluated from left to right: the 5 is counted before the second claim is
        // tried.
        Assert.Equal((5, false), (game.Owned("Wall Honey"), MissionBoard.Claim(mission)));
    }

    /// <summary>
    /// Puts a completed mission among the player's active ones, without playing it, and returns the
    /// entry as it stands in that list. All pinned missions share one missionUID.
    /// </summary>
    private static ActiveMission Pin(MissionReward reward)
    {
        Player.activeMissions.Add(
            new() { missionUID = "errand", missionStatus = MissionStatus.Complete, reward = reward });
        return Player.activeMissions[^1];
    }
}
