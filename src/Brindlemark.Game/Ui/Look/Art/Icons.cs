using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;

namespace Brindlemark.Game.Ui.Look;

/// <summary>The drawings of the icon package by name, each one path in a box of 512 x 512, read on first use.</summary>
[KeptAcrossRuns]
public static class Icons
{
    /// <summary>Stands in for a name that no icon has.</summary>
    private const string UNKNOWN = "help";

    /// <summary>Plain marks for buttons, which the package lacks.</summary>
    private static readonly Dictionary<string, string> Marks = new()
    {
        ["plus"] = @"M222 84 H290 Q306 84 306 100 V206 H412 Q428 206 428 222 V290 Q428 306 412 306 H306 V412
            Q306 428 290 428 H222 Q206 428 206 412 V306 H100 Q84 306 84 290 V222 Q84 206 100 206 H206 V100
            Q206 84 222 84 Z",
        ["minus"] = "M100 206 H412 Q428 206 428 222 V290 Q428 306 412 306 H100 Q84 306 84 290 V222 Q84 206 100 206 Z",
        ["back"] = @"M232 74 Q250 60 258 82 V178 H424 Q444 178 444 198 V314 Q444 334 424 334 H258 V430 Q250 452 232 438
            L62 270 Q50 256 62 242 Z",
        ["next"] = @"M280 74 Q262 60 254 82 V178 H88 Q68 178 68 198 V314 Q68 334 88 334 H254 V430 Q262 452 280 438
            L450 270 Q462 256 450 242Z",
        ["up"] = "M256 56 L448 264 H328 V456 H184 V264 H64Z",
        ["swap"] = "M48 132 H320 V52 L472 164 L320 276 V196 H48Z M464 316 V380 H192 V460 L40 348 L192 236 V316Z",
        ["check"] = "M52 278 L116 214 L206 304 L404 92 L470 154 L208 434Z",
        ["cloud"] = "M128 400 C16 400 16 248 124 240 C124 104 316 80 356 208 C500 196 516 400 392 400Z",
        ["close"] = @"M146 80 L256 190 L366 80 L432 146 L322 256 L432 366 L366 432 L256 322 L146 432 L80 366 L190 256
            L80 146Z",
    };

    private static readonly Lazy<Dictionary<string, (long Start, int Length)>> Index = new(ReadIndex);
    private static readonly ConcurrentDictionary<string, SKPath> Paths = [];
    private static readonly ConcurrentDictionary<string, SKPath[]> Silhouettes = [];

    public static IEnumerable<string> Names => Marks.Keys.Concat(Index.Value.Keys);

    public static bool Has(string name) => Marks.ContainsKey(name) || Index.Value.ContainsKey(name);

    public static SKPath Path(string name) => Paths.GetOrAdd(name, ReadPath);

    /// <summary>The icon's outlines one by one: filled in turn they give its shape without the gaps.</summary>
    public static SKPath[] Silhouette(string name) => Silhouettes.GetOrAdd(name, key =>
    [
        .. Path(key).ToSvgPathData().Split('M', StringSplitOptions.RemoveEmptyEntries)
            .Select(contour => SKPath.ParseSvgPathData("M" + contour)),
    ]);

    private static SKPath ReadPath(string name)
    {
        if (Marks.TryGetValue(name, out var mark))
            return SKPath.ParseSvgPathData(mark);
        if (!Index.Value.TryGetValue(name, out var place))
            return Path(UNKNOWN);
        using var file = Art.Open("icons.json");
        var body = new byte[place.Length];
        file.Position = place.Start;
        file.ReadExactly(body);
        return SKPath.ParseSvgPathData(Encoding.ASCII.GetString(body).Split(" d=\\\"")[1].Split('\\')[0]);
    }

    /// <summary>Notes only where each drawing lies: the file has over four thousand, and a run uses a tenth.</summary>
    private static Dictionary<string, (long, int)> ReadIndex()
    {
        using var file = Art.Open("icons.json");
        var text = GC.AllocateUninitializedArray<byte>((int)file.Length);
        file.ReadExactly(text);
        var index = new Dictionary<string, (long, int)>(4200);
        var reader = new Utf8JsonReader(text);
        var name = "";
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName)
                continue;
            if (reader.CurrentDepth == 2)
                name = reader.GetString()!;
            else if (reader.ValueTextEquals("body"u8) && reader.Read())
                index[name] = (reader.TokenStartIndex + 1, reader.ValueSpan.Length);
        }
        return index;
    }
}
