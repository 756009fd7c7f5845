using Brindlemark.Bot;
using Brindlemark.Desktop;

const string USAGE = """
    Plays a new game as a sensible player would and prints its arc. Fails when the game does.
      --seed N      which game (default: 1)
      --days N      stop after that day (default: play until the ledger is closed)
      --leave DIR   leave the data folder there, fit for the game's --data
      --at N        as it is after that day (default: the last)
    """;

var line = new CommandLine(args, ["--seed", "--days", "--leave", "--at"], ["--help"]);
if (line.Has("--help"))
{
    Console.WriteLine(USAGE);
    return 0;
}

var faults = new Playthrough(Number("--seed") ?? 1, Number("--days"), new(line["--leave"], Number("--at"))).Play();
faults.ForEach(fault => Console.WriteLine($"FAULT {fault}"));
return faults.Count == 0 ? 0 : 1;

int? Number(string option) => line[option] is { } text ? int.Parse(text) : null;
