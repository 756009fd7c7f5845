using Brindlemark.Game.Ui.Inventory;

namespace Brindlemark.Game.Tests;

/// <summary>Moves items about at random between all the places that hold them, and counts after every move.</summary>
public sealed class ItemConservationTests : IDisposable
{
    private static readonly string[] Wares =
    [
        "Tana Leaves", "Healing Potion", "Nettle Antidote", "Kitchen Sword", "Lid Shield", "Oak Bow", "Copper Ring",
        "Rope Belt", "Many-Pocket Belt", "Whetting Oil", "Cloth Sack", "Biscuit Tin",
    ];

    private readonly TestGame game = TestGame.Start();
    private readonly Dictionary<string, int> ledger = [];
    private Generator dice = null!;

    private static PlayerData Player => PlayerData.instance;

    private static HeroData Hero => Player.heroes[^1];

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 6)]
    [InlineData(3, 14)]
    public void No_move_loses_or_doubles_an_item(int seed, int slots)
    {
        dice = new Generator(seed);
        game.EmptyInventory(slots);
        Player.heroes.Add(new HeroData(ContentLibrary.Current.Find<HeroClassDefinition>("Doorward")!));
        foreach (var stack in Owned()) Book(stack.itemDetails, stack.quantity);
        Action[] moves = [Find, Find, UseUp, Sort, Shelve, TakeBack, Equip, Equip, TakeOff, Pack, Unpack, LookIn];

        for (var step = 1; step <= 1500; step++)
        {
            var move = step % 300 == 0 ? Restart : Any(moves);
            move();

            var counted = Owned().GroupBy(stack => Key(stack.itemDetails))
                .Select(stacks => $"{stacks.Key} x{stacks.Sum(stack => stack.quantity)}").ToHashSet();
            counted.SymmetricExceptWith(
                ledger.Where(line => line.Value != 0).Select(line => $"{line.Key} x{line.Value}"));
            Assert.True(counted.Count == 0, $"Step {step}, {move.Method.Name}: {string.Join(" / ", counted)}");
        }
    }

    /// <summary>Stackable things count by kind and quality, all others piece by piece.</summary>
    private static string Key(ItemInstance item) =>
        $"{item.itemTemplateName} ({item.itemQualityInt}) {(item.isGeneric ? "" : item.uniqueItemInstanceId)}";

    private static IEnumerable<ItemQuantity> Owned() =>
        Player.inventory.Concat(Player.storage).Concat(Player.shopInventory).Concat(Player.allContainedItems)
            .Concat(Hero.equipmentSlots.Where(slot => !slot.isEmpty).DistinctBy(slot => slot.item!.uniqueItemInstanceId)
                .Select(slot => new ItemQuantity(slot.item!, 1)))
            .Where(stack => !stack.isEmpty);

    private void Book(ItemInstance item, int change) =>
        ledger[Key(item)] = ledger.GetValueOrDefault(Key(item)) + change;

    private T Any<T>(IReadOnlyList<T> choices) => choices[dice.Range(0, choices.Count)];

    private void WithStack(Predicate<ItemTemplate> fits, Action<ItemQuantity, int> move)
    {
        var stacks = Player.inventory.FindAll(stack => stack.itemDetails.itemTemplate is { } kind && fits(kind));
        if (stacks.Count > 0 && Any(stacks) is var stack) move(stack, Player.inventory.IndexOf(stack));
    }

    private void Find()
    {
        var quality = 40 * dice.Range(0, 3);
        var item = CraftingAndLootSystem.CreateLootItem(
            CraftingAndLootSystem.LOOTSOURCE_TUTORIAL, "test", game.Kind(Any(Wares)), true, quality, quality);
        var quantity = item.isGeneric ? dice.Range(1, 4) : 1;
        if (Player.inventory.AddToInventory(item, quantity)) Book(item, quantity);
        else if (Player.storage.Count < 3)
        {
            Player.storage.AddItemToStorage(item);
            Book(item, 1);
        }
    }

    private void UseUp() => WithStack(kind => !kind.isContainer, (stack, _) =>
    {
        var amount = dice.Range(1, stack.quantity + 1);
        Book(stack.itemDetails, -amount);
        Player.inventory.RemoveItemFromInventory(stack.itemDetails, amount);
    });

    private void Sort() => BrindlemarkUtils.CreateSortedList(Player.inventory, Any(Enum.GetValues<ChooseItemSortBy>()));

    private void Shelve() => WithStack(_ => true, (stack, position) =>
        Player.MoveInventoryToShop(position, dice.Range(1, stack.quantity + 1), 10, 100_000, 0));

    private void TakeBack() => Player.ReturnShopItemToInventory(Any(Player.shopInventory));

    private void Equip() => WithStack(kind => kind.isEquippable, (stack, position) =>
        ChangeSlot(position, Any(stack.itemDetails.itemTemplate!.equippableLocations)));

    private void TakeOff() => ChangeSlot(-1, Any(Hero.equipmentSlots).slotType);

    private void ChangeSlot(int position, EquipmentSlotType slot)
    {
        Player.inventory.EquipItemForHero(Hero, position, slot);
        EquippingUtils.ReturnExtraBeltItems(Hero);
    }

    private void Pack() => WithStack(kind => kind.isContainer, (bag, _) => WithStack(_ => true, (stack, _) =>
    {
        if (stack != bag && bag.itemDetails.itemAddedIntoContainer(stack.itemDetails, stack.quantity)) stack.Empty();
    }));

    private void Unpack() => WithStack(kind => kind.isContainer, (stack, _) =>
    {
        var bag = stack.itemDetails;
        dialogChestOpening.RequestToOpenInventoryContainer!(
            Player.inventory, bag.uniqueItemInstanceId, () => Book(bag, -1), null);
        GameManager.instance.PopGameStateFromStack();
    });

    /// <summary>Opening the screen brings a stack up from storage.</summary>
    private void LookIn()
    {
        InventoryWindow.RequestShowMainInventory!();
        GameManager.instance.PopGameStateFromStack();
    }

    private void Restart() => game.Restart();
}
