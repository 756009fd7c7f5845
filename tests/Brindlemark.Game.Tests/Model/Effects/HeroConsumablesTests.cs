/*
 * Checks consumables and oils through the hero's whole routine: taken from the bags at home,
 * carried on trips or into fights, and gone when used up. The constructor enlists a hero of level
 * 10. Most tests put an item into the inventory and call Take, which returns null when the item
 * worked or the refusal as plain text. Trips are then run through the game helper, and the
 * remaining effects, gold or items are compared.
 */
using static Brindlemark.Game.Model.Items.EquipmentSlotType;

namespace Brindlemark.Game.Tests;

/// <summary>What a hero takes at home, and how long it lasts on the road.</summary>
public sealed class HeroConsumablesTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly HeroData hero;

    public HeroConsumablesTests() => hero = game.Enlist(name: "Hilda", level: 10);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Oil_stops_counting_with_the_blow_that_wears_it_off()
    {
        // Measured before the oil goes on, as the figure to return to.
        var plain = HandFigures.Of(hero, WeaponRight).Damage;
        game.Effect("Oiled Edge").ApplyTo(hero.ItemIn(WeaponRight)!, duration: 2);
        // The oil is applied to the weapon and not to the hero, so the hero's figures are worked
        // out again before the first comparison.
        hero.RecalculateHeroDetails(null, false, false);
        // 5000 health lets the fight outlast the oil. Were it resolved first, the loop would end
        // too, which the last assertion rules out.
        var fight = game.StartFight([game.MakeMonster(health: 5000)], hero);

        while (hero.ItemIn(WeaponRight)!.activeEffectCount > 0 && !fight.isCombatResolved)
        {
            Assert.Equal(plain + 3, HandFigures.Of(hero, WeaponRight).Damage);
            fight.ExecuteRound();
        }

        Assert.Equal((plain, false), (HandFigures.Of(hero, WeaponRight).Damage, fight.isCombatResolved));
    }

    [Theory]
    [InlineData("Steady-Hand Tonic", HeroVFXType.boostAccuracy, 1)]
    [InlineData("Healing Potion", HeroVFXType.heal, 5)]
    [InlineData("Barkskin Salve", HeroVFXType.prolongedHealing, 14)]
    public void What_a_hero_takes_has_its_show_once(string name, HeroVFXType show, int magnitude)
    {
        var shows = new List<(HeroVFXType, int)>();
        // Subscribed before the item is taken, so that its show is caught and a second one would
        // appear in the list.
        BrindlemarkVFXManager.ShowVFXByType += (type, strength) => shows.Add((type, strength));
        // With 5 health missing, the healing potion's show must report the 5 really gained.
        hero.currentHealth = hero.maxHealth - 5;
        game.GiveItem(name);

        Assert.Null(Take(name));
        Assert.Equal([(show, magnitude)], shows);
    }

    [Fact]
    public void Treasure_notes_serve_one_trip_and_can_be_read_again_for_the_next()
    {
        game.GiveItem("Treasure Notes", 2);
        for (var trip = 0; trip < 2; trip++)
        {
            Assert.Null(Take("Treasure Notes"));
            Assert.Contains("Hilda finds 2 more", game.Travel("Tana Meadow", hero).Session.Story());
            // The effect must be gone after the trip; otherwise the second notes would be refused
            // on the next pass.
            Assert.Empty(hero.activeEffects);
        }
    }

    [Fact]
    public void Treasure_notes_wait_until_there_are_finds()
    {
        game.GiveItem("Treasure Notes");
        Take("Treasure Notes");
        // The fight is declined, so the hero comes home without finds and the notes remain
        // unspent.
        ExpeditionResult.Settle(game.LetComeHome(game.Send("Old Clay Pit", hero).DecideFight(false)))!.GoHome();
        Assert.Single(hero.activeEffects);

        // Health is restored so that the second trip does not suffer from the first. It brings
        // finds and uses up the notes.
        hero.currentHealth = hero.maxHealth;
        Assert.Contains("Hilda finds 2 more", game.Travel("Tana Meadow", hero).Session.Story());
        Assert.Empty(hero.activeEffects);
    }

    [Fact]
    public void A_walk_through_a_cleared_room_counts_for_nothing()
    {
        string[] held = ["Sweet Luck", "Nose for Treasure", "Steady Hand"];
        game.Explore("The Sack Loft");
        game.Travel("The Mill Door", hero, game.Enlist(level: 25), game.Enlist(level: 25));
        // This trip comes before the effects are applied, so that the two later ones lead through
        // a room already cleared.
        game.Travel("The Sack Loft", hero);
        foreach (var effect in held)
            game.Effect(effect).ApplyTo(hero);

        game.Travel("The Sack Loft", hero);
        game.Travel("The Sack Loft", hero);

        // After both walks the durations must equal those in the definitions: no trip and no round
        // was counted.
        Assert.Equal(held.Select(effect => (effect, game.Effect(effect).duration)),
            hero.activeEffects.Select(record => (record.gameEffectName, record.effectDuration)));
    }

    [Fact]
    public void After_a_list_of_loose_floorboards_one_trip_brings_half_as_much_gold_again()
    {
        // Minimum and maximum are made equal, so chance cannot alter the gold. The first trip
        // brings 100 * 1.5 = 150 and spends the effect, and the second brings the plain 100.
        var find = game.Location("Tana Meadow").currentLootDrop!.lootDropItems.Find(row => row.isGold)!;
        (find.quantityRange.min, find.quantityRange.max) = (100, 100);
        game.GiveItem("List of Loose Floorboards");
        Take("List of Loose Floorboards");

        Assert.Equal([150, 100], Enumerable.Range(0, 2).Select(_ => game.Travel("Tana Meadow", hero).Gold));
    }

    /// <summary>
    /// The first item sets up the state that the second one meets; where it is blank, the hero
    /// starts without one. A null refusal means that the second item works.
    /// </summary>
    [Theory]
    [InlineData("Treasure Notes", "Treasure Notes", "Hilda has only the one nose.")]
    [InlineData("Pepper Mutton", "Venison Roast", "Hilda is still full of the last roast.")]
    [InlineData("Honey Cake", "Honey Cake", "Hilda is still counting on the last slice.")]
    [InlineData("Honey Cake", "Travel Pie", null)]
    [InlineData("Trap Kit", "Trap Kit", null)]
    [InlineData("", "Notes on Locks", "Hilda has never learned to pick a lock.")]
    [InlineData("", "Healing Potion", "Hilda is already at full health.")]
    [InlineData("", "Honest Stew", "Hilda is already at full health.")]
    [InlineData("", "Barkskin Salve", null)]
    [InlineData("", "Feast for Everyone", "Nobody at home is hurt.")]
    [InlineData("", "Smelling Salts", "Hilda had nothing that one sniff could cure.")]
    [InlineData("Bargain Pamphlet", "Bargain Pamphlet", "The shelves are as busy as they get.")]
    [InlineData("Book of Fresh Starts", "Book of Fresh Starts", "Hilda has learned nothing to forget.")]
    public void What_could_not_take_effect_stays_in_the_bags(string first, string second, string? refusal)
    {
        PlayerData.instance.crafters.Clear();
        game.Teach(hero, "Suspicious Nature");
        if (first != "")
        {
            game.GiveItem(first);
            Take(first);
        }
        game.GiveItem(second);

        // The tuple is evaluated from left to right, so the bags are counted after the attempt: 0
        // left when it worked, 1 when it was refused.
        Assert.Equal((refusal, refusal is null ? 0 : 1), (Take(second), game.Owned(second)));
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(451, 0)]
    public void Another_pamphlet_waits_until_half_of_the_rush_is_over(int secondsLater, int kept)
    {
        game.GiveItem("Bargain Pamphlet", 2);
        Take("Bargain Pamphlet");

        PlayerData.instance.DecrementBoosts(secondsLater);
        // The answer is not needed, as the bags tell it: after 3 seconds the second pamphlet is
        // kept, after 451 it is used.
        Take("Bargain Pamphlet");

        Assert.Equal(kept, game.Owned("Bargain Pamphlet"));
    }

    [Fact]
    public void A_well_made_speech_keeps_its_promise_over_a_restart()
    {
        game.GiveItem("Rallying Speech", 1, 100);
        Take("Rallying Speech");

        game.Restart();
        game.RunFor(5);

        // A range, because some seconds of the boost pass during the restart and the run after it.
        Assert.InRange(PlayerData.instance.BoostSecondsRemaining(GlobalBoost.MINOR_EFFICIENCY_BOOST_UID), 2600, 2700);
    }

    [Theory]
    [InlineData("Primer of Great Deeds", 1, null)]
    [InlineData("Primer of Great Deeds", 0, "Hilda cannot grow any taller.")]
    [InlineData("Scroll of Plain Advice", 1, null)]
    [InlineData("Scroll of Plain Advice", 0, "Hilda has nothing more to learn.")]
    public void Lessons_are_kept_when_the_top_level_is_earned_even_if_not_yet_claimed(
        string lesson, long missing, string? refusal)
    {
        var top = hero.heroClass!.GetXPForLevel(hero.heroClass.heroMaxLevel);
        // Brings the total to the top level's threshold less the missing points. One point short,
        // the lesson is still used; exactly at the threshold, it is refused and kept.
        hero.IncrementExperience(top - missing - hero.experience, false);
        game.GiveItem(lesson);

        Assert.Equal((refusal, refusal is null ? 0 : 1), (Take(lesson), game.Owned(lesson)));
    }

    /// <summary>
    /// Finds the item's slot by its kind, since Consume works on an inventory ordinal.
    /// </summary>
    private string? Take(string name) =>
        HeroConsuming.Consume(hero, PlayerData.instance.inventory.FindInventoryOrdinal(game.Kind(name).uid)) is { } no
            ? Markup.Strip(no.Text)
            : null;
}
