using Brindlemark.Game.Ui.Expeditions;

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

    /// <summary>Ends all trips at once, without their finds.</summary>
    public static void CallEverybodyHome(this TestGame game)
    {
        foreach (var trip in PlayerData.instance.activeExpeditions.ToList())
            PlayerData.instance.ClearExpedition(trip, false);
        game.RunUntil(() => PlayerData.instance.activeExpeditions.Count == 0);
    }

    /// <summary>Sends a party without the usual conditions and cost; one in a dungeon goes on to that room.</summary>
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

    /// <summary>Decides a fight that has not begun yet, by leaving one side a single point of health each.</summary>
    public static ExpeditionData DecideFight(this ExpeditionData trip, bool forHeroes = true)
    {
        foreach (var monster in trip.combatSession!.MOBInstances)
        {
            (monster.currentHealth, monster.accuracy, monster.defense, monster.evade) =
                forHeroes ? (1, 0, 0, 0) : (1_000_000, 1000, 0, 0);
        }

        foreach (var hero in trip.heroes.Where(hero => !forHeroes && hero.currentHealth > 0))
            hero.currentHealth = 1;
        return trip;
    }

    /// <summary>Opens the result for the leader, and waits until all its buttons are there.</summary>
    public static void ShowResult(this TestGame game, ExpeditionData trip, float seconds = 1.5f)
    {
        ExpeditionCompleteWindow.ShowCompletedExpeditionForHeroWindow!(trip.expeditionLeader!, trip);
        game.RunFor(seconds);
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
