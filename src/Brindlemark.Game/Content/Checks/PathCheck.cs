namespace Brindlemark.Game.Content;

/// <summary>On its map, every place is led to by the dots of a path from each place that opens it.</summary>
internal sealed class PathCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        foreach (var world in content.All<WorldData>())
        {
            foreach (var path in world.worldLocationPaths.Where(path => path.pathPoints.Count == 0))
            {
                path.GenerateName();
                report.Error(world, $"the path {path.name} has no pathPoints, so no dots that could light up");
            }

            // A dungeon is entered at its first room.
            foreach (var place in world.locations.Skip(world.isDungeon ? 1 : 0))
            {
                var paths = world.worldLocationPaths.FindAll(path => path.targetLocation == place);
                var openers = world.locations.Where(other => place.preceedingLocations.Contains(other.uid)).ToList();
                if (paths.Count == 0)
                    report.Error(place, $"no path of {world.name} leads to it");
                else if (openers.Find(other => !paths.Exists(path => path.sourceLocation == other)) is { } opener)
                    report.Error(place, $"no path leads to it from '{opener.name}', which opens it");
            }
        }
    }
}
