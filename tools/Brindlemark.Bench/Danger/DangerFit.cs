using System.Text.Json.Nodes;

namespace Brindlemark.Bench;

/// <summary>Fits the monsters' strategic multipliers, so that the word for danger keeps what it promises.</summary>
public static class DangerFit
{
    /// <summary>Followed by the content folder: fits its multipliers to the given games, and writes them there.</summary>
    public const string OPTION = "--fit-danger";

    private const int MOST_ROUNDS = 10, DIGITS = 2;

    // Against a factor that few fights speak for, and between monsters that are only met together.
    private const double PULL_TO_THE_PRESENT = 3;

    // From a quarter of the present multiplier to four times as much.
    private static readonly double[] Factors = [.. Enumerable.Range(-40, 81).Select(step => Math.Pow(2, step / 20.0))];

    /// <summary>The share of fights that each word promises to lose, from the easiest.</summary>
    public static IReadOnlyList<double> Promises { get; } = [.001, .002, .01, .04, .1, .25, .6, .9];

    /// <summary>By the names of their actions.</summary>
    public static Dictionary<string, double> PresentMultipliers => ContentLibrary.Current.All<MOBActionTemplate>()
        .ToDictionary(action => action.name, action => Math.Round(action.strategicMultiplier, DIGITS));

    public static void FitContent(string folder)
    {
        var fights = Skirmishes.Gather();
        TestGame.LoadContent();
        var (present, table) = (PresentMultipliers, new Table());
        var fitted = Fit(fights, present);
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "fights", "monster-actions")))
        {
            var records = JsonNode.Parse(File.ReadAllText(file))!.AsArray();
            foreach (var record in records)
            {
                var name = (string)record!["name"]!;
                if (fitted[name] == present[name])
                    continue;
                record["strategicMultiplier"] = fitted[name];
                table.Add($"{name} (was {present[name]:0.##})", fitted[name], "");
            }
            File.WriteAllText(file, records.ToJsonString());
        }
        var met = fights.SelectMany(fight => fight.Monsters).Select(row => row.Action).ToHashSet();
        foreach (var action in MOBDatabase.instance.mobTemplates.Select(Skirmish.CarrierOf).ExceptBy(met, one => one.name))
            table.Add($"{action.name}: never met, left at", present[action.name], "");
        DangerFigures.AddWords(table, fights, fitted);
    }

    private static Dictionary<string, double> Fit(List<Skirmish> fights, Dictionary<string, double> present)
    {
        var fitted = new Dictionary<string, double>(present);
        var fightsWith = fights.SelectMany(fight => fight.Monsters.Select(row => (row.Action, fight)))
            .ToLookup(entry => entry.Action, entry => entry.fight);
        for (var (round, isMoving) = (0, true); isMoving && round < MOST_ROUNDS; round++)
        {
            isMoving = false;
            foreach (var action in fightsWith)
            {
                var before = fitted[action.Key];
                fitted[action.Key] = Factors.Select(factor => Math.Round(factor * present[action.Key], DIGITS)).Distinct()
                    .MinBy(multiplier => Surprise(action, multiplier));
                isMoving |= fitted[action.Key] != before;
            }
        }
        return fitted;

        double Surprise(IGrouping<string, Skirmish> action, double multiplier)
        {
            fitted[action.Key] = multiplier;
            return PULL_TO_THE_PRESENT * Math.Pow(Math.Log(multiplier / present[action.Key]), 2) + action.Sum(fight =>
            {
                var promise = Promises[fight.Word(fitted)];
                return -Math.Log(fight.IsLost ? promise : 1 - promise);
            });
        }
    }
}
