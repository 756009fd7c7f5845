using Brindlemark.Bot;

namespace Brindlemark.Bench;

/// <summary>
/// Fights at every place that a game's player could choose, by parties of all sizes that may go there. Every other one
/// sets out hurt.
/// </summary>
public static class Skirmishes
{
    /// <summary>Followed by a game's folder or <see cref="BEGINNERS"/>: fights there, and reports each fight.</summary>
    public const string OPTION = "--skirmishes";

    /// <summary>The first hour, which no game that the bot leaves can show.</summary>
    private const string BEGINNERS = "beginners";

    private const int FIGHTS_AT_A_PLACE = 200;
    private const int BEGINNERS_BEST_LEVEL = 8;
    private const int SECONDS_BETWEEN = 3601;   // some monsters keep hours
    private const float LEAST_HEALTH = .3f;

    private static PlayerData Player => PlayerData.instance;

    /// <summary>Those of beginners and of all given games, each in a process of its own.</summary>
    public static List<Skirmish> Gather()
    {
        var games = GivenGame.Copies();
        var runs = games.Select(game => game.FullName).Append(BEGINNERS).Select(game => Task.Factory.StartNew(
            () => FreshProcess.Figures(OPTION, game), TaskCreationOptions.LongRunning)).ToList();
        List<Skirmish> fights = [.. runs.SelectMany(run => run.Result).Select(Skirmish.Read)];
        games.ForEach(game => game.Delete(recursive: true));
        return fights;
    }

    public static void Fight(string folder)
    {
        using var game = folder == BEGINNERS ? Begin() : TestGame.Start(new DiskFolder(folder));
        game.CallEverybodyHome();
        Player.gold = int.MaxValue;
        foreach (var place in WorldDatabase.instance.allLocations.Where(place => !place.isEmptyLocation))
        {
            var gate = place.isDungeonLocation
                ? WorldDatabase.instance.allLocations.First(gate => gate.dungeonToEnter == place.world)
                : place;
            for (var seed = 1; seed <= FIGHTS_AT_A_PLACE; seed++)
            {
                game.Time.Advance(SECONDS_BETWEEN);
                Chance.Seed(seed);
                Player.heroes.ForEach(hero => hero.Rest());
                if (Draw(place, gate, seed) is { } draft)
                    Fight(draft, gate.world!.name);
            }
        }
    }

    private static TestGame Begin()
    {
        var game = TestGame.Start();
        game.Explore([.. WorldDatabase.instance.worlds[0].locations.Select(place => place.name)]);
        var (first, second) = (FittingParty.All[0], FittingParty.All[1]);
        for (var level = 1; level <= BEGINNERS_BEST_LEVEL; level++)
            ((level < second.Level ? first : second) with { Level = level }).Enlist(game, isTidy: true);
        return game;
    }

    /// <summary>A party drawn from all heroes; none when it may not set out.</summary>
    private static ExpeditionDraft? Draw(WorldLocation place, WorldLocation gate, int seed)
    {
        var leaders = Player.heroes.FindAll(hero => gate.isVisibleLocation(hero) && MapRules.IsOpenTo(gate, hero));
        if (leaders.Count == 0)
            return null;
        var leader = leaders[Chance.Range(0, leaders.Count)];
        place.CreateLocationMOBs([leader], seed);
        var draft = new ExpeditionDraft(place, leader);
        var others = Player.heroes.Where(draft.MayJoin).OrderBy(_ => Chance.Value).ToList();
        var most = Math.Min(Math.Min(draft.maxSize, draft.commandValue + 1), others.Count + 1);
        var size = Chance.Range(Math.Max(draft.minSize, gate.minPartySize), most + 1);
        foreach (var (index, hero) in Parties.LineUp([leader, .. others.Take(size - 1)]).Index().Skip(1))
        {
            if (hero is not null)
                draft.Add(hero, index);
        }
        foreach (var hero in draft.heroes.Where(_ => seed % 2 == 0))
            hero.currentHealth = Maths.CeilToInt(hero.maxHealth * Chance.Range(LEAST_HEALTH, 1));
        return draft.size >= gate.minPartySize && draft.DepartureRefusal is null ? draft : null;
    }

    private static void Fight(ExpeditionDraft draft, string region)
    {
        var skirmish = Skirmish.Of(region, draft, isLost: false);
        var fight = new CombatSession(draft.party, draft.mobs, "nowhere", draft.location.level).FightOut();
        (skirmish with { IsLost = !fight.isHeroVictory }).Report();
        fight.CallOff();
    }
}
