namespace Brindlemark.Game.Model.World;

/// <summary>A dotted way on a map. Each end is a location, or else a free point in fractions of the map.</summary>
public sealed class WorldLocationPath
{
    /// <summary>Filled in from its ends.</summary>
    public string name = "";

    /// <summary>Has no effect.</summary>
    public int secondsToComplete = 10;

    /// <summary>The place that opens the way.</summary>
    public WorldLocation? sourceLocation;

    /// <summary>Where the way begins, if not at a place.</summary>
    public Vector2 sourceLocationPoint;

    /// <summary>The place that it leads to.</summary>
    public WorldLocation? targetLocation;

    /// <summary>Where the way ends, if not at a place.</summary>
    public Vector2 targetLocationPoint;

    /// <summary>Its dots, from the source on.</summary>
    public List<WorldLocationPathWaypoint> pathPoints = [];

    public WorldLocationPath()
    {
    }

    public WorldLocationPath(WorldLocation source, WorldLocation target)
    {
        (sourceLocation, sourceLocationPoint) = (source, source.locationPercent);
        (targetLocation, targetLocationPoint) = (target, target.locationPercent);
    }

    public Vector2 startPointLocation => sourceLocation?.locationPercent ?? sourceLocationPoint;
    public Vector2 targetPointLocation => targetLocation?.locationPercent ?? targetLocationPoint;
    public string sourceUID => sourceLocation?.uid ?? Spell(sourceLocationPoint, '_');
    public string targetUID => targetLocation?.uid ?? Spell(targetLocationPoint, '_');
    public bool isSourcePoint => sourceLocation is null;
    public bool isTargetPoint => targetLocation is null;

    public void GenerateName()
    {
        if (name == "")
            name = $"{NameOf(sourceLocation, sourceLocationPoint)}-{NameOf(targetLocation, targetLocationPoint)}";
    }

    private static string NameOf(WorldLocation? end, Vector2 point) => end?.name ?? $"Point ({Spell(point, ',')})";

    private static string Spell(Vector2 point, char between) =>
        FormattableString.Invariant($"{point.X}{between}{point.Y}");
}
