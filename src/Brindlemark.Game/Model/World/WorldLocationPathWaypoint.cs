namespace Brindlemark.Game.Model.World;

/// <summary>A dot of a path on the map.</summary>
public sealed class WorldLocationPathWaypoint
{
    public int pointOrdinal;
    public Vector2 waypoint;   // fractions of the map's width and height
    public bool isJunction;
}
