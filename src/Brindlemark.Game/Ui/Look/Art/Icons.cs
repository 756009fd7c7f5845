/*
 * Gives out icon drawings by name as Skia paths. A name is sought in Marks, then in an index of
 * the embedded icons.json, and failing both the UNKNOWN icon is drawn. The index holds only byte
 * positions, so ReadPath opens the file again and parses just the stretch it needs. Parsed paths
 * and their silhouettes are cached and the same objects go to every caller, so a caller must not
 * alter or dispose of them.
 */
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

    /// <summary>What the package lacks: plain marks for buttons, and a few things of the game.</summary>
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
        ["receipt"] = @"M104 36 H408 V452 L370 420 L332 456 L294 420 L256 456 L218 420 L180 456 L142 420 L104 452Z
            M148 88 V116 H364 V88Z M148 146 V174 H364 V146Z M148 204 V232 H250 V204Z
            M308 246 A74 74 0 1 0 308 394 A74 74 0 1 0 308 246Z M308 268 A52 52 0 1 1 308 372 A52 52 0 1 1 308 268Z",
        ["sock"] = @"M140 28 H312 V94 H140Z M140 112 H312 V150 H140Z
            M140 168 H312 V284 C312 304 322 317 340 325 L384 343 C360 380 352 424 356 470 H264 C264 402 222 354 140 340Z
            M140 358 C206 370 246 410 246 470 H216 C170 470 140 438 140 394Z
            M402 351 C450 370 476 394 476 426 C476 456 454 470 424 470 H374 C370 424 378 384 402 351Z",
        ["biscuit-tin"] = @"M52 168 C52 108 144 72 256 72 S460 108 460 168 S368 264 256 264 S52 228 52 168Z
            M256 112 C190 112 140 136 140 168 S190 224 256 224 S372 200 372 168 S322 112 256 112Z
            M256 132 C308 132 350 146 350 168 S308 204 256 204 S162 190 162 168 S204 132 256 132Z
            M52 212 C88 260 168 284 256 284 S424 260 460 212 V262 C424 310 344 334 256 334 S88 310 52 262Z
            M72 298 C112 334 180 352 256 352 S400 334 440 298 V398 C400 438 332 456 256 456 S112 438 72 398Z",
    };

    /// <summary>
    /// Lazy lets one thread build the index while others wait. It also keeps an exception from
    /// ReadIndex and throws it again at each later use.
    /// </summary>
    private static readonly Lazy<Dictionary<string, (long Start, int Length)>> Index = new(ReadIndex);
    /// <summary>
    /// Two threads may parse the same name at once, but GetOrAdd keeps one result and gives it to
    /// both.
    /// </summary>
    private static readonly ConcurrentDictionary<string, SKPath> Paths = [];
    private static readonly ConcurrentDictionary<string, SKPath[]> Silhouettes = [];

    public static IEnumerable<string> Names => Marks.Keys.Concat(Index.Value.Keys);

    /// <summary>
    /// The way to tell whether a name has a drawing of its own, since Path answers an unknown name
    /// with the UNKNOWN icon and no error.
    /// </summary>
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
        // Marks come first, so a mark that shares its name with an icon of the package takes its
        // place.
        if (Marks.TryGetValue(name, out var mark))
            return SKPath.ParseSvgPathData(mark);
        // Asking through the cache lets all unknown names share one path. UNKNOWN itself must be
        // in Marks or the index, or this would call itself without end.
        if (!Index.Value.TryGetValue(name, out var place))
            return Path(UNKNOWN);
        using var file = Art.Open("icons.json");
        var body = new byte[place.Length];
        file.Position = place.Start;
        file.ReadExactly(body);
        // The bytes are raw JSON, in which quotes are still escaped, so the path data lies between
        // d=\" and the next backslash: d=\"M0 0H9Z\" gives M0 0H9Z. Only the first such attribute
        // is read, and a body without one throws at the index [1].
        return SKPath.ParseSvgPathData(Encoding.ASCII.GetString(body).Split(" d=\\\"")[1].Split('\\')[0]);
    }

    /// <summary>Notes only where each drawing lies: the file has over four thousand, and a run uses a tenth.</summary>
    private static Dictionary<string, (long, int)> ReadIndex()
    {
        using var file = Art.Open("icons.json");
        // The array may skip being zeroed because ReadExactly either fills it all or throws.
        var text = GC.AllocateUninitializedArray<byte>((int)file.Length);
        file.ReadExactly(text);
        var index = new Dictionary<string, (long, int)>(4200);
        var reader = new Utf8JsonReader(text);
        var name = "";
        while (reader.Read())
        {
            if (reader.TokenType != JsonTokenType.PropertyName)
                continue;
            // Depth 2 is a property of an object inside the root: in
            // {"icons":{"sword":{"body":"..."}}} that is sword, which is remembered until its body
            // follows one level down. The body's token starts at its opening quote, hence the + 1,
            // and ValueSpan leaves both quotes out: a token at byte 100 with 50 bytes between its
            // quotes is stored as (101, 50). The length counts the escaped bytes, as ReadPath
            // needs. If a name occurs twice, the later body wins.
            if (reader.CurrentDepth == 2)
                name = reader.GetString()!;
            else if (reader.ValueTextEquals("body"u8) && reader.Read())
                index[name] = (reader.TokenStartIndex + 1, reader.ValueSpan.Length);
        }
        return index;
    }
}
