namespace Brindlemark.Testing;

/// <summary>Sends parties out without a screen, and lets them come home.</summary>
public static class ExpeditionSetUp
{
    public static WorldLocation Location(this TestGame game, string name) =>
        ContentLibrary.Current.Find<WorldLocation>(name) ?? throw new VisitException($"There is no place '{name}'.");

    /// <summary>Counts one victory at each of these places.</summary>
    public static void Explore(this TestGame game, params string[] places)
    {
        foreach (var place in places)
            PlayerData.instance.RecordWorldLocationExplored(game.Location(place).uid, true, false);
    }

    /// <summary>Asks and charges nothing. A party that is in a dungeon goes on to that room.</summary>
    public static ExpeditionData Send(this TestGame game, string place, params HeroData?[] party)
    {
        var (location, leader) = (game.Location(place), party.OfType<HeroData>().First());
        var running = leader.expedition;
        var places = running?.heroPartyList ?? [.. party];
        var isCleared = running?.clearedLocationUIDs.Contains(location.uid) == true;
        PlayerData.instance.BeginExpedition(
            places, location, isCleared ? [] : location.GetLocationMOBs(places), running);
        return leader.expedition!;
    }

    /// <summary>Runs until the fight is over, and skips the rest of the road. The result is left unread.</summary>
    public static ExpeditionData LetComeHome(this TestGame game, ExpeditionData trip)
    {
        game.RunUntil(() => trip.hasUnClaimedCombat);
        trip.HastenExpedition(false, 1, 0, false);
        game.RunUntil(() => trip.notifiedTimeComplete);
        return trip;
    }

    /// <summary>
    /// A whole trip, settled as the results window would. After a victory in a dungeon the party waits there.
    /// </summary>
    public static ExpeditionResult Travel(this TestGame game, string place, params HeroData?[] party)
    {
        var trip = game.LetComeHome(game.Send(place, party));
        while (trip.slotsMissingForLoot > 0)
            PlayerData.instance.PurchaseInventorySlot();
        var result = ExpeditionResult.Settle(trip)!;
        if (trip.isDungeon && result.IsVictory)
            result.GoOn();
        else
            result.GoHome();
        game.RunUntil(() => !trip.hasReturned || !PlayerData.instance.activeExpeditions.Contains(trip));
        return result;
    }
}
