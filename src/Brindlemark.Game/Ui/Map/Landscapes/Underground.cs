using static Brindlemark.Game.Ui.Look.Shapes;

namespace Brindlemark.Game.Ui.Map;

/// <summary>A dungeon cut open from the side: a room around each place, and passages along the paths.</summary>
public abstract class Underground : Landscape
{
    /// <summary>A room's box around its place.</summary>
    protected static readonly SKRect Chamber = new(-250, -180, 250, 150);

    /// <summary>Paints each room in a frame of its own, whose origin is the place.</summary>
    protected void EachRoom(Action<int> paint)
    {
        foreach (var (index, spot) in Spots.Index())
            At(spot.X, spot.Y, 1, () => paint(index));
    }

    /// <summary>Keeps strewn things out of rooms and passages.</summary>
    protected void ReserveRooms()
    {
        Spots.ForEach(spot => Reserve(spot.X, spot.Y, 290));
        foreach (var point in Ways.SelectMany(way => way))
            Reserve(point.X, point.Y, 64);
    }

    protected void Passages(string wall, string inside, string steps)
    {
        TraceWays(Tone.Ink, 124);
        TraceWays(Hex(wall), 112);
        TraceWays(Tone.Ink, 88);
        TraceWays(Hex(inside), 80);
        TraceWays(Hex(steps), 80, [7, 27]);
    }

    /// <summary>Two things on a room's floor, one to either side of the place.</summary>
    protected void Furnish(string left, string right)
    {
        Stand(left, -178, Chamber.Bottom, 112);
        Stand(right, 180, Chamber.Bottom, 104);
    }

    protected void Stones(int count, float top, SKColor colour)
    {
        foreach (var stone in Anywhere(count, top, FOOT))
            Patch(Blob(stone.X, stone.Y, Dice.Range(12f, 38f), Dice.Range(8f, 20f), 6), colour);
    }

    /// <summary>A wheel with spokes; with teeth it is a gear.</summary>
    protected void Wheel(float x, float y, float radius, string colour, int teeth) => At(x, y, 1, () =>
    {
        for (var tooth = 0; tooth < teeth; tooth++)
            At(0, 0, 1, () => Shape($"M-17 {-radius}l5 -42h24l5 42Z", colour), tooth * 360f / teeth);
        for (var spoke = 0; spoke < 3; spoke++)
            At(0, 0, 1, () => Band($"M0 {-radius}V{radius}", colour, radius / 9), 15 + spoke * 60);
        using var rim = Circle(0, 0, radius);
        Pen.Rim(rim, Hex(colour), radius / 5);
        Shape(Circle(0, 0, radius / 5), "8592A0", "414D59");
    });
}
