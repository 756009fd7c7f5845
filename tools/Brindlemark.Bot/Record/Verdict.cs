namespace Brindlemark.Bot;

/// <summary>Collects the faults of a playthrough, and decides when it is over.</summary>
public sealed class Verdict
{
    private const string LAST_STORY = "Paid in Full";

    private readonly List<string> faults = [];
    private readonly HashSet<string> warnings = [];

    /// <summary>All stories, but for the rumours that only help a shop in trouble and may never be told.</summary>
    public static IEnumerable<TutorialLesson> Stories => LessonCatalogue.instance.storiesAndGuides.Where(story =>
        story.tutorialType != TutorialType.Rumor || story.conditions.OfType<WorldLocationVictoryCondition>().Any());

    private static IEnumerable<ItemTemplate> Receipts =>
        ItemDatabase.instance.itemTemplates.Where(kind => kind.name.StartsWith("Receipt:", StringComparison.Ordinal));

    private static bool IsLedgerClosed => Stories.Any(story => story.name == LAST_STORY && IsTold(story));

    /// <summary>The player goes on after the last receipt while there are places left to see.</summary>
    public static bool IsGameSeen => IsLedgerClosed && Places.All(place => place.IsWon());

    public static bool IsTold(TutorialLesson story) =>
        Player.GetTutorialState(story.uid, false) is { isComplete: true };

    /// <summary>Notes a fault, unless it is known already, with the time at which it first showed.</summary>
    public void Fail(string fault)
    {
        if (!faults.Exists(known => known.EndsWith(fault, StringComparison.Ordinal)))
            faults.Add($"day {Timetable.Today}, {Clock.UtcNow:HH:mm:ss}: {fault}");
    }

    /// <summary>The player never tries what is not allowed, so a refusal on the screen is a fault.</summary>
    public void Listen() => DisplayErrorMessage.RequestShowError += (message, _, _, _) => Fail($"refused: {message}");

    public void ReadLog()
    {
        foreach (var (level, message) in TestGame.LogLines)
        {
            if (level == LogLevel.Error)
                Fail(message);
            else if (level == LogLevel.Warning && warnings.Add(message))
                Console.WriteLine($"warning: {message}");
        }
    }

    /// <summary>News comes more slowly as the game goes on, so patience grows with it.</summary>
    public bool HasStalled(int dayOfLastNews)
    {
        var hasStalled = Timetable.Today - dayOfLastNews >= 2 + Timetable.Today / 5;
        if (hasStalled)
            Fail($"a dead end: no new place and no new level since day {dayOfLastNews}");
        return hasStalled;
    }

    public List<string> Conclude(bool isWholeGame)
    {
        if (!isWholeGame)
            return faults;
        Miss("never won", Places.Where(place => !place.IsWon()));
        Miss("never hired",
            CrafterDatabase.instance.crafterTemplates.Where(trade => !Player.hasCrafterOfTypeUID(trade.uid)));
        Miss("never brought home", Receipts.Except(Piles.Select(pile => pile.Kind())));
        Miss("never told", Stories.Where(story => !IsTold(story)));
        return faults;
    }

    private void Miss(string how, IEnumerable<Asset> missed)
    {
        if (missed.Any())
            faults.Add($"{how}: {string.Join(", ", missed.Select(asset => asset.name))}");
    }
}
