/*
 * Turns the kind of a map into a painting: Of checks the name against a table, and Paint makes the
 * landscape from the same table and fits it into the box it is given, with the data of the world
 * that uses this picture.
 */
namespace Brindlemark.Game.Ui.Map;

/// <summary>The picture of a whole map, named in the content like "landscape-farmland".</summary>
public sealed record LandscapeSprite(string Kind) : ArtSprite
{
    /// <summary>
    /// Holds makers, not landscapes, because a landscape gathers taken circles and uses up its
    /// seeded Dice while it paints; a second painting must begin afresh.
    /// </summary>
    [KeptAcrossRuns]
    private static readonly Dictionary<string, Func<Landscape>> Kinds = new()
    {
        ["farmland"] = () => new Farmland(),
        ["fen"] = () => new Fen(),
        ["terraces"] = () => new HotTerraces(),
        ["summit"] = () => new Summit(),
        ["mill"] = () => new MillCellars(),
        ["sunken"] = () => new SunkenHouse(),
        ["mine"] = () => new Mine(),
        ["vault"] = () => new Vault(),
        ["ledger"] = () => new OpenLedger(),
        ["ledger-settled"] = () => new OpenLedger { IsSettled = true },
    };

    public override string Name => Sprites.LANDSCAPE + Kind;

    public override float Aspect => 0;

    public override float Overhang => 0;

    /// <exception cref="FormatException">There is no such landscape.</exception>
    public static LandscapeSprite Of(string kind) => Kinds.ContainsKey(kind)
        ? new(kind)
        : throw new FormatException($"there is no landscape '{kind}'{Spelling.Hint(kind, Kinds.Keys)}");

    protected override void Paint(Painter painter, SKRect box)
    {
        using var restore = new SKAutoCanvasRestore(painter.Canvas);
        painter.Canvas.Translate(box.Left, box.Top);
        painter.Canvas.Scale(box.Width / Painter.WIDTH, box.Height / Painter.HEIGHT);
        // Sprites are compared by value; if no world matches, null is passed and the map is
        // painted without places or paths.
        Kinds[Kind]().Paint(painter, WorldDatabase.instance?.worlds.Find(world =>
            Equals(world.mapResourceSprite) || Equals(world.settledMapSprite)));
    }
}
