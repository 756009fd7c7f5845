namespace Brindlemark.Game.Tests;

public sealed class ItemInstanceTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_clone_keeps_charges_buffs_and_the_state_of_its_lock()
    {
        var chest = game.MakeItem("Farm Chest");
        (chest.charges, chest.isUnlocked, chest.isTrapsDetected) = (2, true, true);
        (chest.snifferUID, chest.trapsRemovedByUID) = ("nose", "hands");
        chest.activeEffects.Add(game.MakeItem("Cinder Axe").attackEffects[0]);

        var copy = chest.Clone();

        Assert.Equal(
            (2, true, true, "nose", "hands", chest.constantItemPercentage),
            (copy.charges, copy.isUnlocked, copy.isTrapsDetected, copy.snifferUID, copy.trapsRemovedByUID,
                copy.constantItemPercentage));
        Assert.NotSame(chest.activeEffects[0], Assert.Single(copy.activeEffects));
        Assert.Same(copy, copy.activeEffects[0].activeEffectOwner);
    }

    [Fact]
    public void Generic_items_are_equal_when_alike_and_others_only_to_themselves()
    {
        var potion = game.MakeItem("Healing Potion", 40);
        bool StacksAfter(Action<ItemInstance> change)
        {
            var other = game.MakeItem("Healing Potion", 40);
            change(other);
            return potion.Equals(other);
        }

        Assert.True(StacksAfter(other => other.itemName = "Renamed"));
        Assert.False(StacksAfter(other => other.itemQualityInt++));
        Assert.False(StacksAfter(other => other.itemPrice++));
        Assert.False(StacksAfter(other => other.bonusLuck++));
        Assert.False(StacksAfter(other => other.questId = "errand"));
        Assert.False(StacksAfter(other => other.consumeEffects.Clear()));
        var bow = game.MakeItem("Oak Bow");
        Assert.True(bow.Equals(bow.Clone()));
        Assert.False(bow.Equals(bow.CreateCopy()));
    }

    [Fact]
    public void Use_wears_off_what_is_counted_in_that_unit()
    {
        var axe = game.MakeItem("Cinder Axe");
        var oil = game.MakeItem("Cinder Axe").attackEffects[0];
        (oil.effectDurationUnit, oil.effectDuration) = (EffectTimeUnit.attacks, 2);
        axe.AddEffectToTarget(ActiveEffectType.OngoingEffect, oil);

        axe.HandleEffectUsage(EffectTimeUnit.attacks, "", null);
        axe.HandleEffectUsage(EffectTimeUnit.usage, "", null);
        axe.HandleEffectUsage(EffectTimeUnit.attacks, "another", null);
        Assert.True(axe.hasAnyEffectAtAll);

        axe.HandleEffectUsage(EffectTimeUnit.attacks, oil.uniqueEffectId, null);
        Assert.False(axe.hasAnyEffectAtAll);
        Assert.Single(axe.attackEffects);
    }

    [Fact]
    public void The_card_compares_with_another_item()
    {
        var axe = game.MakeItem("Cinder Axe");
        (axe.accuracy, axe.damage, axe.criticalChance) = (12, 26, 2);
        var other = new ItemInstance { accuracy = 15, damage = 3, criticalChance = 2 };

        var card = axe.GetComparisonDisplayDetails(other, true, false);

        Assert.StartsWith($"{axe.shortDescription}\n<color=white>On Hit:</color> 25% Chance ", card);
        Assert.EndsWith("\nAcc:<color=red>12</color> Dmg:<color=green>26</color> Crit.Chance:2% ", card);
        Assert.Equal("Cinder Axe <color=yellow><b>*</b></color>", axe.displayName);
        Assert.Equal("Bladed Weapon", axe.itemTypeText);
    }

    [Fact]
    public void Attribute_lines_show_what_an_item_has_beyond_its_kind_and_link_their_labels()
    {
        var sword = game.MakeItem("Kitchen Sword");
        (sword.accuracy, sword.bonusDamage) = (20, 1.1f + 1.7f);

        Assert.Equal(
            "<color=white>Accuracy</color>: 20 <color=#00AA00>(+2)</color>\r\n<color=white>Damage</color>: 3 \r\n"
            + "<color=white>Bonus Damage</color>: <color=#00AA00>+2.8</color>\n",
            sword.GameAttributesToGlossaryLinkedString());
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("a kind that is gone", "Unknown item template UID")]
    public void An_item_without_a_kind_answers_every_question(string templateUID, string error)
    {
        ExpectError(error);
        var item = new ItemInstance { templateUID = templateUID };

        Assert.All(typeof(ItemInstance).GetProperties(), property => property.GetValue(item.Clone()));
        Assert.True(item.isEmpty);
    }

    [Theory]
    [InlineData("Tutorial Item", "Given by Shopkeeper")]
    [InlineData("NPC Trading", "<b>Bought From:</b> Wilma")]
    [InlineData("Mission Reward", "<b>Obtained As:</b> Wilma")]
    [InlineData("nowhere on the map", "<b>Recovered From:</b> Unknown location", "Cannot locate")]
    public void An_item_tells_where_it_came_from(string location, string origin, string error = "")
    {
        ExpectError(error);
        Assert.Equal(origin, new ItemProvenance(location, "Wilma", 0).itemOrigin);
    }

    [Fact]
    public void A_history_counts_trades_and_repairs_itself()
    {
        var history = new ItemTemplateHistory(game.Kind("Oak Bow").uid) { stats = [0, 0, 0, 0, 0, 0] };
        history.Validate();
        history.RecordSoldInShop(3, 2_000_000_000);
        Assert.False(history.isKnown);

        history.RecordPurchaseFromNPC("stranger", 1, 5);
        history.RecordPurchaseFromNPC("stranger", 2, 5);
        Assert.Equal([0, 0, 0, 0, 3, 15, 0, 0, 3, 6_000_000_000], history.stats);
        Assert.Single(history.boughtFromNPCUIDs);

        history.Validate();
        Assert.Empty(history.boughtFromNPCUIDs);
    }
}
