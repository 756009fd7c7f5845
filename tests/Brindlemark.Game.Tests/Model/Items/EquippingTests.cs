/*
 * Checks how items pass between the inventory and a hero's slots, above all through
 * EquipItemForHero, where an index of -1 takes off what the slot holds. The constructor makes a
 * bare hero and an inventory of one empty slot, and keeps that list for the tests. Wear gives an
 * item, finds its index and equips it, so whatever was worn before returns to the inventory. Worn
 * reads back the name in a slot, or an empty string.
 */
using static Brindlemark.Game.Model.Items.EquipmentSlotType;

namespace Brindlemark.Game.Tests;

public sealed class EquippingTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly List<ItemQuantity> inventory;
    private readonly HeroData hero;

    public EquippingTests()
    {
        hero = new HeroData(ContentLibrary.Current.Find<HeroClassDefinition>("Doorward")!);
        PlayerData.instance.heroes.Add(hero);
        hero.heroClass!.beltSlotsAvailable = 6;
        // ConvertAll copies the items first, so the slots can be cleared while the copy is walked.
        hero.equipmentSlots.ConvertAll(slot => slot.item).ForEach(item => hero.UnEquipItem(item));
        inventory = game.EmptyInventory(1);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The staff fills the only slot. Equipping it frees that one, but sword and shield need two,
    /// so the change is refused and the hands stay as they were. One bought slot makes it possible.
    /// </summary>
    [Fact]
    public void A_two_handed_weapon_needs_room_for_what_both_hands_held_and_counts_once()
    {
        Wear("Kitchen Sword", WeaponRight);
        Wear("Lid Shield", WeaponLeft);
        var points = hero.bonusActionPoints;
        game.GiveItem("Walking Staff");

        Assert.False(inventory.EquipItemForHero(hero, 0, WeaponRight));
        Assert.Equal("Lid Shield", Worn(WeaponLeft));

        PlayerData.instance.PurchaseInventorySlot();
        Assert.True(inventory.EquipItemForHero(hero, 0, WeaponRight));
        Assert.Equal(["Walking Staff", "Walking Staff"], [Worn(WeaponRight), Worn(WeaponLeft)]);
        Assert.Equal(["Kitchen Sword", "Lid Shield"], inventory.Select(slot => slot.itemDetails.itemTemplateName));
        // The staff stands in both slots but adds its action point once, not twice.
        Assert.Equal(points + 1, hero.bonusActionPoints);
    }

    [Fact]
    public void A_ring_touches_only_the_finger_it_is_aimed_at_and_bestows_while_worn()
    {
        Wear("Quartz Ring", RingRight);
        Wear("Copper Ring", RingLeft, 80);
        Assert.Equal(["Copper Ring", "Quartz Ring"], [Worn(RingLeft), Worn(RingRight)]);
        Assert.Single(hero.GetActiveEffects());
        // The two rings' own bonuses leave 5 unexplained, which must be there while the effect is
        // active. The sum is compared to three decimals.
        Assert.Equal(hero.ItemIn(RingLeft)!.bonusGold + hero.ItemIn(RingRight)!.bonusGold + 5, hero.bonusGold, 3);

        Assert.True(inventory.EquipItemForHero(hero, -1, RingLeft));
        Assert.Empty(hero.GetActiveEffects());
    }

    /// <summary>
    /// Health may fall only to the new maximum. A swap that cut it to the lower maximum between the
    /// two rings would fail here.
    /// </summary>
    [Theory]
    [InlineData(0, 90)]
    [InlineData(7, 90)]
    [InlineData(0, 10)]
    public void A_change_of_rings_costs_no_health_that_the_new_maximum_allows(int wounds, int quality)
    {
        Wear("Copper Ring", RingLeft, 80);
        var health = hero.currentHealth = hero.maxHealth - wounds;

        Wear("Copper Ring", RingLeft, quality);

        Assert.Equal(Math.Min(health, hero.maxHealth), hero.currentHealth);
    }

    [Fact]
    public void Taking_off_the_belt_returns_every_potion_once()
    {
        Wear("Many-Pocket Belt", Belt);
        Wear("Healing Potion", BeltSlot1);
        Wear("Healing Potion", BeltSlot2);
        game.EmptyInventory(3);

        Assert.True(inventory.EquipItemForHero(hero, -1, Belt));
        EquippingUtils.ReturnExtraBeltItems(hero);

        // The belt takes one slot, the two potions share the next and the third stays empty.
        // Potions returned by both calls would show as more than 2.
        Assert.Equal([1, 2, 0], inventory.Select(slot => slot.quantity));
        Assert.All(hero.equipmentSlots, slot => Assert.True(slot.isEmpty));
    }

    [Fact]
    public void What_a_smaller_belt_cannot_hold_goes_to_storage_when_the_inventory_is_full()
    {
        Wear("Many-Pocket Belt", Belt);
        Wear("Healing Potion", BeltSlot2);

        // The larger belt comes back into the inventory, which leaves the potion no room there.
        // The check reads inventory and storage together and expects neither thing lost nor
        // doubled.
        Wear("Rope Belt", Belt);
        EquippingUtils.ReturnExtraBeltItems(hero);

        Assert.Equal(
            ["Healing Potion", "Many-Pocket Belt"],
            inventory.Concat(PlayerData.instance.storage).Select(slot => slot.itemDetails.itemTemplateName).Order());
    }

    [Fact]
    public void The_choice_hides_only_the_very_same_potion_and_names_a_missing_skill()
    {
        game.GiveItem("Healing Potion", 1, 50);
        game.GiveItem("Nettle Antidote", 1, 50);
        game.GiveItem("Avalanche Harness");

        // The potion passed in matches the first gift in kind and quality, so only the antidote is
        // offered.
        var pocket = inventory.GetInventoryEquippableInSlot(hero, BeltSlot1, game.MakeItem("Healing Potion", 50));
        var body = inventory.GetInventoryEquippableInSlot(hero, Armor, null);

        Assert.Equal("Nettle Antidote", Assert.Single(pocket).itemName);
        // An item that the hero lacks the skill for is still listed, with the reason attached.
        Assert.Equal("Missing Bull Sense skill", Assert.Single(body).itemNotAvailableReason);
    }

    [Fact]
    public void A_filter_offers_worn_items_once_then_fitting_ones_without_the_effect()
    {
        Wear("Oak Bow", WeaponRight);
        var burning = game.GiveItem("Cinder Axe").attackEffects[0].gameEffect!;
        game.GiveItem("Straw Hat");
        game.GiveItem("Pot Mace");
        var filter = new ItemSelectionFilter
        {
            allowInventoryItemSelection = true,
            equipmentSlots = [WeaponLeft, WeaponRight],
            selectionCriteria = [new() { itemType = ItemType.Weapon, anyItemSubtype = true, anyItemSize = true }],
        };

        // Worn items carry the index -1. The axe at 0 is left out for its effect and the hat at 1
        // is no weapon, so the mace at 2 remains.
        Assert.Equal(
            [("Oak Bow", -1), ("Pot Mace", 2)],
            filter.GetItemSelection(hero, [burning]).Select(pick => (pick.itemInstance.itemName, pick.inventoryIndex)));
        // The named template takes the place of the weapon criterion: with no effects to avoid,
        // the axe is still not offered, only the hat at index 1.
        filter.allowedItemTemplates.Add(game.Kind("Straw Hat"));
        Assert.Equal(1, Assert.Single(filter.GetItemSelection(PlayerData.instance.crafters[0], [])).inventoryIndex);
    }

    private void Wear(string name, EquipmentSlotType slot, int quality = 0) =>
        Assert.True(inventory.EquipItemForHero(
            hero, inventory.FindInventoryOrdinal(game.GiveItem(name, 1, quality)), slot));

    private string Worn(EquipmentSlotType slot) => EquippingUtils.GetItemInSlot(hero, slot)?.itemTemplateName ?? "";
}
