/*
 * Remembers how parties fared at each location, in locationsExplored, and which locations stories
 * have taken over, in storyLocationOverrides. Results are written through
 * GetWorldLocationExploredByID, which makes a missing record, while questions go through
 * FindExplored and leave the list alone. A story's override is first marked as cleared, which
 * hides it from GetActiveStoryLocation, and is removed by separate calls: by story, by its own uid
 * or by location.
 */
namespace Brindlemark.Game.Save;

public sealed partial class PlayerData
{
    /// <summary>The highest level of a location outside the dungeons at which a party has won.</summary>
    public int exploredMaxLevel => locationsExplored
        .Where(record => record.victories > 0
            && WorldDatabase.GetWorldLocationByUID(record.locationUID) is { isDungeonLocation: false })
        .Max(record => (int?)record.level) ?? 0;

    /// <summary>
    /// A visit that is neither won nor lost still makes a record, notes the time and ends the
    /// variable visibility.
    /// </summary>
    public void RecordWorldLocationExplored(string locationUID, bool isVictory, bool isDefeat)
    {
        var record = GetWorldLocationExploredByID(locationUID);
        record.victories += isVictory ? 1 : 0;
        record.defeats += isDefeat ? 1 : 0;
        record.lastExitedLocation = BrindlemarkUtils.currentTimeInSeconds;
        record.isVariablyVisible = false;
    }

    /// <summary>
    /// Changes existing records only; a location without one stays as it is.
    /// </summary>
    public void SetLocationVariablyVisible(string locationUID, int referenceVictoryCount)
    {
        foreach (var record in locationsExplored.Where(record => record.locationUID == locationUID))
        {
            record.isVariablyVisible = true;
            // Both victory counts are noted as they stand at this moment, so that later victories
            // can be measured against them.
            record.lastMadeVisibleVictoryCount = record.victories;
            record.lastMadeVisibleRefVictoryCount = referenceVictoryCount;
        }
    }

    /// <summary>The location's record, which is made when there is none.</summary>
    public WorldLocationExplored GetWorldLocationExploredByID(string locationUID)
    {
        var record = FindExplored(locationUID);
        if (record is null)
            locationsExplored.Add(record = new WorldLocationExplored(locationUID, 0, 0));
        return record;
    }

    /// <summary>
    /// Only a victory counts: a location where parties have lost three times is still unexplored.
    /// </summary>
    public bool isLocationExplored(string locationUID) => GetWorldLocationVictoryCount(locationUID) > 0;

    public int GetWorldLocationVictoryCount(string locationUID) => FindExplored(locationUID)?.victories ?? 0;

    /// <summary>
    /// Goes by the names of world and location instead of the uid; the first record that fits
    /// decides, and without one the result is 0.
    /// </summary>
    public int GetWorldLocationVictoryCount(string worldName, string locationName) =>
        locationsExplored.Find(record => record.WorldName == worldName
            && record.LocationName == locationName)?.victories ?? 0;

    public StoryLocationData? GetActiveStoryLocation(string locationUID) =>
        storyLocationOverrides.Find(story => story.locationUID == locationUID && !story.isCleared);

    /// <summary>Takes the story's monsters away, too, unless a party is on its way to them.</summary>
    public void ClearStoryLocationOverridesForStory(string storyUID)
    {
        // FindAll gives a list of its own, so the loop may remove from storyLocationOverrides
        // without breaking its own enumeration.
        foreach (var story in storyLocationOverrides.FindAll(story => story.storyUID == storyUID))
        {
            storyLocationOverrides.Remove(story);
            // The override uid is compared because the place may by now belong to another story,
            // whose monsters must stay.
            if (story.location is { } place
                && place.locationOverrideUID == story.uid && MapRules.PartyAt(place) is null)
            {
                place.DestroyParty();
            }
        }
    }

    public void SetLocationClear(string? overrideUID)
    {
        if (string.IsNullOrEmpty(overrideUID))
            return;
        // The entry remains in the list, so activeLocationUIDs still names its location until it
        // is removed.
        foreach (var story in storyLocationOverrides.Where(story => story.uid == overrideUID))
            story.isCleared = true;
    }

    /// <summary>
    /// Without a uid nothing happens, so callers can pass on the override of a location that has
    /// none.
    /// </summary>
    public void RemoveStoryLocation(string? overrideUID)
    {
        if (!string.IsNullOrEmpty(overrideUID))
            storyLocationOverrides.RemoveAll(story => story.uid == overrideUID);
    }

    /// <summary>
    /// Drops the overrides of every story at the location, cleared or not; ClearExpedition calls it
    /// once a location is completed.
    /// </summary>
    public void RemoveStoryLocationOverridesByLocation(string locationUID) =>
        storyLocationOverrides.RemoveAll(story => story.locationUID == locationUID);

    /// <summary>
    /// Null when there is no record, which the victory counts turn into 0.
    /// </summary>
    private WorldLocationExplored? FindExplored(string locationUID) =>
        locationsExplored.Find(record => record.locationUID == locationUID);
}
