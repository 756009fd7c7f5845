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
        var plain = HandFigures.Of(hero, WeaponRight).Damage;
        game.Effect("Oiled Edge").ApplyTo(hero.ItemIn(WeaponRight)!, duration: 2);
        hero.RecalculateHeroDetails(null, false, false);
        var fight = game.StartFight([game.MakeMonster(health: 5000)], hero);

        while (hero.ItemIn(WeaponRight)!.activeEffectCount > 0 && !fight.isCombatResolved)
        {
            Assert.Equal(plain + 3, HandFigures.Of(hero, WeaponRight).Damage);
            fight.ExecuteRound();
        }

        Assert.Equal((plain, false), (HandFigures.Of(hero, WeaponRight).Damage, fight.isCombatResolved));
    }

    [Fact]
    public void Treasure_notes_serve_one_trip_and_can_be_read_again_for_the_next()
    {
        game.GiveItem("Treasure Notes", 2);
        for (var trip = 0; trip < 2; trip++)
        {
            Assert.Null(Take("Treasure Notes"));
            Assert.Contains("Hilda finds 2 more", game.Travel("Tana Meadow", hero).Session.Story());
            Assert.Empty(hero.activeEffects);
        }
    }

    [Fact]
    public void After_a_list_of_loose_floorboards_one_trip_brings_half_as_much_gold_again()
    {
        var find = game.Location("Tana Meadow").currentLootDrop!.lootDropItems.Find(row => row.isGold)!;
        (find.quantityRange.min, find.quantityRange.max) = (100, 100);
        game.GiveItem("List of Loose Floorboards");
        Take("List of Loose Floorboards");

        Assert.Equal([150, 100], Enumerable.Range(0, 2).Select(_ => game.Travel("Tana Meadow", hero).Gold));
    }

    [Theory]
    [InlineData("Treasure Notes", "Treasure Notes", "Hilda has only the one nose.")]
    [InlineData("Pepper Mutton", "Venison Roast", "Hilda is still full of the last roast.")]
    [InlineData("Honey Cake", "Honey Cake", null)]
    public void What_could_not_take_effect_stays_in_the_bags(string first, string second, string? refusal)
    {
        game.GiveItem(first);
        Take(first);
        game.GiveItem(second);

        Assert.Equal((refusal, refusal is null ? 0 : 1), (Take(second), game.Owned(second)));
    }

    private string? Take(string name) =>
        HeroConsuming.Consume(hero, PlayerData.instance.inventory.FindInventoryOrdinal(game.Kind(name).uid)) is { } no
            ? Markup.Strip(no.Text)
            : null;
}
