/*
 * Plays the game by random presses and fails if the game does. The steps are cut into visits, and
 * each visit starts a game with its own seed and adds to one shared coverage and failure count. A
 * VisitException ends only its own visit.
 */
using Brindlemark.Desktop;
using Brindlemark.Testing;

const int STEPS_OF_A_VISIT = 2000;
const string USAGE = """
    Presses at random, in visits of 2,000 steps, and prints where it has been. Fails when the game does.
      --game DIR     every visit begins with a copy of that data folder (default: a fresh install)
      --steps N      how many in all (default: 20000)
      --seed N       of the first visit (default: 1); the next has N + 1. With an odd seed, the game
                     first gets gold, items, missions and parties
      --wrecks DIR   leave a picture of each failure there
      --controls     list the controls that were pressed
    """;

var line = new CommandLine(args, ["--game", "--steps", "--seed", "--wrecks"], ["--help", "--controls"]);
if (line.Has("--help"))
{
    Console.WriteLine(USAGE);
    return 0;
}

var (coverage, failures) = (new Coverage(), 0);
var steps = int.Parse(line["--steps"] ?? "20000");
// With 4,500 steps from seed 1, the visits take 2,000, 2,000 and 500 steps with seeds 1, 2 and 3.
for (int seed = int.Parse(line["--seed"] ?? "1"), left = steps; left > 0; seed++, left -= STEPS_OF_A_VISIT)
    Visit(seed, Math.Min(left, STEPS_OF_A_VISIT));

Console.WriteLine(coverage);
foreach (var (control, presses) in line.Has("--controls") ? coverage.Controls : [])
    Console.WriteLine($"{presses,6} {control}");
Console.WriteLine($"{coverage.Screens.Values.Sum()} steps, {failures} failures");
return failures == 0 ? 0 : 1;

void Visit(int seed, int length)
{
    using var game = Begin(seed);
    try
    {
        if (seed % 2 == 1)
            game.MakeEventful(seed);
        new Presser(game, seed, coverage).Run(length);
    }
    catch (VisitException failure)
    {
        failures++;
        Console.WriteLine($"FAULT with seed {seed}: {failure.Message}\n{failure.GetBaseException().StackTrace}");
        if (line["--wrecks"] is { } wrecks)
            game.SavePicture(Path.Combine(wrecks, $"seed-{seed}.png"));
    }
}

TestGame Begin(int seed)
{
    var (folder, time) = (new MemoryFolder(), new ManualTime());
    if (line["--game"] is { } given)
    {
        TestGame.LoadContent();
        // Copied into memory, so the given folder is only read; files in its subfolders are left
        // out.
        foreach (var file in new DirectoryInfo(given).GetFiles())
            folder.Write(file.Name, File.ReadAllBytes(file.FullName));
        DataFolder.Current = folder;
        // The clock starts ten minutes after the latest save, so the save does not lie in the
        // future. The folder must be in place before this is read.
        time.UtcNow = Persistence.GetLocalMetadataForSaveSlot(Persistence.MostRecentSaveSlot())
            .LastModifiedTimestamp.ToUniversalTime().AddMinutes(10);
    }
    return TestGame.FreshInstall(360, 640, seed, time, folder);
}
