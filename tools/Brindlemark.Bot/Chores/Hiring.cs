/*
 * Makes at most one hire a call, choosing between a hero and a crafter of the trade with the
 * fewest hired, and only within `Spare`.
 */
namespace Brindlemark.Bot;

/// <summary>Hires crafters and heroes in turn, and keeps some gold back for the cost of jobs.</summary>
public sealed class Hiring(IPlayerActions actions)
{
    public const string LEADERS_PERK = "Natural Boss";

    private const int MOST_CRAFTERS = 18, MOST_HEROES = 14;

    private static readonly string[] Classes =
        ["Doorward", "Hedgebow", "Poulticer", "Kettlewitch", "Haymaker", "Balladeer", "Pocketeer"];

    /// <summary>
    /// With 1000 gold, a going price of 100 and 4 crafters, 1000 - 30 - 60 = 910 may be spent.
    /// </summary>
    private static double Spare => Player.gold - 30 - .15 * GoingPrice(Player.maxCrafterLevel) * Player.crafterCount;

    public bool Hire()
    {
        var trade = Calling.AllOf(HireNewMode.Crafter).Where(calling => calling.Refusal is null)
            .MinBy(calling => calling.Hired);
        // A trade that already has someone is hired again only once the profession depth equals
        // the number of crafter templates.
        var wantsCrafter = trade is not null && Player.crafterCount < MOST_CRAFTERS
            && (trade.Hired == 0 || Player.crafterProfessionDepth == CrafterDatabase.instance.crafterTemplates.Count);
        // With 5 heroes and 10 crafters a hero is due whatever the price, since 5 * 1.8 = 9. If
        // the hero cannot be paid for, a crafter may still be hired below.
        var isHeroDue = !wantsCrafter || Manager.priceForNextHero <= Manager.priceForNextCrafter
            || Player.heroCount * 1.8 < Player.crafterCount;
        if (isHeroDue && Player.heroCount < MOST_HEROES && Manager.priceForNextHero <= Spare)
            return Do(HireHero);
        return wantsCrafter && Manager.priceForNextCrafter <= Spare
            && Do(() => actions.Hire(HireNewMode.Crafter, trade!.Name, Names.Next, "Careful Worker"));
    }

    private void HireHero()
    {
        // The count of heroes picks the class, so the eighth hero (7 % 7 = 0) starts the round
        // again.
        var name = Classes[Player.heroCount % Classes.Length];
        var leads = name is "Doorward" or "Balladeer" or "Haymaker";
        actions.Hire(HireNewMode.Hero, name, Names.Next, leads ? LEADERS_PERK : "Strong as a Gatepost");
    }
}
