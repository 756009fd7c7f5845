/*
 * Checks effects that act on a trip: extra finds, gold, a shorter journey, and a feast that passes
 * travellers by. The constructor sends one hero to Plank Landing and keeps the running expedition,
 * whose loot and times the tests set by hand. Loot effects are run through PackLoot, which calls
 * the effect's logic directly, so a test can repeat it with changed settings on the same trip.
 */
namespace Brindlemark.Game.Tests;

public sealed class ExpeditionEffectTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly HeroData hero;
    private readonly ExpeditionData trip;
    private readonly ExpeditionLootEffect nose;

    public ExpeditionEffectTests()
    {
        hero = game.AddHero();
        var place = ContentLibrary.Current.Find<WorldLocation>("Plank Landing")!;
        PlayerData.instance.BeginExpedition([hero], place, [game.MakeMonster()], null);
        trip = PlayerData.instance.activeExpeditions.Single();
        nose = (ExpeditionLootEffect)game.Effect("Nose for Treasure");
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("nose", 4)]
    [InlineData("luck", 6)]
    public void Within_a_stacking_class_only_the_largest_find_counts(string secondClass, int quantity)
    {
        // The first item is one the effect lists; the axe is not and must stay at 1.
        trip.lootItems.AddRange(
            [new(game.MakeItem(nose.itemsEffected[0].itemName), 1), new(game.MakeItem("Cinder Axe"), 1)]);
        PackLoot();
        (nose.stackingClass, nose.additionalQuantityFactor) = (secondClass, 3);
        PackLoot();
        // The repeat must add nothing. Within one class the larger find replaces the smaller, 1 +
        // 3 = 4; in a second class it joins the first, 1 + 2 + 3 = 6.
        PackLoot();

        Assert.Equal([quantity, 1], trip.lootItems.Select(slot => slot.quantity));
        Assert.StartsWith("Hilda finds 3 more: ", Markup.Strip(trip.lootEffects[^1].logDescription));
    }

    [Fact]
    public void Gold_takes_the_best_multiple_and_is_lifted_above_the_cost_of_the_trip()
    {
        (trip.worldLocation!.questCost, trip.lootGold) = (40, 30);
        (nose.isGoldFoundMultiplier, nose.isExpeditionCostProfitMargin, nose.effectAmount) = (true, true, 50);
        PackLoot();
        nose.effectAmount = 20;
        // The weaker 20 must not lower what 50 has reached: a multiple of 1.5, and 40 * 1.5 = 60
        // against the cost of the trip.
        PackLoot();

        Assert.Equal((1.5f, 60), (trip.lootGoldMultiple, trip.lootGoldboost));
        Assert.InRange(trip.lootGold, 60, 69);
    }

    [Theory]
    [InlineData(.25f, 1000)]
    [InlineData(0, 70)]
    public void A_short_cut_takes_off_its_share_or_else_its_seconds(float share, float saved)
    {
        var shortCut = (ExpeditionTimeEffect)game.Effect("Short Cut");
        (shortCut.percentageToReduceExpedition, shortCut.secondsToReduceExpedition) = (share, 70);
        // A quarter of 4000 is 1000 seconds; with a share of 0 the fixed 70 seconds count. The
        // saving is made by moving the start back, not by changing the length.
        trip.secondsToCompleteExpedition = 4000;
        var start = trip.epochTimeExpeditionStarted;

        shortCut.ApplyTo(hero, trip.combatSession);
        Assert.Equal(start - saved, trip.epochTimeExpeditionStarted, 3);
    }

    [Fact]
    public void A_feast_feeds_the_living_at_home_and_nobody_on_the_road()
    {
        var (atHome, fallen) = (game.AddHero("Bram"), game.AddHero("Odo"));
        (hero.currentHealth, atHome.currentHealth, fallen.currentHealth) = (1, 1, 0);

        game.Effect("Everyone Eats").ApplyTo(atHome);
        // Heroes come in the order they joined: the traveller stays at 1, the one at home gains
        // 70% of maximum health, and the fallen one stays at 0.
        Assert.Equal([1, 1 + Maths.RoundToInt(.7f * atHome.maxHealth), 0],
            PlayerData.instance.heroes.Select(h => h.currentHealth));
    }

    private void PackLoot() =>
        nose.CustomEffectLogic(trip.combatSession, null, hero, nose.CreateActiveEffectFromUnit(hero));
}
