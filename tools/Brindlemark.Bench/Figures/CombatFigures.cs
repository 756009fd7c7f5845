/*
 * Fights many battles with enlisted or given parties and puts their cost or their results into the
 * table. Two of the measurements are about time: a long run of fights, and many parties setting
 * out with the screen painted. The others are about results: Outcomes sets them beside the figures
 * that a party was fitted to, while the two on last fights choose parties of four to six and leave
 * the fighting to AddLastFights. Each starts a game of its own, so none sees another's heroes.
 */
using Brindlemark.Bot;

namespace Brindlemark.Bench;

/// <summary>What fights cost, and how they turn out for the parties that the monsters were fitted to.</summary>
public static class CombatFigures
{
    private const int FIGHTS = 1000;
    private const int PARTIES = 12;

    [Figures]
    public static void Fights(Table table)
    {
        using var game = TestGame.Start();
        var fitting = FittingParty.At("Page Zero");
        foreach (var isTidy in new[] { false, true })
        {
            var party = fitting.Enlist(game, isTidy);
            // The number in this label is written out, so a change of FIGHTS needs one here too.
            table.Time($"1,000 fights at Page Zero with their logs, {PlanName(isTidy)}",
                () => fitting.Trial(game, party, FIGHTS), times: 3);
        }
    }

    [Figures]
    public static void SettingOutTogether(Table table)
    {
        using var game = TestGame.Start();
        using var screen = Screen.AfterLoading(game);
        // The highest places that are neither empty, nor in a dungeon, nor the way into one.
        // ToList enlists every party here, once; left lazy, the enlisting would fall into the
        // timed departures.
        var places = ContentLibrary.Current.All<WorldLocation>()
            .Where(place => place is { isEmptyLocation: false, isDungeonLocation: false, dungeonToEnter: null })
            .OrderByDescending(place => place.level).Take(PARTIES)
            .Select(place => (place.name, Party: FittingParty.At("Page Zero").Enlist(game, isTidy: true))).ToList();
        // The list is opened and painted beforehand, so that its first showing does not count as a
        // frame of the fights.
        game.ShowHeroes();
        game.RunFor(1);
        screen.Paint();

        List<double> frames = [];
        var departure = Table.Milliseconds(() => places.ForEach(trip => game.Send(trip.name, trip.Party)));
        // Frames follow each other without waiting, each moving the game on by a sixtieth of a
        // second, until the last fight is over. Their number thus tells how long the fights took
        // in game time.
        while (CombatSession.SessionsInProgress > 0)
        {
            frames.Add(Table.Milliseconds(() =>
            {
                game.RunFrame(1 / 60f);
                screen.Paint();
            }));
        }

        var what = $"{PARTIES} parties of five set out at once, heroes' list open";
        table.Add($"{what}: departures", departure, "ms");
        table.Add($"{what}: frames", frames.Count, "");
        table.Add($"{what}: usual frame", Table.Median(frames), "ms");
        table.Add($"{what}: worst frame", frames.Max(), "ms");
    }

    [Figures(RunsAside = true)]
    public static void Outcomes(Table table)
    {
        using var game = TestGame.Start();
        foreach (var fitting in FittingParty.All)
        {
            foreach (var (isTidy, expected) in new[] { (false, fitting.Plain), (true, fitting.Tidy) })
            {
                var (won, lost) = fitting.Trial(game, fitting.Enlist(game, isTidy), FIGHTS);
                table.Add($"{fitting.Place}, {PlanName(isTidy)}: won (fitted to {expected.Won})", won, "%");
                table.Add($"{fitting.Place}, {PlanName(isTidy)}: health lost (fitted to {expected.Lost})", lost, "%");
            }
        }
    }

    /// <summary>How parties of four, five and six fare in the ledger, and on the other side of its page.</summary>
    [Figures(RunsAside = true)]
    public static void LastFights(Table table)
    {
        using var game = TestGame.Start();
        var fitting = FittingParty.At("Page Zero");
        foreach (var isTidy in new[] { true, false })
        {
            // Four leaves out the fifth member, five is the party as fitted, and six adds a second
            // copy of the member at index 1. The copy made by "with" leaves the shared fitting as
            // it was.
            for (var size = 4; size <= 6; size++)
            {
                // The sixth is another archer.
                var members = fitting.Members.Append(fitting.Members[1]).Take(size).ToArray();
                AddLastFights(table, game, (fitting with { Members = members }).Enlist(game, isTidy),
                    $"{size} with {PlanName(isTidy)}");
            }
        }
    }

    /// <summary>The same for the best heroes of the given game, with what they wear, know and plan.</summary>
    [Figures(RunsAside = true)]
    public static void LastFightsOfGivenGame(Table table)
    {
        // Without a given game the table simply gets no rows from here.
        if (GivenGame.Copy() is not { } directory)
            return;
        using (var game = TestGame.Start(new DiskFolder(directory.FullName)))
        {
            game.CallEverybodyHome();
            var best = PlayerData.instance.heroes.OrderByDescending(hero => hero.level).ToList();
            // LineUp puts the heroes in their places and can leave gaps, which is why
            // AddLastFights takes a party with nulls in it.
            for (var size = 4; size <= 6; size++)
                AddLastFights(table, game, [.. Parties.LineUp([.. best.Take(size)])], $"the best {size}");
        }
        directory.Delete(recursive: true);
    }

    private static void AddLastFights(Table table, TestGame game, HeroData?[] party, string who)
    {
        var places = game.Location("Page Zero").world!.locations.Prepend(game.Location("The Flyleaf"))
            .Append(game.Location("Overleaf"));
        foreach (var group in places.SelectMany(place => place.possibleMOBGroups).Select(group => group.mobGroup!))
        {
            // Seeds run from 0 to 249 for every party and group, so all meet the same seeds. The
            // chain takes one fight at a time, so health is read before the next fight begins; a
            // list between the two steps would break that. The cast keeps the share from being a
            // whole division: 120 of 400 health left is .3, reported as 70% lost.
            var fights = Enumerable.Range(0, FIGHTS / 4).Select(seed => FittingParty.Fight(game, party, seed, group))
                .Select(fight => (Won: fight.isHeroVictory, Whole: fight.survivingHeroCount == fight.heroes.Count,
                    Left: (double)fight.heroes.Sum(hero => hero.currentHealth)
                        / fight.heroes.Sum(hero => hero.maxHealth))).ToList();
            table.Add($"{group.name}, {who}: won", 100 * fights.Average(fight => fight.Won ? 1 : 0), "%");
            table.Add($"{group.name}, {who}: nobody fell", 100 * fights.Average(fight => fight.Whole ? 1 : 0), "%");
            table.Add($"{group.name}, {who}: health lost", 100 * fights.Average(fight => 1 - fight.Left), "%");
        }
    }

    private static string PlanName(bool isTidy) => isTidy ? "tidy plans" : "standard attacks";
}
