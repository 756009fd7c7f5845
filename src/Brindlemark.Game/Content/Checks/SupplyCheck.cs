/*
 * Sweeps over the places that are still closed and over the items until won places and goods stop
 * growing, then reports the places left closed and the ingredients left missing. Visit opens a
 * place and adds what it gives to the three sets, which IsOpen, IsInTown and CanBeMade read to
 * decide what opens next. The sets start empty and are not cleared, so each run needs a new
 * instance.
 */
namespace Brindlemark.Game.Content;

/// <summary>
/// Opens places, professions and goods in turn as a player would, from nothing, and reports what never opens: a place
/// that cannot be reached, or an ingredient that is neither found nor made.
/// </summary>
internal sealed class SupplyCheck : IContentCheck
{
    private readonly HashSet<string> wonPlaces = [];
    private readonly HashSet<WorldData> enteredDungeons = [];
    private readonly HashSet<ItemTemplate> goods = [];

    public void Check(ContentLibrary content, ContentReport report)
    {
        var closed = content.All<WorldLocation>().ToList();
        var items = content.All<ItemTemplate>();
        // The start at -1 lets the first sweep run while both sets are still empty.
        for (var known = -1; known < wonPlaces.Count + goods.Count;)
        {
            known = wonPlaces.Count + goods.Count;
            // RemoveAll calls Visit for its effects as well as its answer: what a place gives
            // counts at once for the places after it in the same sweep.
            closed.RemoveAll(Visit);
            goods.UnionWith(items.Where(CanBeMade));
        }

        closed.ForEach(place => report.Error(place, "can never be reached"));
        foreach (var item in items)
        {
            var needed = item.craftingRecipes.SelectMany(IngredientsOf).Distinct();
            foreach (var missing in needed.Where(ingredient => !goods.Contains(ingredient)))
                report.Error(item, $"needs '{missing.name}', which is neither found nor made anywhere");
        }
    }

    private static IEnumerable<ItemTemplate> IngredientsOf(Recipe recipe) =>
        recipe.ingredients.Select(ingredient => ingredient.template).OfType<ItemTemplate>();

    private bool Visit(WorldLocation place)
    {
        if (!IsOpen(place))
            return false;

        // An entrance is walked through without a victory, and so opens nothing that waits for one.
        if (!place.isDungeonEntrance)
            wonPlaces.Add(place.uid);
        if (place.dungeonToEnter is { } dungeon)
            enteredDungeons.Add(dungeon);
        goods.UnionWith(place.lootTables.SelectMany(table => table.lootDropItems)
            .Select(row => row.itemTemplate).OfType<ItemTemplate>());
        return true;
    }

    /// <summary>
    /// TrueForAll holds for an empty list, so a place without demands opens as soon as its world
    /// does. Gear that names no item keeps the place closed, and of several crafter types one in
    /// town is enough.
    /// </summary>
    private bool IsOpen(WorldLocation place) =>
        place.world is { } world && (!world.isDungeon || enteredDungeons.Contains(world))
        && place.preceedingLocations.TrueForAll(wonPlaces.Contains)
        && place.requireEquipment.TrueForAll(gear => gear.requiredEquipment is { } kind && goods.Contains(kind))
        && place.unlockConditions.TrueForAll(rule => rule.allLocationExploredUIDs.TrueForAll(wonPlaces.Contains)
            && (rule.hasAnyCrafterOfType.Count == 0 || rule.hasAnyCrafterOfType.Exists(IsInTown)));

    private bool IsInTown(CrafterTemplate profession) =>
        profession.discoveredLocations.TrueForAll(place => wonPlaces.Contains(place.uid));

    /// <summary>
    /// A recipe without ingredients passes, but an item without recipes does not. If ore is loot, a
    /// bar needs ore and a sword needs a bar, then both can be made once their professions are in
    /// town.
    /// </summary>
    private bool CanBeMade(ItemTemplate item) => item is { isLootOnly: false, craftedBy: { } profession }
        && IsInTown(profession) && item.craftingRecipes.Exists(recipe => IngredientsOf(recipe).All(goods.Contains));
}
