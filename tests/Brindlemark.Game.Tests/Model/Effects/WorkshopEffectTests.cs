/*
 * Checks effects on crafters and their work: timed boosts, requests, finished pieces, rushes,
 * injuries and experience, along with town boosts, locks and presents. Timed tests let the game
 * run for some seconds, so the order of applying, waiting and restarting decides the result.
 * Others call an effect's method directly with a request or an item and compare the numbers. The
 * Crafter property leads to the first crafter of the current player data, on which most of this is
 * tried.
 */
namespace Brindlemark.Game.Tests;

public sealed class WorkshopEffectTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    /// <summary>
    /// Read anew at each use, so after a restart it gives the loaded crafter and not the old
    /// object.
    /// </summary>
    private static CrafterData Crafter => PlayerData.instance.crafters[0];

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_short_effect_ends_before_an_earlier_longer_one_and_that_one_on_time_after_a_load()
    {
        game.Effect("Second Wind").ApplyTo(Crafter, duration: 60);
        game.RunFor(1);
        game.Effect("Strong Tea").ApplyTo(Crafter, duration: 10);
        // The base is 100, with 60 from Second Wind and 25 from Strong Tea.
        Assert.Equal(185, Crafter.craftingEfficiency);

        game.RunFor(8);
        // Given at second 9, this dose carries the tea past its first end at 11: it still works at
        // 19 and is gone by 23, while the longer effect goes on.
        game.Effect("Strong Tea").ApplyTo(Crafter, duration: 10);
        game.RunFor(10);
        Assert.Equal(185, Crafter.craftingEfficiency);
        game.RunFor(4);
        Assert.Equal(160, Crafter.craftingEfficiency);
        game.Restart(settles: false);
        // Brings the total to 63 seconds, past the 60 of Second Wind, which must have kept its end
        // through the restart.
        game.RunFor(40);
        Assert.Equal((100, 0), (Crafter.craftingEfficiency, Crafter.activeEffectCount));
    }

    [Fact]
    public void An_effect_that_was_cured_does_not_wear_off_a_second_time()
    {
        var hero = game.AddHero();
        var luck = hero.bonusLuck;
        game.Effect("Wounded Pride").ApplyTo(hero, duration: 5);
        game.Effect("Clear Head").ApplyTo(hero);
        // Runs past the 5 seconds the effect would have lasted. If its end were still carried out
        // after the cure, luck would be changed back twice.
        game.RunFor(8);
        Assert.Equal(luck, hero.bonusLuck);
    }

    [Fact]
    public void Who_was_dismissed_is_not_heard_of_again()
    {
        var (left, stayed) = (game.AddHero("Odo"), game.AddHero("Hilda"));
        foreach (var hero in (HeroData[])[left, stayed])
            game.Effect("Wounded Pride").ApplyTo(hero, duration: 8);
        game.RunFor(4);
        // Dismissed halfway through the 8 seconds, while the effect is still running.
        DismissalRules.Dismiss(left);
        // Both effects were given together, so Hilda's news proves that the time has come. One
        // more second leaves room for a late word about Odo.
        game.RunUntil(() => IsTold("Hilda's pride has grown back."), 8);
        game.RunFor(1);
        Assert.False(IsTold("Odo's pride has grown back."));

        // Line breaks in the shown text become spaces, so a wrapped message is still found.
        bool IsTold(string news) => game.Text(game.Stage.Root).Replace('\n', ' ').Contains(news);
    }

    [Fact]
    public void A_boost_counts_once_however_often_a_request_is_evaluated()
    {
        var request = new CraftingRequest();
        foreach (var name in new[] { "Strong Tea", "Second Wind", "Careful Hands", "Salesman's Tongue" })
        {
            var record = game.Effect(name).ApplyTo(Crafter)!;
            record.gameEffect!.ApplyToCraftingRequest(request, record);
            // Repeats the call with the same record and request. The time boost must stay at 25 +
            // 60 = 85 and not double.
            record.gameEffect.ApplyToCraftingRequest(request, record);
        }
        Assert.Equal(
            (85, 5, 15),
            (request.crafterEffectsCraftingTimeReductionBoostFactor, request.crafterEffectsQualityBoostFactor,
                request.crafterEffectsItemPriceBoostFactor));
    }

    [Fact]
    public void Only_pieces_that_gain_something_use_up_the_jam()
    {
        var jam = (CrafterPostCraftingEffect)game.Effect("Sticky Fingers");
        jam.attributeToBoost = "bonusLuck";
        // Two uses for three pieces: the tea in the middle gains nothing and must not cost one.
        var record = jam.ApplyTo(Crafter, duration: 2)!;
        ItemInstance[] made = [game.MakeItem("Cinder Axe"), game.MakeItem("Strong Tea"), game.MakeItem("Ember Bow")];

        foreach (var item in made)
        {
            // Checked before each piece, so the effect has to outlast the axe and the tea, and end
            // with the bow.
            Assert.Single(Crafter.activeEffects);
            jam.OnCraftingCompleted(Crafter, item, new CraftingRequest(), record);
        }
        Assert.Equal([2f, 0, 2], made.Select(item => item.bonusLuck - item.itemTemplate!.bonusLuck));
        Assert.Empty(Crafter.activeEffects);
    }

    [Theory]
    [InlineData("bonusHP", "Bonus HP +2")]
    [InlineData("bonusCriticalChance", "Bonus Critical Chance +2")]
    public void The_jam_tells_in_words_what_it_has_raised(string attribute, string words)
    {
        var jam = (CrafterPostCraftingEffect)game.Effect("Sticky Fingers");
        jam.attributeToBoost = attribute;
        // The attribute's name must reach the player as words, with the amount that was added.
        jam.OnCraftingCompleted(Crafter, game.MakeItem("Cinder Axe"), new CraftingRequest(), jam.ApplyTo(Crafter)!);
        game.RunUntil(() => game.Shows(words), 2);
    }

    [Fact]
    public void Opening_a_chest_uses_up_no_boost_of_what_is_made()
    {
        var locksmith = game.AddCrafter("Locksmith", level: 5);
        // With a duration of 1, a single counted use would end either effect, so both still being
        // there shows that the chest did not count.
        foreach (var name in (string[])["Careful Hands", "Salesman's Tongue"])
            game.Effect(name).ApplyTo(locksmith, duration: 1);
        game.WorkOnContainer(locksmith, game.GiveContainer("Farm Chest"));
        Assert.Equal(2, locksmith.activeEffects.Count);

        // Clears the chest work before the next job. Starting that job is enough to spend both
        // boosts; it need not be finished.
        locksmith.ResetCrafting();
        game.StartJob(locksmith, "Bent Wire");
        Assert.Empty(locksmith.activeEffects);
    }

    [Theory]
    [InlineData(false, 600)]
    [InlineData(true, 5000)]
    public void A_rush_for_everybody_reaches_those_who_work(bool completes, float points)
    {
        var rush = (RushCraftingGameEffect)game.Effect("Elbow Grease");
        (rush.applyToAllCrafters, rush.instantlyComplete) = (true, completes);
        var idle = new CrafterData(Crafter.crafterTemplateUID, "Idle");
        Crafter.RequestCrafting(new() { itemTemplateUID = game.Kind("Strong Tea").uid, craftPointsNeeded = 5000 });

        // Applied to a crafter without a request, who gains nothing, while the one at work gets
        // 600 points or, when the rush completes the job, the full 5000.
        rush.ApplyTo(idle);
        Assert.Equal((points, 0), (Crafter.craftPoints, idle.craftPoints));
    }

    [Fact]
    public void A_crafter_carries_an_injury_as_often_as_its_limit_says()
    {
        var injury = game.Effect("Singed Eyebrows");
        injury.stackingClass = "";
        // Two injuries are accepted and the third is refused with null.
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(_ => injury.ApplyTo(Crafter) is not null));
    }

    [Fact]
    public void A_skill_boost_is_spent_by_being_asked_for()
    {
        game.Effect("Nimble Fingers").ApplyTo(Crafter);
        // The questions are asked in order and each may spend a use. Asking for Detect Traps gives
        // 0 and costs nothing, so Lockpicking is answered three times before it runs out.
        Assert.Equal(
            [20, 0, 20, 20, 0],
            new[] { "Lockpicking", "Detect Traps", "Lockpicking", "Lockpicking", "Lockpicking" }
                .Select(group => Crafter.GetSkillGroupBoostEffect(group, null)));
    }

    /// <summary>
    /// A tenth of 125 is 12.5 and becomes 12, unless the minimum lifts it to 20. A tenth of 250 is
    /// cut from 25 to 15. A maximum of 0 sets no limit, as the first two rows show.
    /// </summary>
    [Theory]
    [InlineData(125, 0, 0, 12)]
    [InlineData(125, 20, 0, 20)]
    [InlineData(250, 0, 15, 15)]
    public void A_share_of_a_level_keeps_within_its_limits(long span, int least, int most, long granted) =>
        Assert.Equal(
        granted,
        new GainExperienceEffect { levelingXPPercentGranted = .1f, hardMinXPGranted = least, hardMaxXPGranted = most }
            .CalculateExperience(span));

    [Fact]
    public void Ten_scrolls_are_no_level_for_an_old_hand()
    {
        const int LEVEL = 40;
        var hero = HeroClassDatabase.GetHeroClassByName("Doorward")!;
        // The experience between two levels, for a crafter and for a hero. The hero's is worked
        // out as the difference of two totals.
        long[] spans =
            [Crafter.crafterTemplate.GetXPGainForLevel(LEVEL), hero.GetXPForLevel(LEVEL) - hero.GetXPForLevel(LEVEL - 1)];
        Assert.All(ContentLibrary.Current.All<GainExperienceEffect>(), scroll =>
            Assert.All(spans, span => Assert.InRange(10 * scroll.CalculateExperience(span), 1, span / 2)));
    }

    [Fact]
    public void Granted_levels_are_cut_to_those_left_and_the_top_grants_nothing()
    {
        game.Effect("Great Deed").ApplyTo(Crafter, magnitude: 3);
        Assert.Equal(4, Crafter.level);

        // Far more levels than are left, so the grant is cut at the top. The total is kept to show
        // that one more grant changes nothing.
        game.Effect("Great Deed").ApplyTo(Crafter, magnitude: 500);
        var experience = Crafter.experience;
        game.Effect("Great Deed").ApplyTo(Crafter);
        Assert.Equal((true, experience), (Crafter.isMaxLevel, Crafter.experience));
    }

    [Fact]
    public void A_town_boost_replaces_its_own_time_and_ends_its_rivals()
    {
        var (sale, live) = ((BestowGlobalBoostGameEffect)game.Effect("Everything Must Go"), PlayerData.instance);
        sale.boostsToExpire = [GlobalBoost.GetBoostByUID(GlobalBoost.XP_BOOST_UID)!];
        live.StartBoost(GlobalBoost.XP_BOOST_UID, 10, 100);
        live.StartBoost(GlobalBoost.SHOPx2_BOOST_UID, 150, 1500);

        sale.ApplyTo(Crafter);
        // The sale's own boost is replaced in amount and time, 150 for 1500 seconds becoming 200
        // for 900, although that is shorter. The rival keeps its entry and amount, with 0 seconds
        // left.
        Assert.Equal([(10, 0), (200, 900)], live.globalBoosts.Select(boost => (boost.amount, boost.secondsRemaining)));
        Assert.Empty(Crafter.activeEffects);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void A_key_opens_a_lock_that_is_no_stronger_than_itself(int margin, bool opens)
    {
        var chest = game.MakeItem("Farm Chest");
        // The key's strength is set relative to the chest's own figure: an equal one opens it, one
        // point less does not.
        var key = game.Effect("Lock Convinced");
        (chest.isUnlocked, key.effectAmount) = (false, chest.constantItemPercentage + margin);

        key.ApplyTo(chest, cause: Crafter);
        Assert.Equal(opens, chest.isUnlocked);
    }

    [Fact]
    public void Presents_that_find_no_room_go_into_storage()
    {
        var parcel = (CreateItemGameEffect)game.Effect("Unwrap");
        parcel.creationChances =
        [
            new() { percentChance = -1, itemTemplate = game.Kind("Ember Bow") },
            new() { percentChance = 100, minQuantity = 5, maxQuantity = 5, itemTemplate = game.Kind("Cinder Axe") },
            new() { percentChance = -1, minQuantity = 3, maxQuantity = 3, itemTemplate = game.Kind("Strong Tea") },
        ];
        // One slot, which the axe fills, so the three teas have to go into storage.
        var inventory = game.EmptyInventory(1);

        parcel.ApplyTo(Crafter);
        Assert.Equal(
            [("Cinder Axe", 1), ("Strong Tea", 3)],
            inventory.Concat(PlayerData.instance.storage)
                .Select(slot => (slot.itemDetails.itemTemplateName, slot.quantity)));
        // The player must also be told; the wait gives the message time to appear.
        game.RunUntil(() => game.Shows("storage"));
    }
}
