/*
 * Prepares a data folder once and hands out copies, so that several processes can begin from the
 * same busy game. The constructor plays the game in that folder, sets crafters and heroes to work,
 * then quits and flushes the preferences, so the files are complete before the first copy is made.
 * The copies lie inside the folder, and disposing deletes them with it.
 */
namespace Brindlemark.Bench;

/// <summary>The given game, or else a made-up one, saved just now with all crafters and heroes at work.</summary>
public sealed class BusyGame : IDisposable
{
    private const int PARTIES = 5;
    private const int SECONDS_OF_WORK = 1800;

    private readonly DirectoryInfo original = GivenGame.Copy() ?? Directory.CreateTempSubdirectory("brindlemark-bench");
    private int copies;

    public BusyGame()
    {
        using var game = TestGame.Start(new DiskFolder(original.FullName));
        // Brings an older game up to the present; a game whose clock is ahead gets 0 rather than a
        // negative time.
        game.Restart(Math.Max(0, (new SystemTime().UtcNow - game.Time.UtcNow).TotalSeconds));
        if (GivenGame.Folder is null)
            Grow(game);
        EmployCrafters(game);
        SendHeroes(game);
        foreach (var lesson in ContentLibrary.Current.All<TutorialLesson>())
            Player.GetTutorialState(lesson.uid, true)!.isComplete = true;
        game.Quit();
        Preferences.Flush();
    }

    private static PlayerData Player => PlayerData.instance;

    /// <summary>A data folder for one process.</summary>
    public string Copy()
    {
        var copy = original.CreateSubdirectory($"copy{++copies}").FullName;
        // Takes only the files at the top, so earlier copies, being subfolders, are not copied
        // again.
        foreach (var file in original.GetFiles())
            file.CopyTo(Path.Combine(copy, file.Name));
        return copy;
    }

    public void Dispose() => original.Delete(recursive: true);

    private static void Grow(TestGame game)
    {
        game.GrowShop(50, 9);
        game.Enlist(level: 50);
        game.KnowEverything();
        game.FillTheBoard();
        game.GiveAssortment(ItemDatabase.instance.itemTemplates.Where((_, i) => i % 5 == 0));
    }

    private static void EmployCrafters(TestGame game)
    {
        foreach (var (index, crafter) in Player.crafters.Index())
        {
            crafter.ResetCrafting();
            var simplest = crafter.crafterTemplate.craftableItems.MinBy(kind => kind.itemLevel)!;
            // Sizes the job by the crafter's efficiency, and staggers the ends by 37.3 seconds: at
            // efficiency 150 the crafter with index 2 needs 1.5 * 1874.6, cut to 2811 points.
            game.StartJob(crafter, simplest.name).craftPointsNeeded =
                (int)(crafter.craftingEfficiency / 100 * (SECONDS_OF_WORK + 37.3f * index));
        }
    }

    private static void SendHeroes(TestGame game)
    {
        game.CallEverybodyHome();
        Player.heroes.ForEach(hero => hero.Rest());
        var places = WorldDatabase.instance.worlds[0].locations
            .Where(place => place is { isEmptyLocation: false, dungeonToEnter: null, blockRepeats: false });
        foreach (var (index, place) in places.Take(PARTIES).Index())
        {
            // Heroes are dealt out by index, so hero 7 joins party 7 % 5 = 2.
            var trip = game.Send(place.name, [.. Player.heroes.Where((_, i) => i % PARTIES == index)]);
            game.RunUntil(() => trip.hasUnClaimedCombat);
            // Set only once the combat is there, since waiting for it lets game time pass. Party 4
            // gets 1800 + 149.2 seconds.
            trip.secondsToCompleteExpedition = SECONDS_OF_WORK + 37.3f * index;
        }
    }
}
