namespace Brindlemark.Game.Model.World;

/// <summary>A dot of a path on the map.</summary>
public sealed class WorldLocationPathWaypoint
{
    /// <summary>Has no effect.</summary>
    public int pointOrdinal;

    /// <summary>In fractions of the map, from the lower left corner.</summary>
    public Vector2 waypoint;

    /// <summary>Drawn as a fork.</summary>
    public bool isJunction;
}
