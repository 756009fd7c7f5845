namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>One page of a combat log; its lines end where the next page's begin.</summary>
/// <param name="logEntry">The index of its first line.</param>
/// <param name="roundCount">The rounds begun so far, its own among them.</param>
public sealed record RoundLogIndex(int logEntry, int roundCount = 0)
{
    public bool isHeroSummary { get; init; }

    public bool isPreparation { get; init; }

    public bool isAmbushRound { get; init; }

    public bool isCombatantSummary { get; init; }

    public bool isCombatStatistics { get; init; }

    /// <summary>
    /// Cuts a log at its marker lines. The heroes' page comes first, and last comes one that only marks the end.
    /// </summary>
    public static List<RoundLogIndex> PagesOf(IReadOnlyList<string> log)
    {
        List<RoundLogIndex> pages = [new(0) { isHeroSummary = true }];
        for (var at = 0; at < log.Count; at++)
            pages.AddRange(BegunBy(log[at], at, pages[^1].roundCount));
        pages.Add(new(log.Count, pages[^1].roundCount));

        var preparation = pages.FindIndex(page => page.isPreparation);
        if (preparation >= 0 && pages[preparation + 1].logEntry == pages[preparation].logEntry + 1)
            pages.RemoveAt(preparation);
        return pages;
    }

    public string Title(int rounds) =>
        isHeroSummary ? CombatLogViewer.HERO_SUMMARY
        : isPreparation ? "Preparation"
        : isAmbushRound ? "Ambush!"
        : isCombatantSummary ? "The Combatants"
        : isCombatStatistics ? "Combat Statistics"
        : string.Format(CombatLogViewer.ROUND_VIEW_TITLE, roundCount, rounds);

    private static IEnumerable<RoundLogIndex> BegunBy(string line, int at, int rounds)
    {
        if (line.Contains(CombatSession.COMBATLOG_PREPARATION_TEXT))
            yield return new(at, rounds) { isPreparation = true };
        if (line.Contains(CombatSession.COMBATLOG_NO_ENEMIES_DETECTED))
            yield return new(at, rounds) { isCombatStatistics = true };
        if (line.Contains(CombatSession.ROUND_HEADING))
            yield return new(at, ++rounds);
        if (line.Contains(CombatSession.COMBATLOG_UNIT_SUMMARY_TEXT))
            yield return new(at, rounds) { isCombatantSummary = true };
        if (line.Contains(CombatSession.COMBATLOG_AMBUSHByHerosText)
            || line.Contains(CombatSession.COMBATLOG_AMBUSHByMOBsText))
            yield return new(at, rounds) { isAmbushRound = true };
        if (line.Contains(CombatSession.COMBATLOG_STATISTICS))
            yield return new(at, rounds) { isCombatStatistics = true };
    }
}
