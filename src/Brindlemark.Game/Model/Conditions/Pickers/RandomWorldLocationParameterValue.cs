namespace Brindlemark.Game.Model.Conditions;

/// <summary>Picks the place where a mission happens, and not the same one twice running.</summary>
[ContentFolder("missions/location-pickers")]
public sealed class RandomWorldLocationParameterValue : Asset
{
    /// <summary>Tells in the log how many places there were to choose from.</summary>
    public bool isDebugging;

    /// <summary>The place's level is between this and the next.</summary>
    public GameParameterValue? minLevel;
    public GameParameterValue? maxLevel;

    /// <summary>Passes over rooms of dungeons.</summary>
    public bool enforceNoDungeons = true;

    /// <summary>Passes over places where a party or another mission is.</summary>
    public bool enforceNotBusy;

    /// <summary>Leaves out the places that are not explored yet.</summary>
    public bool enforceNotExplored;

    /// <summary>Filled in: the last pick, which does not come twice running.</summary>
    public string lastProvidedUID = "";
    public List<WorldLocation> locationsToExclude = [];

    public WorldLocation? worldLocation
    {
        get
        {
            var levels = LevelWindow.Draw(minLevel, maxLevel, WorldDatabase.maxWorldLocationLevel);
            var busy = enforceNotBusy ? PlayerData.instance.activeLocationUIDs : [];
            var possible = WorldDatabase.instance.worlds
                .Where(world => !(enforceNoDungeons && world.isDungeon) && !busy.Contains(world.uid))
                .SelectMany(world => world.locations)
                .Where(place => !place.excludeFromRandomMissions && levels.Contains(place.level)
                    && !locationsToExclude.Contains(place) && !busy.Contains(place.uid)
                    && (!enforceNotExplored || PlayerData.instance.isLocationExplored(place.uid)))
                .ToList();
            if (isDebugging)
            {
                Log.Info($"RandomWorldLocationParameterValue(WorldLocation): '{name}' min={levels.Least}," +
                    $"max={levels.Most} - Possible location count={possible.Count}");
            }

            var picked = Picking.DrawAnother(possible, place => place.uid == lastProvidedUID);
            lastProvidedUID = picked?.uid ?? lastProvidedUID;
            return picked;
        }
    }
}
