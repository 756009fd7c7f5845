/*
 * Opens containers from the inventory and from a locksmith's bench, and checks what comes out, who
 * learns from it and who is hurt. Baskets go through dialogChestOpening with callbacks for success
 * and failure; chests are put to work with WorkOnContainer and claimed on the crafters' screen.
 * The number of slots left by EmptyInventory decides whether the contents fit, so it is set before
 * the container is given. Each test starts and disposes of its own game.
 */
using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Tests;

public class ContainerOpeningTests
{
    private static PlayerData Player => PlayerData.instance;

    [Fact]
    public void A_basket_gives_up_its_slot_to_its_contents_and_cannot_be_clicked_away_at_once()
    {
        using var game = TestGame.Start();
        var inventory = game.EmptyInventory(2);
        var basket = game.GiveContainer("Picnic Basket", "Honey Cake", "Wobble Apples");
        dialogChestOpening.RequestToOpenInventoryContainer!(inventory, basket.uniqueItemInstanceId, null, null);
        // Neither a click nor Escape may end the opening; the state changes only with the
        // ContainerDone button further down.
        game.Click("ContainerName");
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.OpeningContainerFromInventory, GameManager.instance.gameState);
        // Two kinds fill both slots, which is possible only if the basket has left its own.
        Assert.Equal([("Honey Cake", 3), ("Wobble Apples", 3)],
            inventory.Select(slot => (slot.itemDetails.itemTemplateName, slot.quantity)));
        Assert.Equal(3L * inventory[0].itemDetails.itemPrice,
            Player.GetItemTemplateHistoryByUID(inventory[0].itemDetails.templateUID).foundValue);

        game.RunUntil(() => game.IsShown("ContainerDone"));
        game.Click("ContainerDone");
        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
    }

    [Fact]
    public void Without_room_the_container_comes_back_with_all_it_held()
    {
        using var game = TestGame.Start();
        // One slot is too few: even with the basket gone, two kinds need two. The second callback
        // must run and the basket must still hold both.
        var inventory = game.EmptyInventory(1);
        var basket = game.GiveContainer("Picnic Basket", "Honey Cake", "Wobble Apples");
        var outcome = "";
        dialogChestOpening.RequestToOpenInventoryContainer!(inventory, basket.uniqueItemInstanceId,
            () => outcome = "open", () => outcome = "shut");
        Assert.Equal(("shut", 2), (outcome, inventory[0].itemDetails.containerContents.Count));
    }

    [Fact]
    public void Opening_a_chest_teaches_at_the_crafters_own_rate_and_everybody_looks_what_was_inside()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(4);
        var (alchemist, locksmith) = (Player.crafters[0], game.Employ("Locksmith", level: 12));
        game.Teach(locksmith, "Bench Wisdom");
        var chest = game.GiveContainer("Farm Chest", "Tana Leaves");
        game.WorkOnContainer(locksmith, chest);
        var before = locksmith.experience;
        // Opened before the chest is claimed, so the crafters have already been checked and the
        // alchemist has to be checked again once the leaves arrive.
        game.Click("menuCrafters");
        Assert.False(alchemist.canCraftItem);

        game.Click("Locksmith_claiming_action");
        game.RunUntil(() => game.IsShown("ContainerDone"));
        game.Click("ContainerDone");

        // The plain gain is rounded before the rate of 1.1 is applied and rounded again. The order
        // matters: 14.4 gives 14, then 15.4 and so 15, whereas rounding only once would give 16.
        var plain = Maths.RoundToInt(chest.itemTemplate!.craftingExperienceGiven * chest.qualityLevel.priceMultiple);
        Assert.Equal(before + Maths.RoundToInt(1.1f * plain), locksmith.experience);
        Assert.True(alchemist.canCraftItem);
    }

    [Fact]
    public void A_chest_gives_its_contents_once_whatever_those_who_hear_of_it_do()
    {
        using var game = TestGame.Start();
        game.EmptyInventory(4);
        var locksmith = game.Employ("Locksmith", level: 12);
        game.WorkOnContainer(locksmith, game.GiveContainer("Farm Chest", "Milk Quartz"));
        // A listener that fails in the middle of the claim. The second click must find nothing
        // left to give, or the player would own 6 pieces instead of 3.
        GameEventManager.OnItemAdddedToInventory += (_, _) => throw new InvalidOperationException();
        game.Click("menuCrafters");

        Assert.Throws<InvalidOperationException>(() => game.Click("Locksmith_claiming_action"));
        game.Click("Locksmith_claiming_action");

        Assert.Equal(3, game.Owned("Milk Quartz"));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_locksmith_earns_experience_and_is_hurt_once_unless_the_trap_was_disarmed(
        bool isDisarmed, int injuries)
    {
        using var game = TestGame.Start();
        var inventory = game.EmptyInventory(4);
        var locksmith = game.Employ("Locksmith", level: 12);
        var chest = game.GiveContainer("Farm Chest", "Milk Quartz");
        chest.trapConfiguration = ContentLibrary.Current.Find<TrapConfiguration>("Farmyard Traps");
        (chest.isTrapsDetected, chest.trapsRemovedByUID) = (true, isDisarmed ? "somebody" : "");
        game.WorkOnContainer(locksmith, chest);
        var before = locksmith.experience;
        game.Click("menuCrafters");
        game.Click("Locksmith_claiming_action");
        game.RunFor(2);

        var gain = Maths.RoundToInt(chest.itemTemplate!.craftingExperienceGiven * chest.qualityLevel.priceMultiple);
        Assert.Equal((before + gain, injuries, false),
            (locksmith.experience, locksmith.activeEffects.Count, locksmith.isCrafting));
        // The opened chest must also be gone from the player's list, or it could be claimed again.
        Assert.Equal(("Milk Quartz", 0), (inventory[0].itemDetails.itemTemplateName, Player.openingContainers.Count));
    }
}
