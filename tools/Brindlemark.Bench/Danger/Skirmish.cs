using System.Globalization;

namespace Brindlemark.Bench;

/// <summary>One fight that a player could have chosen, and how it ended.</summary>
/// <param name="Monsters">
/// The action that carries their strategic multiplier, and the levels that this multiplies.
/// </param>
/// <param name="Heroes">Their levels, which count less when they are hurt.</param>
public sealed record Skirmish(string Region, List<(string Action, double Levels)> Monsters, double Heroes, bool IsLost)
{
    private const char FIELD = '|';

    public static Skirmish Of(string region, ExpeditionDraft draft, bool isLost) => new(
        region,
        [
            .. from monster in draft.mobs
               let carrier = CarrierOf(monster.template!)
               group monster.strategicDifficultyLevel / carrier.strategicMultiplier by carrier.name into levels
               select (levels.Key, (double)levels.Sum()),
        ],
        draft.heroes.Sum(hero => hero.healthFiller * hero.level), isLost);

    public static Skirmish Read((string Name, double Value) figure)
    {
        var fields = figure.Name.Split(FIELD);
        return new(
            fields[0], [.. fields[2..].Chunk(2).Select(pair => (pair[0], Number(pair[1])))], Number(fields[1]),
            figure.Value > 0);

        static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
    }

    /// <summary>A monster's first action carries the multiplier for all that it does.</summary>
    public static MOBActionTemplate CarrierOf(MOBTemplate kind) => kind.mobActionTemplates[0].actionTemplate;

    public void Report() => FreshProcess.Report(
        string.Join(FIELD, [Region, Text(Heroes), .. Monsters.SelectMany(row => new[] { row.Action, Text(row.Levels) })]),
        IsLost ? 1 : 0);

    /// <summary>The place in the list of bands of the word that the set-up shows.</summary>
    public int Word(IReadOnlyDictionary<string, double> multipliers)
    {
        var weight = Math.Round(Monsters.Sum(row => row.Levels * multipliers[row.Action]));
        return QualitySystem.instance.levels.IndexOf(
            QualitySystem.GetQualityForLevelDiff((int)Math.Floor(weight - Heroes)));
    }

    private static string Text(double number) => number.ToString("R", CultureInfo.InvariantCulture);
}
