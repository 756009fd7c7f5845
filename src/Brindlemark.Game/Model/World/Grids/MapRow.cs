namespace Brindlemark.Game.Model.World;

/// <summary>One row of a grid map; the content writes it as a text with one digit for each cell.</summary>
public sealed class MapRow
{
    public List<MapCell> mapCells = [];

    public static MapRow FromText(string digits) => digits.All(char.IsAsciiDigit)
        ? Of(digits.Select(digit => digit - '0'))
        : throw new FormatException("a row of a map has one digit for each cell");

    public static MapRow Of(IEnumerable<int> tiles) =>
        new() { mapCells = [.. tiles.Select(tile => new MapCell { baseTileIndex = tile })] };
}
