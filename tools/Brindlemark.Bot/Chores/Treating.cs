/*
 * Gives one treat a call, to the first hero or crafter who has a suitable bargain within reach;
 * `BestOf` makes the choice for both.
 */
namespace Brindlemark.Bot;

/// <summary>Gives heroes and crafters the scrolls, treats and books that help them more than the price.</summary>
public sealed class Treating(IPlayerActions actions)
{
    public bool TreatHero() => Player.heroes.Where(hero => HeroConsuming.TakingRefusal(hero) is null).Any(hero => Do(
        BestOf(hero.accessableInventory, hero, kind => Treats.WorthTo(hero, kind)),
        pile => actions.Consume(hero, pile)));

    public bool TreatCrafter() => Player.crafters.Any(crafter => Do(
        BestOf(crafter.accessableInventory, crafter, kind => Treats.WorthTo(crafter, kind)),
        pile => actions.Consume(crafter, pile)));

    /// <summary>
    /// Price only decides whether a treat is a bargain; among bargains the highest worth wins, not
    /// the best ratio. Empty piles are ruled out first, before their kind is asked for. Null means
    /// nothing suits.
    /// </summary>
    private static ItemQuantity? BestOf(
        List<ItemQuantity> bags, IGameEffectTarget taker, Func<ItemTemplate, double> worthOf) =>
        bags.Where(pile => pile is { isEmpty: false, itemDetails.isQuestItem: false } && pile.Kind().isUsable)
            .Select(pile => (Pile: pile, Worth: worthOf(pile.Kind())))
            .Where(treat => Treats.IsBargain(treat.Pile.Kind(), treat.Worth)
                && Treats.Suits(taker, treat.Pile.itemDetails))
            .OrderByDescending(treat => treat.Worth).Select(treat => treat.Pile).FirstOrDefault();
}
