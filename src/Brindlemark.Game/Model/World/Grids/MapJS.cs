namespace Brindlemark.Game.Model.World;

/// <summary>A grid of tile numbers to try an import with: one island, repeated across an ocean.</summary>
public sealed class MapJS
{
    public const int SIZE = 256;

    [KeptAcrossRuns]
    private static readonly string[] Island =
        ["00000000", "00111000", "01122100", "01234210", "01233210", "00125110", "00011100", "00000000"];

    public readonly int[,] map = new int[SIZE, SIZE];

    public MapJS()
    {
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
                map[y, x] = Island[y % Island.Length][x % Island.Length] - '0';
        }
    }
}
