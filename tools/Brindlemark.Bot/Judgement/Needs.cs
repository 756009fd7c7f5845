/*
 * Works out what to keep, what is lacking and what a missing piece is worth. `Reconsider` counts
 * the stock, then passes wishes, treats and the benches' supplies to `Want`, which notes gaps and,
 * through `Supply`, asks for the ingredients to close them. The other public methods that take a
 * kind only read these tables, so they show the state at the last `Reconsider`. Wishes and treats
 * are kept longer than the rest, as they are gathered anew only after some time.
 */
namespace Brindlemark.Bot;

/// <summary>What items are worth now: those that jobs lack, and those that heroes and crafters could use.</summary>
public sealed class Needs
{
    private const int LEVELS_STILL_WORTH_MAKING = 7;
    private const int CURES_A_HERO = 3;
    private const int TREATS_FOR_EACH = 2;
    private const double SECONDS_TO_THINK_AGAIN = 30;

    private readonly Dictionary<ItemTemplate, int> stock = [], wished = [], kept = [];
    private readonly Dictionary<ItemTemplate, (double Worth, int Count)> lacking = [], treats = [];
    /// <summary>
    /// Lets the first `Reconsider` gather wishes, whatever the clock shows.
    /// </summary>
    private double wishedAt = double.NegativeInfinity;

    /// <summary>
    /// Pairs each kind within the crafter's level with the first recipe unlocked for that crafter;
    /// kinds without one are left out.
    /// </summary>
    public static IEnumerable<(ItemTemplate Kind, Recipe Recipe)> RecipesOf(CrafterData crafter) =>
        from kind in crafter.crafterTemplate.craftableItems
        where kind.itemLevel <= crafter.lastLevel && !kind.isContainer && !kind.isLootOnly
        let recipe = kind.derivedCraftingRecipes.Find(recipe => recipe.IsUnlocked(crafter))
        where recipe is not null
        select (kind, recipe);

    public int Stock(ItemTemplate kind) => stock.GetValueOrDefault(kind);

    /// <summary>How many of a kind to keep, and not to sell.</summary>
    public int Kept(ItemTemplate kind) => kept.GetValueOrDefault(kind);

    public int Lacking(ItemTemplate kind) => lacking.GetValueOrDefault(kind).Count;

    /// <summary>As many as are lacking count for what they make possible, others for a share of the price.</summary>
    public double Worth(ItemTemplate kind, double count, double shareOfPrice = 1)
    {
        // A kind that is not lacking gives (0, 0), so all of it counts at the share of the price.
        // With 3 lacking at 50, a price of 20 and a share of .5, five pieces are worth 3 * 50 + 2
        // * 20 * .5 = 170.
        var (worth, wanted) = lacking.GetValueOrDefault(kind);
        return Math.Min(count, wanted) * Math.Max(worth, kind.itemPrice)
            + Math.Max(0, count - wanted) * kind.itemPrice * shareOfPrice;
    }

    public void Reconsider()
    {
        stock.Clear();
        lacking.Clear();
        kept.Clear();
        // The stock must be complete before the first `Want`, which measures gaps against it.
        foreach (var pile in Piles)
            stock[pile.Kind()] = Stock(pile.Kind()) + pile.quantity;
        if (Clock.RealTime > wishedAt + SECONDS_TO_THINK_AGAIN)
            GatherWishes();
        // A wish is worth three times its price or more, so it outbids a plain sale even for cheap
        // items.
        foreach (var (kind, count) in wished)
            Want(kind, count, Math.Max(3 * kind.itemPrice, GoingPrice(Player.heroMaxLevel) / (kind.isGeneric ? 4 : 1)));
        foreach (var (kind, (worth, count)) in treats)
            Want(kind, count, worth);
        Player.crafters.ForEach(SupplyBench);
    }

    private void GatherWishes()
    {
        wishedAt = Clock.RealTime;
        wished.Clear();
        // The order matters below: `DistinctBy` keeps the first kind for each slot, which is thus
        // the one with the highest level.
        var makeable = Player.crafters.SelectMany(RecipesOf).Select(entry => entry.Kind).Distinct()
            .OrderByDescending(kind => kind.itemLevel).ToList();
        GatherTreats(makeable);
        foreach (var hero in Player.heroes)
        {
            var asked = Gear.AskedOf(hero);
            // False sorts first, so items that places ask for go before merely better ones. The
            // sort is stable and keeps the order by level within both groups.
            var gear = makeable.Select(kind => (Kind: kind, Slot: Gear.PlaceFor(hero, kind, asked)))
                .Where(wish => wish.Slot is not null).OrderBy(wish => !asked.Contains(wish.Kind))
                .DistinctBy(wish => wish.Slot).Select(wish => wish.Kind);
            // One cure from each trade, the strongest that trade can make for this hero, if it
            // restores a sixth of full health.
            var cures = makeable.Where(kind => Gear.Healing(kind, hero) >= hero.maxHealth / 6)
                .GroupBy(kind => kind.craftedBy, (_, kinds) => kinds.MaxBy(kind => Gear.Healing(kind, hero))!);
            // Wishes add up over the heroes: a cure that suits four of them is wished for 12 times
            // if it is generic.
            foreach (var kind in gear.Concat(cures))
                wished[kind] = wished.GetValueOrDefault(kind) + (kind.isGeneric ? CURES_A_HERO : 1);
        }
    }

    private void GatherTreats(List<ItemTemplate> makeable)
    {
        treats.Clear();
        foreach (var kind in makeable.Where(kind => kind.isUsable))
        {
            var takers = Player.heroes.Select(hero => Treats.WorthTo(hero, kind))
                .Concat(Player.crafters.Select(crafter => Treats.WorthTo(crafter, kind)))
                .Where(worth => Treats.IsBargain(kind, worth)).ToList();
            // Takers who value a treat at 10, 20 and 30 make 6 wanted at 20 each. Without takers
            // there is no entry, and `Average` would throw.
            if (takers.Count > 0)
                treats[kind] = (takers.Average(), takers.Count * TREATS_FOR_EACH);
        }
    }

    private void SupplyBench(CrafterData crafter)
    {
        // Crafters who lag behind get a stronger claim on ingredients: at level 10, with the best
        // at 20, the gain counts threefold.
        var eagerness = 1 + (Player.maxCrafterLevel - crafter.lastLevel) / 5.0;
        var recipes = RecipesOf(crafter).ToList();
        // If the best kind has level 20, only those from level 14 up are supplied. The added 0
        // covers a crafter without recipes.
        var outgrown = recipes.Select(entry => entry.Kind.itemLevel).Append(0).Max() - LEVELS_STILL_WORTH_MAKING;
        foreach (var (kind, recipe) in recipes.Where(entry => entry.Kind.itemLevel > outgrown))
        {
            var jobs = kind.isGeneric ? 10 : 2;
            Supply(recipe, jobs, jobs * (kind.itemPrice - recipe.craftingCost) * eagerness);
        }
    }

    /// <summary>Divides what so many jobs would gain among the ingredients that are missing for them.</summary>
    private void Supply(Recipe recipe, int jobs, double gain)
    {
        // One ingredient that is neither loot nor within our crafters' reach makes the whole
        // recipe pointless, so nothing is asked for.
        if (recipe.ingredients.Exists(line => !line.template!.isLootOnly && RecipeFor(line.template) is null))
            return;
        // Say two jobs gain 200 and lack 2 wood at 10 and 2 iron at 40. That is 100 in all, so
        // wood is worth 20 apiece and iron 80, which adds up to 200.
        var missing = recipe.ingredients.Sum(
            line => (double)Math.Max(0, line.quantity * jobs - Stock(line.template!)) * line.template!.itemPrice);
        foreach (var line in recipe.ingredients)
            Want(line.template!, line.quantity * jobs, gain * line.template!.itemPrice / Math.Max(1, missing));
    }

    private void Want(ItemTemplate kind, int count, double worthOfOne)
    {
        // The largest demand counts, not the sum, so several jobs that want the same kind share
        // one reserve. It is noted even when there is enough, to keep the stock from being sold.
        kept[kind] = Math.Max(Kept(kind), count);
        var gap = count - Stock(kind);
        if (gap <= 0)
            return;
        var (worth, most) = lacking.GetValueOrDefault(kind);
        // An absent entry reads as 0, so a job that would lose gold never gives a worth below 0.
        lacking[kind] = (Math.Max(worth, worthOfOne), Math.Max(most, gap));
        // Jobs are rounded up: a gap of 5 with 2 a job takes (5 + 1) / 2 = 3. Ingredients share
        // only .8 of the worth, so each step further down counts for less. The descent ends where
        // nothing is missing or no recipe is found.
        if (RecipeFor(kind) is { } recipe)
            Supply(recipe, (gap + recipe.quantityProduced - 1) / recipe.quantityProduced, .8 * gap * worthOfOne);
    }

    /// <summary>
    /// Null for loot, for kinds that no crafter of ours has the trade and level to make, and for
    /// kinds without a recipe.
    /// </summary>
    private static Recipe? RecipeFor(ItemTemplate kind) =>
        !kind.isLootOnly && Player.hasCrafterOfTypeAndLevel(kind.craftedBy, kind.itemLevel)
            ? kind.derivedCraftingRecipes.FirstOrDefault()
            : null;
}
