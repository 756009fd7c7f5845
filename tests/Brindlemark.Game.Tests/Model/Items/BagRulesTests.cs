/*
 * Checks that quest items cannot be discarded, alone or inside a container, and that a unique item
 * stops being tracked once the player parts with it. The tests fill the tracking list by hand, so
 * its being empty afterwards shows that the rule has released the item.
 */
namespace Brindlemark.Game.Tests;

public sealed class BagRulesTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("sack", DisplayErrorMessage.INVENTORY_CANNOT_DISCARD_QUEST_ITEM)]
    [InlineData("ring inside", DisplayErrorMessage.INVENTORY_CANNOT_SELL_QUEST_ITEM_CONTAINER)]
    [InlineData("nothing", null)]
    public void What_a_quest_needs_is_not_thrown_away(string needed, string? refusal)
    {
        var sack = game.GiveContainer("Cloth Sack", "Copper Ring");
        // The mark goes on the sack itself or on the ring inside it, and each has its own refusal.
        if (needed != "nothing")
            (needed == "sack" ? sack : sack.containerContents[0].itemDetails).questId = "errand";

        Assert.Equal(refusal, BagRules.DiscardRefusal(sack)?.Text);
    }

    [Fact]
    public void A_unique_thing_thrown_away_with_its_sack_can_be_found_again()
    {
        var sack = game.GiveContainer("Cloth Sack", "Odalind's Yardstick");
        var player = PlayerData.instance;
        player.uniqueItemsBeingTracked.Add(new(sack.containerContents[0].itemDetails));

        // The stack is looked up while it still holds the sack, since Discard empties it.
        var stack = player.inventory.Find(slot => slot.itemDetails == sack)!;
        BagRules.Discard(stack);

        Assert.Equal((true, 0, 0), (stack.isEmpty, sack.containerContents.Count, player.uniqueItemsBeingTracked.Count));
    }

    [Fact]
    public void A_unique_thing_that_a_dismissed_hero_wore_can_be_found_again()
    {
        var (player, hero) = (PlayerData.instance, game.Enlist());
        game.Dress(hero, "Odalind's Yardstick");
        player.uniqueItemsBeingTracked.Add(new(hero.ItemIn(EquipmentSlotType.WeaponRight)!));

        DismissalRules.Dismiss(hero);

        Assert.Equal((0, 0), (player.heroes.Count, player.uniqueItemsBeingTracked.Count));
    }
}
