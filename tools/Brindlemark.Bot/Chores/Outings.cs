/*
 * Moves one expedition a step further with each call that finds something to do. `SendParty`
 * chooses place and party, `LeadOn` decides in a dungeon between the next room, dropping loot and
 * leaving, and `ReadReport` closes a finished trip. Losses and early exits go into the shared
 * `Caution`, which `Parties` was also given.
 */
namespace Brindlemark.Bot;

/// <summary>Sends parties out, leads them through dungeons and reads their reports.</summary>
public sealed class Outings(IPlayerActions actions, Needs needs, Caution caution, Sitting sitting)
{
    private const float FIT_FOR_ANOTHER_ROOM = .45f;
    private const double LONGEST_WAIT_FOR_COMPANY = 120;

    private readonly Parties parties = new(caution);
    private readonly Prospects prospects = new(needs);

    public bool ReadReport() => Do(Trips.FirstOrDefault(trip =>
        ExpeditionResult.IsReady(trip) && !trip.isWaitingForDirections && trip.slotsMissingForLoot == 0), trip =>
    {
        var fight = trip.combatSession!;
        // A victory with two heroes lost counts .6, a defeat 1, and a victory without losses adds
        // nothing.
        caution.NoteLosses(GateOf(trip), fight.isHeroVictory ? (fight.heroCount - fight.survivingHeroCount) * .3 : 1);
        actions.ReadReport(trip);
    });

    public bool LeadOn() => Trips.Where(trip => trip.isWaitingForDirections).Any(LeadOn);

    /// <summary>
    /// The best party is kept for places that lead the story on, even if it has to wait for heroes who are nearly home.
    /// The others go where most is to be gained.
    /// </summary>
    public bool SendParty()
    {
        var idle = Player.heroes.FindAll(HeroTrips.IsFreeToJoin);
        if (idle.Count == 0)
            return false;
        var wait = Math.Min(LONGEST_WAIT_FOR_COMPANY, sitting.SecondsToClosing);
        var nearlyHome = Player.heroes
            .Where(hero => hero.expedition is { isDungeon: false } && hero.expeditionSecondsRemaining < wait);
        var venture = NextVenture([.. idle, .. nearlyHome]);
        // If the venture must wait for someone, its idle members stay at home and only the others
        // may go for pay. Without a venture every idle hero is free for that.
        var outing = venture?.Party.TrueForAll(idle.Contains) == true ? venture
            : BestPaid([.. idle.Except(venture?.Party ?? [])]);
        return Do(outing, chosen => actions.SetOut(chosen.Place, Parties.LineUp(chosen.Party)));
    }

    /// <summary>
    /// Losses in a dungeon are noted under the map place that leads into it. `First` throws if no
    /// place does.
    /// </summary>
    private static WorldLocation GateOf(ExpeditionData trip) =>
        trip.isDungeon ? Places.First(place => place.dungeonToEnter == trip.world) : trip.worldLocation!;

    /// <summary>
    /// False sorts before true, so ordinary items are dropped before unique ones, and the cheapest
    /// first.
    /// </summary>
    private static (bool, long) Dearness(ItemQuantity stack) => (stack.Kind().isUniqueItem, stack.Price());

    private static IEnumerable<ItemQuantity> Droppable(ExpeditionData trip) =>
        trip.carriedStacks.Where(stack => BagRules.DiscardRefusal(stack.itemDetails) is null);

    /// <summary>
    /// A place with no preceding locations passes, as `TrueForAll` is true for an empty list. In
    /// the first sitting, trips of 600 seconds or more are left out while `SecondsToClosing` is not
    /// negative.
    /// </summary>
    private IEnumerable<WorldLocation> Reachable => Places.Where(place =>
        !place.isDungeonLocation && place.preceedingLocations.TrueForAll(Player.isLocationExplored)
        && MapRules.PartyAt(place) is null && place.questCost <= Player.gold / 3
        && (!sitting.IsFirst || sitting.SecondsToClosing < 0 || place.secondsToComplete < 600));

    private bool LeadOn(ExpeditionData trip)
    {
        var room = trip.world!.locations.FirstOrDefault(room =>
            !trip.clearedLocationUIDs.Contains(room.uid) && room.isUnlocked([trip.expeditionLeader]));
        // One fallen hero stops the party. Otherwise the average decides: 1, .3 and .2 give .5,
        // which is enough.
        var isFit = trip.heroes.All(hero => hero.currentHealth > 0)
            && trip.heroes.Average(hero => hero.healthFiller) >= FIT_FOR_ANOTHER_ROOM;
        if (room is not null && isFit)
            return Do(() => actions.GoOn(trip, room));
        // One stack goes with each call, so later calls drop more until nothing overflows or
        // nothing may be dropped.
        if (trip.carryingOverflow > 0 && Droppable(trip).MinBy(Dearness) is { } least)
            return Do(() => actions.Drop(trip, least));
        if (MapRules.ExitRefusal(trip) is not null)
            return false;
        // Noted only once the exit is allowed, or each refused try would add to the margin.
        // Turning back from an open room at a level 5 place adds .5 * (1 + .4 * 5) = 1.5 levels.
        caution.NoteLosses(GateOf(trip), room is null ? 0 : .5);
        return Do(() => actions.LeaveDungeon(trip));
    }

    /// <summary>
    /// The soonest collected place comes first, then the lowest level. Parties are worked out place
    /// by place until one is found.
    /// </summary>
    private Outing? NextVenture(List<HeroData> heroes) => Reachable.Where(Prospects.IsNews)
        .Where(place => place.secondsToComplete < sitting.SecondsToNext || sitting.IsLastOfDay)
        .OrderBy(place => sitting.SecondsToCollect(place.secondsToComplete)).ThenBy(place => place.level)
        .Select(place => parties.For(place, heroes).LastOrDefault() is { } party ? new Outing(place, party) : null)
        .FirstOrDefault(outing => outing is not null);

    /// <summary>
    /// Dividing by the root of the party's size lets four heroes go together if they gain more than
    /// twice what one would in the same time.
    /// </summary>
    private Outing? BestPaid(List<HeroData> heroes) => (
        from place in Reachable
        where place.dungeonToEnter is null
        from party in parties.For(place, heroes)
        let seconds = sitting.SecondsToCollect(place.secondsToComplete)
        let worth = prospects.Of(place, party) / Math.Sqrt(party.Count) / seconds
        where worth > 0
        orderby worth descending
        select new Outing(place, party)).FirstOrDefault();

    private sealed record Outing(WorldLocation Place, List<HeroData> Party);
}
