/*
 * Turns the command line into one playthrough, prints its faults and reports through the exit
 * code: 0 for no faults or for help, 1 for faults, 2 for a wrong command line.
 */
using Brindlemark.Bot;
using Brindlemark.Desktop;

const string USAGE = """
    Plays a new game as a sensible player would and prints its arc. Fails when the game does.
      --seed N      which game (default: 1)
      --days N      stop after that day (default: play until the ledger is closed and every place is won)
      --presses     play every sitting by real presses, not only the first evening
      --leave DIR   leave the data folder there, fit for the game's --data
      --at N        as it is after that day (default: the last)
    """;

try
{
    var line = new CommandLine(args, ["--seed", "--days", "--leave", "--at"], ["--presses", "--help"]);
    if (line.Has("--help"))
    {
        Console.WriteLine(USAGE);
        return 0;
    }
    // Without --leave the folder is null and nothing is copied, whatever --at says.
    var copies = new GameCopies(line["--leave"], Number(line, "--at"));
    var playthrough = new Playthrough(
        Number(line, "--seed") ?? 1, Number(line, "--days"), line.Has("--presses"), copies);
    var faults = playthrough.Play();
    faults.ForEach(fault => Console.WriteLine($"FAULT {fault}"));
    return faults.Count == 0 ? 0 : 1;
}
catch (UsageException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 2;
}

// A missing option gives null, so that the caller can choose a default. The ushort sets the range:
// 65535 passes, while 65536, -1 and 2.5 throw, which ends in exit code 2.
static int? Number(CommandLine line, string option) => line[option] is not { } text ? null
    : ushort.TryParse(text, out var number) ? number
    : throw new UsageException($"{option} takes a whole number.");
