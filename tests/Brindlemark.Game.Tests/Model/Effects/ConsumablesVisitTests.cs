using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

/// <summary>Things from the bags, used through the crafter's own screen.</summary>
public sealed class ConsumablesVisitTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public ConsumablesVisitTests()
    {
        game.EmptyInventory(12);
        Crafter.crafterName = "Mabel";
    }

    private static CrafterData Crafter => PlayerData.instance.crafters[0];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Tea_speeds_a_crafter_up_and_runs_out_on_time_also_while_the_game_is_closed()
    {
        game.GiveItem("Strong Tea", 2);
        Consume("Strong Tea", "Mabel drains the cup and speeds up.");
        Assert.Equal((125, 1), (Crafter.craftingEfficiency, game.Owned("Strong Tea")));

        game.Restart(secondsAway: 870);
        Assert.Equal(125, Crafter.craftingEfficiency);
        game.RunFor(30);
        Assert.Equal(100, Crafter.craftingEfficiency);

        Consume("Strong Tea");
        game.Restart(secondsAway: 901);
        Assert.Equal((100, 0), (Crafter.craftingEfficiency, Crafter.activeEffectCount));
    }

    [Fact]
    public void A_tart_improves_the_next_two_jobs_and_no_third()
    {
        game.GiveItem("Apple Tart");
        Consume("Apple Tart", "Mabel will take extra care.");

        var boosts = Enumerable.Range(0, 3).Select(_ =>
        {
            Crafter.ResetCrafting();
            return game.StartJob(Crafter, "Small Healing Potion").crafterEffectsQualityBoostFactor;
        });
        Assert.Equal([5f, 5, 0], boosts);
    }

    [Fact]
    public void A_feast_reaches_every_crafter_and_the_heroes_at_home()
    {
        var (tailor, hero) = (game.AddCrafter("Tailor"), game.AddHero());
        hero.currentHealth = 1;
        game.GiveItem("Feast for Everyone");

        Consume("Feast for Everyone");
        Assert.Equal((120, 120), (Crafter.craftingEfficiency, tailor.craftingEfficiency));
        Assert.True(hero.currentHealth > .7f * hero.maxHealth);

        game.Minimise(secondsAway: 3601);
        game.RunUntil(() => tailor.craftingEfficiency == 100, 1);
    }

    [Fact]
    public void Oil_goes_on_the_chosen_blade_a_charge_at_a_time_and_wears_off_with_the_blows()
    {
        var sword = game.GiveItem("Kitchen Sword");
        var (oil, sharpness) = (game.GiveItem("Whetting Oil"), sword.bonusDamage);
        game.GiveItem("Strong Tea");
        oil.charges = 2;

        Consume("Whetting Oil");
        Assert.DoesNotContain("Strong Tea", game.Text("ItemChoices"));
        Choose("Kitchen Sword", "gleams with oil.");
        Assert.Equal((sharpness + 3, 1), (sword.bonusDamage, oil.charges));

        Consume("Whetting Oil");
        Choose("Kitchen Sword", "was consumed");
        Assert.Equal((sharpness + 3, 0, GameState.CrafterDetails),
            (sword.bonusDamage, game.Owned("Whetting Oil"), GameManager.instance.gameState));

        game.Restart();
        sword = PlayerData.instance.GetItemByUID(sword.uniqueItemInstanceId)!;
        for (var blow = 0; blow < 24; blow++)
        {
            Assert.Equal(sharpness + 3, sword.bonusDamage);
            sword.HandleEffectUsage(EffectTimeUnit.attacks, "", null);
        }
        Assert.Equal(sharpness, sword.bonusDamage);
    }

    [Fact]
    public void A_refused_coat_costs_no_charge_and_a_timed_one_ends_by_the_clock()
    {
        game.Effect("Oiled Edge").stackingPolicy = StackingPolicy.None;
        game.Effect("Oil a Blade").effectDurationUnit = EffectTimeUnit.realWorldSeconds;
        var (sword, oil) = (game.GiveItem("Kitchen Sword"), game.GiveItem("Whetting Oil"));
        var charges = oil.charges;

        Consume("Whetting Oil");
        Choose("Kitchen Sword");
        Consume("Whetting Oil");
        Choose("Kitchen Sword", "cannot take any more.");
        Assert.Equal((charges - 1, 1), (oil.charges, sword.activeEffectCount));

        game.RunUntil(() => sword.activeEffectCount == 0, 13);
    }

    [Fact]
    public void Fresh_poison_is_not_wasted_on_a_blade_until_some_has_worn_off()
    {
        var (sword, poison) = (game.GiveItem("Kitchen Sword"), game.GiveItem("Adder Oil"));
        poison.charges = 3;
        Consume("Adder Oil");
        Choose("Kitchen Sword");

        Consume("Adder Oil");
        Choose("Kitchen Sword", "cannot take any more.");
        Assert.Equal(2, poison.charges);

        sword.HandleEffectUsage(EffectTimeUnit.attacks, "", null);
        Consume("Adder Oil");
        Choose("Kitchen Sword");
        Assert.Equal((1, 10), (poison.charges, Assert.Single(sword.attackEffects).effectDuration));
    }

    [Fact]
    public void A_timed_coat_ends_once_although_the_blade_was_put_on_meanwhile()
    {
        game.Effect("Oil a Blade").effectDurationUnit = EffectTimeUnit.realWorldSeconds;
        var (sword, hero) = (game.GiveItem("Kitchen Sword"), game.AddHero());
        game.GiveItem("Whetting Oil");
        Consume("Whetting Oil");
        Choose("Kitchen Sword");
        var left = sword.Clone();
        PlayerData.instance.inventory.EquipItemForHero(hero, 0, EquipmentSlotType.WeaponRight);
        var worn = EquippingUtils.GetItemInSlot(hero, EquipmentSlotType.WeaponRight)!;

        game.RunUntil(() => worn.activeEffectCount == 0, 13);

        Assert.Equal(1, left.activeEffectCount);
    }

    [Fact]
    public void A_key_is_offered_locked_containers_only()
    {
        game.GiveContainer("Picnic Basket").isUnlocked = true;
        var chest = game.GiveContainer("Farm Chest", "Strong Tea");
        chest.isUnlocked = false;
        game.GiveItem("Very Polite Key", 2);

        Consume("Very Polite Key");
        Assert.DoesNotContain("Picnic Basket", game.Text("ItemChoices"));
        Choose("Farm Chest", "The lock of the Farm Chest gives in.");
        Assert.Equal((true, 1), (chest.isUnlocked, game.Owned("Very Polite Key")));
    }

    [Fact]
    public void An_antidote_ends_what_a_trap_did()
    {
        var traps = ContentLibrary.Current.Find<TrapConfiguration>("Fen Traps")!;
        traps.SpringTrap(null, Crafter, game.MakeItem("Fen Strongbox"), -1);
        game.RunUntil(() => Crafter.activeEffects.Exists(effect => effect.gameEffectName == "Eel Rash"), 2);
        game.GiveItem("Nettle Antidote");

        Consume("Nettle Antidote", "Mabel feels better after the antidote.");
        Assert.Equal("Singed Eyebrows", Assert.Single(Crafter.activeEffects).gameEffectName);
    }

    [Fact]
    public void Scrolls_teach_hurry_a_job_and_start_a_sale()
    {
        foreach (var scroll in new[] { "Scroll of Plain Advice", "Scroll of Elbow Grease", "Bargain Pamphlet" })
            game.GiveItem(scroll);
        game.StartJob(Crafter, "Small Healing Potion", 100);

        Consume("Scroll of Plain Advice", "Mabel gains 50 experience.");
        Consume("Scroll of Elbow Grease");
        Consume("Bargain Pamphlet");
        Assert.Equal(50, Crafter.experience);
        Assert.InRange(Crafter.craftPoints, 600, 610);
        game.RunUntil(() => ShopItemView.ShopSellingSpeed == 2, 10);

        game.Restart(secondsAway: 900);
        game.RunFor(10);
        Assert.Equal(1, ShopItemView.ShopSellingSpeed);
    }

    [Theory]
    [InlineData("Scroll of Elbow Grease", "There is no job to hurry.")]
    [InlineData("Boilberry Jam", "Mabel makes nothing that a surprise could stick to.")]
    [InlineData("Nettle Antidote", "Mabel had nothing that the antidote could cure.")]
    public void What_would_do_nothing_for_a_crafter_is_kept(string item, string told)
    {
        game.GiveItem(item);
        game.StartJob(game.AddCrafter("Alchemist", "Busy"), "Small Healing Potion", 100);

        Consume(item, told);
        Assert.Equal(1, game.Owned(item));
    }

    [Fact]
    public void A_parcel_turns_into_presents()
    {
        game.GiveItem("Mystery Parcel");
        Consume("Mystery Parcel", "to Inventory");
        Assert.Equal((0, true), (game.Owned("Mystery Parcel"), game.Owned("Small Healing Potion") > 0));
    }

    [Fact]
    public void A_parcel_usually_holds_what_it_costs_and_no_fortune()
    {
        var presents = ((CreateItemGameEffect)game.Effect("Unwrap")).creationChances;
        var worth = Enumerable.Range(0, 101).Average(draw => presents
            .Where(row => row.percentChance >= draw)
            .Sum(row => (row.minQuantity + row.maxQuantity) / 2.0 * row.itemTemplate.itemPrice));
        var price = game.Kind("Mystery Parcel").itemPrice;
        Assert.InRange(worth, price, 2 * price);
    }

    [Fact]
    public void A_double_click_on_anything_a_crafter_can_take_uses_one_and_the_game_can_be_loaded_again()
    {
        var kinds = ContentLibrary.Current.All<ItemTemplate>().Where(kind =>
            kind is { isGeneric: true, consumeEffects: [not ItemBuffGameEffect, ..] }
            && kind.consumedBy.HasFlag(ItemConsumeTarget.Crafter)).Select(kind => kind.itemName).ToList();
        Assert.Contains("Strong Tea", kinds);
        game.StartJob(Crafter, "Small Healing Potion", 500);
        foreach (var kind in kinds)
        {
            game.Teach(Crafter, "Bench Lockwork", "Bench Caution");
            game.Effect("Eel Rash").ApplyTo(Crafter);
            ((CrafterPostCraftingEffect)game.Effect("Sticky Fingers")).allowGenericItems = true;
            game.EmptyInventory(1);
            game.GiveItem(kind, 3);
            game.ShowDetails(Crafter);
            game.Click("navForward");
            game.RunFor(.3f);
            var row = game.Find($"Craft_{kind}").WorldCentre;

            game.ClickAt(row);
            game.ClickAt(row);
            Assert.Equal((kind, 2), (kind, game.Owned(kind)));
            Assert.DoesNotContain(TestGame.LogLines, line => line.Level == LogLevel.Error);

            var held = Crafter.activeEffectCount;
            game.Restart();
            Assert.Equal((kind, held), (kind, Crafter.activeEffectCount));
        }
    }

    private void Consume(string item, string told = "")
    {
        if (GameManager.instance.gameState != GameState.CrafterDetails)
            game.ShowDetails(Crafter);
        game.Click("navForward");
        Choose(item, told);
    }

    private void Choose(string item, string told = "")
    {
        game.RunFor(.3f);
        game.Click($"Craft_{item}");
        game.RunFor(.3f);
        Assert.Contains(told, game.Text(game.Stage.Root).Replace('\n', ' '));
    }
}
