/*
 * Pins down the arithmetic and the text forms of attribute blocks: adding, subtracting, limiting,
 * interpolating, scaling, drawing at random and exporting. Most tests work on bare GameAttributes
 * objects; the one on bonus health needs a started game for its hero and monster. The expected
 * numbers fix rounding and the treatment of zero and negative values, so a change there shows up
 * here first.
 */
namespace Brindlemark.Game.Tests;

public sealed class AttributeBlockTests
{
    [Fact]
    public void Every_name_reads_and_writes_its_own_value_on_every_kind_of_holder()
    {
        IGameAttributes[] holders =
            [new GameAttributes(), new GameAttributesLimit(), new ItemInstance(), new ItemTemplate(),
                new MOBInstance()];
        foreach (var holder in holders)
        {
            // Each attribute gets a different number, and all are written before any is read. Two
            // names that shared one value would therefore show up as a wrong number.
            foreach (var (index, attribute) in AttributeAccessor.All.Index())
                attribute.Set(holder, index + 1);
            // Reads through reflection by name instead of through the accessor, so an accessor
            // whose Get and Set agree on the wrong property is still caught.
            foreach (var (index, attribute) in AttributeAccessor.All.Index())
                Assert.Equal(index + 1f, typeof(IGameAttributes).GetProperty(attribute.Name)!.GetValue(holder));
            Assert.True(holder.EqualAttributes(holders[0]));
        }
        // A property added to the interface without an accessor fails here.
        Assert.Equal(typeof(IGameAttributes).GetProperties().Length, AttributeAccessor.All.Length);
    }

    /// <summary>
    /// The damage column stands for criticalChance as well, since both are 4 in the boost. Evade is
    /// 2 in each row because neither flag affects it.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0, 0)]
    [InlineData(true, false, 4, 0)]
    [InlineData(false, true, 0, 3)]
    public void The_weapon_and_armour_values_count_only_when_asked(
        bool isWeapon, bool isArmor, float damage, float armor)
    {
        var boost = new GameAttributes { damage = 4, criticalChance = 4, armor = 3, evade = 2 };
        var block = new GameAttributes();

        block.AddAttributes(boost, isWeapon, isArmor);
        Assert.Equal((damage, damage, armor, 2), (block.damage, block.criticalChance, block.armor, block.evade));

        // The flags must be the same as when adding, or the block would not return to zero.
        block.SubtractAttributes(boost, isWeapon, isArmor);
        Assert.True(block.isZero);
    }

    [Fact]
    public void The_whole_part_of_bonus_health_moves_a_fighters_health()
    {
        using var game = TestGame.Start();
        var (hero, monster) = (game.AddHero(), game.MakeMonster(30));
        var (boost, full) = (new GameAttributes { bonusHP = 2.9f }, hero.maxHealth);

        hero.AddAttributes(boost);
        monster.AddAttributes(boost);
        // The 2.9 counts as 2. A hero gains room but no health, while a monster gains both, and
        // loses both again on subtraction.
        Assert.Equal((full, full + 2), (hero.currentHealth, hero.maxHealth));
        Assert.Equal((32, 32), (monster.currentHealth, monster.maxHealth));

        monster.SubtractAttributes(boost);
        Assert.Equal((30, 30), (monster.currentHealth, monster.maxHealth));
    }

    [Fact]
    public void A_minimum_raises_everything_but_armour_and_lowers_nothing()
    {
        var block = new GameAttributes { damage = 9 };
        // Damage stays at 9 because the minimum of 5 is lower, bonusLuck rises from 0 to 2, and
        // armor and bonusArmor stay at 0 despite their minimum of 7.
        block.SetAsMinimumAttributes(new GameAttributes { damage = 5, bonusLuck = 2, armor = 7, bonusArmor = 7 });
        Assert.True(block.EqualAttributes(new GameAttributes { damage = 9, bonusLuck = 2 }));
    }

    [Fact]
    public void Battle_plans_are_listed_but_are_no_attribute_value()
    {
        TestGame.ResetProgram();
        var block = new GameAttributes { bonusBattlePlans = 3 };
        // A block holding nothing but battle plans counts as zero, and a clone drops them, yet the
        // text below still lists them.
        Assert.True(block.isZero);
        Assert.Equal(0, block.Clone().bonusBattlePlans);

        block.defense = -2;
        Assert.Equal("\r\n Defense:-2,\r\n BonusBattlePlan:3", block.NonZeroGameAttributesToString);
    }

    /// <summary>
    /// Results are cut towards zero, so 9.9 gives 9 and -2.5 gives -2. A share above 1 acts as 1,
    /// an end below the start yields the start, and a share of 0 keeps the start's fraction. The
    /// row expecting 199 guards precision: 199.999994 rounds to 200 as a float before it can be
    /// cut.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 0.99f, 9)]
    [InlineData(0, 10, 1.7f, 10)]
    [InlineData(100, 200, 0.99999994f, 199)]
    [InlineData(10, 10, 0.5f, 10)]
    [InlineData(10, 5, 0.5f, 10)]
    [InlineData(2.7f, 8, 0, 2.7f)]
    [InlineData(-5, 5, 0.25f, -2)]
    [InlineData(0, 7.5f, 1, 7)]
    public void Fair_interpolation_reaches_its_end_only_at_the_end(
        float start, float end, float share, float expected) =>
        Assert.Equal(
            expected, GameAttributes.Lerp(new() { damage = start }, new() { damage = end }, share).damage);

    /// <summary>
    /// Without rounding 7.5 stays as it is; with it, 7.5 becomes 8 but 6.5 becomes 6.
    /// </summary>
    [Theory]
    [InlineData(3, 2.5f, false, 7.5f)]
    [InlineData(3, 2.5f, true, 8)]
    [InlineData(3.25f, 2, true, 6)]
    public void Scaling_rounds_halves_to_even(float value, float multiple, bool rounded, float expected) =>
        Assert.Equal(expected, new GameAttributes { accuracy = value }.Multiple(multiple, rounded).accuracy);

    [Fact]
    public void Only_values_above_zero_can_be_drawn()
    {
        Assert.Equal("", GameAttributes.GetRandomNonZeroAttribute(new GameAttributes { armor = -1 }));
        // With a single value above zero the draw has one possible outcome, which makes a random
        // method testable.
        Assert.Equal(
            "bonusLuck", GameAttributes.GetRandomNonZeroAttribute(new GameAttributes { armor = -1, bonusLuck = 1 }));
    }

    /// <summary>
    /// Armor starts at -3 and does not grow, so it is left out. Critical chance starts at 0 but
    /// grows by 2, so it is shown.
    /// </summary>
    [Fact]
    public void A_class_description_leaves_out_what_neither_starts_nor_grows() => Assert.Equal(
        "\n  Accuracy:  12\n  Crit.Chance:   0%\t +2% per Level",
        GameAttributes.GameAttributesStartingAndPerLevel(
            new() { accuracy = 12, armor = -3 }, new() { criticalChance = 2 }));

    [Fact]
    public void Every_exported_value_stands_under_its_own_heading()
    {
        var block = new GameAttributes { bonusEvade = 1.5f, bonusStealth = 7 };
        // Headings and values are paired by position, so a column missing from either string would
        // put the values under the wrong names.
        var columns = block.ToAttributeHeaderCSVString().Split(',').Zip(block.ToAttributeCSVString().Split(','));
        Assert.Equal([("Bon.Evade", "1.5"), ("Bon.Stealth", "7")], columns.Where(column => column.Second != "0"));
    }

    [Fact]
    public void A_limit_lowers_a_heros_values_but_never_a_resistance()
    {
        var limit = new GameAttributesLimit { accuracy = 50 };
        var hero = new HeroData { accuracy = 120, resistFire = 40 };

        Assert.True(limit.ApplyLimit(hero));
        // The return value tells whether anything was lowered, and by now accuracy already stands
        // at its limit of 50.
        Assert.False(limit.ApplyLimit(hero));
        // The limit leaves resistFire unset, and the hero still keeps 40.
        Assert.Equal((50, 40), (hero.accuracy, hero.resistFire));
        Assert.Equal("Accuracy: 50,Bonus Command: 0", limit.GameAttributesToString());
    }
}
