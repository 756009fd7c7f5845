/*
 * Checks what perks give to crafters and heroes: one-time payments, attribute growth, timed
 * income, gifts and experience for idle time. Most tests bestow a perk, move the record's last
 * firing time back instead of waiting, and then set it off through Fire, a press on its card or
 * the game's own scan. The clock lives in the PerkAcquiredDetails record, not in the perk, so a
 * test controls when a perk is due by writing to the record.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Tests;

public sealed class PerkTests : IDisposable
{
    private const int HOUR = 3600;

    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so each case gets its own game
    /// and Dispose ends it.
    /// </summary>
    private readonly TestGame game = TestGame.Start();

    private static PlayerData Player => PlayerData.instance;

    /// <summary>
    /// Looked up at each use, so after game.Restart() it yields the crafter of the reloaded game
    /// and not a stale one.
    /// </summary>
    private static CrafterData Alchemist => Player.crafters[0];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Evaluates the perk at once, without the scan or a card. The result tells whether it was due
    /// and has fired.
    /// </summary>
    private static bool Fire(PerkAcquiredDetails record) =>
        record.perk!.EvaluateRecuringTimePerk(record.owner!, record);

    [Fact]
    public void A_perk_pays_its_gold_and_points_once()
    {
        var gold = Player.gold;
        foreach (var perk in (string[])["Came with Savings", "Came with Savings", "Bright Spark"])
            game.Bestow(Alchemist, perk);
        // The second Came with Savings must add neither gold nor a record: 150 is paid once, and
        // the two perks are one of each name.
        Assert.Equal((gold + 150, 2, 1), (Player.gold, Alchemist.perks.Count, Alchemist.learningPointsAvailable));
    }

    [Fact]
    public void A_heros_perk_grows_with_every_level_after_it_was_taken()
    {
        var (hero, perk) = (game.Enlist(level: 5), ContentLibrary.Current.All<HeroPerk>()[0]);
        var luck = hero.bonusLuck;
        (perk.baseAttributeBoost, perk.perLevelAttributeBoost) = (new() { bonusLuck = 10 }, new() { bonusLuck = 1 });
        // The record says the perk was taken at level 3 and the hero is level 5, so the boost is
        // 10 + 2 * 1 = 12. Adding the record directly to the list calculates nothing, hence the
        // explicit recalculation below.
        hero.heroPerks.Add(new(hero.uniqueUnitId, perk.uid, 3, "", ""));
        hero.RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: false);
        Assert.Equal(luck + 12, hero.bonusLuck, 3);
    }

    [Fact]
    public void A_granted_skill_is_free_even_without_points_and_survives_a_restart()
    {
        game.Bestow(Alchemist, "Knows a Trick");
        game.Restart();
        // The points must stand at 0 and not below it, and the skill's effect on efficiency must
        // still be there after loading.
        Assert.Equal((2, 0, 110f),
            (Alchemist.skills.Count, Alchemist.learningPointsAvailable, Alchemist.craftingEfficiency));
    }

    [Fact]
    public void A_late_bloomer_gains_the_perk_while_claiming_a_level()
    {
        ((SporadicSavantPerk)game.Bestow(Alchemist, "Late Bloomer").perk!).chanceOfGainingPerk = 100;
        // With the chance set to 100, luck plays no part. The new perk is recorded with level 2,
        // the level being claimed.
        Alchemist.IncrementExperience(30);
        Alchemist.DoLevelUp();
        Assert.Equal(("Touch of Genius", 2), (Alchemist.perks[^1].perkName, Alchemist.perks[^1].levelAcquired));
    }

    [Theory]
    [InlineData(HOUR - 60, true, 0)]
    [InlineData(HOUR * 3 + 5, true, 36)]
    [InlineData(HOUR * 3 + 5, false, 12)]
    public void Income_is_paid_for_missed_hours_only_where_the_perk_says_so(int secondsAgo, bool multiplies, int paid)
    {
        // The perk is bestowed first and the gold read second, so anything paid on bestowing would
        // not count as income.
        var (record, gold) = (game.Bestow(Alchemist, "Lodger"), Player.gold);
        ((RecurringTimePerk)record.perk!).multiplyMissedExecutions = multiplies;
        // Just under an hour pays nothing. Three hours and five seconds contain three full hours:
        // 3 * 12 = 36 where missed hours multiply, otherwise a single 12.
        record.lastFiredEpochTime -= secondsAgo;
        Fire(record);
        game.RunFor(4);
        Assert.Equal(gold + paid, Player.gold);
    }

    [Fact]
    public void Income_is_told_in_the_crafters_own_words_also_in_an_older_game()
    {
        Alchemist.pronouns.possessiveAdjective = "theirs";
        game.Restart();
        // Bestowed after the restart, so the record belongs to the crafter as loaded, with the
        // pronoun that was stored.
        var record = game.Bestow(Alchemist, "Famous Window");
        record.lastFiredEpochTime -= 9 * HOUR;
        Assert.True(Fire(record));
        game.RunUntil(() => game.Shows("crowd at their"), 5);
    }

    [Fact]
    public void The_scan_waits_for_the_main_menu_and_fires_one_perk_at_a_time()
    {
        var (first, second) =
            (game.Bestow(Alchemist, "Lodger"), game.Bestow(game.AddCrafter("Tailor"), "Famous Window"));
        // The chained assignment gives both records the same time, nine hours before the second
        // one's, so neither is due earlier than the other.
        first.lastFiredEpochTime = second.lastFiredEpochTime -= 9 * HOUR;
        var (gold, due) = (Player.gold, first.lastFiredEpochTime);
        // Leaves the main menu. However long the game runs on this page, overdue perks must not
        // pay.
        game.Click("menuCrafters");
        game.RunFor(700);
        Assert.Equal(gold, Player.gold);

        game.Click("navBack");
        game.RunUntil(() => second.lastFiredEpochTime != due);
        // Both were due together, so the gap between their new times shows that the scan took them
        // one after the other, in the order they were bestowed.
        Assert.InRange(second.lastFiredEpochTime - first.lastFiredEpochTime, 5, 6);
        // The second record is stamped before the scan has ended; only after it are both incomes,
        // 162 together, sure to be in.
        game.RunUntil(() => !GameManager.instance.isCheckingPerks);
        Assert.Equal(gold + 162, Player.gold);
    }

    [Fact]
    public void The_card_of_a_timed_perk_counts_down_and_a_press_fires_it_when_due()
    {
        var (record, gold) = (game.Bestow(Alchemist, "Lodger"), Player.gold);
        game.Click("menuCrafters");
        record.lastFiredEpochTime -= 2 * HOUR;
        QuickView.instance.Show(record);
        game.RunFor(1);
        game.ClickText("Next payment in 0s");
        // The hour counts from the press, not from the old due time: the record was two hours
        // behind and would otherwise still be due.
        Assert.True(game.Shows("Next payment in 1h"));
        game.RunUntil(() => Player.gold == gold + 12, 5);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_page_behind_a_perks_card_shows_what_the_perk_gave(bool isHero)
    {
        var hero = game.Enlist();
        IPerkLearner owner = isHero ? hero : Alchemist;
        var thinking = ContentLibrary.Current.All<Perk>().First(perk => perk.name == "Thinks While Idle");
        // Built by hand and added to the list, so that hero and crafter go through the same steps.
        var record = new PerkAcquiredDetails(owner.uniqueId, thinking.uid, 1, "", "");
        (isHero ? hero.heroPerks : Alchemist.perks).Add(record);
        if (isHero)
            game.ShowDetails(hero);
        else
            game.ShowDetails(Alchemist);

        // An hour behind zero idle time makes the perk look due when the card opens. The real
        // figures are set afterwards, while the card is already on show.
        record.lastFiredAccumulatedIdleTime = -HOUR;
        QuickView.instance.Show(record);
        game.RunFor(1);
        record.lastFiredAccumulatedIdleTime = 1;
        owner.accumulatedIdleTime = HOUR;
        game.ClickText("to the next idea");
        game.RunFor(.2f);

        // Read after the press, so the page opened earlier must have caught up with the new
        // experience by itself. The two pages may space the figures differently, hence the two
        // spellings below.
        var (gained, needed) = isHero
            ? (hero.experience, hero.neededExperienceGainNextLevel)
            : (Alchemist.experience, Alchemist.neededExperienceGainNextLevel);
        Assert.True(gained > 0);
        Assert.True(game.Shows($"{gained}/{needed}") || game.Shows($"{gained} / {needed}"));
    }

    [Fact]
    public void The_card_of_a_hero_on_the_road_pays_once_for_the_time_spent_idle()
    {
        var hero = game.Enlist();
        hero.AcquirePerk(SkillDatabase.instance.GetPerkByName("Thinks While Idle")!, "", true);
        (hero.accumulatedIdleTime, hero.heroPerks[0].lastFiredAccumulatedIdleTime) = (HOUR, 1);
        game.Send("Tana Meadow", hero);
        // The card gets the record from hero.shown, whereas the last line fires the one in
        // hero.heroPerks. A payment through the first must leave the second spent too.
        QuickView.instance.Show(hero.shown.heroPerks[0]);
        game.RunFor(1);
        game.ClickText("100% of the way to the next idea");
        // On the road the gain goes to deferredExperience. The press at 0% and the direct Fire
        // must both leave it unchanged.
        var gained = hero.deferredExperience;
        game.ClickText("0% of the way to the next idea");
        Assert.Equal((true, false, gained), (gained > 0, Fire(hero.heroPerks[0]), hero.deferredExperience));
    }

    [Fact]
    public void A_perk_that_gives_nothing_is_not_due_for_ever()
    {
        var record = game.Bestow(Alchemist, "Lodger");
        // Has no reward at all and only borrows the Lodger's record for its clock. Firing must
        // still move that clock on, or the perk would be due again at every scan.
        var plain = new RecurringTimePerk { secondsBetweenExecutions = 60 };
        record.lastFiredEpochTime -= 60;
        Assert.Equal((true, false),
            (plain.EvaluateRecuringTimePerk(Alchemist, record), plain.EvaluateRecuringTimePerk(Alchemist, record)));
    }

    [Fact]
    public void A_gift_is_an_ingredient_of_the_trade_and_a_full_inventory_spends_it()
    {
        var (record, inventory) = (game.Bestow(Alchemist, "Window Box"), game.EmptyInventory(1));
        record.lastFiredEpochTime -= 100 * HOUR;
        game.Click("menuInventory");
        Assert.True(Fire(record));
        Assert.Equal("Tana Leaves", inventory[0].itemDetails.itemTemplateName);
        // The inventory page was open before the gift came, so it has to show the new item without
        // being opened again.
        Assert.True(game.IsShown("item_0"));
        Assert.InRange(inventory[0].quantity, 1, 2);

        game.EmptyInventory(1);
        game.GiveItem("Wall Honey");
        record.lastFiredEpochTime -= 100 * HOUR;
        // The honey fills the only slot, so the gift is lost, yet the first call reports a firing
        // and the second finds the clock restarted. The sum relies on inventory still being the
        // list that was emptied a second time.
        Assert.Equal((true, false, 1), (Fire(record), Fire(record), inventory.Sum(slot => slot.quantity)));
    }

    [Theory]
    [InlineData("Scribe", "Blank Page")]
    [InlineData("Jeweller", "Pressed Flower")]
    public void What_is_found_in_one_place_only_is_no_gift(string trade, string rarity)
    {
        var record = game.Bestow(game.AddCrafter(trade, level: 45), "Window Box");
        // The gift is drawn at random, so one try proves little. Emptying the slot each time makes
        // sure there is room for whatever is drawn.
        for (var i = 0; i < 100; i++)
        {
            game.EmptyInventory(1);
            record.lastFiredEpochTime -= 100 * HOUR;
            Assert.True(Fire(record));
            Assert.Equal(0, game.Owned(rarity));
        }
    }

    [Theory]
    [InlineData("Tana Leaves", "some Tana Leaves")]
    [InlineData("Birch Paper", "some Birch Paper")]
    [InlineData("Bag of Nails", "a Bag of Nails")]
    [InlineData("Eel Pie", "an Eel Pie")]
    public void A_gift_is_told_as_one_thing_or_as_some(string kind, string told) =>
        Assert.Equal(told, game.Kind(kind).nameWithArticle);

    [Fact]
    public void Gifts_go_on_to_the_last_level_in_every_trade()
    {
        // Gaps are collected instead of asserted one by one, so a failure names every trade, perk
        // and level that lacks a gift.
        List<string> missing = [];
        foreach (var profession in CrafterDatabase.instance.crafterTemplates)
        foreach (var perk in ContentLibrary.Current.All<CrafterPerkGiftItems>())
        {
            var record = game.Bestow(game.AddCrafter(profession.crafterName), perk.name);
            var crafter = (CrafterData)record.owner!;
            // Each step adds exactly the experience missing for the next level, so no level is
            // skipped on the way up.
            for (; crafter.level < CrafterTemplate.CRAFTER_MAX_LEVEL; crafter.IncrementExperience(
                profession.GetXPForLevel(crafter.level + 1) - crafter.experience))
            {
                var inventory = game.EmptyInventory(1);
                record.lastFiredEpochTime -= 100 * HOUR;
                Fire(record);
                if (inventory[0].isEmpty)
                    missing.Add($"{perk.name} of {profession.name} at {crafter.level}");
            }
        }
        Assert.Empty(missing);
    }

    [Fact]
    public void Thinking_starts_its_clock_at_the_first_scan_and_pays_after_the_threshold()
    {
        var crafter = game.AddCrafter("Tailor");
        var record = game.Bestow(crafter, "Thinks While Idle");
        crafter.accumulatedIdleTime = 5000;
        // The first evaluation pays nothing for the 5000 already gathered; it only sets the
        // starting point. The threshold must then be exceeded: 1800 more is not enough, 1801 is.
        Assert.False(Fire(record));
        crafter.accumulatedIdleTime += 1800;
        Assert.False(Fire(record));
        crafter.accumulatedIdleTime++;
        Assert.Equal((true, 1L, false), (Fire(record), crafter.experience, Fire(record)));
    }

    /// <summary>
    /// Ten percent of 12,345 is 1234 with the fraction dropped. The minimum lifts that to 2000 and
    /// a maximum of 500 cuts it, while a maximum of 0 means no cap. A share of 0 percent gives
    /// nothing, whatever the minimum.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 0, 1234)]
    [InlineData(10, 2000, 0, 2000)]
    [InlineData(10, 0, 500, 500)]
    [InlineData(0, 2000, 0, 0)]
    public void Research_gives_a_share_of_the_level_within_its_limits(int percent, int least, long most, long given) =>
        Assert.Equal(given,
            new IdleTimeResearcherPerk { percentageXPRequiredGain = percent, minXPToCredit = least, maxXPToGain = most }
            .ExperienceFor(12_345));
}
