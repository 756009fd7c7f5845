/*
 * Builds an offer to look for a missing customer. CreateMission needs room, a hero, a place, the
 * missing customer and then a different customer as giver, and quietly offers nothing if one of
 * them is lacking.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>One customer is looking for another, who stays away from the shop meanwhile.</summary>
public sealed class MissingPersonMissionDefinition : WorldMissionDefinition
{
    /// <summary>
    /// Goes into progressCountAtAcceptance, which MissionEvents.Search compares with its counter:
    /// at 1 the first won visit finds the person, as 1 &lt; 1 fails.
    /// </summary>
    private const int SEARCHES_NEEDED = 1;

    public override void CreateMission()
    {
        if (!HasRoomAndHeroes(missionType) || randomWorldLocation?.worldLocation is not { } place
            || DrawCustomer(npcTargetClasses) is not { } missing
            || DrawCustomer(npcGiverClasses, except: missing) is not { } giver)
            return;
        Offer(new ActiveMission
        {
            missionType = MissionType.MissingPerson, missionFocusType = ActiveMission.MISSIONFOCUSTYPE_NPC,
            missionName = $"Missing Person: {missing.displayName}",
            description = $"Locate {missing.displayName} for {giver.displayName}",
            quantity = 1, missionLevel = missing.level, worldLocationUID = place.uid,
            locateNPCUID = missing.UID, missingPersonName = missing.displayName, giverNPCUID = giver.UID,
            progressCountAtAcceptance = SEARCHES_NEEDED, excludedLocationsUIDs = game.activeLocationUIDs,
        });
    }
}
