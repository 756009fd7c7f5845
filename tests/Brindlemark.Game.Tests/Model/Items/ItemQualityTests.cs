namespace Brindlemark.Game.Tests;

public sealed class ItemQualityTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(-5, "Shabby", 1000)]
    [InlineData(0, "Shabby", 1000)]
    [InlineData(19, "Shabby", 1076)]
    [InlineData(20, "Plain", 1080)]
    [InlineData(50, "Decent", 1320)]
    [InlineData(99, "Storied", 3060)]
    [InlineData(130, "Peerless", 3200)]
    public void The_price_rises_evenly_from_band_to_band(int quality, string band, int price)
    {
        Assert.Equal(band, QualitySystem.GetQuality(quality).qualityName);
        Assert.Equal(price, QualitySystem.GetPriceForQuality(quality, 1000));
    }

    [Fact]
    public void A_top_score_stays_in_its_band_but_an_equal_level_difference_moves_up()
    {
        Assert.Equal("Fine", QualitySystem.GetQualityForPerformance(74).qualityName);
        Assert.Equal("Splendid", QualitySystem.GetQualityForPerformance(75).qualityName);
        Assert.Equal("Fine", QualitySystem.GetQualityForLevelDiff(8).qualityName);
        Assert.Equal("Splendid", QualitySystem.GetQualityForLevelDiff(9).qualityName);
        Assert.Equal("Baseline", QualitySystem.GetPreviousLevel(QualitySystem.GetQuality(0)).qualityName);
    }

    [Fact]
    public void A_better_item_is_never_weaker()
    {
        var health = Enumerable.Range(0, 101).Select(quality => game.MakeItem("Copper Ring", quality).bonusHP).ToList();

        Assert.Equal(health.Order(), health);
        Assert.Equal(4, health[0]);
        Assert.Equal(4 + 25.2f, health[100], 3);
    }

    [Fact]
    public void A_random_profile_does_not_make_later_finds_repeat()
    {
        var kind = ItemDatabase.instance.itemTemplates.First(
            kind => kind.variableQualityProfile?.selectorType == QualityProfileSelectorType.RandomlyDistributed);

        var qualities = Enumerable.Range(0, 10)
            .Select(_ => CraftingAndLootSystem.CreateLootItem("", "", kind, false, 0, 100).itemQualityInt);

        Assert.True(qualities.Distinct().Count() > 3);
    }

    [Fact]
    public void High_quality_brings_charges_and_effects()
    {
        Assert.Equal(3, game.MakeItem("Whetting Oil", 10).charges);
        Assert.Equal(7, game.MakeItem("Whetting Oil", 100).charges);
        Assert.Empty(game.MakeItem("Copper Ring", 74).equipEffects);
        Assert.Equal(
            "Heavy Purse", Assert.Single(game.MakeItem("Copper Ring", 75).Clone().equipEffects).gameEffect?.name);
    }

    [Theory]
    [InlineData(QualityProfileSelectorType.Modular, 4, 0, "b")]
    [InlineData(QualityProfileSelectorType.Modular, 6, 99, "a")]
    [InlineData(QualityProfileSelectorType.SpecificallyDistributed, 0, 60, "b")]
    [InlineData(QualityProfileSelectorType.SpecificallyDistributed, 0, 61, "c")]
    public void A_variable_profile_goes_by_count_or_quality(
        QualityProfileSelectorType type, int made, int quality, string expected)
    {
        static QualityProfileSelector Range(int min, int max, string name) =>
            new() { min = min, max = max, qualityProfile = new QualityProfile { name = name } };

        var uid = game.Kind("Oak Bow").uid;
        PlayerData.instance.GetItemTemplateHistoryByUID(uid).RecordCrafted(made, 1);
        var variable = new VariableQualityProfile
        {
            selectorType = type, profiles = [Range(0, 30, "a"), Range(31, 60, "b"), Range(61, 100, "c")],
        };

        Assert.Equal(expected, variable.SelectProfile(uid, quality)?.name);
    }

    [Theory]
    [InlineData("Plain words", 4, 0, "Kitchen Sword")]
    [InlineData("Sword %LargestBonusName% %LargestBonusAmount%", 4, 4, "Sword Edge +4")]
    [InlineData("Sword %LargestBonusName% %LargestBonusAmount%", 0.5f, 0, "Sword")]
    [InlineData("%LargestBonusPrefix% Sword %LargestBonusSuffix%", 7, 0, "Fierce Sword of Grudges")]
    [InlineData("%LargestBonusPrefix% Sword of Tin %LargestBonusSuffix%", 7, 0, "Fierce Sword of Tin")]
    [InlineData("Sword %bonusLuck% %LargestBonusName% %LargestBonusAmount%", 9, 2, "Sword Luck +2")]
    [InlineData("%Ingredient0% and %Ingredient3%", 0, 0, "Tana Leaves and Missing ingredient #1")]
    public void Names_follow_the_format(string format, float damage, float luck, string expected)
    {
        var sword = game.MakeItem("Kitchen Sword", 100);
        var kind = sword.itemTemplate!;
        kind.customNameFormat = format;
        kind.qualityProfile!.qualityAttributes[^1] = new GameAttributes { bonusDamage = damage, bonusLuck = luck };

        Assert.Equal(expected, ItemNamingDatabase.instance.GenerateItemName(
            sword, [new(game.MakeItem("Tana Leaves"), 1)]));
    }

    [Theory]
    [InlineData("Wool Mittens", 65, "Stout Wool Mittens of the Gatepost")]
    [InlineData("Copper Ring", 45, "Copper Luck Ring of Breakfast")]
    [InlineData("Pot Mace", 100, "Terrible Pot Mace of Last Words")]
    [InlineData("Rope Belt", 10, "Rope Belt of Nettle Fibre")]
    [InlineData("Rope Belt", 0, "Rope Belt")]
    public void A_thing_is_named_after_what_it_is_however_it_came_about(string name, int quality, string expected)
    {
        var find = CraftingAndLootSystem.CreateLootItem("", "a find", game.Kind(name), false, quality, quality);

        Assert.Equal([expected, expected], [find.itemName, game.MakeItem(name, quality).itemName]);
    }

    [Fact]
    public void Only_a_gained_effect_names_an_item()
    {
        var axe = game.MakeItem("Cinder Axe");
        axe.attackEffects[0].gameEffect!.bestowedItemPrefix = "Hot";
        var sword = game.MakeItem("Kitchen Sword");
        sword.attackEffects.Add(axe.attackEffects[0].Clone());

        Assert.Equal("Cinder Axe", ItemNamingDatabase.instance.GenerateItemName(axe, []));
        Assert.Equal("Hot Kitchen Sword", ItemNamingDatabase.instance.GenerateItemName(sword, []));
    }
}
