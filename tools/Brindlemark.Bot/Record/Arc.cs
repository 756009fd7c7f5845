/*
 * Keeps the record of one game and prints it. Observe is called again and again during play; it
 * notes milestones and moves DayOfLastNews, by which the playthrough detects a dead end. PrintDay
 * is meant for the end of each day, after the game is saved, and PrintMilestones for the end of
 * the game.
 */
namespace Brindlemark.Bot;

/// <summary>How the game grows: a line for each day, and when things first happened.</summary>
public sealed class Arc
{
    private const string HEADING =
        "day  crafters   heroes  places  won/lost  missions     takings        gold  bags     file";

    private readonly Dictionary<string, DateTime> milestones = [];
    private long revenueBefore;
    private int progress;

    /// <summary>The last day on which a new place was won or the best hero gained a level.</summary>
    public int DayOfLastNews { get; private set; }

    /// <summary>
    /// TryAdd keeps the first time, so the same text may be noted at every look.
    /// </summary>
    public void Note(string what, DateTime when) => milestones.TryAdd(what, when);

    public void Observe()
    {
        foreach (var what in Reached())
            Note(what, Clock.UtcNow);
        // Both kinds of news share one number: 12 places won and a best level of 5 make 17, and
        // only 18 or more is news again.
        var now = Places.Count(place => place.IsWon()) + Player.heroMaxLevel;
        if (now > progress)
            (progress, DayOfLastNews) = (now, Timetable.Today);
    }

    public void PrintDay(TestGame game)
    {
        if (Timetable.Today == 0)
            Console.WriteLine(HEADING);
        var file = game.Folder.Length(Persistence.GetFilePathForSlot(Player.saveGameSlot)) / 1024;
        Console.WriteLine(
            $"{Timetable.Today,3}  {$"{Player.crafterCount} L{Player.maxCrafterLevel}",8} "
            + $"{$"{Player.heroCount} L{Player.heroMaxLevel}",8}  {Places.Count(place => place.IsWon()),6} "
            + $"{$"{Player.numberOfVictories}/{Player.numberOfDefeats}",9} {Player.missionsCompleted,9} "
            + $"{Player.shopRevenue - revenueBefore,11:N0} {Player.gold,11:N0} "
            + $"{Player.inventoryOwnedSlots,5} {file,5} KB");
        // Takings are the difference from the last printed line, so a second call on the same day
        // would show 0.
        revenueBefore = Player.shopRevenue;
    }

    public void PrintMilestones()
    {
        foreach (var (what, when) in milestones.OrderBy(milestone => milestone.Value))
        {
            // Counts calendar dates, not spans of 24 hours: after a start at 20:00, half past
            // midnight is already day 1. Day 0 shows the time since the start instead.
            var day = (when.Date - Timetable.Beginning.Date).Days;
            Console.WriteLine($"{(day == 0 ? $"{when - Timetable.Beginning:h\\:mm\\:ss}" : $"day {day}"),8}  {what}");
        }
    }

    /// <summary>
    /// Lists all that holds now, not just what is new. Heroes of one class give the same text, so
    /// only the first hire of a class becomes a milestone.
    /// </summary>
    private static IEnumerable<string> Reached() =>
    [
        .. Player.crafters.Where(crafter => !crafter.crafterTemplate.isAssignedAtStartup)
            .Select(crafter => $"{crafter.crafterTemplate.crafterName} hired"),
        .. Player.heroes.Select(hero => $"{hero.heroClassName} hired"),
        .. Places.Where(place => IsLandmark(place) && place.IsWon()).Select(place => $"{place.name} won"),
        .. Verdict.Stories.Where(Verdict.IsTold).Select(story => $"\"{story.name}\" told"),
    ];

    /// <summary>The first and last place of a region, and a dungeon's gate and last room.</summary>
    private static bool IsLandmark(WorldLocation place) => place.dungeonToEnter is not null
        || place == place.world!.locations.Last()
        || (!place.isDungeonLocation && place == place.world.locations.First());
}
