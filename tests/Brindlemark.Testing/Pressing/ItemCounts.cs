namespace Brindlemark.Testing;

/// <summary>How many there are of each kind of item, by the kind's uid.</summary>
internal sealed class ItemCounts : Dictionary<string, long>
{
    /// <summary>All that the player has, wherever it is; what lies in a container counts once that is opened.</summary>
    public static IEnumerable<(ItemInstance Item, int Count)> PilesOf(PlayerData game) =>
        Piles(game.inventory.Concat(game.storage).Concat(game.shopInventory)
                .Concat(game.activeExpeditions.SelectMany(trip => trip.expeditionInventoryItems)))
            .Concat(game.heroes.SelectMany(WornBy).Concat(game.openingContainers).Select(item => (item, 1)));

    public static IEnumerable<(ItemInstance Item, int Count)> Piles(IEnumerable<ItemQuantity> slots) =>
        slots.Where(slot => slot.quantity != 0).Select(slot => (slot.itemDetails, slot.quantity));

    /// <summary>A piece that fills two slots is still one.</summary>
    public static IEnumerable<ItemInstance> WornBy(HeroData hero) =>
        hero.equipmentSlots.Where(slot => !slot.isEmpty).Select(slot => slot.item!).Distinct();

    public static ItemCounts Of(IEnumerable<(ItemInstance Item, int Count)> piles)
    {
        var counts = new ItemCounts();
        foreach (var (item, count) in piles)
            counts.Enter(item.templateUID, count);
        return counts;
    }

    public static string NameOf(string kind) => ItemDatabase.GetTemplateByUID(kind)?.name ?? kind;

    public void Enter(string kind, long number) => this[kind] = this.GetValueOrDefault(kind) + number;

    /// <summary>The kinds of which there are more or fewer here, and by how many.</summary>
    public IEnumerable<(string Kind, long Change)> Since(ItemCounts before) =>
        this.Select(pile => (Kind: pile.Key, Change: pile.Value - before.GetValueOrDefault(pile.Key)))
            .Concat(before.Where(pile => !ContainsKey(pile.Key)).Select(pile => (Kind: pile.Key, Change: -pile.Value)))
            .Where(pile => pile.Change != 0);
}
