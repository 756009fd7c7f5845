/*
 * Compares, for each region and danger word, the share of fights lost with the share promised.
 * Danger does nothing without a given game's folder; otherwise it gathers the skirmishes, loads
 * the content and leaves the rows to AddWords.
 */
namespace Brindlemark.Bench;

/// <summary>How many fights are lost at each word for danger, in the games that were given.</summary>
public static class DangerFigures
{
    [Figures(RunsAside = true)]
    public static void Danger(Table table)
    {
        if (GivenGame.Folder is null)
            return;
        var fights = Skirmishes.Gather();
        TestGame.LoadContent();
        AddWords(table, fights, DangerFit.PresentMultipliers);
    }

    public static void AddWords(Table table, List<Skirmish> fights, Dictionary<string, double> multipliers)
    {
        foreach (var region in fights.GroupBy(fight => fight.Region))
        {
            // A loss counts 100 and anything else 0, so one loss in four fights averages 25
            // percent.
            var words = region.ToLookup(fight => fight.Word(multipliers), fight => fight.IsLost ? 100.0 : 0);
            foreach (var (index, band) in QualitySystem.instance.levels.Index())
            {
                table.Add($"{region.Key}, {band.levelDifferenceName}: lost of {words[index].Count():N0} fights "
                    + $"(promised {100 * DangerFit.Promises[index]:0.#})", words[index].DefaultIfEmpty().Average(), "%");
            }
        }
    }
}
