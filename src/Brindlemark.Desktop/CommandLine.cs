namespace Brindlemark.Desktop;

/// <summary>Options with a value and switches without one; anything else is a <see cref="UsageException"/>.</summary>
public sealed class CommandLine
{
    private const int SMALLEST_SIDE = 100;
    private const int LARGEST_SIDE = 8192;

    private readonly Dictionary<string, string> given = [];

    public CommandLine(string[] args, string[] options, string[] switches)
    {
        for (var i = 0; i < args.Length; i++)
        {
            if (switches.Contains(args[i]))
                given[args[i]] = "";
            else if (!options.Contains(args[i]))
                throw new UsageException($"Unknown option '{args[i]}'; --help lists them.");
            else if (i + 1 == args.Length || args[i + 1] is "" or ['-', '-', ..])
                throw new UsageException($"{args[i]} needs a value; --help explains it.");
            else
                given[args[i]] = args[++i];
        }
    }

    public string? this[string option] => given.GetValueOrDefault(option);

    public bool Has(string option) => given.ContainsKey(option);

    public SKSizeI? Size(string option) => this[option]?.Split('x') switch
    {
        null => null,
        [var across, var down] when IsSide(across, out var width) && IsSide(down, out var height) => new(width, height),
        _ => throw new UsageException(
            $"{option} takes a size like 720x1280, each side from {SMALLEST_SIDE} to {LARGEST_SIDE}."),
    };

    private static bool IsSide(string text, out int side) =>
        int.TryParse(text, out side) && side is >= SMALLEST_SIDE and <= LARGEST_SIDE;
}
