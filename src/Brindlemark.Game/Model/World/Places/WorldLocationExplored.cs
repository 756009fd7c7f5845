/*
 * Keeps the wins and losses at one location under its uid and looks the location up again on each
 * read, so names and level come from the loaded content and not from the record.
 */
namespace Brindlemark.Game.Model.World;

/// <summary>The saved record of the player's expeditions to one location.</summary>
public sealed class WorldLocationExplored
{
    public string locationUID = "";
    public int victories;
    public int defeats;
    public int lastMadeVisibleVictoryCount;
    public bool isVariablyVisible;
    public int lastMadeVisibleRefVictoryCount;
    public int lastExitedLocation;   // game-clock second

    public WorldLocationExplored()
    {
    }

    public WorldLocationExplored(string locationUID, int victories, int defeats)
    {
        (this.locationUID, this.victories, this.defeats) = (locationUID, victories, defeats);
        // The constructor without arguments leaves this at 0.
        lastExitedLocation = BrindlemarkUtils.currentTimeInSeconds;
    }

    public int totalExpeditions => victories + defeats;
    public string WorldName => location?.world?.name ?? "";
    public string LocationName => location?.name ?? "";

    /// <summary>
    /// An unknown uid is logged and counts as level 1, while the two names above turn into empty
    /// text without a warning.
    /// </summary>
    public int level
    {
        get
        {
            if (location is null)
                Log.Warning($"WorldLocationExplored(level): Error trying to find details " +
                    $"for world location '{locationUID}'");
            return location?.level ?? 1;
        }
    }

    private WorldLocation? location => WorldDatabase.GetWorldLocationByUID(locationUID);
}
